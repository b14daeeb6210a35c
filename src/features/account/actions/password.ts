import { attempt } from '@/core/attempt';
import { navigate, pop } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { AppThunk } from '@/core/store/AppThunk';
import {
  changePasswordAPI,
  recoveryAuthAPI,
  recoveryEmailAPI,
  resetPasswordAPI,
  type PasswordChange,
  type PasswordReset,
} from '../requests';
import { loadKeychain, setKeychain } from '../signInData';
import { orFound } from './orFound';

/** After a lost answer the new password may be in force already. */
const sendPassword = orFound(changePasswordAPI, (data) =>
  changePasswordAPI({ ...data, old_password: data.password }),
);

export const changePassword =
  (data: PasswordChange): AppThunk<Promise<void>> =>
  async () => {
    await sendPassword(data);
    // Or the sign-in form would go on offering the old one.
    await attempt(async () => {
      const { login } = await loadKeychain();
      if (login) await setKeychain(login, data.password);
    });
  };

/** Has the service write a mail with the way to a new password. */
export const recoveryEmail =
  (email: string): AppThunk<Promise<void>> =>
  async () => {
    await recoveryEmailAPI(email);
  };

const currentScreen = () => navigationRef.getCurrentRoute()?.key;

/** Asks for a code by SMS and opens a fresh screen for it. */
export const recoveryAuth =
  (phone: string): AppThunk<Promise<void>> =>
  async () => {
    const askedFrom = currentScreen();
    const { status, sms_num } = await recoveryAuthAPI(phone);
    if (status !== 'sms_send') throw 'Musisz odczekać minimum 5 min na wysłanie kolejnego kodu.';
    if (currentScreen() !== askedFrom) return; // the user has moved on
    pop(1);
    navigate('Auth', { screen: 'ResetPassword', params: { phone, sms_num } });
  };

/** Sets the new password with the code from the SMS. */
export const resetPassword =
  (data: PasswordReset): AppThunk<Promise<void>> =>
  async () => {
    await resetPasswordAPI(data);
    navigate('Auth', { screen: 'SignIn' });
  };
