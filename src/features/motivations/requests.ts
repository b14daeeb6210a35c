/*
 * Fetches motivators, sends changes of favourites, and turns what the service sends into complete
 * records. Both reading functions pass their items through `wholeMotivations`, so the cards get an
 * id, a picture's address and numeric sizes.
 */
import { asList, asNumber } from '@/core/api/asSent';
import { get, getContent, post } from '@/core/api/requests';
import type { MotivationItem } from './records';

/** One without a picture is left out. */
const wholeMotivations = (sent?: MotivationItem[]): MotivationItem[] =>
  asList(sent, ({ id, image }) => id && image?.url).map(({ image, ...motivation }) => ({
    ...motivation,
    image: {
      url: image.url,
      width: asNumber(image.width, 0),
      height: asNumber(image.height, 0),
    },
  }));

/** `total` is the number of pages. */
type MotivationsPage = { page: number; total: number; Items?: MotivationItem[] };

/**
 * An answer without paging ends the feed: for page 2 the comparison is then 2 < 1, which is false.
 */
export async function getMotivationsAPI(page = 1) {
  const answer = await getContent<Partial<MotivationsPage>>(`motivation/${page}`);
  return {
    items: wholeMotivations(answer.Items),
    hasMore: asNumber(answer.page, page) < asNumber(answer.total, 1),
  };
}

/**
 * Here the list comes whole under `items`, where a page has `Items`.
 */
export async function getFavoritesAPI(): Promise<MotivationItem[]> {
  const { items } = await get<{ items?: MotivationItem[] }>('/user/favorite/motivations/list');
  return wholeMotivations(items);
}

export const toggleFavoriteAPI = (body: { items: number[] }) =>
  post<{ User?: { profile?: { favoriteMotivations?: number[] } } }>(
    '/user/favorite/motivations',
    body,
  );
