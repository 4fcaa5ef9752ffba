import type { ReactNode } from 'react';

/** Content behind or beside the visible one: no screen reader and no keyboard finds it. */
export const Inert = ({ isInert, children }: { isInert: boolean; children: ReactNode }) => (
  <div inert={isInert} style={{ display: 'contents' }}>
    {children}
  </div>
);
