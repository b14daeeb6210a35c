import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { AppDispatch } from '@/core/store/store';
import type { RootState } from '@/core/store/rootReducer';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { tl23SaveCurrentWorkout } from '../actions/workouts';
import { isSameId } from '../isSameId';
import { runningSaves } from './runningSaves';
import type { WorkoutForm, WorkoutValues } from './workoutForm';

/** Touching a field changes nothing yet. */
const isChanged = (workout: WorkoutValues, opened: WorkoutValues): boolean =>
  (Object.keys(workout) as (keyof WorkoutValues)[]).some(
    (name) => name !== 'highlightedFieldKey' && workout[name] !== opened[name],
  );

/**
 * The device keeps a workout as the unfinished one, change by change: a new one once it has started,
 * a saved one from its first correction on.
 */
export function useKeptWorkout(form: WorkoutForm): void {
  const store = useStore<RootState>();
  const dispatch: AppDispatch = useAppDispatch();
  useEffect(() => {
    const opened = form.get();
    const keep = (): void => {
      const workout = form.get();
      const isCorrection = workout.id !== undefined && workout.id !== null;
      const isBegun =
        workout.dateTimeStart !== null || (isCorrection && isChanged(workout, opened));
      if (!isBegun || runningSaves.isOver(workout)) return;
      const save = runningSaves.find(workout);
      if (save) {
        // It is kept again only if the service refuses it, with what has changed meanwhile.
        save.catch(keep);
        return;
      }
      const unfinished = store.getState().trainingLog23.currentWorkout;
      // An old workout that is being corrected takes the place of no other one.
      const isOther =
        unfinished && unfinished.key !== workout.key && !isSameId(unfinished.id, workout.id);
      if (isCorrection && isOther) return;
      dispatch(tl23SaveCurrentWorkout(workout));
    };
    keep();
    return form.subscribe(keep);
  }, [form, store, dispatch]);
}
