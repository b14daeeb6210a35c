import { inTurn } from '@/core/api/inTurn';
import { attempt } from '@/core/attempt';
import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import { profileChanges } from '../profileChanges';
import { getProfile } from './getProfile';

/**
 * Brings the profile up to date in the background; never fails. One load runs at a time, and callers that
 * wait for it load nothing if it has brought the news.
 */
export const refreshProfile =
  (isOutdated: (state: RootState) => boolean = () => false): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    attempt(() =>
      inTurn('profile', async () => {
        if (profileChanges.isUnseen() || isOutdated(getState())) await dispatch(getProfile());
      }),
    );
