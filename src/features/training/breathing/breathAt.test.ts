/*
 * Checks breathAt at chosen seconds of the two real techniques, mostly where one phase gives way
 * to the next.
 */
import { breathAt, runSeconds } from './breathAt';
import { getCategories } from './techniques';

/**
 * Relies on the order of the list in techniques.
 */
const [nostrils, box] = getCategories() as [never, never];

test('both techniques run for 96 seconds, ring, words and bar together', () => {
  expect([nostrils, box].map(runSeconds)).toEqual([96, 96]);
  expect(breathAt(box, 0)).toMatchObject({ phase: 0, scale: 0.8, progress: 0, isFinished: false });
  expect(breathAt(box, 5)).toMatchObject({
    phase: 1,
    scale: 1.2,
    filled: [1, expect.any(Number), 0, 0],
  });
  expect(breathAt(box, 13)).toMatchObject({ phase: 3, scale: 0.8 });
  expect(breathAt(box, 16)).toMatchObject({ phase: 0, filled: [0, 0, 0, 0] });
  expect(breathAt(nostrils, 48)).toMatchObject({ phase: 0, progress: 0.5 });
  // 21 seconds are 3 into the last exhale of 6: half way, so midway between 0.8 and 1.2.
  expect(breathAt(nostrils, 21).scale).toBeCloseTo(1);
  expect(breathAt(box, 96)).toMatchObject({ progress: 1, isFinished: true });
});
