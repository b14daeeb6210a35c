/*
 * Keeps each account's notification categories, their switches and their reminders, and lets the
 * app read and change them. Changes come either by category, where a whole list of reminders may
 * be replaced, or one reminder at a time. Both ways share one state and one counter for new ids.
 * Every successful change stamps lastChange, which answers return as the sync mark.
 */
import * as v from 'valibot';
import {
  categories,
  categoriesSocial,
  getRequiredConfigs,
} from '../../../src/features/notifications/categories';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';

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
  /**
   * The last number given out. Deleting a reminder doesn't lower it, so the counter doesn't repeat
   * itself.
   */
  lastReminderId: number;
  lastChange: string;
}

const names = [...categories, ...categoriesSocial].map(({ type }) => type);
/**
 * Requests naming any other category fail validation, so they can't add keys to the state.
 */
const key = v.picklist(names);
/** "social_all" first. */
const communityCategories = categoriesSocial.map(({ type }) => type);

const Changes = v.record(
  key,
  v.object({
    active: v.nullish(v.boolean()),
    configs: v.nullish(v.array(v.record(v.string(), v.unknown()))),
  }),
);
const Config = v.looseObject({ category: key });

/** What everybody begins with, as if just switched on in the app. */
const firstReminders = ['meals', 'irrigation'].flatMap((category) =>
  (getRequiredConfigs(category, true, []) ?? []).map((config) => ({ category, config })),
);

/**
 * The index runs over the first reminders of all categories, before the filter. Ids therefore
 * differ between categories, which deletion by id alone needs, and the counter can start at the
 * list's length.
 */
const remindersOf = (name: string): Reminder[] =>
  firstReminders.flatMap(({ category, config }, index) =>
    category === name ? { ...config, id: index + 1 } : [],
  );

/** Which messages a person wants, and when to be reminded. */
export function registerNotifications(service: DemoService): void {
  const { api, clock } = service;
  const stateOf = service.keep<NotificationsState>('notifications', () => ({
    categories: Object.fromEntries(
      names.map((name) => [name, { active: true, configs: remindersOf(name) }]),
    ),
    lastReminderId: firstReminders.length,
    lastChange: '',
  }));

  const answer = (state: NotificationsState, names: string[] = Object.keys(state.categories)) => ({
    notifications: Object.fromEntries(names.map((name) => [name, state.categories[name]])),
    syncId: state.lastChange,
    syncLastUpdate: state.lastChange,
  });
  // A category missing from the stored state is added switched off, so callers can change what
  // they get in place.
  const categoryOf = (state: NotificationsState, name: string) =>
    (state.categories[name] ??= { active: false, configs: [] });
  /** "social_all" switches the others, and follows them: it is on while all of them are. */
  const switchCommunity = (state: NotificationsState, all?: boolean | null) => {
    // Relies on "social_all" being first in the list. With true or false the others take that
    // value; with null or undefined each keeps its own. The common switch is worked out last, from
    // the result.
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
      // With ?? a false still counts as a change; only null or a missing field keeps the old
      // value.
      category.active = active ?? category.active;
      // A list replaces the old one whole, and an empty one clears it. Entries without a usable id
      // get the next number: after 5, two new ones become 6 and 7.
      category.configs =
        configs?.map((config) => ({
          ...config,
          id: Number(config.id) || ++state.lastReminderId,
        })) ?? category.configs;
    }
    const isSocial = Object.keys(changes).some((name) => communityCategories.includes(name));
    // Runs after the loop, so a value for "social_all" overrides single community switches sent in
    // the same request.
    if (isSocial) switchCommunity(state, changes.social_all?.active);
    state.lastChange = clock.timestamp();
    // Community categories are added because switching one may have changed others. Names listed
    // twice collapse into one key.
    return answer(state, [...Object.keys(changes), ...(isSocial ? communityCategories : [])]);
  });

  for (const path of ['/notifications/config', '/notifications/config/:id']) {
    api.post(path, async (call) => {
      const { category: name, ...config } = await call.read(Config);
      const state = stateOf(call.account);
      const { configs } = categoryOf(state, name);
      // The id in the path goes before the one in the body. With neither, this is NaN, which
      // counts as no id and adds a reminder.
      const id = Number(call.param('id') || config.id);
      const index = configs.findIndex((reminder) => reminder.id === id);
      if (id && index < 0) return fail(errorCodes.notFound, 'Nie ma już tego przypomnienia.');
      // Fields that weren't sent keep their values. The id is written last, so it stays a number
      // even if the body held it as text.
      if (id) configs[index] = { ...configs[index], ...config, id };
      else configs.push({ ...config, id: ++state.lastReminderId });
      state.lastChange = clock.timestamp();
      return answer(state, [name]);
    });
  }

  api.delete('/notifications/config/:id', (call) => {
    const state = stateOf(call.account);
    const id = Number(call.param('id'));
    // The path names no category, so all are searched. An unknown id removes nothing and still
    // gets the normal answer.
    for (const category of Object.values(state.categories)) {
      category.configs = category.configs.filter((reminder) => reminder.id !== id);
    }
    state.lastChange = clock.timestamp();
    return answer(state);
  });
}
