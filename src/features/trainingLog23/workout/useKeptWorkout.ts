import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { signInNumber } from '@/core/api/signInNumber';
import type { RootState } from '@/core/store/rootReducer';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { tl23KeepCorrection, tl23SaveCurrentWorkout } from '../actions/workouts';
import { runningSaves } from './runningSaves';
import type { WorkoutForm, WorkoutValues } from './workoutForm';

/** Neither a touched field (`highlightedFieldKey`) nor a refused save (`sent`) is a change. */
const isChanged = (workout: WorkoutValues, opened: WorkoutValues): boolean =>
  (Object.keys(workout) as (keyof WorkoutValues)[]).some(
    (name) => name !== 'highlightedFieldKey' && name !== 'sent' && workout[name] !== opened[name],
  );

/**
 * The device keeps a workout change by change: a new one as the unfinished one once it has started, a
 * saved one beside it from its first correction on.
 */
export function useKeptWorkout(form: WorkoutForm): void {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const [opened] = useState(form.get);
  useEffect(() => {
    const signIn = signInNumber.current();
    let isKept = false;
    const keep = (): void => {
      // After a sign-out nothing is kept: the next user has workouts of their own.
      if (signInNumber.current() !== signIn) return;
      const workout = form.get();
      const isCorrection = workout.id !== undefined && workout.id !== null;
      const isBegun = isCorrection ? isChanged(workout, opened) : workout.dateTimeStart !== null;
      // Once kept, it is kept at every change, even back to the first values.
      if (!(isBegun || isKept) || runningSaves.isOver(workout)) return;
      const save = runningSaves.find(workout);
      if (save) {
        // Kept again only if the service refuses it; one that was begun meanwhile keeps its place.
        save.catch(() => {
          const { currentWorkout } = store.getState().trainingLog23;
          if (isCorrection || !currentWorkout || currentWorkout.key === workout.key) keep();
        });
        return;
      }
      isKept = true;
      dispatch(isCorrection ? tl23KeepCorrection(workout) : tl23SaveCurrentWorkout(workout));
    };
    keep();
    return form.subscribe(keep);
  }, [form, opened, store, dispatch]);
}
