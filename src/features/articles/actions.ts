import { loadPart } from '@/core/loading/loadPart';
import { flipFavorite } from '@/features/account/actions/flipFavorite';
import { getSectionsAPI, toggleFavoriteAPI } from './requests';
import { loadData, setState } from './store';

/** Loads the articles of every place. */
export const getSections = loadPart({
  part: ({ articles }) => articles,
  mark: setState,
  request: getSectionsAPI,
  store: loadData,
});

/** Marks the article as a favourite, or takes the mark off. */
export const toggleFavorite = (id: number) =>
  flipFavorite('favoriteArticles', id, toggleFavoriteAPI);
