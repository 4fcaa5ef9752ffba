import { Component, type ErrorInfo, type ReactNode } from 'react';

import { log } from '../platform/log';

type Props = {
  children: ReactNode;
  /** Shows after an error while the children are drawn. Without it they are left out. */
  fallback?: ReactNode | ((tryAgain: () => void) => ReactNode);
  /** The subject of the children. The next one clears the error. */
  of?: unknown;
};

type State = { hasError: boolean; of?: unknown };

/** An error in one part must not end the app. */
export class ErrorBoundary extends Component<Props, State> {
  state: State = { hasError: false };

  static getDerivedStateFromProps = ({ of }: Props, state: State): State | null =>
    of === state.of ? null : { hasError: false, of };

  static getDerivedStateFromError = () => ({ hasError: true });

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    log(`componentDidCatch ${error.message}${componentStack}`);
  }

  render() {
    const { children, fallback } = this.props;
    if (!this.state.hasError) return children;
    if (typeof fallback !== 'function') return fallback;
    return fallback(() => this.setState({ hasError: false }));
  }
}
