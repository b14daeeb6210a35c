import { asList } from '@/core/api/asSent';
import type { ArticleSummary } from './records';

/** Articles as the service sends them, without those that can't be named or opened. */
export const wholeArticles = <Item extends ArticleSummary>(
  sent?: readonly Partial<Item>[],
): Item[] => asList(sent as readonly Item[] | undefined, ({ id, title }) => id && title);
