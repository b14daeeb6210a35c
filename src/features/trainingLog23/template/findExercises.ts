import { exercisesObj } from '@/features/exercisesAtlas/atlas';

/** "Łydki" and "lydki" are one: neither letter case nor marks count. */
export const stringNormalize = (text: string): string =>
  text
    .toLowerCase()
    .replaceAll('ł', 'l') // has no mark to take off
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');

/** The exercises whose titles hold every word, in any order. */
export function filterByQuery(ids: readonly number[] = [], query = ''): readonly number[] {
  if (query === '') return ids;
  const words = query.split(' ').map(stringNormalize);
  return ids.filter((id) => {
    const title = stringNormalize(exercisesObj[id]?.title ?? '');
    return words.every((word) => title.includes(word));
  });
}

export const filterByCategory = (
  ids: readonly number[] = [],
  categoryId = -1,
): readonly number[] =>
  categoryId < 0 ? ids : ids.filter((id) => exercisesObj[id]?.categoryId === categoryId);
