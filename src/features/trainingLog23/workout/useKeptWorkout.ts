import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { AppDispatch } from '@/core/store/store';
import type { RootState } from '@/core/store/rootReducer';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { tl23SaveCurrentWorkout } from '../actions/workouts';
import { runningSaves } from './runningSaves';
import type { WorkoutForm } from './workoutForm';

/** Once a workout has started, the device keeps it as the unfinished one, change by change. */
export function useKeptWorkout(form: WorkoutForm): void {
  const store = useStore<RootState>();
  const dispatch: AppDispatch = useAppDispatch();
  useEffect(() => {
    const keep = (): void => {
      const workout = form.get();
      if (!workout.dateTimeStart || runningSaves.isOver(workout)) return;
      const save = runningSaves.find(workout);
      if (save) {
        // It is kept again only if the service refuses it, with what has changed meanwhile.
        save.catch(keep);
        return;
      }
      const unfinished = store.getState().trainingLog23.currentWorkout;
      // An old workout that is being corrected takes the place of no other one.
      const isCorrection = workout.id !== undefined && workout.id !== null;
      if (isCorrection && unfinished && unfinished.key !== workout.key) return;
      dispatch(tl23SaveCurrentWorkout(workout));
    };
    keep();
    return form.subscribe(keep);
  }, [form, store, dispatch]);
}
