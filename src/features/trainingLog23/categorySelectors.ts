/*
 * Looks up the ids of the logged exercises in the atlas and reduces them to pairs of category id
 * and title; reselect returns the same array until the ids change.
 */
import { createSelector } from 'reselect';
import { exercisesObj } from '@/features/exercisesAtlas/atlas';
import { tl23ExercisesIds } from './selectors';

/** The categories of the logged exercises, each once. */
export const tl23ExercisesCategoriesObjs = createSelector([tl23ExercisesIds], (ids) => {
  const titles = new Map<number, string>();
  for (const id of ids) {
    const exercise = exercisesObj[id];
    // Exercises that the atlas lacks add nothing, and the first one found settles its category's
    // title and place.
    if (exercise && !titles.has(exercise.categoryId)) {
      titles.set(exercise.categoryId, exercise.categoryTitle);
    }
  }
  return [...titles].map(([categoryId, categoryTitle]) => ({ categoryId, categoryTitle }));
});
