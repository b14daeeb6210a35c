import { sendChange } from '@/core/api/sendChange';
import { signInNumber } from '@/core/api/signInNumber';
import { findById } from '@/core/lists/findById';
import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import type { Tl23DiaryData, Tl23RemovalAnswer } from '../records';
import { getAllAPI } from '../requests';
import { tl23DropEntry, tl23DropTemplate } from '../store';
import { inTurnOf } from './inTurnOf';

type List = 'trainingLogTemplates' | 'trainingLogItems';

const removed = new Set<string>();
const markOf = (list: List, id: unknown) => `${signInNumber.current()} ${list} ${id}`;

/**
 * The record that a save was answered, unless it has been removed since: a new one can be in the log, and
 * be removed there, before its answer comes.
 */
export const unlessRemoved = <Saved extends { id: RecordId | null }>(
  list: List,
  record: Saved | undefined,
): Saved | undefined => (removed.has(markOf(list, record?.id)) ? undefined : record);

const lists = {
  trainingLogTemplates: { drop: tl23DropTemplate, in: ({ templates }: Tl23DiaryData) => templates },
  trainingLogItems: { drop: tl23DropEntry, in: ({ items }: Tl23DiaryData) => items },
};

/** Makes the action that has a record removed by the service and then from its list in the store. */
export const removal =
  (list: List, request: (id: RecordId) => Promise<Tl23RemovalAnswer>) =>
  (id?: RecordId | null): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // The service would be asked to remove who knows what.
    if (id === undefined || id === null || id === '') throw {};
    await inTurnOf(list, id, async () => {
      const answer = await sendChange({
        send: () => request(id),
        find: async () => {
          const records: { id: RecordId | null }[] = lists[list].in(await getAllAPI());
          return findById(records, id) ? undefined : {};
        },
      });
      removed.add(markOf(list, id));
      dispatch(lists[list].drop({ ...answer, id }));
    });
  };
