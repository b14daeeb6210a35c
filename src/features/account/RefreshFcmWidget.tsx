import { useRef } from 'react';
import { useOnReturn } from '@/core/loading/useOnReturn';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { refreshFcmToken } from './actions/refreshFcmToken';

/** At least four whole days: more than three. */
const FOUR_DAYS_MS = 4 * 24 * 60 * 60 * 1000;

/** Tells the service now and then where push messages reach this phone. */
export function RefreshFcmWidget() {
  const dispatch = useAppDispatch();
  const refreshedAt = useRef(0);
  useOnReturn(() => {
    if (Date.now() - refreshedAt.current < FOUR_DAYS_MS) return;
    refreshedAt.current = Date.now(); // beforehand, or a second look would send it again
    void dispatch(refreshFcmToken());
  });
  return null;
}
