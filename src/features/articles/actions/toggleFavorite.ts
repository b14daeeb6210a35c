import { flipFavorite } from '@/features/account/actions/flipFavorite';
import { toggleFavoriteAPI } from '../requests';

/** Marks the article as a favourite, or takes the mark off. */
export const toggleFavorite = (id: number) =>
  flipFavorite('favoriteArticles', id, toggleFavoriteAPI);
