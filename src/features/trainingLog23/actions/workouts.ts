import type { RecordId } from '@/core/navigation/RouteParams';
import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import { saveInStorageTraining } from '../deviceStorage';
import { isSameId } from '@/core/lists/isSameId';
import type { Tl23CurrentWorkout, Tl23SentAs, Tl23Workout, Tl23WorkoutAnswer } from '../records';
import { removeTrainingAPI, saveWorkoutAPI } from '../requests';
import { inTurnOf } from './inTurnOf';
import { removal } from './removal';
import { tl23GetAll } from './tl23GetAll';

/** Keeps the unfinished workout in the store and on the device; null gives it up. */
export const tl23SaveCurrentWorkout =
  (workout: Tl23CurrentWorkout | null = null): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { userEmail } = getState().auth;
    const owned = workout && { ...workout, userEmail: workout.userEmail ?? userEmail };
    // The store has it whatever the device says; the next change writes again.
    saveInStorageTraining(owned, userEmail).catch(() => undefined);
    dispatch({ type: 'TL23_TRAINING_LOG_SAVE_CURRENT_WORKOUT', data: owned });
  };

/**
 * Sends a finished or corrected workout. The unfinished one ends with it only if it is the same, by
 * its `key` or its id: somebody may have begun another one before the answer comes.
 */
export const tl23SaveWorkout =
  (workout: Tl23Workout, key?: string): AppThunk<Promise<Tl23WorkoutAnswer>> =>
  (dispatch, getState) =>
    inTurnOf('trainingLogItems', workout.id, async () => {
      const answer = await saveWorkoutAPI(workout);
      const { auth, trainingLog23 } = getState();
      const unfinished = trainingLog23.currentWorkout;
      const endsCurrentWorkout =
        isSameId(key, unfinished?.key) || isSameId(workout.id, unfinished?.id);
      if (answer.training && endsCurrentWorkout) {
        // The service has it: a device that can't be written to must not make the user send it again.
        await saveInStorageTraining(null, auth.userEmail).catch(() => undefined);
      }
      dispatch({ type: 'TL23_TRAINING_LOG_SAVE_WORKOUT', data: { ...answer, endsCurrentWorkout } });
      return answer;
    });

type Told = Pick<Tl23Workout, 'title' | 'date' | 'duration'>;

const savedAs = ({ trainingLog23 }: RootState, { title, date, duration }: Told): RecordId[] =>
  trainingLog23.trainingLogItems
    .filter((entry) => entry.type === 'training')
    .filter((each) => each.title === title && each.date === date && each.duration === duration)
    .map(({ id }) => id!);

/** What to tell a workout by that is about to be sent, should its answer never come. */
export const tl23SentAs =
  (workout: Tl23Workout): AppThunk<Tl23SentAs> =>
  (_dispatch, getState) => ({
    date: workout.date,
    duration: workout.duration,
    others: savedAs(getState(), workout),
  });

/**
 * The id of a new workout that the service has taken although its answer never came; null when it
 * hasn't. Sent with this id, the workout isn't there twice.
 */
export const tl23FindSaved =
  (title: string, sent: Tl23SentAs[]): AppThunk<Promise<RecordId | null>> =>
  async (dispatch, getState) => {
    if (sent.length === 0) return null;
    await dispatch(tl23GetAll(true));
    const found = sent.flatMap(({ others, ...sentAs }) =>
      savedAs(getState(), { title, ...sentAs }).filter(
        (id) => !others.some((other) => isSameId(id, other)),
      ),
    );
    return found[0] ?? null;
  };

const removeFromLog = removal(
  'TL23_TRAINING_LOG_REMOVE_WORKOUT',
  'trainingLogItems',
  removeTrainingAPI,
);

export const tl23RemoveWorkout =
  (id?: RecordId | null): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(removeFromLog(id));
    // Nobody can finish correcting it any more.
    const unfinished = getState().trainingLog23.currentWorkout;
    if (isSameId(unfinished?.id, id)) await dispatch(tl23SaveCurrentWorkout(null));
  };
