import { owner } from '@/core/api/owner';
import { signInNumber } from '@/core/api/signInNumber';
import { attempt } from '@/core/attempt';
import { redirectToLogin } from '@/core/navigation/redirects';
import type { AppThunk } from '@/core/store/AppThunk';
import { workingCopies } from '@/platform/workingCopies';
import { logoutAPI } from '../requests';
import { setAuthToken } from '../signInData';
import { setAuthState } from '../store';

/** Signs out, also without a connection. The sign-in screen wipes the user's data as it opens. */
export const logout = (): AppThunk<Promise<void>> => async (dispatch) => {
  const signIn = signInNumber.current();
  await logoutAPI();
  // Meanwhile the login may have expired and somebody else have signed in.
  if (signInNumber.current() !== signIn) return;
  signInNumber.endSignIn();
  owner.signOut();
  dispatch(setAuthState({ token: '' }));
  // Issued before the redirect: the intro that opens beneath sign-in reads the stored token again.
  const tokenEmptied = attempt(() => setAuthToken(''));
  redirectToLogin();
  await attempt(workingCopies.discardAll);
  await tokenEmptied;
};
