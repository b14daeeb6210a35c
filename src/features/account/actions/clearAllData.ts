import { clearBanners } from '@/components/alerts/bannerQueue';
import { forgetUserId } from '@/core/analytics';
import { signInNumber } from '@/core/api/signInNumber';
import { attempt } from '@/core/attempt';
import type { AppThunk } from '@/core/store/AppThunk';
import { signedOut } from '@/core/store/rootReducer';
import { forgetCookies } from '@/platform/forgetCookies';
import { forgetPictures } from '@/platform/forgetPictures';
import { keyValueStore } from '@/platform/keyValueStore';
import { localNotifications } from '@/platform/localNotifications';
import { workingCopies } from '@/platform/workingCopies';
import { leavePushId } from '../pushId';
import { setAuthToken } from '../signInData';
import { setAuthState } from '../store';

/**
 * Wipes what the last user left on the device, but for the remembered login. Every step is begun
 * at once and whatever the others come to, so nothing of a sign-in that follows is wiped.
 */
export const clearAllData = (): AppThunk<Promise<void>> => async (dispatch) => {
  const tokenEmptied = attempt(() => setAuthToken(''));
  await dispatch(clearTraces());
  await tokenEmptied;
};

/** The same without the stored sign-in, which its owner may still go on with. */
export const clearTraces = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(setAuthState({ token: '' })); // or the next sign-in would still send it
  void attempt(forgetUserId); // it may ask Google first
  await Promise.all([
    dispatch(emptyApp()),
    attempt(leavePushId),
    attempt(forgetCookies),
    forgetPictures(),
    // Photos that wait to be sent are kept: their user may sign in again.
    attempt(workingCopies.discardLost),
    // Whoever signs in next hasn't agreed to it.
    attempt(() => keyValueStore.remove('@socialContacts')),
  ]);
};

/**
 * What may fill again once its user has left: with work that was still under way, and with messages that go on
 * coming for them. So whoever signs in next begins with this.
 */
export const emptyApp = (): AppThunk<Promise<void>> => (dispatch) => {
  signInNumber.endSignIn();
  clearBanners(true);
  dispatch(signedOut());
  return attempt(() => localNotifications.removeAll());
};
