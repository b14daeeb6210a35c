import { get, getContent, post } from '@/core/api/requests';
import type { MotivationItem } from './records';

/** `total` is the number of pages. */
type MotivationsPage = { page: number; total: number; Items?: MotivationItem[] };

export const getMotivationsAPI = (page = 1) => getContent<MotivationsPage>(`motivation/${page}`);

export const getFavoritesAPI = () =>
  get<{ items?: MotivationItem[] }>('/user/favorite/motivations/list');

export const toggleFavoriteAPI = (body: { items: number[] }) =>
  post<{ User?: { profile?: { favoriteMotivations?: number[] } } }>(
    '/user/favorite/motivations',
    body,
  );
