/*
 * Keeps a list of activities for each account and lets the app read, add, change and delete them.
 * The list starts from made-up habits if the account's starting state has them, and empty
 * otherwise. A change edits that list in place and then answers with all of it.
 */
import * as v from 'valibot';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { demoActivities, type ActivityHabits } from './demoActivities';

export interface Activity {
  id: number;
  date: string;
  /** Of the app's catalogue; 0 for the person's own. */
  activity_id: number;
  activity_title: string;
  duration: number;
  burned_calories: number;
  created_at: string;
}

/**
 * The habits are read from the starting state alone; the state kept afterwards holds just the
 * items and the last id.
 */
interface ActivitiesState {
  /** How much of a log the demo makes up for a person. */
  habits?: ActivityHabits;
  /** The latest first. */
  items: Activity[];
  /**
   * Grows with each new activity and isn't lowered by a deletion, so an id isn't given twice.
   */
  lastId: number;
}

/**
 * An id may come as text: "24" becomes 24, while "abc" becomes NaN and fails the integer check. A
 * missing or null title becomes an empty one.
 */
const SentActivity = v.object({
  date: v.pipe(v.string(), v.isoDate()),
  activity_id: v.pipe(v.union([v.number(), v.string()]), v.transform(Number), v.integer()),
  activity_title: v.pipe(
    v.nullish(v.string(), ''),
    v.maxLength(32, 'Nazwa aktywności może mieć maksymalnie 32 znaki.'),
  ),
  duration: v.pipe(v.number(), v.integer(), v.minValue(1), v.maxValue(720)),
  burned_calories: v.pipe(v.number(), v.minValue(0)),
});

/** What people do besides their training. Each change answers the whole list. */
export function registerActivities(service: DemoService): void {
  const { api, clock } = service;
  const stateOf = service.keep('activities', (account): ActivitiesState => {
    const { habits } = (account.startingState.activities ?? {}) as Partial<ActivitiesState>;
    const items = habits ? demoActivities(clock, account, habits) : [];
    return { items, lastId: items.length };
  });
  const answer = ({ items }: ActivitiesState) => {
    // Taken anew for each answer, so a mere reading changes the sync values too.
    const lastChange = clock.now().toISOString();
    return { items, syncId: lastChange, syncLastUpdate: lastChange };
  };
  // Callers use the result directly as an index, so a missing activity must end in the failure and
  // not in -1, which would make splice remove the last item.
  const indexOf = ({ items }: ActivitiesState, id: string) => {
    const index = items.findIndex((activity) => String(activity.id) === id);
    return index < 0 ? fail(errorCodes.notFound, 'Nie ma już tej aktywności.') : index;
  };

  api.get('/activity', ({ account }) => answer(stateOf(account)));

  api.post('/activity', async (call) => {
    const sent = await call.read(SentActivity);
    const state = stateOf(call.account);
    state.lastId += 1;
    // Put in front by the time of entry, whatever date was sent.
    state.items.unshift({ id: state.lastId, ...sent, created_at: clock.timestamp() });
    return answer(state);
  });

  api.post('/activity/:id', async (call) => {
    const sent = await call.read(SentActivity);
    const state = stateOf(call.account);
    const index = indexOf(state, call.param('id'));
    // What was sent has no id or created_at, so both survive the change.
    state.items[index] = { ...state.items[index]!, ...sent };
    return answer(state);
  });

  api.delete('/activity/:id', (call) => {
    const state = stateOf(call.account);
    state.items.splice(indexOf(state, call.param('id')), 1);
    return answer(state);
  });
}
