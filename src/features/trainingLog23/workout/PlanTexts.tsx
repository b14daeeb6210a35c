/*
 * Puts a workout's words on the screen: its title, its description, the section headings and the
 * cardio plan. The longer texts go through `CollapsibleInfo`, and a missing one is left out.
 * `usePlannedCardio` gives the minutes that a caller checks for 0 before it hands them to
 * `CardioPlan`.
 */
import { View } from 'react-native';
import { Heading } from '@/components/Heading';
import { TextBlack } from '@/components/TextBlack';
import { makeStyles } from '@/core/theme/makeStyles';
import { CollapsibleInfo } from './CollapsibleInfo';
import { useWorkout } from './workoutForm';

/** What both the plan and the log of a workout tell in words. */

export function Info() {
  const styles = useStyles();
  const title = useWorkout((workout) => workout.title);
  // Tested with `Boolean` below, because an empty string would otherwise land directly in the
  // View, and React Native wants strings inside a Text.
  const information = useWorkout((workout) => workout.information);
  return (
    <View style={styles.info}>
      <TextBlack accessibilityRole="header" style={styles.title}>
        {title}
      </TextBlack>
      {Boolean(information) && <CollapsibleInfo>{information!}</CollapsibleInfo>}
    </View>
  );
}

export function SectionTitle({ children }: { children: string }) {
  const styles = useStyles();
  return (
    <Heading size={19} style={styles.section}>
      {children}
    </Heading>
  );
}

/** The planned minutes; 0 when the workout has no cardio. */
export const usePlannedCardio = (): number =>
  useWorkout(({ cardio }) => (typeof cardio === 'number' && cardio > 0 ? cardio : 0));

/**
 * Puts the minutes in place of the first `%cardio%` in the description: with 30, 'Run for %cardio%
 * min' reads 'Run for 30 min'.
 */
export function CardioPlan({ minutes }: { minutes: number }) {
  const description = useWorkout((workout) => workout.cardioDescription);
  return (
    <>
      <SectionTitle>{`Cardio - ${minutes} min.`}</SectionTitle>
      {Boolean(description) && (
        <CollapsibleInfo>{description!.replace('%cardio%', String(minutes))}</CollapsibleInfo>
      )}
    </>
  );
}

const useStyles = makeStyles((theme) => ({
  info: { gap: 8 },
  title: { fontSize: 24, color: theme.colorPrimary },
  section: { marginTop: 24, marginBottom: 4 },
}));
