import { CONNECTION_MESSAGE } from '@/core/api/client';
import type { RecordId } from '@/core/navigation/RouteParams';
import type { AppThunk } from '@/core/store/AppThunk';
import { isSameId } from '@/core/lists/isSameId';
import type { Tl23RemovalAnswer } from '../records';
import { inTurnOf } from './inTurnOf';
import { tl23GetAll } from './tl23GetAll';

/**
 * Makes the action that has a record removed by the service and then, by `type`, from its list in the
 * store. A refused removal counts as done when the record is gone all the same: the answer to an
 * earlier one may have got lost, or another phone was faster.
 */
export const removal =
  (
    type: string,
    list: 'trainingLogTemplates' | 'trainingLogItems',
    request: (id: RecordId) => Promise<Tl23RemovalAnswer>,
  ) =>
  (id?: RecordId | null): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The service would be asked to remove who knows what.
    if (id === undefined || id === null || id === '') throw {};
    try {
      await inTurnOf(list, id, async () => {
        const answer = await request(id);
        dispatch({ type, data: { ...answer, id } });
      });
    } catch (refusal) {
      if (!refusal || refusal === CONNECTION_MESSAGE) throw refusal;
      await dispatch(tl23GetAll(true));
      const records: { id: RecordId | null }[] = getState().trainingLog23[list];
      if (records.some((record) => isSameId(record.id, id))) throw refusal;
    }
  };
