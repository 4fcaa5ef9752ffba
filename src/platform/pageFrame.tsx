import type { ReactElement } from 'react';

export type PageFrameProps = {
  /** The page's key: `keepFocus` finds the page by it. */
  id: string;
  title?: string;
  children: ReactElement;
};

/** Where the keyboard and a browser's screen reader begin on a page. Phones see to that themselves. */
export const PageFrame = ({ children }: PageFrameProps) => children;
