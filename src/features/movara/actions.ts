import { loadPart } from '@/core/loading/loadPart';
import { flipFavorite } from '@/features/account/actions/flipFavorite';
import { getAllAPI, toggleFavoriteAPI } from './requests';
import { loadData, movaraSetState } from './store';

/** Loads the catalogue. Screens that show it call `useLoadData` instead. */
export const getAll = loadPart({
  part: ({ movara }) => movara,
  mark: movaraSetState,
  request: getAllAPI,
  store: loadData,
});

/** Marks the course as a favourite, or takes the mark off. */
export const toggleFavorite = (id: number) =>
  flipFavorite('favoriteMovaras', id, toggleFavoriteAPI);
