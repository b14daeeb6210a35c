/*
 * Fetches the advice pages and fills their gaps, so that later code finds a numeric `order` and
 * both lists of `acl`.
 */
import { asList, asNumber } from '@/core/api/asSent';
import { get } from '@/core/api/requests';
import type { RecommendationPageItem } from './records';

export const getRecommendationsAPI = async () => {
  const { items } = await get<{ items?: RecommendationPageItem[] }>('/plan/user/recommendations');
  // Pages without an id or title are dropped; a missing `order` becomes 0.
  return {
    items: asList(items, ({ id, title }) => id && title).map(
      ({ acl, ...page }): RecommendationPageItem => ({
        ...page,
        order: asNumber(page.order, 0),
        acl: {
          gender: asList(acl?.gender),
          // Null stands for "without a package" here.
          package: Array.isArray(acl?.package) ? acl.package : [],
        },
      }),
    ),
  };
};
