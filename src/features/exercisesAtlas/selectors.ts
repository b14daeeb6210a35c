import { createSelector } from 'reselect';
import type { RecordId } from '@/core/RecordId';
import type { RootState } from '@/core/store/rootReducer';
import { getExercisesList } from './atlas';

export const getFavorites = ({ auth }: RootState): readonly RecordId[] =>
  (auth.favoriteExercises as readonly RecordId[] | undefined) ?? NONE;

const NONE: readonly RecordId[] = [];

export const checkFavorite = (state: RootState, id: RecordId | undefined): boolean =>
  id !== undefined && getFavorites(state).includes(id);

/** In the atlas's order; one that stands in two categories comes twice. */
export const getFavoritesExercises = createSelector([getFavorites], (favorites) => {
  const marked = new Set(favorites);
  return getExercisesList().filter(({ id }) => marked.has(id));
});
