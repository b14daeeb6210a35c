import { isSameId } from '@/core/lists/isSameId';
import type { RootState } from '@/core/store/rootReducer';

/** The ids of the motivators that the user has marked. */
export const getFavorites = ({ auth }: RootState) => auth.favoriteMotivations;

export const checkFavorite = (state: RootState, id: number): boolean =>
  getFavorites(state).some((marked) => isSameId(marked, id));
