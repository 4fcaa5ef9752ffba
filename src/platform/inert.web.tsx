import type { ReactNode } from 'react';

/** What lies behind or beside the thing one looks at: no screen reader and no keyboard finds it. */
export const Inert = ({ isInert, children }: { isInert: boolean; children: ReactNode }) => (
  <div inert={isInert} style={{ display: 'contents' }}>
    {children}
  </div>
);
