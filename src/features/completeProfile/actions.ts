import { manageErrors } from '@/core/errors/manageErrors';
import { redirectToMain } from '@/core/navigation/redirects';
import type { AppThunk } from '@/core/store/AppThunk';
import { updateProfile } from '@/features/account/actions/updateProfile';
import type { ProfileData } from '@/features/account/requests';
import { setCompleteProfileState, type StepKey } from './store';

/**
 * Starts the wizard with the given steps. Without any, all that is missing is the profile's mark
 * as complete: it is sent, and the wizard offers another try when that fails.
 */
export const initMultiStepForm =
  (fields: StepKey[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(
      setCompleteProfileState({
        index: 0,
        lastIndex: 0,
        fields,
        routes: fields.map((key) => ({ key })),
        canBack: false,
        canForward: false,
        status: fields.length > 0 ? '' : 'sending',
      }),
    );
    if (fields.length > 0) return;
    try {
      await dispatch(updateProfile({ complete: 1 }));
    } catch (failure) {
      dispatch(setCompleteProfileState({ status: 'failed' }));
      return manageErrors(failure);
    }
    redirectToMain();
  };

/** Sends one answer, with the last one the profile's mark as complete, and moves on. */
export const setAnswear =
  (api_field: keyof ProfileData, key: StepKey, value: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { index, fields, status } = getState().completeProfile;
    const position = fields.indexOf(key);
    // A second tap may still reach the step that slides away: it must not skip the next one.
    if (status === 'sending' || position !== index) return;
    const isLast = position === fields.length - 1;
    dispatch(setCompleteProfileState({ status: 'sending' }));
    try {
      await dispatch(updateProfile({ [api_field]: value, ...(isLast && { complete: 1 }) }));
    } finally {
      dispatch(setCompleteProfileState({ status: '' }));
    }
    dispatch(setCompleteProfileState({ lastIndex: position }));
    dispatch(goForward());
  };

/** Shows a step; past the last one the wizard is done. */
export const changeStepIndex =
  (index: number): AppThunk =>
  (dispatch, getState) => {
    const { index: current, lastIndex, fields } = getState().completeProfile;
    // The pager reports the page it opens with, which nobody has answered yet.
    if (index === current) return;
    if (index >= fields.length) return redirectToMain();
    dispatch(
      setCompleteProfileState({ index, canBack: index > 0, canForward: index <= lastIndex }),
    );
  };

// The header's arrows do nothing while an answer is under way: both together would skip a step.

export const goForward = (): AppThunk => (dispatch, getState) => {
  const { index, status } = getState().completeProfile;
  if (status !== 'sending') dispatch(changeStepIndex(index + 1));
};

export const goBack = (): AppThunk => (dispatch, getState) => {
  const { index, status } = getState().completeProfile;
  if (status !== 'sending' && index > 0) dispatch(changeStepIndex(index - 1));
};
