/*
 * Shows the sheet in which a workout's duration is either fixed or given back to the clock. A time
 * from TimeEntry is stored in the workout as text, and from then on it stands in place of the
 * running time. The button in the header does the opposite: it moves the start back by the fixed
 * duration and clears that, so the clock goes on from the same reading. Both ways write to the
 * shared workout form and then close the sheet.
 */
import { View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { FormDivider } from '@/components/FormDivider';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { SheetHeader } from '@/components/SheetHeader';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { addPad } from '@/core/dates/durationText';
import { useWorkout, useWorkoutForm } from '../workoutForm';
import { TimeEntry, useTimeForm } from './TimeEntry';

/**
 * Each needs three pieces, in the order of the parts passed to TimeEntry, and must keep to its
 * limits, or a press would not submit.
 */
const presets = ['00:30:00', '00:45:00', '01:00:00', '01:30:00', '02:00:00', '03:00:00'];

/** Fixes the workout's duration, or lets its clock run on or begin again. */
export function WorkoutDuration() {
  const styles = useStyles();
  const {
    set,
    sheets: { duration: sheet },
  } = useWorkoutForm();
  // Made here and not inside the sheet's content, so what was typed outlives a closed sheet.
  const form = useTimeForm('workout', {}, ({ hours, minutes, seconds }) => {
    // A press on "00:45:00" arrives as 0, 45 and 0 and is padded and joined to the same text
    // again. timeBefore relies on this order when it splits it.
    set({ duration: [hours, minutes, seconds].map(addPad).join(':') });
    void sheet.current?.close();
  });
  return (
    <BottomSheet ref={sheet} label="Czas trwania">
      <SheetHeader sheet={sheet}>
        <BtnClock />
      </SheetHeader>
      <View style={styles.body}>
        <FormDivider text="wybierz z listy" />
        <TimeEntry
          form={form}
          parts={['hours', 'minutes', 'seconds']}
          presets={presets}
          caption="lub uzupełnij"
        >
          <PressableOpacity
            accessibilityLabel="Zatwierdź"
            onPress={() => void form.submit()}
            style={styles.confirm}
          >
            <Icon name="checkmark-done" size={24} color="#fff" />
          </PressableOpacity>
        </TimeEntry>
      </View>
    </BottomSheet>
  );
}

function BtnClock() {
  const styles = useStyles();
  const theme = useTheme();
  const { set, start, sheets } = useWorkoutForm();
  const fixed = useWorkout((workout) => workout.duration ?? null);
  // The start is moved before the duration is cleared. The other way round, listeners would for a
  // moment see a clock that runs from the old start.
  const press = () => {
    start(timeBefore(fixed));
    set({ duration: null });
    void sheets.duration.current?.close();
  };
  return (
    <PressableOpacity onPress={press} style={styles.clock}>
      <TextSemiBold style={styles.clockText}>
        {fixed === null ? 'Resetuj Odliczanie' : 'Włącz odliczanie'}
      </TextSemiBold>
      <Icon name="chevron-forward" size={18} color={theme.accent} />
    </PressableOpacity>
  );
}

/** When a workout must have begun that has lasted so long: "01:30:00". */
function timeBefore(duration: string | null): Date {
  // Without a duration the split gives one empty piece, which Number turns into 0, and the
  // defaults fill the rest. The result is the present moment, so the clock begins at zero.
  const [hours = 0, minutes = 0, seconds = 0] = (duration ?? '').split(':').map(Number);
  // For "01:30:00" this is 3600 + 1800 = 5400 seconds, so the start lies 5,400,000 milliseconds
  // back.
  return new Date(Date.now() - 1000 * (3600 * hours + 60 * minutes + seconds));
}

const useStyles = makeStyles((theme) => ({
  body: { paddingBottom: 24 },
  clock: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 48, paddingHorizontal: 12 },
  clockText: { fontSize: 16, color: theme.accent },
  confirm: {
    width: 52,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: theme.actionPrimary,
  },
}));
