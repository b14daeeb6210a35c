import { inTurn } from '@/core/api/inTurn';
import type { AppThunk } from '@/core/store/AppThunk';
import { profileChanges } from '@/features/account/profileChanges';
import { setAuthState } from '@/features/account/store';
import { toggleFavoriteAPI } from '../requests';

/** Marks each of the courses as a favourite, or takes its mark away. */
export const toggleFavorite =
  (items: number[]): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurn('favourite courses', async () => {
      const { User } = await toggleFavoriteAPI({ items });
      const favoriteMovaras = User?.profile?.favoriteMovaras;
      if (!favoriteMovaras) return profileChanges.noteUnseen();
      profileChanges.noteAnswer();
      dispatch(setAuthState({ favoriteMovaras }));
    });
