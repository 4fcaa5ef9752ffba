import { Component, type ErrorInfo, type ReactNode } from 'react';

import { log } from '../platform/log';

type Props = { fallback: ReactNode; children: ReactNode };

/** Shows its fallback from the first failure on that comes while its children are drawn. */
export class ErrorBoundary extends Component<Props, { hasError: boolean }> {
  state = { hasError: false };

  static getDerivedStateFromError = () => ({ hasError: true });

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    log(`componentDidCatch ${error.message}${componentStack}`);
  }

  render() {
    return this.state.hasError ? this.props.fallback : this.props.children;
  }
}
