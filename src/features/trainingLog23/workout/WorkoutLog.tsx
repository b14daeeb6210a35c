import { useDeferredValue, useRef, useState, useSyncExternalStore } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { resting } from '@/components/forms/resting';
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
  const insets = useSafeAreaInsets();
  const scroller = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const form = useWorkoutForm();
  const isResting = useSyncExternalStore(form.subscribe, form.isResting);

  const scrollToCard = (card: View | null) => {
    if (!card || !content.current) return;
    ignoreSecondTap(); // something else moves under the finger
    card.measureLayout(content.current, (_left, top) =>
      scroller.current?.scrollTo({ y: top, animated: true }),
    );
  };

  return (
    <AboveKeyboard>
      <ScrollView ref={scroller} keyboardShouldPersistTaps="handled" style={styles.screen}>
        <View
          ref={content}
          style={[styles.content, { paddingBottom: insets.bottom + 16 }, isResting && resting]}
        >
          <Info />
          <WarmUp />
          <ExercisesLog scrollToCard={scrollToCard} />
          <Cardio />
          <Stretching />
          <Footer />
        </View>
      </ScrollView>
    </AboveKeyboard>
  );
}

function ExercisesLog({ scrollToCard }: { scrollToCard: (card: View | null) => void }) {
  const form = useWorkoutForm();
  // The list of exercises never changes here, and each card follows its own exercise.
  const [items] = useState(() => form.get().items);
  // The first cards answer at once; the others are drawn in small steps.
  const drawn = useDeferredValue(items.length, 2);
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
  content: { paddingTop: 16, paddingHorizontal: 16 },
}));
