import atlas from './exercises.json';
import type { ExercisesAtlasData } from './records';

/** Phones have the atlas in their bundle; only the browser has to load it. */
export const loadSnapshot = async (): Promise<void> => {};

export const snapshot = (): ExercisesAtlasData => atlas;
