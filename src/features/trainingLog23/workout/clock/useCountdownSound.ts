import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppSelector } from '@/core/store/useAppSelector';
import { isAppInFront } from '@/platform/isAppInFront';
import { signals } from '@/platform/signals';
import { tl23Settings } from '../../selectors';
import { useWorkout } from '../workoutForm';
import { countdownEnd } from './stopwatch';
import {
  ALARM_DELAY_MS,
  clearStopwatchNotification,
  setupStopwatchNotification,
} from './stopwatchNotification';

/**
 * A beep when a rest begins, a double one when it ends, and the phone's notification for those who
 * look elsewhere. It stays set when the screen is left.
 */
export function useCountdownSound(): void {
  const end = useWorkout(countdownEnd);
  const [endAtOpening] = useState(end);
  const { stopwatchNotifications } = useAppSelector(tl23Settings);

  const signalStart = useEffectEvent((newEnd: Date) => {
    if (newEnd !== endAtOpening) signals.play('beep');
    if (stopwatchNotifications) void setupStopwatchNotification(newEnd);
    else void clearStopwatchNotification(); // an earlier rest's
  });

  const lastEnd = useRef<Date>(null);
  useEffect(() => {
    // Skipped, reset, or replaced by the timer.
    if (end === null && lastEnd.current) void clearStopwatchNotification(lastEnd.current);
    lastEnd.current = end;

    const left = Number(end) - Date.now();
    if (end === null || left <= 0) return;
    signalStart(end);
    const timer = setTimeout(() => {
      // The notification rings instead, or has rung: a timer that slept with the phone comes late.
      if (!isAppInFront() || Date.now() >= Number(end) + ALARM_DELAY_MS) return;
      signals.play('dbeep');
      signals.vibrate([100, 200, 100, 200]);
      void clearStopwatchNotification(end);
    }, left);
    return () => clearTimeout(timer);
  }, [end]);
}
