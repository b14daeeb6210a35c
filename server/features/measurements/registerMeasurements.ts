import { join } from 'node:path';
import * as v from 'valibot';
import { measurementTypes } from '../../../src/features/measurements/measurementTypes';
import type { DemoService } from '../../core/DemoService';
import { serveFolder } from '../../core/serveFolder';
import type { User } from '../../core/User';
import { type bodyStories, tellBodyStory } from './demoBody';

export interface MeasurementEntry {
  id: number;
  date: string;
  type: string;
  value: number;
}

interface MeasurementsState {
  /** Whose two years the demo makes up for a person. */
  demoStory?: keyof typeof bodyStories;
  items: MeasurementEntry[];
  lastChange: string;
}

const WRONG_VALUE = 'Błędnie wypełnione pole.';
const Changes = v.object({
  items: v.array(
    v.object({
      date: v.pipe(v.string(), v.isoDate()),
      type: v.picklist(measurementTypes.map(({ key }) => key)),
      value: v.pipe(
        v.union([v.number(), v.pipe(v.string(), v.decimal(WRONG_VALUE), v.transform(Number))]),
        v.maxValue(250, 'Maksymalna dopuszczalna wartość to 250.'),
      ),
    }),
  ),
});

/** What the profile says of a body is its first measurement. */
const firstItems = (user: User, date: string): MeasurementEntry[] =>
  (['weight', 'height'] as const)
    .map((type, index) => ({ id: 301 + index, date, type, value: Number(user[type]) }))
    .filter(({ value }) => value > 0);

/** Weight, girths and height: one value of each a day. The newest weight and height enter the profile. */
export function registerMeasurements(service: DemoService): void {
  const { api, clock } = service;
  const stateOf = service.keep('measurements', ({ startingState, user }): MeasurementsState => {
    const { demoStory } = (startingState.measurements ?? {}) as Partial<MeasurementsState>;
    const items = demoStory ? tellBodyStory(demoStory, user, clock) : firstItems(user, clock.day());
    return { items, lastChange: '' };
  });
  const answer = ({ lastChange }: MeasurementsState, items: MeasurementEntry[]) => ({
    items,
    syncId: lastChange,
    syncLastUpdate: lastChange,
  });

  api.get('/measurement', ({ account }) => answer(stateOf(account), stateOf(account).items));

  api.put('/measurement', async (call) => {
    const { items: sent } = await call.read(Changes);
    const state = stateOf(call.account);
    const saved = sent.map(({ date, type, value }) => {
      let entry = state.items.find((held) => held.date === date && held.type === type);
      if (!entry) {
        const lastId = Math.max(300, ...state.items.map(({ id }) => id));
        entry = { id: lastId + 1, date, type, value };
        state.items.push(entry);
      }
      entry.value = value;
      // By the entries' days alone: on the phone it may be another day than here.
      const isNewest = state.items.every((held) => held.type !== type || held.date <= date);
      if (isNewest && (type === 'weight' || type === 'height')) call.account.user[type] = value;
      return entry;
    });
    state.lastChange = clock.timestamp();
    return answer(state, saved);
  });

  // How to measure, shown on a film; each has a poster beside it.
  serveFolder(service, '/measurement', join(__dirname, 'films'));
}
