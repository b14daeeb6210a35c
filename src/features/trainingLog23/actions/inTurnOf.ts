import { inTurn } from '@/core/api/inTurn';
import type { RecordId } from '@/core/RecordId';

/**
 * Changes of one record run one after another: else the late answer to a correction could bring back
 * what was corrected or removed since. A new record, which has no id, waits for none.
 */
export const inTurnOf = <Result>(
  list: 'trainingLogTemplates' | 'trainingLogItems',
  id: RecordId | null | undefined,
  change: () => Promise<Result>,
): Promise<Result> =>
  id === null || id === undefined ? change() : inTurn(`${list} ${id}`, change);
