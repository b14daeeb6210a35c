/*
 * Keeps the millilitres a person drank on each day and answers with totals. Reading returns all
 * days held, while a change returns only the day it touched, both in the same form. Demo accounts
 * begin with made-up days, others with none.
 */
import * as v from 'valibot';
import { chance } from '../../core/chance';
import type { DemoService } from '../../core/DemoService';

interface WaterState {
  /** How many days the demo makes up for a person, today begun. */
  demoDays?: number;
  /** Millilitres by day. */
  days: Record<string, number>;
  /**
   * Empty until the first change, then the time of the latest one. It is sent both as syncId and
   * as syncLastUpdate.
   */
  lastChange: string;
}

/**
 * The value is a difference, not a total, and may be negative to take water back.
 */
const Change = v.object({ date: v.pipe(v.string(), v.isoDate()), value: v.number() });

/** How much a person drinks; the app sends changes, the totals are kept here. */
export function registerIrrigation(service: DemoService): void {
  const { api, clock } = service;
  const stateOf = service.keep('water', ({ startingState }): WaterState => {
    const { demoDays = 0 } = (startingState.water ?? {}) as Partial<WaterState>;
    const days = Array.from({ length: demoDays }, (_, index) => {
      // Counts down to today: with three demo days the indexes 0, 1, 2 become 2, 1 and 0 days ago,
      // so the oldest day is entered first.
      const daysAgo = demoDays - 1 - index;
      // Today has a fixed 3 glasses, 750 ml, as a day still going on. For an earlier day a chance
      // of 0.5 would give 4 + 3 = 7 glasses, or 1750 ml.
      const glasses = daysAgo === 0 ? 3 : 4 + Math.round(chance(daysAgo) * 6);
      return [clock.day(-daysAgo), glasses * 250];
    });
    return { days: Object.fromEntries(days), lastChange: '' };
  });
  const answer = ({ days, lastChange }: WaterState, dates: string[]) => ({
    items: dates.map((date) => ({ date, value: days[date] ?? 0 })),
    syncId: lastChange,
    syncLastUpdate: lastChange,
  });

  api.get('/irrigation', ({ account }) => {
    const state = stateOf(account);
    return answer(state, Object.keys(state.days));
  });

  api.put('/irrigation', async (call) => {
    const { date, value } = await call.read(Change);
    const state = stateOf(call.account);
    // A day not seen before starts from 0. Taking away more than was drunk leaves 0, so a later
    // addition counts from there and not from a debt.
    state.days[date] = Math.max(0, (state.days[date] ?? 0) + value);
    state.lastChange = clock.timestamp();
    return answer(state, [date]);
  });
}
