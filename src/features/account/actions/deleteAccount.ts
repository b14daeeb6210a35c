import { owner } from '@/core/api/owner';
import { signInNumber } from '@/core/api/signInNumber';
import { attempt } from '@/core/attempt';
import { isLoginExpired } from '@/core/errors/checkAuthError';
import { redirectToDeleteInfo } from '@/core/navigation/redirects';
import type { AppThunk } from '@/core/store/AppThunk';
import { removePromoData } from '@/features/orders/promoData';
import { forgetHistory } from '@/features/products/caloriesTable/history';
import { forgetHealthAccess } from '@/features/steps/actions';
import { forgetStorageTraining as forgetClassicWorkout } from '@/features/trainingLog/deviceStorage';
import { forgetStorageTraining as forgetWorkout } from '@/features/trainingLog23/deviceStorage';
import { workingCopies } from '@/platform/workingCopies';
import { deleteAccountAPI, getProfileAPI, type AccountDeletion } from '../requests';
import { resetKeychain } from '../signInData';
import { clearAllData } from './clearAllData';
import { orFound } from './orFound';

/** Closes the account; after a lost answer, an expired login tells that it is closed. */
const closeAccount = orFound(deleteAccountAPI, () =>
  getProfileAPI().then(
    () => Promise.reject(''),
    (failure) => (isLoginExpired(failure) ? undefined : Promise.reject(failure)),
  ),
);

/**
 * Closes the account. Once the service has done so, this device forgets it, whatever fails here. The
 * user is told also when the sign-in form has opened meanwhile, but whoever has signed in there by then
 * notices nothing.
 */
export const deleteAccount =
  (data: AccountDeletion): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { userEmail } = getState().auth;
    const signIn = signInNumber.current();
    const isSomebodyElseHere = () =>
      signInNumber.current() !== signIn && getState().auth.token !== '';
    try {
      await closeAccount(data);
    } catch (failure) {
      throw isSomebodyElseHere() ? '' : failure;
    }
    const forgetting = [
      attempt(() => forgetClassicWorkout(userEmail)),
      attempt(() => forgetWorkout(userEmail)),
      attempt(() => forgetHealthAccess(userEmail)),
    ];
    if (!isSomebodyElseHere()) {
      owner.signOut();
      forgetting.push(
        attempt(redirectToDeleteInfo),
        attempt(() => dispatch(clearAllData())),
        attempt(resetKeychain),
        attempt(workingCopies.discardAll),
        // Each of them names somebody.
        attempt(forgetHistory),
        attempt(removePromoData),
      );
    }
    await Promise.all(forgetting);
  };
