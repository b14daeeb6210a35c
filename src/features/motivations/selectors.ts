import type { RootState } from '@/core/store/rootReducer';

/** The ids of the motivators that the user has marked. */
export const getFavorites = ({ auth }: RootState) => auth.favoriteMotivations as number[];

export const checkFavorite = (state: RootState, id: number): boolean =>
  getFavorites(state).includes(id);
