import { attempt } from '@/core/attempt';
import type { AppThunk } from '@/core/store/AppThunk';
import { deviceFacts } from '@/platform/deviceFacts';
import { platformName } from '@/platform/platformName';
import { giveUpLeftPushId } from '../pushId';
import { getAuthToken } from '../signInData';
import { setAuthState } from '../store';

/** What the intro runs at every start; code that only a signed-in user needs loads when there is one. */

/** Builds the text by which every request names the device, its system, language and app version. */
export const initUserAgent = (): AppThunk<Promise<void>> => (dispatch) =>
  attempt(async () => {
    const device = await deviceFacts.getWebUserAgent();
    const system = platformName.charAt(0).toUpperCase();
    const userAgent = `${device} ${system}/${deviceFacts.locale}/${deviceFacts.appVersion}`;
    dispatch(setAuthState({ userAgent }));
  });

/** Signs the user of the last run in again, if there is one. */
export const initAuth = (): AppThunk<Promise<void>> => async (dispatch) => {
  const token = await getAuthToken();
  if (!token) {
    void giveUpLeftPushId();
    return;
  }
  dispatch(setAuthState({ token }));
  const { restoreSignIn } = await import('./restoreSignIn');
  await dispatch(restoreSignIn());
};
