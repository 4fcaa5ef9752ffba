import { useEffect, useEffectEvent } from 'react';

/** Lets pages that each keep something themselves hear what happens to it on any of them. */
export function grapevine<News>() {
  const pages = new Set<(news: News) => void>();
  return {
    tell: (news: News) => pages.forEach((hear) => hear(news)),
    useNews(hear: (news: News) => void) {
      const latest = useEffectEvent(hear);
      useEffect(() => {
        const page = (news: News) => latest(news);
        pages.add(page);
        return () => void pages.delete(page);
      }, []);
    },
  };
}
