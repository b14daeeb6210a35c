import { inTurn } from '@/core/api/inTurn';
import { attempt } from '@/core/attempt';
import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import { profileChanges } from '../profileChanges';
import { getProfile } from './getProfile';

/**
 * Has the profile follow the service, behind the user's back: it never fails. However many ask, one
 * load runs at a time, and who still waits when the news has arrived loads nothing.
 */
export const refreshProfile =
  (isOutdated: (state: RootState) => boolean = () => false): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    attempt(() =>
      inTurn('profile', async () => {
        if (profileChanges.isUnseen() || isOutdated(getState())) await dispatch(getProfile());
      }),
    );
