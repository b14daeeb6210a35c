import * as v from 'valibot';
import type { DemoService } from '../../core/DemoService';

interface WaterState {
  /** Millilitres by day. */
  days: Record<string, number>;
  lastChange: string;
}

const Change = v.object({ date: v.pipe(v.string(), v.isoDate()), value: v.number() });

/** How much a person drinks; the app sends changes, the totals are kept here. */
export function registerWater(service: DemoService): void {
  const { api, clock } = service;
  const stateOf = service.keep<WaterState>('water', () => ({ days: {}, lastChange: '' }));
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
    state.days[date] = Math.max(0, (state.days[date] ?? 0) + value);
    state.lastChange = clock.timestamp();
    return answer(state, [date]);
  });
}
