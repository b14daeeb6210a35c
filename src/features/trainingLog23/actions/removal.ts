import { sendChange } from '@/core/api/sendChange';
import { rememberRemoval } from '@/core/api/unlessRemoved';
import { findById } from '@/core/lists/findById';
import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import type { Tl23DiaryData, Tl23RemovalAnswer } from '../records';
import { getAllAPI } from '../requests';
import { tl23DropEntry, tl23DropTemplate } from '../store';
import { inTurnOf } from './inTurnOf';

type List = 'trainingLogTemplates' | 'trainingLogItems';

const lists = {
  trainingLogTemplates: { drop: tl23DropTemplate, in: ({ templates }: Tl23DiaryData) => templates },
  trainingLogItems: { drop: tl23DropEntry, in: ({ items }: Tl23DiaryData) => items },
};

/** Makes the action that has a record removed by the service and then from its list in the store. */
export const removal =
  (list: List, request: (id: RecordId) => Promise<Tl23RemovalAnswer>) =>
  (id?: RecordId | null): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Without an id the path would name more than one record.
    if (id === undefined || id === null || id === '') throw {};
    const remove = async () => {
      const answer = await sendChange({
        send: () => request(id),
        find: async () => {
          const records: { id: RecordId | null }[] = lists[list].in(await getAllAPI());
          return findById(records, id) ? undefined : {};
        },
      });
      rememberRemoval(list, id);
      dispatch(lists[list].drop({ ...answer, id }));
    };
    await dispatch(inTurnOf(list, id, remove));
  };
