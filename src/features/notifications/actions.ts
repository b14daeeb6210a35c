import { inTurn } from '@/core/api/inTurn';
import { attempt } from '@/core/attempt';
import { loadPart, type Force } from '@/core/loading/loadPart';
import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import { getRequiredConfigs, hasReminders, irrigationDefault } from './categories';
import type {
  CategoryChange,
  IrrigationReminderConfig,
  MealReminderConfig,
  NotificationsAnswer,
  Reminder,
} from './records';
import { getAllAPI, removeConfigAPI, updateAPI, updateConfigAPI } from './requests';
import { category } from './selectors';
import { loadData, setState, updateData } from './store';

export const notificationsPart = ({ notifications }: RootState) => notifications;

const load = loadPart({
  part: notificationsPart,
  mark: setState,
  request: getAllAPI,
  store: loadData,
});

/** Asks the service each time: another phone may have changed the settings. */
export const getAll = (force: Force = 'unless pending') => load(force || 'unless pending');

/** Whether a change tells how all that it names stands now, the reminders of those that have any too. */
const isWhole = ({ notifications }: NotificationsAnswer) => {
  const told = Object.entries(notifications ?? {});
  return told.length > 0 && told.every(([key, { configs }]) => configs || !hasReminders(key));
};

/** Changes go one after another, each reckoned from what the ones before it have stored. */
const change =
  (request: (state: RootState) => Promise<NotificationsAnswer>): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    inTurn('notifications', async () => {
      const answer = await request(getState());
      dispatch(updateData(answer));
      // It is saved: should this fail, the screen says so and tries again.
      if (!isWhole(answer)) await attempt(() => dispatch(getAll(true)));
    });

/** Switches a category, or replaces its reminders. */
export const updateCategory = (
  key: string,
  active: boolean | null = null,
  configs: Reminder[] | null = null,
) => change(() => updateAPI({ [key]: { active, configs } }));

/** Switches a category. One that is switched on gets the reminders it can't do without. */
export const toggleActive = (key: string, active: boolean) =>
  change((state) => {
    const configs = getRequiredConfigs(key, active, category(state, key).configs);
    return updateAPI({ [key]: { active, configs } });
  });

type CategoryRow = { type: string; isActive?: boolean | null; configs?: Reminder[] | null };

export const updateMultipleCategory = (list: CategoryRow[] = []) =>
  change(() =>
    updateAPI(
      Object.fromEntries(
        list.map(({ type, isActive = null, configs = null }): [string, CategoryChange] => [
          type,
          { active: isActive, configs },
        ]),
      ),
    ),
  );

export const changeIrrigation = (fields: Partial<IrrigationReminderConfig>) =>
  change((state) => {
    const { active, configs } = category(state, 'irrigation');
    const config = { ...(configs[0] ?? irrigationDefault), ...fields } as Reminder;
    return updateAPI({ irrigation: { active, configs: [config] } });
  });

type MealFields = (meal: MealReminderConfig) => Partial<MealReminderConfig>;

/** Changes the reminder of one meal, told by its place in the day. */
export const changeMeal = (order: number, fields: MealFields) =>
  change((state) => {
    const meals = category(state, 'meals').configs as MealReminderConfig[];
    const meal = meals.find((other) => other.order === order);
    if (!meal) return Promise.reject(''); // removed elsewhere: the list shows it already
    return updateConfigAPI({ ...meal, ...fields(meal), category: 'meals' });
  });

export const updateConfig = (config: object, id?: RecordId) =>
  change(() => updateConfigAPI(config, id));

export const removeConfig = (id: RecordId | undefined): AppThunk<Promise<void>> =>
  id === undefined || id === '' ? async () => undefined : change(() => removeConfigAPI(id));
