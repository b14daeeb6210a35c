/*
 * Lays out a workout in progress as one scrolling form, from the warm-up down to the footer. The
 * sections take what they need from the form's context; what is handed down is `scrollToCard`,
 * with which an exercise's card asks the page to move. While a rest runs, the whole content takes
 * the `resting` style.
 */
import { useDeferredValue, useRef, useState, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { resting } from '@/components/forms/resting';
import type { FieldScrollHandle } from '@/components/keyboard/FieldScroll';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { makeStyles } from '@/core/theme/makeStyles';
import { ignoreSecondTap } from '@/platform/secondTap';
import { NumberedExercises } from '../parts/NumberedExercises';
import { Cardio } from './Cardio';
import { ExerciseLog } from './ExerciseLog';
import { Footer } from './Footer';
import { Info, SectionTitle } from './PlanTexts';
import { Stretching, WarmUp } from './WarmUpAndStretching';
import { useWorkoutForm } from './workoutForm';

/** Where somebody enters what they do. */
export function WorkoutLog() {
  const styles = useStyles();
  const page = useRef<FieldScrollHandle>(null);
  const form = useWorkoutForm();
  // React compares what `isResting` returns with the last result, so other changes of the form
  // don't redraw the page through this line. Both functions are passed without their object and
  // must work without `this`.
  const isResting = useSyncExternalStore(form.subscribe, form.isResting);

  const scrollToCard = (card: View | null) => {
    ignoreSecondTap(); // something else moves under the finger
    page.current?.scrollTo(card);
  };

  return (
    <FormScroll ref={page} style={styles.screen}>
      <View style={[styles.content, isResting && resting]}>
        <Info />
        <WarmUp />
        <ExercisesLog scrollToCard={scrollToCard} />
        <Cardio />
        <Stretching />
        <Footer />
      </View>
    </FormScroll>
  );
}

function ExercisesLog({ scrollToCard }: { scrollToCard: (card: View | null) => void }) {
  const form = useWorkoutForm();
  // The list of exercises never changes here, and each card follows its own exercise.
  const [items] = useState(() => form.get().items);
  // The first cards answer at once; the others are drawn in small steps.
  const drawn = useDeferredValue(items.length, 2);
  // With five exercises the first render slices to 2 and a deferred one then brings all 5. With a
  // single one, `slice(0, 2)` just gives that one.
  return (
    <>
      <SectionTitle>Trening właściwy</SectionTitle>
      <NumberedExercises items={items.slice(0, drawn)}>
        {(_exercise, { fieldKey, lp, color }) => (
          <ExerciseLog fieldKey={fieldKey} lp={lp} color={color} scrollToCard={scrollToCard} />
        )}
      </NumberedExercises>
    </>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { padding: 16 },
}));
