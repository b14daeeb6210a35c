import { get, post } from '@/core/api/requests';
import type { RecordId } from '@/core/RecordId';
import type { ExerciseRatings } from './store';

/** Flips the mark of each exercise; the answer carries the whole list of marked ones. */
export const toggleFavoriteAPI = (body: { items: RecordId[] }) =>
  post<{ User?: { profile?: { favoriteExercises?: RecordId[] } } }>(
    '/user/favorite/exercises',
    body,
  );

export const loadRatingsAPI = () => get<{ exercise_rates?: ExerciseRatings }>('user/data');

export const rateAPI = (article_id: RecordId, rate: number) =>
  post<unknown>('user/exercise/rate', { article_id, rate });
