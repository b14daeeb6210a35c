/*
 * Looks up the exercises of the route's category, anew only when its id changes; a route without
 * an id asks for category 0.
 */
import { useMemo } from 'react';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { getExercisesByCategory } from '../atlas';
import { ExercisesList } from './ExercisesList';

/** The exercises of one category. */
export function CategoryScreen() {
  const { id = 0 } = useRouteParams('Category') ?? {};
  const items = useMemo(() => getExercisesByCategory(id), [id]);
  return <ExercisesList items={items} />;
}
