import atlas from './snapshot.json';
import type { ExercisesAtlasData } from './records';

/** Only the browser has to wait for it. */
export const loadSnapshot = async (): Promise<void> => {};

export const snapshot = (): ExercisesAtlasData => atlas;
