import type { RecordId } from '@/core/RecordId';

/** When to remind of something; whatever else the service put there travels back with it. */
export type Reminder = {
  hours_from: number;
  minutes_from: number;
  [field: string]: unknown;
};

export type IrrigationReminderConfig = Reminder & {
  hours_to: number;
  minutes_to: number;
  /** Minutes between two reminders. */
  interval: number;
  order: number;
};

export type MealReminderConfig = Reminder & {
  id?: RecordId;
  /** The meal's place in the day. */
  order: number;
  label: string;
  active: boolean;
};

export type TrainingReminderConfig = Reminder & {
  id?: RecordId;
  label: string;
  /** 1 is Monday. */
  day_of_week: number;
  /** Minutes. */
  push_before: number;
  active: boolean;
};

/** A kind of notification that the user can switch, with its reminders. */
export type CategoryPreference = { active: boolean; configs: Reminder[] };

export type Preferences = Record<string, CategoryPreference>;

/** The answer to a load holds every category, that to a change at least the changed ones. */
export type NotificationsAnswer = {
  notifications?: Record<string, Partial<CategoryPreference> | null> | [];
  syncId?: string;
  syncLastUpdate?: string;
};

/** Null leaves a value as the service has it. */
export type CategoryChange = { active: boolean | null; configs: Reminder[] | null };
