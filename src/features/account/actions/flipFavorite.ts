import { asIds } from '@/core/api/asSent';
import { flip } from '@/core/api/flip';
import { isSameId } from '@/core/lists/isSameId';
import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import { setAuthState } from '../store';
import { getProfile } from './getProfile';

type Favorites =
  'favoriteArticles' | 'favoriteMotivations' | 'favoriteExercises' | 'favoriteMovaras';

/** The service flips each id and answers with all that are marked then. */
type FavoritesAnswer = { User?: { profile?: Partial<Record<Favorites, RecordId[]>> } };

/** Marks something as a favourite, or takes the mark off: whichever the user doesn't see yet. */
export const flipFavorite =
  (
    favorites: Favorites,
    id: number,
    send: (body: { items: number[] }) => Promise<FavoritesAnswer>,
  ): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const readProfile = () => dispatch(getProfile(true));
    const isOn = () => getState().auth[favorites].some((marked) => isSameId(marked, id));
    return flip(favorites, {
      isOn,
      wanted: !isOn(),
      send: async () => {
        const { User } = await send({ items: [id] });
        const marked = User?.profile?.[favorites];
        // Read at once: another press on a heart that hasn't changed would take the mark off again.
        if (!marked) return readProfile();
        dispatch(setAuthState({ [favorites]: asIds(marked) }));
      },
      reload: readProfile,
    });
  };
