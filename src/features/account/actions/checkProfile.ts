import { navigate } from '@/core/navigation/navigate';
import { redirectToMain } from '@/core/navigation/redirects';
import type { AppThunk } from '@/core/store/AppThunk';
import { initMultiStepForm } from '@/features/completeProfile/actions';
import { getFieldsToComplete } from '../selectors';

/** Where a signed-in user goes: to the app, or first to the wizard that completes the profile. */
export const checkProfile = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().auth.userComplete) return redirectToMain();
  // Not awaited: the wizard's steps are there when it opens, and it shows what comes of the rest.
  void dispatch(initMultiStepForm(getFieldsToComplete(getState())));
  navigate('CompleteProfile', { screen: 'CompleteProfile' });
};
