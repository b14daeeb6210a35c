import { flipFavorite } from '@/features/account/actions/flipFavorite';
import { toggleFavoriteAPI } from './requests';

/** Marks the motivator as a favourite, or takes the mark off. */
export const toggleFavorite = (id: number) =>
  flipFavorite('favoriteMotivations', id, toggleFavoriteAPI);
