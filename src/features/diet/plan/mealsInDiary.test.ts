/*
 * Checks that two meals of one title need two diary entries to both count.
 */
import { mealsInDiary } from './mealsInDiary';

test('each diary entry marks one meal of its title', () => {
  const titles = (...list: string[]) => list.map((title) => ({ title }));
  expect(mealsInDiary(titles('Zupa', 'Zupa', 'Ryż'), titles('Ryż', 'Zupa', 'Kawa'))).toEqual([
    true,
    false,
    true,
  ]);
});
