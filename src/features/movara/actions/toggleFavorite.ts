import { flipFavorite } from '@/features/account/actions/flipFavorite';
import { toggleFavoriteAPI } from '../requests';

/** Marks the course as a favourite, or takes the mark off. */
export const toggleFavorite = (id: number) =>
  flipFavorite('favoriteMovaras', id, toggleFavoriteAPI);
