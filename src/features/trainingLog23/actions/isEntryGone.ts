import { CONNECTION_MESSAGE } from '@/core/api/client';
import type { RecordId } from '@/core/navigation/RouteParams';
import type { AppThunk } from '@/core/store/AppThunk';
import { isSameId } from '../isSameId';
import { tl23GetAll } from './tl23GetAll';

/**
 * Whether a workout or note whose removal was refused is gone all the same: the answer to an earlier
 * removal may have got lost. The log is loaded anew for it.
 */
export const isEntryGone =
  (id: RecordId, refusal: unknown): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (!refusal || refusal === CONNECTION_MESSAGE) return false;
    await dispatch(tl23GetAll(true));
    return !getState().trainingLog23.trainingLogItems.some((entry) => isSameId(entry.id, id));
  };
