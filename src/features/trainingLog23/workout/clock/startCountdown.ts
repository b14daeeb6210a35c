import type { WorkoutForm } from '../workoutForm';

/** A rest of so many seconds, in place of whatever the stopwatch did; it ends one second later. */
export function startCountdown({ set }: WorkoutForm, seconds: number): void {
  const now = Date.now();
  set({
    stopwatchMode: 'countdown',
    stopwatchDateStart: new Date(now),
    stopwatchDateEnd: new Date(now + (seconds + 1) * 1000),
  });
}
