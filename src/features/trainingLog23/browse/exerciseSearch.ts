import { exercisesObj } from '@/features/exercisesAtlas/atlas';
import type { Tl23ExerciseStats } from '../exerciseStats';

/** Choosing and ordering exercises, which are given by their ids in the atlas. */

export const sortSchemaLabels = {
  newest: 'Ostatnio uzupełniane',
  oldest: 'Od najstarszych',
  alphabetically: 'Alfabetycznie',
} as const;

export type SortKey = keyof typeof sortSchemaLabels;

/** Without case and diacritics: "Łydki" and "lydki" are the same. */
export const stringNormalize = (text: string): string =>
  text
    .toLowerCase()
    .replaceAll('ł', 'l') // no letter with a mark to Unicode
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');

/** Every word has to stand in the name, in any order. */
export function filterByQuery(ids: readonly string[] = [], query = ''): readonly string[] {
  if (query === '') return ids;
  const words = stringNormalize(query).split(' ');
  return ids.filter((id) => {
    const title = stringNormalize(exercisesObj[id]?.title ?? '');
    return words.every((word) => title.includes(word));
  });
}

/** Below 0 means every category. */
export const filterByCategory = (ids: readonly string[] = [], categoryId = -1) =>
  categoryId >= 0 ? ids.filter((id) => exercisesObj[id]?.categoryId === categoryId) : ids;

const compare = (one: string, other: string) => (one < other ? -1 : one > other ? 1 : 0);

/** "newest" and "oldest" go by the last workout with the exercise. */
export function sortBy(
  ids: readonly string[] = [],
  sort: SortKey = 'newest',
  stats: Readonly<Record<string, Tl23ExerciseStats>> = {},
): string[] {
  const titleOf = (id: string) => exercisesObj[id]?.title ?? '';
  const lastDay = (id: string) => stats[id]?.history.at(-1)?.workoutDate ?? '';
  const orders: Record<SortKey, (one: string, other: string) => number> = {
    newest: (one, other) => compare(lastDay(other), lastDay(one)),
    oldest: (one, other) => compare(lastDay(one), lastDay(other)),
    alphabetically: (one, other) => compare(titleOf(one), titleOf(other)),
  };
  return [...ids].sort(orders[sort]);
}
