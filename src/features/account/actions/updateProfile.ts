import { sendChange } from '@/core/api/sendChange';
import { attempt } from '@/core/attempt';
import type { AppThunk } from '@/core/store/AppThunk';
import { faceNews } from '../faceNews';
import { isConsentGranted } from '../isConsentGranted';
import { mapResToProfileState } from '../profileRecord';
import type { AsSent } from '../records';
import {
  getProfileAPI,
  updateLoginAPI,
  updatePhoneAPI,
  updateProfileAPI,
  updateProfileAvatarAPI,
  updateProfileMarketingAPI,
  updateProfileSettingsAPI,
  type ProfileAnswer,
} from '../requests';
import { loadKeychain, setKeychain } from '../signInData';
import { profileOutdated, setAuthState, type AuthState } from '../store';

/** Consents and marks come in several forms. */
const isSame = (held: AsSent, wanted: unknown) =>
  typeof wanted === 'boolean' || wanted === 1
    ? isConsentGranted(held) === Boolean(wanted)
    : String(held) === String(wanted);

/** What others see of the user. */
const FACE = ['name', 'surname', 'login', 'image'];

/**
 * Changes the profile; the service answers with all of it. If the answer gets lost, a new load tells whether
 * the change was made: `fields` says where `auth` holds each value. Only the picture has none: its address may
 * change by itself, so it is sent once more.
 */
const profileChange =
  <Data extends object>(
    request: (data: Data) => Promise<ProfileAnswer>,
    fields?: Required<{ [Name in keyof Data]: keyof AuthState }>,
  ) =>
  (data: Data): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const before = getState().auth;
    const answer = await sendChange({
      send: () => request(data),
      find: async () => {
        if (!fields) return request(data);
        const profile = await getProfileAPI();
        const held = mapResToProfileState(profile) as AuthState;
        const names = Object.keys(data) as (keyof Data)[];
        const isDone = names.every((name) => isSame(held[fields[name]], data[name]));
        return isDone ? profile : undefined;
      },
      isRefusalFinal: !fields,
      onUnknown: () => dispatch(profileOutdated()),
    });
    // Another change was answered first: this profile may not know of it yet.
    if (getState().auth !== before) dispatch(profileOutdated());
    dispatch(setAuthState(mapResToProfileState(answer)));
    if (FACE.some((name) => name in data)) faceNews.tell();
  };

export const updateProfile = profileChange(updateProfileAPI, {
  gender: 'userGender',
  birthday: 'userBirthday',
  height: 'userHeight',
  weight: 'userWeight',
  goal: 'userGoal',
  activity: 'userActivity',
  name: 'userName',
  surname: 'userSurname',
  complete: 'userComplete',
});
export const updateProfileSettings = profileChange(updateProfileSettingsAPI, {
  studio_terms: 'flagStudioTerms',
  studio_no_objections: 'flagStudioNoObjects',
  studio_phone: 'userPhone',
});
export const updateProfileMarketing = profileChange(updateProfileMarketingAPI, {
  email: 'marketingEmail',
  phone: 'marketingPhone',
});
export const updateProfileAvatar = profileChange(updateProfileAvatarAPI);
export const updatePhone = profileChange(updatePhoneAPI, { phone: 'userPhone' });

const changeLogin = profileChange(updateLoginAPI, { login: 'userDisplay' });

export const updateLogin =
  (data: { login: string }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const before = getState().auth.userDisplay.toLowerCase();
    await dispatch(changeLogin(data));
    // Or the sign-in form would go on offering a login that nobody has any more.
    await attempt(async () => {
      const { login, password } = await loadKeychain();
      if (login && login.toLowerCase() === before) await setKeychain(data.login, password);
    });
  };
