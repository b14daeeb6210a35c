/*
 * Reads notification preferences from the store by category key; the training selectors build on
 * the same lookup.
 */
import { findById } from '@/core/lists/findById';
import type { RecordId } from '@/core/RecordId';
import type { RootState } from '@/core/store/rootReducer';
import type { CategoryPreference, TrainingReminderConfig } from './records';

/**
 * One shared object, so a missing category gives the same reference at each call. It must not be
 * mutated.
 */
export const OFF: CategoryPreference = { active: false, configs: [] };

export const category = ({ notifications }: RootState, key: string): CategoryPreference =>
  notifications.categories[key] ?? OFF;

export const getTrainings = (state: RootState) =>
  category(state, 'trainings').configs as TrainingReminderConfig[];

export const getNotificationTraining = (
  state: RootState,
  id: RecordId | undefined,
): TrainingReminderConfig | null => findById(getTrainings(state), id) ?? null;
