import type { User } from '../../core/User';
import { dailyNeedOf } from './dailyNeed';

/** What somebody has changed at one place of the plan. */
export interface PlaceChange {
  /** The dish taken instead of the plan's own. */
  recipe?: number;
  /** Products taken instead of the recipe's, by the id of the latter. */
  exchanges: Record<string, number>;
}

/** A person's diet as the experts set it up, and what the person made of it. */
export interface DietState {
  /** kcal a day the portions are made for. */
  dailyEnergy: number;
  /** How far along in the turns of dishes the person is, so that two don't eat all the same. */
  turn: number;
  /** The meals of a day, of slots 1 to 5. */
  slots: number[];
  /** How far the plan reaches from today, within the bought days. */
  daysBack: number;
  daysAhead: number;
  /** Days, "YYYY-MM-DD", whose meals appear only when the app asks to have the plan reloaded. */
  unpublishedDays: string[];
  /** By place. */
  changes: Record<string, PlaceChange>;
  /** By recipe. */
  ratings: Record<string, number>;
}

export const newDietState = (user: User, today: Date): DietState => ({
  dailyEnergy: dailyNeedOf(user, today)?.energy ?? 2000,
  turn: user.gender === 'male' ? 3 : 0,
  slots: [1, 2, 3, 4, 5],
  daysBack: 7,
  daysAhead: 14,
  unpublishedDays: [],
  changes: {},
  ratings: {},
});
