import type { ExercisesAtlasData } from './records';

let atlas: ExercisesAtlasData | undefined;

/** The texts are a file of their own, which loads with the first screen that needs the atlas. */
export async function loadSnapshot(): Promise<void> {
  atlas ??= (await import('./exercises.json')).default;
}

export function snapshot(): ExercisesAtlasData {
  if (!atlas) throw new Error('This route has to be an atlasScreen: the atlas is not loaded yet.');
  return atlas;
}
