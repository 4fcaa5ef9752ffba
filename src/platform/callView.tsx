import { useKeepAwake } from 'expo-keep-awake';
import type { ReactNode } from 'react';

type CallViewProps = {
  /** Whoever joins the same session sees and hears each other. */
  sessionId: string;
  hasPicture: boolean;
  children: ReactNode;
};

/**
 * Sound and picture of a running call. The service's calling library draws them, and needs no more than
 * it is told here. Until it can be had, what tells who is in the call stands alone.
 */
export function CallView({ children }: CallViewProps) {
  useKeepAwake(undefined, { suppressDeactivateWarnings: true });
  return children;
}
