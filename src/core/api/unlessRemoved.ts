import type { RecordId } from '@/core/RecordId';
import { signInNumber } from './signInNumber';

const removed = new Set<string>();
const markOf = (list: string, id: unknown) => `${signInNumber.current()} ${list} ${id}`;

export const rememberRemoval = (list: string, id: RecordId): void => {
  removed.add(markOf(list, id));
};

/**
 * The record from the answer to a save, unless it has been removed since: a new record can be in its list,
 * and be removed there, before the answer comes.
 */
export const unlessRemoved = <Saved extends { id: RecordId | null }>(
  list: string,
  record: Saved | undefined,
): Saved | undefined => (removed.has(markOf(list, record?.id)) ? undefined : record);
