import { useState } from 'react';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { attempt } from '@/core/attempt';
import { today } from '@/core/dates/day';
import { manageErrors } from '@/core/errors/manageErrors';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getProfile } from '@/features/account/actions/getProfile';
import { keyValueStore } from '@/platform/keyValueStore';
import { getRatingUrlAPI } from './requests';

const initialState = { url: '', status: '', loading: true, error: false };

/** The survey's address and what becomes of the survey. */
export function useRatingForm() {
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const [state, setState] = useState(initialState);

  const loadUrl = async () => {
    setState(initialState);
    try {
      const { webview_uri = '', status = '' } = await getRatingUrlAPI();
      setState({ url: webview_uri, status, loading: false, error: false });
    } catch (failure) {
      setState({ ...initialState, loading: false, error: true });
      manageErrors(failure);
    }
  };

  /** The user has answered: for the rest of the day the dashboard asks no more. */
  const finishForm = async () => {
    setState((before) => ({ ...before, loading: true }));
    await attempt(() => dispatch(getProfile()));
    await attempt(() => keyValueStore.setText('@silentRatingUntilDate', today()));
    BaseNotify({
      title: 'Dziękujemy za wypełnienie ankiety',
      duration: 3000,
      componentProps: { type: 'success' },
    });
    close();
  };

  /** The page has left the survey, which then counts as done. */
  const handleWrongRedirect = async () => {
    try {
      await dispatch(getProfile());
      setState((before) => ({ ...before, status: 'no_need_at_this_time' }));
    } catch {
      // The page stays.
    }
  };

  return { ...state, loadUrl, finishForm, handleWrongRedirect, handleNavigationBack: close };
}
