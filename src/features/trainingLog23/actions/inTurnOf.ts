import { isAnswerLost } from '@/core/api/client';
import { inTurn } from '@/core/api/inTurn';
import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import { tl23SetState } from '../store';

/**
 * Changes of one record run one after another: else the late answer to a correction could bring back
 * what was corrected or removed since. A new record, which has no id, waits for none.
 *
 * What got no answer may be done all the same: who looks at the log next reads it anew.
 */
export const inTurnOf =
  <Result>(
    list: 'trainingLogTemplates' | 'trainingLogItems',
    id: RecordId | null | undefined,
    change: () => Promise<Result>,
  ): AppThunk<Promise<Result>> =>
  async (dispatch) => {
    try {
      const isNew = id === null || id === undefined;
      return await (isNew ? change() : inTurn(`${list} ${id}`, change));
    } catch (failure) {
      if (isAnswerLost(failure)) dispatch(tl23SetState({ status: '', failed: true }));
      throw failure;
    }
  };
