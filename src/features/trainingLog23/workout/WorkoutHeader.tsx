/*
 * Draws the bar above a workout: the way back, the workout's duration and the stopwatch pill. It
 * renders no sheet itself: a press on the duration opens one through a ref kept in the workout
 * form, so both parts need that form's context around them.
 */
import { View } from 'react-native';
import { HeaderIconBtn } from '@/components/header/HeaderIconBtn';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { BtnStopwatch } from './clock/BtnStopwatch';
import { useWorkoutDuration } from './useWorkoutDuration';
import { useWorkoutForm } from './workoutForm';

export function WorkoutHeader() {
  const styles = useStyles();
  const close = useCloseScreen();
  return (
    <View style={styles.header}>
      <HeaderIconBtn icon="arrow-back" label="Wróć" handlePress={close} />
      <WorkoutDurationTimer />
      <BtnStopwatch />
    </View>
  );
}

function WorkoutDurationTimer() {
  const styles = useStyles();
  const theme = useTheme();
  // The ref is read at the press, not at render, and `?.` makes the press do nothing while no
  // sheet is mounted.
  const { sheets } = useWorkoutForm();
  // Read here and not in WorkoutHeader, so that a new duration redraws this button alone.
  const duration = useWorkoutDuration();
  return (
    <PressableOpacity
      accessibilityLabel={`Czas trwania ${duration}. Zmień`}
      onPress={() => sheets.duration.current?.open()}
      style={styles.timer}
    >
      <Icon name="timer" size={24} color={theme.colorPrimary} />
      <TextSemiBold maxFontSizeMultiplier={1.1} style={styles.duration}>
        {duration}
      </TextSemiBold>
    </PressableOpacity>
  );
}

/**
 * `flex: 1` gives the timer the width that the two buttons leave; tabular digits keep the text
 * from shifting as it changes.
 */
const useStyles = makeStyles((theme) => ({
  header: { flexDirection: 'row', alignItems: 'center', height: 44, paddingHorizontal: 8 },
  timer: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
  duration: { fontSize: 18, fontVariant: ['tabular-nums'], color: theme.colorPrimary },
}));
