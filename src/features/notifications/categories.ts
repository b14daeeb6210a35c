/*
 * Holds the fixed tables behind the notification settings: the categories, the reminders they
 * start with and the choices offered in lists. `getRequiredConfigs` links the tables to the
 * changes: when an empty category is switched on, it supplies copies of the default reminders to
 * be sent along.
 */
import { isSameId } from '@/core/lists/isSameId';
import { mealsSchema } from '@/features/dietLog/tables';
import type { IrrigationReminderConfig, MealReminderConfig, Reminder } from './records';

export type NotificationCategory = {
  type: string;
  label: string;
  /** Only for accounts with the service "play". */
  liteRequired?: boolean;
};

export const categories: NotificationCategory[] = [
  { type: 'irrigation', label: 'Odpowiednie nawodnienie', liteRequired: true },
  { type: 'meals', label: 'Godziny posiłków', liteRequired: true },
  { type: 'trainings', label: 'Przypomnienie o treningach', liteRequired: true },
  { type: 'measurements', label: 'Uzupełnianie pomiarów' },
  { type: 'motivations', label: 'Codzienna motywacja' },
  { type: 'tips', label: 'Wskazówki i porady' },
];

/**
 * An answer that names one of these categories without `configs` is treated as incomplete, and all
 * settings are read again. A new category with reminders has to be added here too, or such a gap
 * would go unnoticed.
 */
export const hasReminders = (key: string) => ['irrigation', 'meals', 'trainings'].includes(key);

export const categoriesSocial: NotificationCategory[] = [
  { type: 'social_all', label: 'Aktywuj wszystkie' },
  { type: 'social_my_post_likes', label: 'Polubienia moich wpisów' },
  { type: 'social_my_post_comments', label: 'Komentarze pod moimi wpisami' },
  { type: 'social_my_comment_likes', label: 'Polubienia moich komentarzy' },
  { type: 'social_profile_buddy', label: 'Dodanie mojego profilu do obserwowanych' },
  { type: 'social_buddy_watching', label: 'Nowe wpisy od obserwowanych' },
  { type: 'social_any_news', label: 'Nowe wpisy od wszystkich użytkowników' },
  {
    type: 'social_my_comment_thread',
    label: 'Polubienia i komentarze pod skomentowanym przeze mnie wpisem',
  },
];

/**
 * Every 45 minutes from 8:00 to 20:00. It also fills in when a single field is changed and no
 * irrigation reminder is stored.
 */
export const irrigationDefault: IrrigationReminderConfig = {
  hours_from: 8,
  minutes_from: 0,
  hours_to: 20,
  minutes_to: 0,
  interval: 45,
  order: 0,
};

/**
 * A meal is left out only if its `notification` is false; a missing one counts as true. `order` is
 * the key by which `changeMeal` finds a meal later.
 */
const mealDefaults: MealReminderConfig[] = mealsSchema
  .filter(({ notification = true }) => notification)
  .map(({ lp, name, hours, minutes }) => ({
    order: lp,
    label: name,
    hours_from: hours,
    minutes_from: minutes,
    active: false,
  }));

/**
 * Trainings have no default, so that category can be switched on with an empty list.
 */
const defaultConfigs: Record<string, Reminder[] | undefined> = {
  irrigation: [irrigationDefault],
  meals: mealDefaults,
};

/** The reminders that a category needs to be switched on; null when it has them, or needs none. */
export function getRequiredConfigs(
  key: string,
  active: boolean,
  configs: Reminder[],
): Reminder[] | null {
  // Null means that the reminders stay as they are, whereas an empty list would replace them.
  if (!active || configs.length > 0) return null;
  // Copies keep the shared defaults from being altered through the result. An empty "irrigation"
  // gets one reminder, "tips" gets null.
  return defaultConfigs[key]?.map((config) => ({ ...config })) ?? null;
}

export type Choice = { label: string; value: number };

export const intervals: Choice[] = [
  { label: '15 min', value: 15 },
  { label: '30 min', value: 30 },
  { label: ' 45 min', value: 45 },
  { label: '1 godz.', value: 60 },
  { label: '2 godz.', value: 120 },
];

/**
 * Minutes before the training.
 */
export const pushBeforeIntervals: Choice[] = [
  { label: '--', value: 0 },
  { label: '15 min', value: 15 },
  { label: '30 min', value: 30 },
  { label: ' 45 min', value: 45 },
  { label: '1 godz.', value: 60 },
];

/**
 * Counted from Monday as 1 to Sunday as 7, unlike `Date.getDay`, where Sunday is 0.
 */
export const days: Choice[] = [
  { label: 'Poniedziałek', value: 1 },
  { label: 'Wtorek', value: 2 },
  { label: 'Środa', value: 3 },
  { label: 'Czwartek', value: 4 },
  { label: 'Piątek', value: 5 },
  { label: 'Sobota', value: 6 },
  { label: 'Niedziela', value: 7 },
];

export const getDayByValue = (value: unknown): string =>
  days.find((day) => isSameId(day.value, value))?.label ?? '';

/**
 * 7 becomes "07", while 18 becomes "018" and is cut back to "18".
 */
const twoDigits = (value: number) => `0${value}`.slice(-2);

/** "07:05" */
export const getTimeFromNumbers = (hours: number, minutes: number): string =>
  `${twoDigits(hours)}:${twoDigits(minutes)}`;
