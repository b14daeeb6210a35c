/*
 * Sends a training reminder to the service, as a change when its id is known and otherwise as a
 * new one. A new one goes through sendOnce, which gets the means to send it, to look for it among
 * the trainings and to change it, so that a repeated attempt needn't add a second reminder.
 */
import { isKeptAs } from '@/core/api/isKeptAs';
import { sendOnce } from '@/core/api/sendOnce';
import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import { getAll, updateConfig } from '../actions';
import type { TrainingReminderConfig } from '../records';
import { getNotificationTraining, getTrainings } from '../selectors';

export type TrainingValues = Pick<
  TrainingReminderConfig,
  'label' | 'day_of_week' | 'hours_from' | 'minutes_from' | 'push_before'
>;

/** Changes the reminder of this id, or adds one; what the service put there travels back with it. */
export const saveTraining =
  (values: TrainingValues, id: RecordId | undefined, key: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The order of the spreads counts: the form's values win over the record's, and the category
    // and `active` over both, so saving also switches a reminder on.
    const save = async (record: Partial<TrainingReminderConfig> | null) => {
      const reminder = { ...record, ...values, category: 'trainings', active: true };
      await dispatch(updateConfig(reminder, record?.id));
      return reminder;
    };
    // A reminder no longer in the store is still changed under its id, not added again.
    if (id !== undefined) {
      await save(getNotificationTraining(getState(), id) ?? { id });
      return;
    }
    // The label is left out of the comparison, so a new reminder with the same day, time and
    // interval is a match whatever its name.
    const { label: _, ...time } = values;
    const isSame = (other: TrainingReminderConfig) =>
      Object.entries(time).every(([name, value]) => isKeptAs(other[name], value));
    const find = (isNew: (record: { id: RecordId }) => boolean) =>
      getTrainings(getState()).find((other) => isNew({ id: other.id! }) && isSame(other));
    await sendOnce<Partial<TrainingReminderConfig>>(key, {
      held: () => getTrainings(getState()).map((training) => training.id!),
      send: () => save(null),
      find: async (isNew) => {
        // Awaited before the search, because `find` reads the trainings from the store.
        await dispatch(getAll(true));
        return find(isNew);
      },
      isShown: (isNew) => find(isNew) !== undefined,
      change: save,
    });
  };
