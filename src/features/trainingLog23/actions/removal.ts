import { removeOnce } from '@/core/api/removeOnce';
import { findById } from '@/core/lists/findById';
import type { RecordId } from '@/core/navigation/RouteParams';
import type { AppThunk } from '@/core/store/AppThunk';
import type { Tl23RemovalAnswer } from '../records';
import { inTurnOf } from './inTurnOf';
import { tl23GetAll } from './tl23GetAll';

/**
 * Makes the action that has a record removed by the service and then, by `type`, from its list in the
 * store.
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
    await removeOnce(
      () =>
        inTurnOf(list, id, async () => {
          const answer = await request(id);
          dispatch({ type, data: { ...answer, id } });
        }),
      async () => {
        await dispatch(tl23GetAll(true));
        const records: { id: RecordId | null }[] = getState().trainingLog23[list];
        return findById(records, id) !== undefined;
      },
    );
  };
