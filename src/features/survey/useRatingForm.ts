import { useState } from 'react';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { attempt } from '@/core/attempt';
import { today } from '@/core/dates/day';
import { useLoaded } from '@/core/loading/useLoaded';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getProfile } from '@/features/account/actions/getProfile';
import { keyValueStore } from '@/platform/keyValueStore';
import { getRatingUrlAPI } from './requests';

/** The survey's address and what becomes of the survey. */
export function useRatingForm() {
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const { status, data: survey, reload, change } = useLoaded(getRatingUrlAPI);
  const [isFinishing, setIsFinishing] = useState(false);

  /** The user has answered: for the rest of the day the dashboard asks no more. */
  const finishForm = async () => {
    setIsFinishing(true);
    await attempt(() => dispatch(getProfile(true)));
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
      await dispatch(getProfile(true));
      change((before) => ({ ...before, status: 'no_need_at_this_time' }));
    } catch {
      // The page stays.
    }
  };

  return {
    url: survey?.webview_uri ?? '',
    status: survey?.status,
    error: status === 'error',
    loading: isFinishing || (status !== 'loaded' && status !== 'error'),
    loadUrl: reload,
    finishForm,
    handleWrongRedirect,
    handleNavigationBack: close,
  };
}
