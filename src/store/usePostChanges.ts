import { useEffect, useEffectEvent } from 'react';
import type { Middleware } from 'redux';

import { changeBy, type Change, type PostAction } from './postChanges';

const pages = new Set<(change: Change) => void>();

/** Tells the pages what the store is told of posts. */
export const tellPages: Middleware = () => (next) => (action) => {
  const told = next(action);
  const change = changeBy(action as PostAction);
  if (change) pages.forEach((tell) => tell(change));
  return told;
};

/** For a page that keeps posts itself: `apply` puts each change into effect there. */
export function usePostChanges(apply: (change: Change) => void) {
  const tell = useEffectEvent(apply);
  useEffect(() => {
    const page = (change: Change) => tell(change);
    pages.add(page);
    return () => void pages.delete(page);
  }, []);
}
