import type { AppThunk } from '@/core/store/AppThunk';
import {
  loadCorrections,
  loadDefaultSettings,
  loadFromStorageTraining,
  saveCorrections,
  saveInStorageTraining,
} from '../deviceStorage';
import { findById } from '@/core/lists/findById';
import { isSameId } from '@/core/lists/isSameId';
import type {
  Tl23CurrentWorkout,
  Tl23Entry,
  Tl23Item,
  Tl23LiveSeries,
  Tl23SentAs,
  Tl23Workout,
  Tl23WorkoutAnswer,
} from '../records';
import { flattenGroups } from '../flattenGroups';
import { getAllAPI, removeTrainingAPI, saveWorkoutAPI } from '../requests';
import { inTurnOf } from './inTurnOf';
import { removal } from './removal';
import { sendChange } from '@/core/api/sendChange';
import { sendOnce } from '@/core/api/sendOnce';
import { unlessRemoved } from '@/core/api/unlessRemoved';
import type { RecordId } from '@/core/RecordId';
import {
  tl23StoreCorrections,
  tl23StoreCurrentWorkout,
  tl23StoreSettings,
  tl23StoreWorkout,
} from '../store';
import { runningSaves } from '../workout/runningSaves';

/**
 * Keeps the unfinished workout in the store and on the device; null when there is none any more. If another
 * workout was unfinished, that one waits among the `corrections` until this one has ended.
 */
export const tl23SaveCurrentWorkout =
  (workout: Tl23CurrentWorkout | null = null): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { userEmail } = getState().auth;
    const before = getState().trainingLog23.currentWorkout;
    if (workout && before?.key && before.key !== workout.key) {
      dispatch(
        changeCorrections((others) => [
          ...without(others, workout),
          ...(isMissed(before) ? [before] : []),
        ]),
      );
    }
    const owned = workout && { ...workout, userEmail: workout.userEmail ?? userEmail };
    // If the device can't write it, the store still has it, and the next change tries again.
    saveInStorageTraining(owned, userEmail).catch(() => undefined);
    dispatch(tl23StoreCurrentWorkout(owned));
    if (!workout) dispatch(bringBackEarlier());
  };

/** Whether something would be lost: it was sent, or it holds a set that was done. */
const isMissed = ({ items, sent = [] }: Tl23CurrentWorkout): boolean =>
  sent.length > 0 ||
  flattenGroups(items as Tl23Item[]).some(({ series }) =>
    series?.some(({ reps }: Tl23LiveSeries) => reps !== null && reps !== undefined),
  );

/** Goes back to the workout that was unfinished before the one that has just ended. */
const bringBackEarlier = (): AppThunk => (dispatch, getState) => {
  const { currentWorkout, corrections } = getState().trainingLog23;
  const earlier = corrections?.findLast(({ id }) => id === undefined || id === null);
  if (currentWorkout || !earlier) return;
  dispatch(changeCorrections((others) => without(others, earlier)));
  void dispatch(tl23SaveCurrentWorkout(earlier));
};

/** Brings back what the device has kept over a restart. The log itself may come later, or never. */
export const tl23RestoreWorkouts = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { userEmail } = getState().auth;
  const [workout, corrections, settings] = await Promise.all([
    loadFromStorageTraining(userEmail),
    loadCorrections(userEmail),
    loadDefaultSettings(),
  ]);
  const { auth, trainingLog23 } = getState();
  if (auth.userEmail !== userEmail) return;
  // Whoever goes on types weights in their own unit.
  dispatch(tl23StoreSettings({ ...trainingLog23.settings, ...settings }));
  if (!trainingLog23.corrections) dispatch(tl23StoreCorrections(corrections));
  if (workout && !trainingLog23.currentWorkout) await dispatch(tl23SaveCurrentWorkout(workout));
  dispatch(bringBackEarlier());
};

const changeCorrections =
  (change: (corrections: Tl23CurrentWorkout[]) => Tl23CurrentWorkout[]): AppThunk =>
  (dispatch, getState) => {
    const { auth, trainingLog23 } = getState();
    const before = trainingLog23.corrections ?? [];
    const corrections = change(before);
    if (corrections.length === 0 && before.length === 0) return;
    dispatch(tl23StoreCorrections(corrections));
    saveCorrections(corrections, auth.userEmail).catch(() => undefined);
  };

const without = (
  workouts: Tl23CurrentWorkout[],
  { key, id }: Pick<Tl23CurrentWorkout, 'key' | 'id'>,
) => workouts.filter((one) => !isSameId(one.id, id) && !isSameId(one.key, key));

/** Keeps what is corrected of a saved workout, until it is sent or given up. */
export const tl23KeepCorrection = (workout: Tl23CurrentWorkout) =>
  changeCorrections((corrections) => [...without(corrections, workout), workout]);

const dropCorrection = (workout: Pick<Tl23CurrentWorkout, 'key' | 'id'>) =>
  changeCorrections((corrections) => without(corrections, workout));

/** For a workout that its user gives up: it never comes back. */
export const tl23GiveUp =
  (workout: Tl23CurrentWorkout): AppThunk =>
  (dispatch, getState) => {
    runningSaves.end(workout);
    if (workout === getState().trainingLog23.currentWorkout) {
      void dispatch(tl23SaveCurrentWorkout(null));
    } else dispatch(dropCorrection(workout));
  };

/** What was done, exercise by exercise. */
const setsOf = ({ items }: Tl23Workout): string =>
  flattenGroups(items)
    .flatMap(({ exerciseId, series }) =>
      series?.length ? `${exerciseId}: ${series.map(({ reps }) => reps)}` : [],
    )
    .join('; ');

const savedAs = (
  entries: readonly Tl23Entry[],
  { date, sets }: Pick<Tl23SentAs, 'date' | 'sets'>,
): Tl23Workout[] =>
  entries
    .filter((entry) => entry.type === 'training')
    .filter((each) => each.date === date && setsOf(each) === sets);

/** All that one can correct in a saved workout. */
const contentOf = ({ date, duration, items, ...rest }: Tl23Workout) =>
  JSON.stringify([
    [date, duration, Number(rest.cardioDone ?? 0)],
    [rest.warmUpDone === true, rest.stretchingDone === true],
    flattenGroups(items).map(({ exerciseId, clientNote, series }) => [
      String(exerciseId),
      clientNote?.trim() ?? '',
      (series ?? []).map(({ reps, value, type, flag }) => [reps, value, type, flag || '']),
    ]),
  ]);

/** What a workout is found by in the log, should its answer get lost. */
export const tl23SentAs =
  (workout: Tl23Workout): AppThunk<Tl23SentAs> =>
  (_dispatch, getState) => {
    const told = { date: workout.date, sets: setsOf(workout) };
    const same = savedAs(getState().trainingLog23.trainingLogItems, told);
    return { ...told, others: same.map(({ id }) => id!) };
  };

/**
 * Sends a finished or corrected workout. A new one is made once, by its `key`, also when the app was
 * closed between two tries: `sent` tells of all of them.
 *
 * The unfinished workout ends with it only if it is the same, by its `key` or its id: somebody may have
 * begun another one before the answer comes.
 */
export const tl23SaveWorkout =
  (
    workout: Tl23Workout,
    { key, sent = [] }: Pick<Tl23CurrentWorkout, 'key' | 'sent'> = {},
  ): AppThunk<Promise<Tl23WorkoutAnswer>> =>
  (dispatch, getState) => {
    const save = async () => {
      const send = () => saveWorkoutAPI(workout);
      const find = async () => {
        const entries = (await getAllAPI()).items;
        // The newest try first: that is how the service has it.
        for (const { others, ...told } of [...sent].reverse()) {
          const made = savedAs(entries, told).find(
            ({ id }) => !others.some((other) => isSameId(id, other)),
          );
          if (made) return { id: made.id, training: made };
        }
        return undefined;
      };
      const findCorrected = async () => {
        const made = findById((await getAllAPI()).items, workout.id);
        const isDone = made?.type === 'training' && contentOf(made) === contentOf(workout);
        return isDone ? { id: made.id, training: made } : undefined;
      };
      const answer =
        workout.id || !key
          ? await sendChange<Tl23WorkoutAnswer>({ send, find: findCorrected })
          : await sendOnce<Tl23WorkoutAnswer>(key, {
              mayBeThere: sent.length > 1,
              send,
              find,
              change: ({ id = null }) => saveWorkoutAPI({ ...workout, id }),
            });
      const { auth, trainingLog23 } = getState();
      const unfinished = trainingLog23.currentWorkout;
      const endsCurrentWorkout =
        isSameId(key, unfinished?.key) || isSameId(workout.id, unfinished?.id);
      if (endsCurrentWorkout) {
        // The service has it: a device that can't be written to must not make the user send it again.
        await saveInStorageTraining(null, auth.userEmail).catch(() => undefined);
      }
      const training = unlessRemoved('trainingLogItems', answer.training);
      dispatch(tl23StoreWorkout({ ...answer, training, endsCurrentWorkout }));
      dispatch(dropCorrection({ key, id: workout.id }));
      dispatch(bringBackEarlier());
      return answer;
    };
    return dispatch(inTurnOf('trainingLogItems', workout.id, save));
  };

const removeFromLog = removal('trainingLogItems', removeTrainingAPI);

export const tl23RemoveWorkout =
  (id?: RecordId | null): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(removeFromLog(id));
    // An unfinished correction of it ends too.
    runningSaves.end({ id });
    dispatch(dropCorrection({ id }));
    const unfinished = getState().trainingLog23.currentWorkout;
    if (isSameId(unfinished?.id, id)) await dispatch(tl23SaveCurrentWorkout(null));
  };
