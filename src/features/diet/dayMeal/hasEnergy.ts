import type { DayMeal } from '../records';

/** Whether the service gives a recipe's kcal; 0 is a value. */
export const hasEnergy = (energy: DayMeal['energy']): energy is number =>
  energy !== null && energy !== undefined;
