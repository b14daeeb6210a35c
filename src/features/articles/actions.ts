import { loadPart } from '@/core/loading/loadPart';
import { flipFavorite } from '@/features/account/actions/flipFavorite';
import { getSectionsAPI, toggleFavoriteAPI } from './requests';
import { loadData, setState } from './store';

const load = loadPart({
  part: ({ articles }) => articles,
  mark: setState,
  request: getSectionsAPI,
  store: loadData,
});

/** Loads the articles of every place anew, unless they are on their way. */
export const getSections = () => load('unless pending');

/** Marks the article as a favourite, or takes the mark off. */
export const toggleFavorite = (id: number) =>
  flipFavorite('favoriteArticles', id, toggleFavoriteAPI);
