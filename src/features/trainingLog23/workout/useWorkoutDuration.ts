import { useEverySecond } from '@/core/dates/useEverySecond';
import { durationStringFromDate } from '../seriesTables';
import { useWorkout } from './workoutForm';

/** "01:05:09": the duration that was set by hand, or the time since the start, which runs. */
export function useWorkoutDuration(): string {
  const fixed = useWorkout((workout) => workout.duration ?? null);
  const start = useWorkout((workout) => workout.dateTimeStart);
  return useEverySecond(
    () => fixed ?? durationStringFromDate(start),
    fixed === null && start !== null,
    start,
  );
}
