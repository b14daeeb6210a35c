import { attempt } from '@/core/attempt';
import { redirectToDeleteInfo } from '@/core/navigation/redirects';
import type { AppThunk } from '@/core/store/AppThunk';
import { forgetStorageTraining as forgetClassicWorkout } from '@/features/trainingLog/deviceStorage';
import { forgetStorageTraining as forgetWorkout } from '@/features/trainingLog23/deviceStorage';
import { deleteAccountAPI, type AccountDeletion } from '../requests';
import { resetKeychain } from '../signInData';
import { clearAllData } from './clearAllData';

/** Closes the account. Once the service has done so, this device forgets it, whatever fails here. */
export const deleteAccount =
  (data: AccountDeletion): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { userEmail } = getState().auth;
    await deleteAccountAPI(data);
    await Promise.all([
      attempt(redirectToDeleteInfo),
      attempt(() => dispatch(clearAllData())),
      attempt(resetKeychain),
      attempt(() => forgetClassicWorkout(userEmail)),
      attempt(() => forgetWorkout(userEmail)),
    ]);
  };
