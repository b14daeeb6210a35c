import type { RecordId } from '@/core/RecordId';
import { signInNumber } from './signInNumber';

const removed = new Set<string>();
const markOf = (list: string, id: unknown) => `${signInNumber.current()} ${list} ${id}`;

export const rememberRemoval = (list: string, id: RecordId): void => {
  removed.add(markOf(list, id));
};

/**
 * The record that a save was answered, unless it has been removed since: a new one can be in its list,
 * and be removed there, before its answer comes.
 */
export const unlessRemoved = <Saved extends { id: RecordId | null }>(
  list: string,
  record: Saved | undefined,
): Saved | undefined => (removed.has(markOf(list, record?.id)) ? undefined : record);
