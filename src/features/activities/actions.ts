import { isAnswerLost } from '@/core/api/client';
import { inTurn } from '@/core/api/inTurn';
import { isKeptAs, isRounded } from '@/core/api/isKeptAs';
import { sendChange } from '@/core/api/sendChange';
import { sendOnce } from '@/core/api/sendOnce';
import { dayOf } from '@/core/dates/day';
import { findById } from '@/core/lists/findById';
import { isSameId } from '@/core/lists/isSameId';
import { loadPart } from '@/core/loading/loadPart';
import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import type { ActivitiesAnswer, ActivityEntry, SentActivity } from './records';
import { addActivityAPI, getAllAPI, removeActivityAPI } from './requests';
import { loadData, setState, updateActivity } from '@/features/trainingLog/store';

export const activitiesPart = ({ trainingLog }: RootState) => ({
  loaded: trainingLog.loaded,
  pending: trainingLog.pending,
  failed: trainingLog.failed,
  items: trainingLog.items,
});

export const getAll = loadPart({
  part: activitiesPart,
  mark: setState,
  request: getAllAPI,
  store: loadData,
});

/**
 * For a change without an answer, which may have been made all the same. A load under way may have read the
 * list before it, so that asks again too.
 */
const stale = setState({ loaded: false, pending: false });

/** One queue for all paths: each change answers with the whole list. */
const inTurnOfActivities = <Result>(change: () => Promise<Result>) => inTurn('activities', change);

/** Changes the entry with this `id`, or makes a new one: `key` is for `sendOnce`. */
export const addActivity =
  (activity: SentActivity, id: RecordId, key: string): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    inTurnOfActivities(async () => {
      const send = async (to: RecordId = '') =>
        asMade(await addActivityAPI(activity, to), activity);
      const find = async (isWanted: (entry: ActivityEntry) => boolean) => {
        const made = asMade(await getAllAPI(), activity, isWanted);
        return made.entry && made;
      };
      const loaded = () => getState().trainingLog;
      try {
        const { answer } =
          id === ''
            ? await sendOnce(key, {
                send,
                find,
                // The ids of the older entries tell which one is new.
                held: async () => {
                  if (!loaded().loaded) await dispatch(getAll(true));
                  return loaded().items.map((entry) => entry.id);
                },
                isShown: (isNew) => asMade(loaded(), activity, isNew).entry !== undefined,
                change: ({ entry }) => send(entry?.id),
              })
            : await sendChange({
                send: () => send(id),
                find: () =>
                  find(
                    (entry) =>
                      isSameId(entry.id, id) &&
                      isKeptAs(entry.activity_title, activity.activity_title),
                  ),
              });
        dispatch(updateActivity(answer));
      } catch (failure) {
        if (isAnswerLost(failure)) dispatch(stale);
        throw failure;
      }
    });

const FIGURES = ['activity_id', 'duration', 'burned_calories'] as const;

/** Adds to an answer the entry that has the values sent: the latest, should there be several. */
function asMade<Answer extends Pick<ActivitiesAnswer, 'items'>>(
  answer: Answer,
  sent: SentActivity,
  isNew: (entry: ActivityEntry) => boolean = () => true,
) {
  const same = answer.items.filter(
    (one) =>
      isNew(one) &&
      dayOf(one.date) === sent.date &&
      FIGURES.every((field) => isRounded(one[field], sent[field])),
  );
  const [entry] = same.sort((one, other) => (one.created_at < other.created_at ? 1 : -1));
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
        onUnknown: () => dispatch(stale),
      }),
    );
