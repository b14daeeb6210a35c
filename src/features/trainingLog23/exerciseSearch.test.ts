/*
 * Checks that exercises can be found by words of their titles and put in order by last workout or
 * by title. The search cases run against the atlas itself, so they depend on the Polish titles it
 * holds, while the ordering by day uses small made-up stats.
 */
import { exercisesObj } from '@/features/exercisesAtlas/atlas';
import type { Tl23ExerciseStats } from './exerciseStats';
import { filterByQuery, sortBy } from './exerciseSearch';

const FRONT_SQUAT = '5592';
const all = Object.keys(exercisesObj);
const titles = (ids: readonly string[]) => ids.map((id) => exercisesObj[id]!.title);

test.each([
  // Every word somewhere in the name, whatever its case, place and diacritics.
  ['SZTANGA  przedni', 'Przysiad przedni ze sztangą'],
  ['plaskiej lawce', 'Wyciskanie sztangi leżąc na ławce płaskiej'],
  ['Ławce', 'Wyciskanie sztangi leżąc na ławce płaskiej'],
])('"%s" finds "%s"', (query, title) => {
  expect(titles(filterByQuery(all, query))).toContain(title);
});

test('signs stand for themselves, blanks alone find everything', () => {
  for (const query of ['(', '[a', '?', '\\', '.*']) {
    expect(titles(filterByQuery(all, query)).every((title) => title.includes(query))).toBe(true);
  }
  expect(filterByQuery(all, '  ')).toEqual(all);
});

test('the order goes by the last workout; equal days keep their order both ways', () => {
  // Array positions become the ids '0' to '2'. Each history holds an older workout before the date
  // under test, so reading its first entry instead of its last would make all three equal.
  const stats = Object.fromEntries(
    ['2027-01-02', '2027-01-09', '2027-01-02'].map((workoutDate, id) => [
      id,
      { history: [{ workoutDate: '2026-01-01' }, { workoutDate }] },
    ]),
  ) as unknown as Record<string, Tl23ExerciseStats>;
  const ids = ['0', '1', '2'];
  expect(sortBy(ids, 'newest', stats)).toEqual(['1', '0', '2']);
  expect(sortBy(ids, 'oldest', stats)).toEqual(['0', '2', '1']);
  expect(ids).toEqual(['0', '1', '2']);
  expect(sortBy([FRONT_SQUAT, '1'], 'alphabetically')).toEqual(['1', FRONT_SQUAT]);
});
