import atlas from './exercises.json';
import type { ExercisesAtlasData } from './records';

/** Only the browser has to wait for it. */
export const loadSnapshot = async (): Promise<void> => {};

export const snapshot = (): ExercisesAtlasData => atlas;
