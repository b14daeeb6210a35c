import { ownedRecord } from '@/core/ownedRecord';
import { keyValueStore } from '@/platform/keyValueStore';
import type { Tl23CurrentWorkout } from './records';

const SETTINGS_KEY = '@trainingLog23Settings';

/** The unfinished workout, safe against a dead battery. */
export const {
  save: saveInStorageTraining,
  load: loadFromStorageTraining,
  forget: forgetStorageTraining,
} = ownedRecord<Tl23CurrentWorkout>('@currentWorkout23');

export const saveDefaultSettings = (settings: object): Promise<void> =>
  keyValueStore.setJson(SETTINGS_KEY, settings);

/** Null also when what is stored can't be read. */
export const loadDefaultSettings = () => keyValueStore.getJson<object>(SETTINGS_KEY);
