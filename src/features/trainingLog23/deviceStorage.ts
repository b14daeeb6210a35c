import { asList } from '@/core/api/asSent';
import { ownedRecord } from '@/core/ownedRecord';
import { keyValueStore } from '@/platform/keyValueStore';
import type { Tl23CurrentWorkout } from './records';
import { wholeUnfinished } from './wholeLog';

const SETTINGS_KEY = '@trainingLog23Settings';

/** The unfinished workout, safe against a dead battery. */
const unfinished = ownedRecord<Tl23CurrentWorkout>('@currentWorkout23', wholeUnfinished);
export const { save: saveInStorageTraining, load: loadFromStorageTraining } = unfinished;

/** Saved workouts that are being corrected, and unfinished ones whose place another has taken. */
const corrected = ownedRecord<{ userEmail: string; workouts: Tl23CurrentWorkout[] }>(
  '@correctedWorkouts23',
  ({ userEmail = '', workouts }) => ({
    userEmail,
    workouts: asList(workouts)
      .map(wholeUnfinished)
      .filter((workout) => workout !== null),
  }),
);

export const saveCorrections = (workouts: Tl23CurrentWorkout[], userEmail: string): Promise<void> =>
  corrected.save(workouts.length > 0 ? { userEmail, workouts } : null, userEmail);

export const loadCorrections = async (userEmail: string): Promise<Tl23CurrentWorkout[]> =>
  (await corrected.load(userEmail))?.workouts ?? [];

/** The account is closed. */
export const forgetStorageTraining = async (userEmail: string): Promise<void> => {
  await Promise.all([unfinished.forget(userEmail), corrected.forget(userEmail)]);
};

export const saveDefaultSettings = (settings: object): Promise<void> =>
  keyValueStore.setJson(SETTINGS_KEY, settings);

/** Null also when what is stored can't be read. */
export const loadDefaultSettings = () => keyValueStore.getJson<object>(SETTINGS_KEY);
