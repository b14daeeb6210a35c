/*
 * Keeps the steps of each account by day and answers with them. The starting state can ask for a
 * number of made-up days, which walkedDay fills in; after that, PUT adds or changes days and moves
 * lastChange. Both routes build their answers with the same function.
 */
import * as v from 'valibot';
import { chance } from '../../core/chance';
import type { Clock } from '../../core/Clock';
import type { DemoService } from '../../core/DemoService';

interface WalkedDay {
  date: string;
  steps: number;
  /** Metres. */
  distance: number;
}

interface StepsState {
  /** How many days until yesterday the demo makes up for a person. */
  demoDays?: number;
  days: WalkedDay[];
  lastChange: string;
}

/**
 * Optional, so that a phone can send one of the two counts without the other.
 */
const count = v.optional(v.pipe(v.number(), v.integer(), v.minValue(0)));
const Walked = v.object({
  items: v.array(
    v.object({ date: v.pipe(v.string(), v.isoDate()), steps: count, distance: count }),
  ),
});

/** Short days at the desk, longer ones at the weekend, and now and then a hike. */
function walkedDay(clock: Clock, daysAgo: number): WalkedDay {
  const date = clock.day(-daysAgo);
  // With noon given, the text is read as local time and getDay tells the weekday of that very
  // date. A bare date would be read as UTC and could fall on the day before.
  const isWeekend = [0, 6].includes(new Date(`${date}T12:00`).getDay());
  // The added fractions give the hike, the steps and the length of a step their own draws for the
  // same day.
  const hike = chance(daysAgo + 0.3) > 0.95 ? 7000 : 0;
  const steps = Math.round((isWeekend ? 7400 : 5900) + chance(daysAgo) * 6200 + hike);
  return { date, steps, distance: Math.round(steps * (0.7 + chance(daysAgo + 0.7) * 0.08)) };
}

/** What people walk, as their phones count it. */
export function registerSteps(service: DemoService): void {
  const { api, clock } = service;
  const stateOf = service.keep('steps', ({ startingState }): StepsState => {
    const { demoDays = 0 } = (startingState.steps ?? {}) as Partial<StepsState>;
    // Oldest first and without today: for demoDays 3 the days are 3, 2 and 1 ago.
    const days = Array.from({ length: demoDays }, (_, index) => walkedDay(clock, demoDays - index));
    return { days, lastChange: '' };
  });
  // `items` may be only what was just saved, while highestDate looks at all days held. Dates in
  // this form compare correctly as text, and no days give null.
  const answer = ({ days, lastChange }: StepsState, items: WalkedDay[]) => ({
    items,
    highestDate: days.reduce<string | null>(
      (highest, { date }) => (highest && highest > date ? highest : date),
      null,
    ),
    syncId: lastChange,
    syncLastUpdate: lastChange,
  });

  api.get('/steps', ({ account }) => answer(stateOf(account), stateOf(account).days));

  api.put('/steps', async (call) => {
    const { items } = await call.read(Walked);
    const state = stateOf(call.account);
    const saved = items.map(({ date, steps, distance }) => {
      let day = state.days.find((held) => held.date === date);
      // New days go to the end whatever their date, so the list need not be in order of time.
      if (!day) state.days.push((day = { date, steps: 0, distance: 0 }));
      // A count that was not sent keeps its old value, but a 0 that was sent replaces it. A date
      // sent twice changes the same day twice, and both entries of the answer show the final
      // state.
      day.steps = steps ?? day.steps;
      day.distance = distance ?? day.distance;
      return day;
    });
    state.lastChange = clock.timestamp();
    return answer(state, saved);
  });
}
