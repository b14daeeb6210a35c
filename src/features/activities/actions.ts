import { inTurn } from '@/core/api/inTurn';
import { sendChange } from '@/core/api/sendChange';
import { sendOnce } from '@/core/api/sendOnce';
import { findById } from '@/core/lists/findById';
import { isSameId } from '@/core/lists/isSameId';
import { loadPart } from '@/core/loading/loadPart';
import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import type { ActivitiesAnswer, ActivityEntry, SentActivity } from './records';
import { addActivityAPI, getAllAPI, removeActivityAPI } from './requests';
import { loadData, setState, updateActivity } from '@/features/trainingLog/store';

export const activitiesPart = ({ trainingLog: { loaded, pending, items } }: RootState) => ({
  loaded,
  pending,
  items,
});

export const getAll = loadPart({
  part: activitiesPart,
  mark: ({ loaded, pending }) => setState({ loaded, pending }),
  request: getAllAPI,
  store: loadData,
});

const inTurnOfActivities = <Result>(change: () => Promise<Result>) => inTurn('activities', change);

/** With an id it changes that entry; `key` is a new one's, for `sendOnce`. */
export const addActivity =
  (activity: SentActivity, id: RecordId, key: string): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    inTurnOfActivities(async () => {
      if (id !== '') {
        const changed = await sendChange({
          send: () => addActivityAPI(activity, id),
          find: async () => {
            const made = asMade(await getAllAPI(), activity, (entry) => isSameId(entry.id, id));
            return made.entry && made.answer;
          },
        });
        return void dispatch(updateActivity(changed));
      }

      // What was there before is told from the new entry by its id.
      if (!getState().trainingLog.loaded) await dispatch(getAll(true));
      const { answer } = await sendOnce(key, {
        send: async () => asMade(await addActivityAPI(activity), activity),
        find: async (isNew) => {
          const made = asMade(await getAllAPI(), activity, isNew);
          return made.entry && made;
        },
        held: () => getState().trainingLog.items.map((entry) => entry.id),
        change: async ({ entry }) => asMade(await addActivityAPI(activity, entry?.id), activity),
      });
      dispatch(updateActivity(answer));
    });

const FIELDS = ['date', 'activity_id', 'activity_title', 'duration', 'burned_calories'] as const;

/** The answer with the entry that was sent. */
function asMade(
  answer: ActivitiesAnswer,
  sent: SentActivity,
  isNew: (entry: ActivityEntry) => boolean = () => true,
) {
  const entry = answer.items.find(
    (one) => isNew(one) && FIELDS.every((field) => String(one[field]) === String(sent[field])),
  );
  return { answer, entry };
}

export const removeActivity =
  (id: RecordId): AppThunk<Promise<unknown>> =>
  (dispatch, getState) =>
    inTurnOfActivities(() =>
      sendChange<unknown>({
        send: async () => dispatch(updateActivity(await removeActivityAPI(id))),
        find: async () => {
          await dispatch(getAll(true));
          return findById(getState().trainingLog.items, id) ? undefined : 'gone';
        },
      }),
    );
