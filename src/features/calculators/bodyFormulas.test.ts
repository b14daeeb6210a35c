/*
 * Pins the limits and the order of rounding in the formulas, where a small change would shift a
 * result unnoticed.
 */
import { safeParse } from 'valibot';
import { calculateBMI, calculateBMR, correctBMI, translateBMI } from './bodyFormulas';
import { validators } from './useCalculatorForm';

// Each limit belongs to the class above it: 16 is not below 16, so the search goes on to the class
// below 17.
test.each([
  [15.99, 'wygłodzenie'],
  [16, 'wychudzenie'],
  [16.99, 'wychudzenie'],
  [17, 'niedowaga'],
  [18.49, 'niedowaga'],
  [18.5, 'prawidłowa masa ciała'],
  [24.99, 'prawidłowa masa ciała'],
  [25, 'nadwaga'],
  [30, 'otyłość I stopnia'],
  [35, 'otyłość II stopnia'],
  [39.99, 'otyłość II stopnia'],
  [40, 'otyłość III stopnia'],
])('an index of %d: %s', (bmi, label) => expect(translateBMI(bmi).label).toBe(label));

test('the class follows the rounded index', () => {
  // 70 / 1.75² is 22.857.
  expect(calculateBMI(175, 70)).toBe(22.86);
  expect(translateBMI(calculateBMI(197, 97)).label).toBe('prawidłowa masa ciała'); // 24.994
  expect(translateBMI(calculateBMI(151, 57)).label).toBe('nadwaga'); // 24.9989
  // The upper limit is reckoned with 24.99: at 153 cm that gives 58.499, so 58, where 25 would
  // give 59.
  expect([153, 175, 180].map(correctBMI)).toEqual([
    { from: 43, to: 58 },
    { from: 57, to: 77 },
    { from: 60, to: 81 },
  ]);
});

// For the woman 626.2 + 1031.25 - 200 - 161 = 1296.45; a man gets 166 more.
test('the base is shown as it is, without the crumbs of the arithmetic; men need more', () => {
  const base = (gender: string, weight: number) =>
    calculateBMR(gender, weight, 165, 40, '0', 'lose_weight');
  expect(base('female', 62.62).baseKcal).toBe(1296.45);
  // 1462.45 × 1.3 is rounded to 1901 before 300 is taken off.
  expect(base('male', 62.62)).toMatchObject({ baseKcal: 1462.45, targetKcal: 1601 });
});

test('the daily need is rounded before the goal’s 300 kcal, the shares afterwards', () => {
  const need = (goal: string) => calculateBMR('female', 67.5, 169, 35, '2', goal);
  // 1395.25 × 1.5 = 2092.875, so 2093, and this goal adds nothing. Grams come from the unrounded
  // share: 313.95 / 4 gives 78, whereas 314 / 4 would give 79.
  expect(need('build_muscle')).toEqual({
    baseKcal: 1395.25,
    targetKcal: 2093,
    goal: 'build_muscle',
    nutritions: {
      proteins: { calories: 314, grams: 78, percentage: 15 },
      fats: { calories: 628, grams: 70, percentage: 30 },
      carbohydrates: { calories: 1151, grams: 288, percentage: 55 },
    },
  });
  expect([need('lose_weight'), need('build_mass')].map(({ targetKcal }) => targetKcal)).toEqual([
    1793, 2393,
  ]);
});

// An activity without a factor would make the daily need NaN.
test.each(['', '7'])('with an activity of "%s" one has to be chosen', (activity) =>
  expect(safeParse(validators.activity, activity).success).toBe(false),
);
