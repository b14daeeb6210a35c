/*
 * Keeps the categories of notifications in the store, with the marks of the last sync and the
 * flags of loading. An answer passes through asPreferences, which reads the flag of each category
 * and, with asReminder, the figures of its reminders, before a reducer puts it into the state. A
 * full load replaces everything, while a partial answer is laid over what is held.
 */
import { asFlag, asList, asNumber, withFlags } from '@/core/api/asSent';
import type { LoadFlags } from '@/core/loading/loadPart';
import { createSlice } from '@/core/store/createSlice';
import type { NotificationsAnswer, Preferences, Reminder } from './records';

export type NotificationsState = LoadFlags & {
  syncId: string;
  syncLastUpdate: string;
  categories: Preferences;
};

const initialState: NotificationsState = {
  loaded: false,
  pending: false,
  failed: false,
  syncId: '',
  syncLastUpdate: '',
  categories: {},
};

/**
 * Both keys are set each time, so a null or missing value in an answer replaces what the state
 * held.
 */
const syncOf = ({ syncId, syncLastUpdate }: NotificationsAnswer) => ({
  syncId: syncId ?? '',
  syncLastUpdate: syncLastUpdate ?? '',
});

const figures = [
  'order',
  'day_of_week',
  'hours_from',
  'minutes_from',
  'hours_to',
  'minutes_to',
  'interval',
  'push_before',
];

/** Keeps whatever else the service put into a reminder, null too, since reminders are sent back whole. */
function asReminder(sent: Partial<Reminder>): Reminder {
  const reminder: Partial<Reminder> = withFlags(sent, 'active');
  // What asNumber can't read stays as it was sent. `??` lets a figure of 0 stand, which `||` would
  // not.
  for (const name of figures) reminder[name] = asNumber(sent[name]) ?? sent[name];
  return {
    ...reminder,
    hours_from: reminder.hours_from ?? 0,
    minutes_from: reminder.minutes_from ?? 0,
  };
}

/** Reminders that an answer leaves out are as they were `held`. */
export const asPreferences = (
  { notifications }: NotificationsAnswer,
  held: Preferences,
): Preferences =>
  Object.fromEntries(
    Object.entries(notifications ?? {}).map(([key, sent]) => [
      key,
      {
        active: asFlag(sent?.active),
        configs: sent?.configs ? asList(sent.configs).map(asReminder) : (held[key]?.configs ?? []),
      },
    ]),
  );

const { reducer, actions } = createSlice(initialState, {
  // Merges at the top level only: `categories` given here replace all those held.
  NOTIFICATIONS_SET_STATE: (state, data: Partial<NotificationsState>) => ({ ...state, ...data }),

  // With `{}` as what is held, a category sent without configs gets an empty list, not its earlier
  // reminders.
  NOTIFICATIONS_LOAD_DATA: (_state, data: NotificationsAnswer) => ({
    ...syncOf(data),
    loaded: true,
    pending: false,
    failed: false,
    categories: asPreferences(data, {}),
  }),

  // The answer has only some categories, so it doesn't count as a load.
  NOTIFICATIONS_UPDATE_DATA: (state, data: NotificationsAnswer) => ({
    ...state,
    ...syncOf(data),
    categories: { ...state.categories, ...asPreferences(data, state.categories) },
  }),

  NOTIFICATIONS_CLEAR: () => initialState,
});

export const notificationsReducer = reducer;
export const setState = actions.NOTIFICATIONS_SET_STATE;
export const loadData = actions.NOTIFICATIONS_LOAD_DATA;
export const updateData = actions.NOTIFICATIONS_UPDATE_DATA;
export const NotificationsClear = actions.NOTIFICATIONS_CLEAR;
