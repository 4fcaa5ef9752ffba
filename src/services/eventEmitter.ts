import { useEffect, useEffectEvent } from 'react';

/** For pages that keep records of their own: a change on one page reaches the others. */
export function eventEmitter<News = void>() {
  const pages = new Set<(news: News) => void>();
  const subscribe = (page: (news: News) => void) => {
    pages.add(page);
    return () => void pages.delete(page);
  };
  return {
    emit: (news: News) => pages.forEach((hear) => hear(news)),
    /** For `useSyncExternalStore`. */
    subscribe,
    useListener(hear: (news: News) => void) {
      const latest = useEffectEvent(hear);
      useEffect(() => subscribe((news) => latest(news)), []);
    },
  };
}
