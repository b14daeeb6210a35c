import type { RecordId } from '@/core/RecordId';
import { searchWords } from '@/core/searchWords';
import { exercisesObj } from '@/features/exercisesAtlas/atlas';
import type { Tl23ExerciseStats } from './exerciseStats';

/** Choosing and ordering exercises, which are given by their ids in the atlas. */

export const sortSchemaLabels = {
  newest: 'Ostatnio uzupełniane',
  oldest: 'Od najstarszych',
  alphabetically: 'Alfabetycznie',
} as const;

export type SortKey = keyof typeof sortSchemaLabels;

const titleOf = (id: RecordId) => exercisesObj[id]?.title ?? '';
const categoryOf = (id: RecordId) => exercisesObj[id]?.categoryId;

/** The exercises whose names hold every word, in any order. */
export function filterByQuery<Id extends RecordId>(
  ids: readonly Id[] = [],
  query = '',
): readonly Id[] {
  if (query === '') return ids;
  const isFound = searchWords(query);
  return ids.filter((id) => isFound(titleOf(id)));
}

/** Below 0 means every category. */
export const filterByCategory = <Id extends RecordId>(
  ids: readonly Id[] = [],
  categoryId = -1,
): readonly Id[] => (categoryId >= 0 ? ids.filter((id) => categoryOf(id) === categoryId) : ids);

const compare = (one: string, other: string) => (one < other ? -1 : one > other ? 1 : 0);

/** "newest" and "oldest" go by the last workout with the exercise. */
export function sortBy(
  ids: readonly string[] = [],
  sort: SortKey = 'newest',
  stats: Readonly<Record<string, Tl23ExerciseStats>> = {},
): string[] {
  const lastDay = (id: string) => stats[id]?.history.at(-1)?.workoutDate ?? '';
  const orders: Record<SortKey, (one: string, other: string) => number> = {
    newest: (one, other) => compare(lastDay(other), lastDay(one)),
    oldest: (one, other) => compare(lastDay(one), lastDay(other)),
    alphabetically: (one, other) => compare(titleOf(one), titleOf(other)),
  };
  return [...ids].sort(orders[sort]);
}
