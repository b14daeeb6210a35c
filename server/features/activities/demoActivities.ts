/*
 * Makes up an activity log for a demo account by repeating a pattern of days backwards from today.
 * Kilocalories come from the account's weight for catalogue activities and from the pattern for
 * own ones. Ids are given last, once the total is known.
 */
import type { Account } from '../../core/Account';
import type { Clock } from '../../core/Clock';
import {
  activitiesCatalogue,
  calculateBurnedKcal,
} from '../../../src/features/activities/catalogue';
import type { Activity } from './registerActivities';

/** An activity of the app's catalogue with its minutes, or an own one with its kilocalories too. */
type Done = [id: number, minutes: number] | [title: string, minutes: number, kcal: number];

const SPACER = 24;
const NORDIC_WALKING = 73;
const YOGA = 5;
const SWIMMING = 98;
const CYCLING = 42;
const FAST_CYCLING = 45;
const JOGGING = 29;
const FOOTBALL = 14;

/** A fortnight from today backwards, over and over again. */
export const demoFortnights = {
  anna: [
    [[SPACER, 35]],
    [[YOGA, 45]],
    [],
    [
      [SPACER, 60],
      ['Zabawa z psem', 25, 110],
    ],
    [[SWIMMING, 40]],
    [],
    [[CYCLING, 75]],
    [[SPACER, 30]],
    [[YOGA, 45]],
    [],
    [[NORDIC_WALKING, 60]],
    [],
    [[SWIMMING, 45]],
    [[SPACER, 50]],
  ],
  marek: [
    [],
    [[JOGGING, 35]],
    [],
    [[FOOTBALL, 90]],
    [],
    [['Rąbanie drewna', 40, 290]],
    [[FAST_CYCLING, 80]],
    [],
    [[JOGGING, 40]],
    [],
    [[FOOTBALL, 90]],
    [],
    [[SPACER, 45]],
    [[FAST_CYCLING, 60]],
  ],
} satisfies Record<string, Done[][]>;

export type ActivityHabits = { fortnight: Done[][]; weeks: number };

/** What somebody of these habits has logged until today, the latest first. */
export function demoActivities(
  clock: Clock,
  account: Account,
  { fortnight, weeks }: ActivityHabits,
): Activity[] {
  const weight = Number(account.user.weight);
  // Day 0 is today. With 14 entries in the pattern, day 16 uses entry 2 again, and an empty entry
  // yields nothing.
  const days = Array.from({ length: weeks * 7 }, (_, ago) => ({
    ago,
    done: fortnight[ago % fortnight.length]!,
  }));
  const activities = days.flatMap(({ ago, done }) =>
    done.map(([what, duration, kcal], index) => {
      // A title can't equal a numeric id, so an own activity gets id 0 and keeps its title and
      // kilocalories.
      const known = activitiesCatalogue.items.find(({ id }) => id === what);
      // The hour falls as the index grows, 06:15 and then 05:15, which keeps the latest first
      // within a day. There is room for seven entries a day.
      return {
        date: clock.day(-ago),
        activity_id: known?.id ?? 0,
        activity_title: known ? '' : String(what),
        duration,
        burned_calories: known ? calculateBurnedKcal(weight, known.hkcal, duration) : kcal!,
        created_at: `${clock.day(-ago)} 0${6 - index}:15:00`,
      };
    }),
  );
  // Of 30 activities the latest gets id 30 and the earliest 1, so the length is also the highest
  // id.
  return activities.map((activity, index) => ({ id: activities.length - index, ...activity }));
}
