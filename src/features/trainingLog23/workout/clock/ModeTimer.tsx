/*
 * Shows the time counted up and the buttons that start, stop and reset it. The dates are kept in
 * the workout form and not here, so the count goes on while the sheet is closed or the other tab
 * is open.
 */
import { View } from 'react-native';
import { Pulse } from '@/components/Pulse';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { useWorkout, useWorkoutForm } from '../workoutForm';
import { resetStopwatch, startTimer, useTimer } from './stopwatch';
import { StopwatchButton } from './StopwatchButton';

/** Counts up. */
export function ModeTimer() {
  const styles = useStyles();
  const form = useWorkoutForm();
  const { isRunning, label } = useTimer();
  // A rest sets the start date as well, so "Reset" also appears here during a rest and ends it.
  const allowReset = useWorkout((workout) => workout.stopwatchDateStart !== null);
  const ring = (
    <View style={[styles.ring, isRunning && styles.running]}>
      <TextSemiBold style={styles.label}>{label}</TextSemiBold>
    </View>
  );
  // Stopping writes the end and keeps the start, so the time stands still and can be taken up
  // again: stopped at 75:09, it shows 75:10 one second after the next start.
  return (
    <View style={styles.container}>
      {isRunning ? <Pulse endless>{ring}</Pulse> : ring}
      <View style={styles.buttons}>
        {allowReset && <StopwatchButton label="Reset" onPress={() => resetStopwatch(form)} />}
        {isRunning ? (
          <StopwatchButton
            main
            label="Stop"
            icon="pause"
            onPress={() => form.set({ stopwatchDateEnd: new Date() })}
          />
        ) : (
          <StopwatchButton main label="Start" icon="play" onPress={() => startTimer(form)} />
        )}
      </View>
    </View>
  );
}

/**
 * The radius of 78 is half of 156, which makes the box a circle.
 */
const useStyles = makeStyles((theme) => ({
  container: { alignItems: 'center', gap: 16 },
  ring: {
    width: 156,
    height: 156,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 6,
    borderStyle: 'dashed',
    borderColor: theme.inputBorder,
    borderRadius: 78,
  },
  running: { borderColor: '#2fd3e6' },
  label: { fontSize: 36, fontVariant: ['tabular-nums'], color: theme.colorPrimary },
  buttons: { flexDirection: 'row', gap: 12 },
}));
