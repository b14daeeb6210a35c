import * as v from 'valibot';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { categories } from './categories';

/** A reminder; the app sends back whatever else it carries. */
interface Reminder {
  id: number;
  [field: string]: unknown;
}

interface Category {
  active: boolean;
  configs: Reminder[];
}

interface NotificationsState {
  categories: Record<string, Category>;
  lastReminderId: number;
  lastChange: string;
}

const key = v.picklist(categories);
/** "social_all" first. */
const communityCategories: string[] = categories.filter((name) => name.startsWith('social_'));

const Changes = v.record(
  key,
  v.object({
    active: v.nullish(v.boolean()),
    configs: v.nullish(v.array(v.record(v.string(), v.unknown()))),
  }),
);
const Config = v.looseObject({ category: key });

const mealReminders = [
  { id: 1, order: 1, label: 'Śniadanie', hours_from: 8 },
  { id: 2, order: 2, label: 'II śniadanie', hours_from: 10 },
  { id: 3, order: 3, label: 'Obiad', hours_from: 13 },
  { id: 4, order: 4, label: 'Podwieczorek', hours_from: 15 },
  { id: 5, order: 5, label: 'Kolacja', hours_from: 18 },
].map((meal) => ({ ...meal, minutes_from: 0, active: false }));

const waterReminder = {
  id: 6,
  order: 0,
  hours_from: 8,
  minutes_from: 0,
  hours_to: 20,
  minutes_to: 0,
  interval: 45,
};

/** What everybody begins with, as if just switched on in the app. */
const firstReminders = {
  meals: { active: true, configs: mealReminders },
  irrigation: { active: true, configs: [waterReminder] },
};

/** Which messages a person wants, and when to be reminded. */
export function registerNotifications(service: DemoService): void {
  const { api, clock } = service;
  const stateOf = service.keep<NotificationsState>('notifications', () => ({
    categories: {
      ...Object.fromEntries(categories.map((name) => [name, { active: true, configs: [] }])),
      ...structuredClone(firstReminders),
    },
    lastReminderId: mealReminders.length + 1,
    lastChange: '',
  }));

  const answer = (state: NotificationsState, names: string[] = Object.keys(state.categories)) => ({
    notifications: Object.fromEntries(names.map((name) => [name, state.categories[name]])),
    syncId: state.lastChange,
    syncLastUpdate: state.lastChange,
  });
  const categoryOf = (state: NotificationsState, name: string) =>
    (state.categories[name] ??= { active: false, configs: [] });
  /** "social_all" switches the others, and follows them: it is on while all of them are. */
  const switchCommunity = (state: NotificationsState, all?: boolean | null) => {
    const [whole, ...others] = communityCategories.map((name) => categoryOf(state, name));
    for (const category of others) category.active = all ?? category.active;
    whole!.active = others.every(({ active }) => active);
  };

  api.get('/notifications', ({ account }) => answer(stateOf(account)));

  // null leaves a field as it is: switching a category off keeps its reminders.
  api.post('/notifications', async (call) => {
    const changes = await call.read(Changes);
    const state = stateOf(call.account);
    for (const [name, { active, configs }] of Object.entries(changes)) {
      const category = categoryOf(state, name);
      category.active = active ?? category.active;
      category.configs =
        configs?.map((config) => ({
          ...config,
          id: Number(config.id) || ++state.lastReminderId,
        })) ?? category.configs;
    }
    const isSocial = Object.keys(changes).some((name) => communityCategories.includes(name));
    if (isSocial) switchCommunity(state, changes.social_all?.active);
    state.lastChange = clock.timestamp();
    return answer(state, [...Object.keys(changes), ...(isSocial ? communityCategories : [])]);
  });

  for (const path of ['/notifications/config', '/notifications/config/:id']) {
    api.post(path, async (call) => {
      const { category: name, ...config } = await call.read(Config);
      const state = stateOf(call.account);
      const { configs } = categoryOf(state, name);
      const id = Number(call.param('id') || config.id);
      const index = configs.findIndex((reminder) => reminder.id === id);
      if (id && index < 0) return fail(errorCodes.notFound, 'Nie ma już tego przypomnienia.');
      if (id) configs[index] = { ...configs[index], ...config, id };
      else configs.push({ ...config, id: ++state.lastReminderId });
      state.lastChange = clock.timestamp();
      return answer(state, [name]);
    });
  }

  api.delete('/notifications/config/:id', (call) => {
    const state = stateOf(call.account);
    const id = Number(call.param('id'));
    for (const category of Object.values(state.categories)) {
      category.configs = category.configs.filter((reminder) => reminder.id !== id);
    }
    state.lastChange = clock.timestamp();
    return answer(state);
  });
}
