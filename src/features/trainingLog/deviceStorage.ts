import { ownedRecord } from '@/core/ownedRecord';
import type { TlWorkoutDraft } from './records';

/** The unfinished workout of the classic log. */
export const {
  save: saveInStorageTraining,
  load: loadFromStorageTraining,
  forget: forgetStorageTraining,
} = ownedRecord<TlWorkoutDraft>(
  '@currentTraining',
  (kept) => (Array.isArray(kept.exercisesList) ? (kept as TlWorkoutDraft) : null),
  'null',
);
