import { useEffect, useEffectEvent } from 'react';

/**
 * Tells the open screens what has changed of data that each keeps for itself, whoever changed it:
 *
 *     const follows = createNews<Follow>();
 *     follows.tell({ profile, isFollowed: true });
 *     follows.useNews(({ profile }) => ...); // in each screen that shows it
 */
export function createNews<News>() {
  const listeners = new Set<(news: News) => void>();
  return {
    tell: (news: News): void => listeners.forEach((hear) => hear(news)),
    useNews(take: (news: News) => void): void {
      const hear = useEffectEvent(take);
      useEffect(() => {
        const listener = (news: News) => hear(news);
        listeners.add(listener);
        return () => void listeners.delete(listener);
      }, []);
    },
  };
}
