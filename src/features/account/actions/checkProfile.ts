import { navigate } from '@/core/navigation/navigate';
import { redirectToMain } from '@/core/navigation/redirects';
import type { AppThunk } from '@/core/store/AppThunk';
import { initMultiStepForm } from '@/features/completeProfile/actions';
import { getAll as getDiary } from '@/features/dietLog/actions/getAll';
import { getFieldsToComplete } from '../selectors';

/** Where a signed-in user goes: to the app, or first to the wizard that completes the profile. */
export const checkProfile = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().auth.userComplete) {
    // The first tab shows it: so it is there once the tab is drawn. What fails is asked for again there.
    dispatch(getDiary()).catch(() => undefined);
    return redirectToMain();
  }
  // Not awaited: the wizard's steps are there when it opens, and it shows what comes of the rest.
  void dispatch(initMultiStepForm(getFieldsToComplete(getState())));
  navigate('CompleteProfile', { screen: 'CompleteProfile' });
};
