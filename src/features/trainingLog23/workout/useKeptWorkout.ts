import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';
import { signInNumber } from '@/core/api/signInNumber';
import type { AppDispatch } from '@/core/store/store';
import type { RootState } from '@/core/store/rootReducer';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { showAlert } from '@/platform/showAlert';
import { tl23SaveCurrentWorkout } from '../actions/workouts';
import { isSameId } from '@/core/lists/isSameId';
import type { Tl23CurrentWorkout } from '../records';
import { runningSaves } from './runningSaves';
import type { WorkoutForm, WorkoutValues } from './workoutForm';

/** Neither touching a field nor a refused save changes anything. */
const isChanged = (workout: WorkoutValues, opened: WorkoutValues): boolean =>
  (Object.keys(workout) as (keyof WorkoutValues)[]).some(
    (name) => name !== 'highlightedFieldKey' && name !== 'sent' && workout[name] !== opened[name],
  );

const isCorrection = ({ id }: WorkoutValues): boolean => id !== undefined && id !== null;

/** An old workout that is being corrected takes the place of no other one. */
const findsNoPlace = (workout: WorkoutValues, unfinished: Tl23CurrentWorkout | null): boolean =>
  isCorrection(workout) &&
  unfinished !== null &&
  unfinished.key !== workout.key &&
  !isSameId(unfinished.id, workout.id);

/**
 * The device keeps a workout as the unfinished one, change by change: a new one once it has started,
 * a saved one from its first correction on. A correction that can't be kept is left only on purpose.
 */
export function useKeptWorkout(form: WorkoutForm): void {
  const store = useStore<RootState>();
  const dispatch: AppDispatch = useAppDispatch();
  const [opened] = useState(form.get);
  useEffect(() => {
    const signIn = signInNumber.current();
    const keep = (): void => {
      // A save may end after its user has left; the next one has workouts of their own.
      if (signInNumber.current() !== signIn) return;
      const workout = form.get();
      const isBegun =
        workout.dateTimeStart !== null || (isCorrection(workout) && isChanged(workout, opened));
      if (!isBegun || runningSaves.isOver(workout)) return;
      const save = runningSaves.find(workout);
      if (save) {
        // It is kept again only if the service refuses it, with what has changed meanwhile.
        save.catch(keep);
        return;
      }
      if (findsNoPlace(workout, store.getState().trainingLog23.currentWorkout)) return;
      dispatch(tl23SaveCurrentWorkout(workout));
    };
    keep();
    return form.subscribe(keep);
  }, [form, opened, store, dispatch]);

  useQuestionBeforeLoss(form, opened);
}

function useQuestionBeforeLoss(form: WorkoutForm, opened: WorkoutValues): void {
  const navigation = useNavigation();
  const hasChanges = useSyncExternalStore(form.subscribe, () => isChanged(form.get(), opened));
  const isNotKept = useAppSelector(({ trainingLog23 }) =>
    findsNoPlace(form.get(), trainingLog23.currentWorkout),
  );
  usePreventRemove(hasChanges && isNotKept, ({ data: { action } }) => {
    const isSaved = () => runningSaves.isOver(form.get());
    const leave = () => navigation.dispatch(action);
    const isSignedOut = action.type === 'RESET';
    if (isSaved() || isSignedOut) return leave();
    showAlert('', 'Zmiany w tym treningu nie są zapisane. Czy na pewno chcesz wyjść?', [
      { text: 'Nie', style: 'cancel' },
      {
        text: 'Tak, wychodzę!',
        style: 'destructive',
        onPress: () => {
          if (!isSaved()) leave(); // else it has closed by itself meanwhile
        },
      },
    ]);
  });
}
