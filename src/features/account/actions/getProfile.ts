/*
 * Loads the signed-in user's profile and spreads the answer over two slices: the user's data goes
 * to `auth`, the progress of the load to `profile`.
 */
import { loadPart, type Force } from '@/core/loading/loadPart';
import type { AppThunk } from '@/core/store/AppThunk';
import { mapResToProfileState } from '../profileRecord';
import { getProfileAPI } from '../requests';
import { setAuthState, setProfileState } from '../store';

const load = loadPart({
  part: ({ profile, auth }) => ({ ...profile, auth }),
  mark: setProfileState,
  request: async () => mapResToProfileState(await getProfileAPI()),
  store: (profile) => (dispatch) => {
    // Stored first, so that `loaded` isn't set while the old data is still there.
    dispatch(setAuthState(profile));
    dispatch(setProfileState({ loaded: true, pending: false }));
  },
});

/** Loads the profile; without a signed-in user it does nothing. */
export const getProfile =
  (force?: Force): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().auth.token) await dispatch(load(force));
  };
