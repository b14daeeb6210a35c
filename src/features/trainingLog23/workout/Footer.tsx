/*
 * Closes the log with the workout's date, its duration and the button that finishes it. The two
 * cards open sheets through refs that the form holds. Finishing prepares a payload, notes the
 * attempt in the form, runs the save through `runningSaves`, and only then announces the finished
 * workout, clears the notification of a running rest and closes the screen. The form is read
 * afresh between these steps, so their order matters.
 */
import { Keyboard, View } from 'react-native';
import { Icon, type IconName } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { formatDay } from '@/core/dates/formatDay';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { tl23SaveWorkout, tl23SentAs } from '../actions/workouts';
import { getWorkoutStats } from '../exerciseStats';
import { workoutDoneNotify } from '../share/shareCards';
import { countdownEnd } from './clock/stopwatch';
import { clearStopwatchNotification } from './clock/stopwatchNotification';
import { prepareToSaveWorkout } from './prepareToSaveWorkout';
import { runningSaves } from './runningSaves';
import { useWorkoutDuration } from './useWorkoutDuration';
import { BtnFinish } from './WorkoutButtons';
import { useWorkout, useWorkoutForm } from './workoutForm';

/** The end of the log: day, duration, and the button that finishes the workout. */
export function Footer() {
  const styles = useStyles();
  const { sheets } = useWorkoutForm();
  // `pending` goes on to the button, which is disabled and shows a spinner as long as it is true.
  const { press, pending } = useOnePressAtATime(useFinish());
  return (
    <View style={styles.footer}>
      <View style={styles.cards}>
        <Card icon="calendar" label="Data treningu" onPress={() => sheets.date.current?.open()}>
          <WorkoutDateValue />
        </Card>
        <Card icon="timer" label="Czas trwania" onPress={() => sheets.duration.current?.open()}>
          <WorkoutDurationValue />
        </Card>
      </View>
      <BtnFinish onPress={press} pending={pending} />
    </View>
  );
}

/**
 * Gives the handler that finishes the workout. Should the awaited save reject, nothing after it
 * runs: the workout is not announced and the screen stays open.
 */
function useFinish() {
  const form = useWorkoutForm();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  return async () => {
    // A workout whose save is already over is not sent a second time; the screen just closes.
    if (runningSaves.isOver(form.get())) return close();
    const payload = prepareToSaveWorkout(form.get());
    // Adds to the list instead of replacing it, so the entries of earlier attempts stay. It
    // happens before the save starts, so the form knows of the attempt while it is still running.
    form.set({ sent: [...(form.get().sent ?? []), dispatch(tl23SentAs(payload))] });
    // Read again after the change above, so that the workout handed to the save includes the new
    // `sent` entry.
    const workout = form.get();
    const stats = getWorkoutStats(workout);
    Keyboard.dismiss();
    const { id, training } = await form.restDuring(
      runningSaves.run(workout, () => dispatch(tl23SaveWorkout(payload, workout))),
    );
    // The result may come without `training`; date and source are then undefined, and the workout
    // is announced all the same.
    const { date, source } = training ?? {};
    workoutDoneNotify({
      componentProps: { id, stats, workout, date, source, duration: payload.duration },
    });
    // The rest of another workout goes on: one that lies beneath, or was begun meanwhile.
    const rest = countdownEnd(form.get());
    // Not awaited, so closing the screen does not depend on how long the notification takes to
    // clear.
    if (rest) void clearStopwatchNotification(rest);
    close();
  };
}

type CardProps = {
  icon: IconName;
  label: string;
  onPress: () => void;
  children: React.ReactNode;
};

function Card({ icon, label, onPress, children }: CardProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity onPress={onPress} style={styles.card}>
      <Icon name={icon} size={24} color={theme.colorPrimary} />
      {children}
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.change}>Zmień</Text>
    </PressableOpacity>
  );
}

function WorkoutDateValue() {
  const styles = useStyles();
  // Stands in while the form has no date of its own.
  const today = useCurrentDay();
  const date = useWorkout((workout) => workout.date);
  return (
    <TextSemiBold style={styles.value}>{formatDay(date ?? today, 'yyyy-MM-dd, eee')}</TextSemiBold>
  );
}

function WorkoutDurationValue() {
  return <TextSemiBold style={useStyles().value}>{useWorkoutDuration()}</TextSemiBold>;
}

/**
 * `tabular-nums` gives all digits the same width, so the values do not shift sideways as they
 * change.
 */
const useStyles = makeStyles((theme) => ({
  footer: { gap: 16, marginTop: 32 },
  cards: { flexDirection: 'row', gap: 12 },
  card: {
    ...flatCard(theme),
    flex: 1,
    alignItems: 'center',
    gap: 4,
    padding: 12,
    borderRadius: 12,
  },
  value: { fontSize: 16, fontVariant: ['tabular-nums'], color: theme.colorPrimary },
  label: { fontSize: 13, color: theme.colorSecondary },
  change: { fontSize: 14, color: theme.accent },
}));
