import { sendChange } from '@/core/api/sendChange';
import { sendOnce } from '@/core/api/sendOnce';
import { isSameId } from '@/core/lists/isSameId';
import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import type { Tl23DiaryData, Tl23Entry, Tl23Template } from '../records';
import { getAllAPI } from '../requests';
import { inTurnOf } from './inTurnOf';
import { tl23GetAll, tl23Part } from './tl23GetAll';

/** The plans or entries there are before a new one is made. */
const knownIds =
  (list: 'trainingLogTemplates' | 'trainingLogItems'): AppThunk<Promise<RecordId[]>> =>
  async (dispatch, getState) => {
    if (!tl23Part(getState()).loaded) await dispatch(tl23GetAll(true));
    const records: { id: RecordId | null }[] = getState().trainingLog23[list];
    return records.flatMap(({ id }) => id ?? []);
  };

type Stored = { trainingLogTemplates: Tl23Template; trainingLogItems: Tl23Entry };

const listIn = <List extends keyof Stored>(list: List, { templates, items }: Tl23DiaryData) =>
  (list === 'trainingLogTemplates' ? templates : items) as Stored[List][];

type Saving<List extends keyof Stored, Sent, Answer> = {
  list: List;
  /** A new record has no id. */
  sent: Sent;
  /** The new record's, for `sendOnce`. */
  key: string;
  request: (sent: Sent) => Promise<Answer>;
  /** Whether a record that is new in the log is the one that was sent, whatever became of its texts. */
  isMade: (record: Stored[List]) => boolean;
  /** Whether the log shows all that was changed. */
  isChanged: (record: Stored[List]) => boolean;
  /** Makes the answer that got lost from the record in the log. */
  answerOf: (record: Stored[List]) => Answer;
};

/**
 * Makes a plan or note, and never a second one, or changes it. When the answer got lost, the log tells
 * what has become of it.
 */
export const saveRecord =
  <
    List extends keyof Stored,
    Sent extends { id?: RecordId | null },
    Answer extends { id?: RecordId | null },
  >({
    list,
    sent,
    key,
    request,
    isMade,
    isChanged,
    answerOf,
  }: Saving<List, Sent, Answer>): AppThunk<Promise<Answer>> =>
  (dispatch, getState) => {
    const change = async () => {
      const send = () => request(sent);
      const find = async (isWanted: (record: Stored[List]) => boolean) => {
        const found = listIn(list, await getAllAPI()).find(isWanted);
        return found && answerOf(found);
      };
      if (sent.id) {
        const isSent = (one: Stored[List]) => isSameId(one.id, sent.id) && isChanged(one);
        return sendChange({ send, find: () => find(isSent) });
      }
      return sendOnce<Answer>(key, {
        send,
        find: (isNew) => find((one) => isNew({ id: one.id! }) && isMade(one)),
        held: () => dispatch(knownIds(list)),
        isShown: (isNew) =>
          (getState().trainingLog23[list] as Stored[List][]).some(
            (one) => isNew({ id: one.id! }) && isMade(one),
          ),
        change: ({ id = null }) => request({ ...sent, id }),
      });
    };
    return dispatch(inTurnOf(list, sent.id, change));
  };
