/*
 * Polls the day's step count while the component using the hook is mounted, and dispatches a check
 * when the count is non-zero and differs from the last one that went through.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { isAppInFront } from '@/platform/isAppInFront';
import { checkSteps } from '../actions';
import { getTodayService } from '../walkedDays';

const POLL_MS = 30_000;

/** Looks every half minute whether somebody has walked on today, and tells the service. */
export function useStepsOfToday(): void {
  const dispatch = useAppDispatch();
  const lastSent = useRef<number>(undefined);
  const look = useEffectEvent(async () => {
    if (!isAppInFront()) return;
    const [day] = await getTodayService();
    if (!day?.steps || day.steps === lastSent.current) return;
    // Stored only after a truthy result, so a refused or failed check is repeated at the next
    // tick.
    if (await dispatch(checkSteps(true))) lastSent.current = day.steps;
  });
  useEffect(() => {
    const lookQuietly = () => void look().catch(() => undefined);
    lookQuietly();
    const timer = setInterval(lookQuietly, POLL_MS);
    return () => clearInterval(timer);
  }, []);
}
