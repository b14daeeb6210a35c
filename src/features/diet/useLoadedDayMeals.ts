import { getDayMeals } from './actions/getDayMeals';
import { useLoadedPart } from './useLoadedPart';

const showNothing = () => undefined;

/**
 * Loads the meals of the day on mount, whenever `day` changes and after each time they were cleared;
 * true while they are on their way. A failure shows nothing: the meals held before stay.
 */
export const useLoadedDayMeals = (day: string): boolean =>
  useLoadedPart('dayMeals', { load: getDayMeals, onFailure: showNothing, day });
