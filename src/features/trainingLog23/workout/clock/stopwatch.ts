import { useEverySecond } from '@/core/dates/useEverySecond';
import { addPad } from '@/core/dates/durationText';
import { useWorkout, useWorkoutForm, type WorkoutForm, type WorkoutValues } from '../workoutForm';

/**
 * The stopwatch is three fields of the workout, `stopwatchMode`, `stopwatchDateStart` and
 * `stopwatchDateEnd`; everything it shows and signals follows from them and the clock.
 */

/** When the rest that was begun last ends or has ended; null for none and for a skipped one. */
export const countdownEnd = ({ stopwatchMode, stopwatchDateEnd }: WorkoutValues): Date | null =>
  stopwatchMode === 'countdown' ? stopwatchDateEnd : null;

/** Minutes run past 59. */
const clockLabel = (seconds: number) =>
  `${addPad(Math.floor(seconds / 60))}:${addPad(seconds % 60)}`;

/** Whole seconds; -1 when the time is over. The last second already reads 0. */
const secondsLeft = (end: Date | null): number =>
  Math.max(-1, Math.ceil((Number(end) - Date.now()) / 1000) - 1);

export const isResting = (workout: WorkoutValues): boolean =>
  secondsLeft(countdownEnd(workout)) >= 0;

/** The running rest: "01:29", and how much of it has passed. */
export function useCountdownLabel(): { isValid: boolean; label: string; percentage: number } {
  const start = useWorkout((workout) => workout.stopwatchDateStart);
  const end = useWorkout(countdownEnd);
  const left = useEverySecond(() => secondsLeft(end), end !== null, end);
  const length = Math.round((Number(end) - Number(start)) / 1000) - 1;
  return {
    isValid: left >= 0,
    label: clockLabel(Math.max(0, left)),
    percentage: length > 0 ? Math.min(100, 100 * (1 - left / length)) : 100,
  };
}

const secondsCounted = (workout: WorkoutValues): number => {
  const { stopwatchMode, stopwatchDateStart: start, stopwatchDateEnd: end } = workout;
  if (stopwatchMode !== 'timer' || start === null) return 0;
  return Math.max(0, Math.floor((Number(end ?? Date.now()) - start.getTime()) / 1000));
};

/** The time counted up; it stays when it is stopped. */
export function useTimer(): { isRunning: boolean; label: string } {
  const form = useWorkoutForm();
  const start = useWorkout((workout) => workout.stopwatchDateStart);
  const isRunning = useWorkout(
    ({ stopwatchMode, stopwatchDateEnd }) => stopwatchMode === 'timer' && stopwatchDateEnd === null,
  );
  const seconds = useEverySecond(() => secondsCounted(form.get()), isRunning, start);
  return { isRunning, label: clockLabel(seconds) };
}

export function startTimer(form: WorkoutForm): void {
  form.set({
    stopwatchMode: 'timer',
    stopwatchDateStart: new Date(Date.now() - 1000 * secondsCounted(form.get())),
    stopwatchDateEnd: null,
  });
}

export const resetStopwatch = ({ set }: WorkoutForm): void =>
  set({ stopwatchMode: null, stopwatchDateStart: null, stopwatchDateEnd: null });
