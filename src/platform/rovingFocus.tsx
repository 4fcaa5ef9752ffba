import type { ReactElement } from 'react';

/** The messages of a conversation, for the keys of a computer. */
export const RovingFocus = ({ children }: { children: ReactElement }) => children;
