import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import { tl23GetAll, tl23Part } from './tl23GetAll';

/** The plans or entries there are before a new one is made. */
export const knownIds =
  (list: 'trainingLogTemplates' | 'trainingLogItems'): AppThunk<Promise<RecordId[]>> =>
  async (dispatch, getState) => {
    if (!tl23Part(getState()).loaded) await dispatch(tl23GetAll(true));
    const records: { id: RecordId | null }[] = getState().trainingLog23[list];
    return records.flatMap(({ id }) => id ?? []);
  };
