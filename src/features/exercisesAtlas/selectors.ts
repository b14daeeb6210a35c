/*
 * Reads the marked exercises from the account's state: as ids, as a check of one id, and as whole
 * exercises.
 */
import { createSelector } from 'reselect';
import type { RecordId } from '@/core/RecordId';
import type { RootState } from '@/core/store/rootReducer';
import { getExercisesList } from './atlas';

export const getFavorites = ({ auth }: RootState) => auth.favoriteExercises;

/**
 * Marks are compared as numbers, so the text '1864' finds 1864; without an id the answer is false.
 */
export const checkFavorite = (state: RootState, id: RecordId | undefined): boolean =>
  id !== undefined && getFavorites(state).includes(Number(id));

/** In the atlas's order; one that stands in two categories comes twice. */
export const getFavoritesExercises = createSelector([getFavorites], (favorites) => {
  const marked = new Set(favorites);
  return getExercisesList().filter(({ id }) => marked.has(id));
});
