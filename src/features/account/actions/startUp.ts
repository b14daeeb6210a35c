import type { AppThunk } from '@/core/store/AppThunk';
import { deviceFacts } from '@/platform/deviceFacts';
import { platformName } from '@/platform/platformName';
import { attempt } from '../attempt';
import { refreshTokenAPI } from '../requests';
import { getAuthToken, getFcmToken } from '../signInData';
import { setAuthState } from '../store';
import { checkProfile } from './checkProfile';
import { getProfile } from './getProfile';

/** What the intro runs. It is part of the start-up code, so keep other journeys out of this file. */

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
  if (!token) return;
  dispatch(setAuthState({ token }));
  await dispatch(getProfile());
  await dispatch(refreshFcmToken());
  await dispatch(checkProfile());
};

/** Tells the service where push messages reach this device now, also that they don't. */
export const refreshFcmToken = (): AppThunk<Promise<void>> => () =>
  attempt(async () => refreshTokenAPI(await getFcmToken()));
