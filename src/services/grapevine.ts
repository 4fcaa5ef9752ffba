import { useEffect, useEffectEvent } from 'react';

/** Lets pages that each keep something themselves hear what happens to it on any of them. */
export function grapevine<News = void>() {
  const pages = new Set<(news: News) => void>();
  const listen = (page: (news: News) => void) => {
    pages.add(page);
    return () => void pages.delete(page);
  };
  return {
    tell: (news: News) => pages.forEach((hear) => hear(news)),
    /** For `useSyncExternalStore`. */
    listen,
    useNews(hear: (news: News) => void) {
      const latest = useEffectEvent(hear);
      useEffect(() => listen((news) => latest(news)), []);
    },
  };
}
