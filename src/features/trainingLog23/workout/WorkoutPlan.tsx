/*
 * Shows the plan to read, with the button that begins the workout fixed below the scrolling part.
 * Everything comes from the workout form; a press on the button starts the form if need be and
 * then calls `showLog`, by which the parent puts the log in this screen's place.
 */
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeStyles } from '@/core/theme/makeStyles';
import { NumberedExercises } from '../parts/NumberedExercises';
import { amountPerSide, PlannedExercise } from '../parts/PlannedExercise';
import { CardioPlan, Info, SectionTitle, usePlannedCardio } from './PlanTexts';
import { BtnActionsWrapper, BtnStart } from './WorkoutButtons';
import { useWorkout, useWorkoutForm } from './workoutForm';

/** What is to be done, before it begins. */
export function WorkoutPlan({ showLog }: { showLog: () => void }) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const items = useWorkout((workout) => workout.items);
  return (
    <View style={[styles.screen, { paddingBottom: insets.bottom }]}>
      <ScrollView contentContainerStyle={styles.content}>
        <Info />
        <Block title="Rozgrzewka" name="warmUp" />
        <SectionTitle>Trening właściwy</SectionTitle>
        <NumberedExercises items={items}>
          {({ exerciseId, seriesNote, seriesPerSide, note }, { lp }) => (
            <PlannedExercise
              exerciseId={exerciseId}
              lp={lp}
              amount={amountPerSide(seriesNote, seriesPerSide)}
              note={note}
            />
          )}
        </NumberedExercises>
        <Cardio />
        <Block title="Rozciąganie" name="stretching" />
      </ScrollView>
      <Btns showLog={showLog} />
    </View>
  );
}

function Block({ title, name }: { title: string; name: 'warmUp' | 'stretching' }) {
  // The block may be missing, and its list missing or empty; in each case the title is left out
  // too, so no heading stands over nothing.
  const entries = useWorkout((workout) => workout[name]?.items);
  if (!entries?.length) return null;
  // Entries are keyed by their position, so one exercise may stand in the list twice. They get no
  // `lp`, unlike those of the main part.
  return (
    <>
      <SectionTitle>{title}</SectionTitle>
      {entries.map(({ exerciseId, seriesNote, seriesPerSide }, index) => (
        <PlannedExercise
          key={index}
          exerciseId={exerciseId}
          amount={amountPerSide(seriesNote, seriesPerSide)}
        />
      ))}
    </>
  );
}

function Cardio() {
  const minutes = usePlannedCardio();
  // The comparison matters: `minutes && …` would return a bare 0, which React Native can't render
  // outside a text.
  return minutes > 0 && <CardioPlan minutes={minutes} />;
}

function Btns({ showLog }: { showLog: () => void }) {
  const form = useWorkoutForm();
  // The start time decides both the label and what a press does, so a workout that already has one
  // is continued and not started again.
  const hasStarted = useWorkout((workout) => workout.dateTimeStart !== null);
  const start = () => {
    // The form is started before the log is shown, so the log doesn't open on a workout still
    // waiting for its start.
    if (!hasStarted) form.start();
    showLog();
  };
  return (
    <BtnActionsWrapper>
      <BtnStart
        label={hasStarted ? 'Dalej' : 'Rozpocznij trening'}
        animation={hasStarted ? null : 'pulse'}
        onPress={start}
      />
    </BtnActionsWrapper>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { padding: 16, paddingBottom: 32 },
}));
