import { toHundredths, withoutCrumbs } from '@/core/numbers/decimals';
import { fieldsSchema } from '@/features/accountSettings/fieldsSchema';

/** What the calculators reckon with: body mass index, basal metabolic rate and what follows of them. */

/** The choices of both forms; the profile stores the same values. */
export const fieldValues = {
  gender: fieldsSchema.userGender._values,
  goal: [
    { value: 'build_mass', label: 'zbudować masę i powiększyć mięśnie' },
    { value: 'build_muscle', label: 'wyrzeźbić mięśnie' },
    { value: 'lose_weight', label: 'schudnąć' },
    { value: 'gain_strength', label: 'zwiększyć siłę' },
  ],
  activity: fieldsSchema.userActivity._values,
} as const;

// Body mass index; heights in centimetres, weights in kilograms

const squareMetres = (height: number) => (height / 100) ** 2;

export const calculateBMI = (height: number, weight: number): number =>
  toHundredths(weight / squareMetres(height));

/** The healthy weights for a height, in whole kilograms. */
export const correctBMI = (height: number): { from: number; to: number } => ({
  from: Math.round(18.5 * squareMetres(height)),
  to: Math.round(24.99 * squareMetres(height)),
});

/** `labelMeaning` follows "i oznacza". */
export type BmiClass = { color: string; label: string; labelMeaning: string };

const bmiClasses: (BmiClass & { below: number })[] = [
  { below: 16, color: '#0a2e78', label: 'wygłodzenie', labelMeaning: 'wygłodzenie' },
  { below: 17, color: '#4169e0', label: 'wychudzenie', labelMeaning: 'wychudzenie' },
  { below: 18.5, color: '#ace1af', label: 'niedowaga', labelMeaning: 'niedowagę' },
  {
    below: 25,
    color: '#67cc0d',
    label: 'prawidłowa masa ciała',
    labelMeaning: 'prawidłową masę ciała',
  },
  { below: 30, color: '#e0da7b', label: 'nadwaga', labelMeaning: 'nadwagę' },
  { below: 35, color: '#f2d31f', label: 'otyłość I stopnia', labelMeaning: 'otyłość I stopnia' },
  { below: 40, color: '#cf2928', label: 'otyłość II stopnia', labelMeaning: 'otyłość II stopnia' },
  {
    below: Infinity,
    color: '#80181a',
    label: 'otyłość III stopnia',
    labelMeaning: 'otyłość III stopnia',
  },
];

/** The class of an index as `calculateBMI` rounds it. */
export const translateBMI = (bmi = 0): BmiClass => bmiClasses.find(({ below }) => bmi < below)!;

// Basal metabolic rate, after Mifflin and St Jeor

type Nutrition = { calories: number; grams: number; percentage: number };

export type BmrResult = {
  /** Not rounded. */
  baseKcal: number;
  /** A day's need to reach the goal. */
  targetKcal: number;
  goal: string;
  nutritions: Record<'proteins' | 'fats' | 'carbohydrates', Nutrition>;
};

const _baseBMR = (gender: string, weight: number, height: number, age: number) =>
  10 * weight + 6.25 * height - 5 * age + (gender === 'male' ? 5 : -161);

/** By the digit that stands for the physical activity. */
const activityFactors: Record<string, number> = { 0: 1.3, 1: 1.4, 2: 1.5, 3: 1.6, 4: 1.7 };

const _activityMultiplierBMR = (base: number, activity: string) =>
  Math.round(base * activityFactors[activity]!);

const goalBonuses: Record<string, number> = {
  build_mass: 300,
  gain_strength: 300,
  lose_weight: -300,
};

const _goalBonusBMR = (kcal: number, goal: string) => kcal + (goalBonuses[goal] ?? 0);

function _nutritionsBMR(kcal: number): BmrResult['nutritions'] {
  const part = (share: number, kcalPerGram: number): Nutrition => ({
    calories: Math.round(kcal * share),
    grams: Math.round((kcal * share) / kcalPerGram),
    percentage: Math.round(share * 100),
  });
  return { proteins: part(0.15, 4), fats: part(0.3, 9), carbohydrates: part(0.55, 4) };
}

export function calculateBMR(
  gender: string,
  weight: number,
  height: number,
  age: number,
  activity: string,
  goal: string,
): BmrResult {
  const baseKcal = withoutCrumbs(_baseBMR(gender, weight, height, age));
  const targetKcal = _goalBonusBMR(_activityMultiplierBMR(baseKcal, activity), goal);
  return { baseKcal, targetKcal, goal, nutritions: _nutritionsBMR(targetKcal) };
}
