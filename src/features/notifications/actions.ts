import { inTurn } from '@/core/api/inTurn';
import { isKeptAs } from '@/core/api/isKeptAs';
import { sendChange } from '@/core/api/sendChange';
import { attempt } from '@/core/attempt';
import { loadPart } from '@/core/loading/loadPart';
import { findById } from '@/core/lists/findById';
import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import { getRequiredConfigs, hasReminders, irrigationDefault } from './categories';
import type {
  CategoryChange,
  IrrigationReminderConfig,
  MealReminderConfig,
  NotificationsAnswer,
  Preferences,
  Reminder,
} from './records';
import { getAllAPI, removeConfigAPI, updateAPI, updateConfigAPI } from './requests';
import { category, OFF } from './selectors';
import { asPreferences, loadData, setState, updateData } from './store';

export const notificationsPart = ({ notifications }: RootState) => notifications;

/** Loads all settings. */
export const getAll = loadPart({
  part: notificationsPart,
  mark: setState,
  request: getAllAPI,
  store: loadData,
});

/** Whether the answer to a change has the reminders too, for each category it names that can have any. */
const isWhole = ({ notifications }: NotificationsAnswer) => {
  const told = Object.entries(notifications ?? {});
  return told.length > 0 && told.every(([key, sent]) => sent?.configs || !hasReminders(key));
};

type Change = {
  send: () => Promise<NotificationsAnswer>;
  /** Whether the service holds the change. Missing for a new reminder: see `saveTraining`. */
  isDone?: (held: Preferences) => boolean;
};

/** Changes go one after another, each reckoned from what the ones before it have stored. */
const change =
  (reckon: (state: RootState) => Change): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    inTurn('notifications', async () => {
      const { send, isDone } = reckon(getState());
      const answer = await sendChange({
        send,
        find: async () => {
          if (!isDone) return undefined;
          const all = await getAllAPI();
          const { categories } = notificationsPart(getState());
          if (isDone(asPreferences(all, categories))) return all;
          dispatch(loadData(all)); // what was to be changed may be gone
          return undefined;
        },
        onUnknown: () => dispatch(setState({ loaded: false, failed: true })),
      });
      dispatch(updateData(answer));
      // The service keeps no `category` in a reminder, so that isn't compared.
      if (!isWhole(answer)) await attempt(() => dispatch(getAll(true)));
    });

/** A change of what the store holds is sent whole, so it waits for what another phone has set there. */
const changeHeld =
  (reckon: (state: RootState) => Change): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(getAll());
    await dispatch(change(reckon));
  };

/** `category` only says where a reminder belongs. */
const holds = (held: Reminder | undefined, { category: _, ...sent }: Partial<Reminder>) =>
  held !== undefined &&
  Object.entries(sent).every(([name, value]) => value === undefined || isKeptAs(held[name], value));

const changeCategories = (changes: Record<string, CategoryChange>): Change => ({
  send: () => updateAPI(changes),
  isDone: (held) =>
    Object.entries(changes).every(([key, { active, configs }]) => {
      const { active: isActive, configs: reminders } = held[key] ?? OFF;
      return (
        isActive === (active ?? isActive) &&
        reminders.length === (configs ?? reminders).length &&
        (configs ?? []).every((config, place) => holds(reminders[place], config))
      );
    }),
});

const findReminder = (held: Preferences, id: unknown) =>
  findById(
    Object.values(held).flatMap(({ configs }) => configs as (Reminder & { id?: unknown })[]),
    id,
  );

/** The id may also stand in `config`. Without any id the reminder is new. */
const changeReminder = (config: Partial<Reminder>, id?: RecordId): Change => {
  const known = id ?? config.id;
  return {
    send: () => updateConfigAPI(config, id),
    isDone: known === undefined ? undefined : (held) => holds(findReminder(held, known), config),
  };
};

/** Switches a category, or replaces its reminders. */
export const updateCategory = (
  key: string,
  active: boolean | null = null,
  configs: Reminder[] | null = null,
) => change(() => changeCategories({ [key]: { active, configs } }));

/** Switches a category. One that is switched on gets the reminders it can't do without. */
export const toggleActive = (key: string, active: boolean) =>
  changeHeld((state) => {
    const configs = getRequiredConfigs(key, active, category(state, key).configs);
    return changeCategories({ [key]: { active, configs } });
  });

type CategoryRow = { type: string; isActive?: boolean | null; configs?: Reminder[] | null };

export const updateMultipleCategory = (list: CategoryRow[] = []) =>
  change(() =>
    changeCategories(
      Object.fromEntries(
        list.map(({ type, isActive = null, configs = null }): [string, CategoryChange] => [
          type,
          { active: isActive, configs },
        ]),
      ),
    ),
  );

export const changeIrrigation = (fields: Partial<IrrigationReminderConfig>) =>
  changeHeld((state) => {
    const { active, configs } = category(state, 'irrigation');
    const config = { ...(configs[0] ?? irrigationDefault), ...fields } as Reminder;
    return changeCategories({ irrigation: { active, configs: [config] } });
  });

type MealFields = (meal: MealReminderConfig) => Partial<MealReminderConfig>;

/** Changes the reminder of one meal, told by its place in the day. */
export const changeMeal = (order: number, fields: MealFields) =>
  changeHeld((state) => {
    const meals = category(state, 'meals').configs as MealReminderConfig[];
    const meal = meals.find((other) => other.order === order);
    if (!meal) throw ''; // removed elsewhere: the list shows it already
    return changeReminder({ ...meal, ...fields(meal), category: 'meals' });
  });

export const updateConfig = (config: object, id?: RecordId) =>
  change(() => changeReminder(config, id));

export const removeConfig = (id: RecordId | undefined): AppThunk<Promise<void>> =>
  id === undefined || id === ''
    ? async () => undefined
    : change(() => ({
        send: () => removeConfigAPI(id),
        isDone: (held) => findReminder(held, id) === undefined,
      }));
