import { ask, get, post } from '@/core/api/requests';
import type { RecordId } from '@/core/RecordId';
import { deviceFacts } from '@/platform/deviceFacts';
import { platformName } from '@/platform/platformName';
import type { AsSent, ServerAuth, ServerUser } from './records';

/**
 * Every request about the account. Some paths begin with "/" and some don't: the client tells them
 * apart where it decides what an answer's headers may reload.
 */

export type ProfileAnswer = { User: ServerUser };
export type SignInAnswer = ProfileAnswer & { Auth: ServerAuth };
type PushId = { firebaseId: string | null };

// Into the app

export type SignInData = { login: string; password: string };

/** `User` and `Auth` come with the status "ok" only. */
export const signInAPI = async (data: SignInData & PushId) =>
  post<{ status: string } & SignInAnswer>('/user/login', {
    ...data,
    deviceId: await deviceFacts.getDeviceId(),
    os: platformName,
  });

export type ServiceActivation = {
  service_login: string;
  service_password: string;
  register_name: string;
  register_email: string;
  register_password: string;
};

/** Activates a service on a new account. */
export const signInCompleteAPI = async (data: ServiceActivation & PushId) =>
  post<SignInAnswer>('/user/register/service', {
    ...data,
    deviceId: await deviceFacts.getDeviceId(),
    register_os: platformName,
  });

/** Activates a service on an account that exists. */
export const signInSyncAccountAPI = async (data: ServiceActivation & PushId) =>
  post<SignInAnswer>('/user/login/service', {
    service_login: data.service_login,
    service_password: data.service_password,
    email: data.register_email,
    password: data.register_password,
    firebaseId: data.firebaseId,
    deviceId: await deviceFacts.getDeviceId(),
    os: platformName,
  });

export type SignUpData = {
  newAccount: boolean;
  name: string;
  email: string;
  password: string;
  smsToken?: string;
};

export const signUpAPI = async (data: SignUpData & PushId) =>
  post<SignInAnswer>('/user/register', {
    ...data,
    deviceId: await deviceFacts.getDeviceId(),
    os: platformName,
  });

// Out of it

/** Never fails: without a connection the user is signed out of this device all the same, and soon. */
export async function logoutAPI(): Promise<void> {
  await post('/user/logout', undefined, { timeout: 5_000 }).catch(() => undefined);
}

export type AccountDeletion = { reasons: string[]; description: string; password: string };

export async function deleteAccountAPI(data: AccountDeletion): Promise<void> {
  // A closed account signs its user out, often before this answer is there.
  await post('user/close', data, { outlivesSignIn: true });
}

// Profile

export async function getProfileAPI(): Promise<ProfileAnswer> {
  const headers = { 'X-Vendor-Id': await deviceFacts.getDeviceId() };
  return get<ProfileAnswer>('/user/profile', { headers });
}

/** `complete` 1 comes with the last answer of the profile wizard. */
export type ProfileData = {
  gender?: string;
  birthday?: string;
  height?: string;
  weight?: string;
  goal?: string;
  activity?: string;
  name?: string;
  surname?: string;
  complete?: 1;
};

export const updateProfileAPI = (data: ProfileData) =>
  post<ProfileAnswer>('/user/profile/questionnaire', data);

export type StudioTerms = {
  studio_terms: boolean;
  studio_no_objections: boolean;
  studio_phone: string;
};

export const updateProfileSettingsAPI = (data: StudioTerms) =>
  post<ProfileAnswer>('user/profile/settings', data);

export const updateProfileMarketingAPI = (data: { email: boolean; phone: boolean }) =>
  post<ProfileAnswer>('/user/profile/marketing', data);

export const updateLoginAPI = (data: { login: string }) =>
  post<ProfileAnswer>('/user/profile/login', data);

export const updatePhoneAPI = (data: { phone: string }) =>
  post<ProfileAnswer>('/user/profile/phone', data);

/** `image` is a data address with the picture in base64; "" removes the avatar. */
export const updateProfileAvatarAPI = (data: { image: string }) =>
  post<ProfileAnswer>('/user/profile/avatar', data);

export const refreshTokenAPI = (firebaseId: string | null) =>
  post<unknown>('/user/profile/firebase', { firebaseId });

// Password

export type PasswordChange = { password: string; old_password: string };

export async function changePasswordAPI(data: PasswordChange): Promise<void> {
  await post('/user/profile/password', data);
}

export const recoveryEmailAPI = (email: string) => post<unknown>('/user/recovery', { email });

/** The status is "sms_send" when a code went out; `sms_num` is the number of that code. */
export const recoveryAuthAPI = async (phone: string) =>
  post<{ status: string; sms_num: AsSent }>('/user/recovery/init', {
    phone,
    deviceId: await deviceFacts.getDeviceId(),
  });

export type PasswordReset = { phone: string; password: string; smsToken: string };

export const resetPasswordAPI = async (data: PasswordReset) =>
  post<unknown>('/user/recovery', { ...data, deviceId: await deviceFacts.getDeviceId() });

// Usage and shop

/** Never fails: a usage event must not stop the user. */
export async function registerEventAPI(
  event_name: string,
  event_data: RecordId = '',
): Promise<void> {
  await post('/user/event', { event_name, event_data }).catch(() => undefined);
}

/** Query parameters that sign the user in on a page of the maker's site, once. */
export const shopOneTimeTokenAuth = (url: string) =>
  ask<{ params?: { key: AsSent; value: string }[] }>('/shop/auth/one-time-token-query', { url });
