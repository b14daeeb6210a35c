import { ownedRecord } from '@/core/ownedRecord';
import { uuidv4 } from '@/core/uuidv4';
import type { TlWorkoutDraft } from './records';

/** The unfinished workout of the classic log. */
export const {
  save: saveInStorageTraining,
  load: loadFromStorageTraining,
  forget: forgetStorageTraining,
} = ownedRecord<TlWorkoutDraft>(
  '@currentTraining',
  // The app that this one replaces gave it no key.
  (kept) =>
    Array.isArray(kept.exercisesList) ? ({ key: uuidv4(), ...kept } as TlWorkoutDraft) : null,
  'null',
);
