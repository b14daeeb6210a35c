/*
 * Shows the marked exercises or, while there are none, a hint on how to get some; it follows the
 * store, so taking off the last mark brings the hint back.
 */
import { NoFavorites } from '@/components/NoFavorites';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getFavoritesExercises } from '../selectors';
import { ExercisesList } from './ExercisesList';

/** The exercises that the user has marked. */
export function FavoritesScreen() {
  const items = useAppSelector(getFavoritesExercises);
  if (items.length > 0) return <ExercisesList items={items} />;
  return (
    <NoFavorites
      title="Tu pojawią się Twoje ulubione ćwiczenia."
      text={'Przeglądaj atlas ćwiczeń i oznacz te ćwiczenia,\nna których Ci najbardziej zależy.'}
    />
  );
}
