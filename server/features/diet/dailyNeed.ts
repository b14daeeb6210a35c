import { differenceInYears } from 'date-fns';
import type { User } from '../../core/User';

export interface DailyNeed {
  energy: number;
  protein: number;
  fats: number;
  carbohydrate: number;
}

const ACTIVITY_FACTORS = [1.2, 1.375, 1.55, 1.725, 1.9];

const GOAL_FACTORS: Record<string, number> = {
  lose_weight: 0.85,
  gain_strength: 1,
  build_muscle: 1.05,
  build_mass: 1.15,
};

/** What a person should eat in a day, by the Mifflin formula; nothing while the profile has gaps. */
export function dailyNeedOf(user: User, today: Date): DailyNeed | undefined {
  const weight = Number(user.weight);
  const height = Number(user.height);
  if (!weight || !height || !user.birthday) return undefined;

  const age = differenceInYears(today, new Date(`${user.birthday}T00:00`));
  const atRest = 10 * weight + 6.25 * height - 5 * age + (user.gender === 'male' ? 5 : -161);
  const activity = ACTIVITY_FACTORS[Number(user.profile.user_activity)] ?? 1.375;
  // Children grow: their goal takes nothing off their plates.
  const goal = user.isKids ? 1 : (GOAL_FACTORS[user.profile.user_goal] ?? 1);
  const energy = Math.round((atRest * activity * goal) / 10) * 10;
  const protein = Math.min(Math.round(weight * 1.6), Math.round((energy * 0.3) / 4));
  const fats = Math.round((energy * 0.3) / 9);
  return { energy, protein, fats, carbohydrate: Math.round((energy - protein * 4 - fats * 9) / 4) };
}
