/*
 * Keeps one workout in component state while it is edited, mirrors it to the stored draft and
 * sends it at the end. Once an edit has marked the workout as changed, an effect hands every new
 * state to `keep`, which decides whether it may become the draft. Until then a newer version from
 * the log may still replace the state. Finishing sends a snapshot and clears the draft only after
 * the send has succeeded, so a failed send leaves the workout open and kept.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { trainingLogWorkoutAdded } from '@/core/analytics';
import { signInNumber } from '@/core/api/signInNumber';
import { attempt } from '@/core/attempt';
import { removeItemInArray } from '@/core/lists/removeItemInArray';
import { updateItemInArray } from '@/core/lists/updateItemInArray';
import { useReloadOnChange } from '@/core/loading/useReloadOnChange';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import type { RootState } from '@/core/store/rootReducer';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { showAlert } from '@/platform/showAlert';
import { readDraft, Tl_saveCurrentTraining, Tl_saveTraining, Tl_try } from '../actions';
import type { TlLiveSeries } from '../records';
import { getTrainingByID, getTrainings } from '../selectors';
import { emptySeries, hasCompletedSeries, previousValues } from '../series';
import {
  besidePrevious,
  enteredIn,
  openWorkout,
  prepareTrainingData,
  previousSeriesOf,
  toDraft,
  type WorkoutSeries,
  type WorkoutValues,
} from './workoutValues';

const completedSeriesAlert = () =>
  showAlert(
    'Brak serii',
    'Aby zakończyć trening musisz uzupełnić co najmniej jedną serię w tym treningu. ',
    [{ text: 'Ok' }],
    { cancelable: true },
  );

/** The running workout: what changes it, the copy that the device keeps, and its end. */
export function useWorkout(opened: WorkoutValues) {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const [workout, setWorkout] = useState(() => besidePrevious(store.getState(), opened));
  const [hasChanges, setHasChanges] = useState(false);
  const [isFinishing, setIsFinishing] = useState(false);

  // A resumed workout may be there before the log is.
  const isLogThere = useAppSelector((state) => getTrainings(state).length > 0);
  const [hasPrevious, setHasPrevious] = useState(isLogThere);
  // State is set during render here, so React renders again at once with the previous values in
  // place. `hasPrevious` lets this happen a single time; without it the component would set state
  // on every render and loop.
  if (isLogThere && !hasPrevious) {
    setHasPrevious(true);
    setWorkout(besidePrevious(store.getState(), workout));
  }

  // What another phone has corrected meanwhile would be undone from here.
  const saved = useAppSelector((state) => getTrainingByID(state, workout.trainingID));
  useReloadOnChange(saved, () => {
    const { trainingID } = workout;
    // Edits made here win: once `hasChanges` is true, the version from the log is ignored. A
    // training that can no longer be opened gives null too, and the screen keeps what it has.
    const corrected = hasChanges ? null : openWorkout(store.getState(), { trainingID });
    if (corrected) setWorkout(besidePrevious(store.getState(), corrected));
  });

  // React calls the function once, on mount, so `signIn` stays the number under which this workout
  // was opened.
  const [signIn] = useState(signInNumber.current);
  const isOver = useRef(false);
  const keep = useEffectEvent(() => {
    // A write after the end would bring a finished workout back as a draft, and one after another
    // sign-in would land in the wrong session.
    if (isOver.current || signInNumber.current() !== signIn) return;
    // The correction of an old training doesn't replace another unfinished workout.
    const unfinished = readDraft(store.getState());
    const isOthers = unfinished !== null && unfinished.trainingID !== workout.trainingID;
    // A new workout, with trainingID '', takes the draft's place whatever is there. A correction
    // of '12' is written only when there is no draft or the draft is of '12' as well.
    if (workout.trainingID !== '' && isOthers) return;
    dispatch(Tl_saveCurrentTraining(toDraft(workout)));
  });
  useEffect(() => {
    // `addSeries` and `set` don't raise `hasChanges`, so an added empty row alone stores no draft.
    // After the first real edit their results are kept too, since the effect follows `workout`.
    if (hasChanges) keep();
  }, [workout, hasChanges]);

  const set = (fields: Partial<WorkoutValues>) =>
    setWorkout((before) => ({ ...before, ...fields }));
  const change = (fields: Partial<WorkoutValues>) => {
    setHasChanges(true);
    set(fields);
  };

  // Builds on the state at the moment React applies the update, so two calls in a row both count.
  // `exerciseIndex` has to point at an exercise in the list.
  const changeSeries = (
    exerciseIndex: number,
    update: (series: TlLiveSeries[]) => TlLiveSeries[],
  ) =>
    setWorkout((before) => {
      const exercise = before.exercisesList[exerciseIndex]!;
      const changed = { ...exercise, series: update(exercise.series) };
      return {
        ...before,
        exercisesList: updateItemInArray(before.exercisesList, changed, exerciseIndex),
      };
    });
  /** A series that isn't there yet, beside what was done at its position last time. */
  const newSeries = (exerciseIndex: number, position: number): TlLiveSeries => ({
    ...emptySeries,
    ...previousValues(previousSeriesOf(store.getState(), workout)[exerciseIndex]?.[position]),
  });

  const series: Omit<WorkoutSeries, 'selectSeries'> = {
    addSeries: (exerciseIndex) =>
      changeSeries(exerciseIndex, (all) => [
        ...all,
        { ...newSeries(exerciseIndex, all.length), units: all.at(-1)?.units ?? 'kg' },
      ]),
    updateSeries: (exerciseIndex, seriesIndex, typed) => {
      setHasChanges(true);
      changeSeries(exerciseIndex, (all) =>
        updateItemInArray(
          all,
          { ...(all[seriesIndex] ?? newSeries(exerciseIndex, seriesIndex)), ...typed },
          seriesIndex,
        ),
      );
    },
    duplicateSeries: (exerciseIndex, seriesIndex) => {
      setHasChanges(true);
      changeSeries(exerciseIndex, (all) => {
        // The p-fields hold last time's values and overwrite the entered ones: pReps 8 and pValue
        // 60 give reps 8 and value 60. They are taken out of `one` here, so they have to be put
        // back beside the copies.
        const { pReps, pValue, pUnits, ...one } = all[seriesIndex]!;
        const asLastTime = { reps: pReps, value: pValue, units: pUnits };
        return updateItemInArray(
          all,
          { ...one, pReps, pValue, pUnits, ...asLastTime },
          seriesIndex,
        );
      });
    },
    removeSeries: (exerciseIndex, seriesIndex) => {
      setHasChanges(true);
      changeSeries(exerciseIndex, (all) => removeItemInArray(all, seriesIndex));
    },
  };

  const finish = async () => {
    if (!hasCompletedSeries(workout.exercisesList)) return completedSeriesAlert();
    const { key } = workout;
    const sent = prepareTrainingData(workout);
    // Only a new training collects its tries: after two failed sends the third passes on three. A
    // correction has an id to be recognised by and passes undefined.
    const tries = sent.id === '' ? [...(workout.sent ?? []), dispatch(Tl_try(sent))] : undefined;
    setIsFinishing(true);
    // Kept with the draft, since the app may end before the answer comes.
    if (tries) change({ sent: tries });
    // A rejected save leaves `finish` here: the button is freed, but the draft and the screen stay
    // for another try.
    await dispatch(Tl_saveTraining(sent, key, tries)).finally(() => setIsFinishing(false));
    // The service has it: nothing that fails from here on may bring the workout back.
    isOver.current = true;
    close();
    // Who went back meanwhile may have begun another one, or gone on with this one.
    const unfinished = readDraft(store.getState());
    // Both checks are needed: another key means another workout, and the same key with a changed
    // series means that there is something unsent in it. In either case the draft stays.
    if (unfinished?.key === key && enteredIn(unfinished) === enteredIn(workout)) {
      dispatch(Tl_saveCurrentTraining(null));
    }
    void attempt(trainingLogWorkoutAdded);
  };

  return { workout, set, change, series, finish, isFinishing };
}
