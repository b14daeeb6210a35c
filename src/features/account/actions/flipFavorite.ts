import { asIds } from '@/core/api/asSent';
import { flip } from '@/core/api/flip';
import { isSameId } from '@/core/lists/isSameId';
import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import { profileChanges } from '../profileChanges';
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
    /** Should it fail, the next answer of the service has it tried again. */
    const readProfile = () => {
      profileChanges.noteUnseen();
      return dispatch(getProfile());
    };
    const isOn = () => getState().auth[favorites].some((marked) => isSameId(marked, id));
    return flip(favorites, {
      isOn,
      wanted: !isOn(),
      send: async () => {
        const { User } = await send({ items: [id] });
        const marked = User?.profile?.[favorites];
        // Read at once: another press on a heart that hasn't changed would take the mark off again.
        if (!marked) return readProfile();
        profileChanges.noteAnswer();
        dispatch(setAuthState({ [favorites]: asIds(marked) }));
      },
      reload: readProfile,
    });
  };
