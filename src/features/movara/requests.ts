import { asList } from '@/core/api/asSent';
import { ask, get, post } from '@/core/api/requests';
import type { CatalogueAnswer } from './records';
import { wholeCourse } from './wholeCourse';

export const getAllAPI = async (): Promise<CatalogueAnswer> => {
  const { courses, recommended, ...sync } =
    await get<Partial<CatalogueAnswer>>('/content/movara/list');
  return {
    ...sync,
    courses: asList(courses, ({ id, title }) => id && title).map(wholeCourse),
    recommended: asList(recommended),
  };
};

type FavoritesAnswer = { User?: { profile?: { favoriteMovaras?: number[] } } };

/** Marks each of the courses, or takes its mark away; the answer tells all that are marked then. */
export const toggleFavoriteAPI = (data: { items: number[] }) =>
  post<FavoritesAnswer>('user/favorite/movaras', data);

/** The address of a course's film, for one start. */
export const getPlayerSourceAPI = (id: number | string) =>
  ask<{ source_uri?: string }>('content/movara/access', { id });
