/*
 * Shows how long the workout has lasted and opens a sheet where the stopwatch is started or reset,
 * or a duration typed instead. The parent owns both `dateStart` and `duration`, and this code asks
 * for changes only through its two callbacks. The running time is worked out from the start date
 * at each tick and not added up, so a missed tick costs nothing.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import * as v from 'valibot';
import { BottomSheet, type BottomSheetHandle } from '@/components/BottomSheet';
import { FormDivider } from '@/components/FormDivider';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { SheetHeader } from '@/components/SheetHeader';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { durationText } from '@/core/dates/durationText';
import { useEverySecond } from '@/core/dates/useEverySecond';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { durationStringFromDate } from '../series';
import { validators } from '../validators';
import { TimeFields, useTimeFields } from './TimeFields';

type Props = {
  /** Shown while the stopwatch stands. */
  duration: string;
  /** When it started; null while it stands. */
  dateStart: Date | null;
  /**
   * Called for the first start and for a reset alike, with nothing to tell the two apart.
   */
  handleStartTimer: () => void;
  /**
   * Gets the typed time as text made by `durationText`. While `dateStart` is set, the stopwatch's
   * time is shown and not this duration.
   */
  handleUpdate: (duration: string) => void;
};

/**
 * The hours have a rule of their own; minutes and seconds share one. The keys match those of
 * `typed` and of the labels in the form below.
 */
const rules = v.object({
  hours: validators.durationHours,
  minutes: validators.durationRest,
  seconds: validators.durationRest,
});

/** How long the workout lasts: by its stopwatch, or as typed. */
export function WorkoutTimer({ duration, dateStart, handleStartTimer, handleUpdate }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const sheet = useRef<BottomSheetHandle>(null);
  // Changes only the icon, words and colour of the button in the sheet; a press does the same in
  // both cases.
  const isRunning = dateStart !== null;
  const start = () => {
    handleStartTimer();
    void sheet.current?.close();
  };
  return (
    <>
      <PressableOpacity
        accessibilityLabel="Czas trwania treningu"
        onPress={() => sheet.current?.open()}
        style={styles.control}
      >
        <Icon name="timer" size={18} color={theme.colorPrimary} />
        <WorkoutTimerValue duration={duration} dateStart={dateStart} />
      </PressableOpacity>
      <BottomSheet ref={sheet} label="Czas trwania treningu">
        <SheetHeader sheet={sheet}>
          <PressableOpacity onPress={start} style={styles.start}>
            <Icon
              name={isRunning ? 'refresh' : 'play'}
              size={20}
              color={isRunning ? theme.accent : styles.startLabel.color}
            />
            <TextSemiBold style={[styles.startLabel, isRunning && { color: theme.accent }]}>
              {isRunning ? 'Resetuj odliczanie' : 'Włącz odliczanie'}
            </TextSemiBold>
          </PressableOpacity>
        </SheetHeader>
        <FormDivider text="lub ustaw manualnie" />
        <WorkoutTimerForm
          handleSuccess={(typed) => {
            // Reached only with fields that passed the rules, since the form stops before calling
            // this otherwise.
            handleUpdate(typed);
            void sheet.current?.close();
          }}
        />
      </BottomSheet>
    </>
  );
}

/** Draws itself alone each second. */
function WorkoutTimerValue({ duration, dateStart }: Pick<Props, 'duration' | 'dateStart'>) {
  const styles = useStyles();
  // A running stopwatch reckons from its start date, a standing one shows `duration` as it is. The
  // second argument is true only while it runs, as a standing value needs no ticks.
  const shown = useEverySecond(
    () => (dateStart ? durationStringFromDate(dateStart) : duration),
    dateStart !== null,
    dateStart,
  );
  return (
    <Text maxFontSizeMultiplier={1.1} style={styles.value}>
      {shown}
    </Text>
  );
}

/**
 * Keeps the typed text to itself, so a keystroke doesn't redraw the button and the rest of the
 * sheet. The fields start empty and not with the current duration.
 */
function WorkoutTimerForm({ handleSuccess }: { handleSuccess: (duration: string) => void }) {
  const styles = useStyles();
  const [typed, setTyped] = useState({ hours: '', minutes: '', seconds: '' });
  const { wrong, read } = useTimeFields(rules, typed);
  const confirm = () => {
    // The sheet stays open with the wrong fields marked, and the parent hears nothing.
    if (wrong.length > 0) return;
    const { hours, minutes, seconds } = read();
    // 1 hour, 5 minutes and 30 seconds make 3600 + 300 + 30 = 3930 seconds, which then become
    // text. Unlike the break's form, this one doesn't stop a total of zero itself; that is up to
    // the rules.
    handleSuccess(durationText(3600 * hours + 60 * minutes + seconds));
  };
  return (
    <View style={styles.form}>
      <TimeFields
        labels={{ hours: 'Godzin', minutes: 'Minut', seconds: 'Sekund' }}
        typed={typed}
        onChange={setTyped}
        wrong={wrong}
      />
      <PressableOpacity accessibilityLabel="Zatwierdź" onPress={confirm} style={styles.confirm}>
        <Icon name="checkmark-done" size={24} color="#fff" />
      </PressableOpacity>
    </View>
  );
}

/**
 * The icon of the start button reads its colour straight from `startLabel`, so `color` has to stay
 * in that style. Tabular digits in `value` keep the text from shifting at each tick.
 */
const useStyles = makeStyles((theme) => ({
  control: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
  value: { fontSize: 14, fontVariant: ['tabular-nums'], color: theme.colorPrimary },
  start: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 48, paddingHorizontal: 12 },
  startLabel: { fontSize: 16, color: theme.mode === 'light' ? '#3c7d00' : '#67cc0d' },
  form: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingBottom: 24,
  },
  confirm: {
    width: 56,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: '#0057ba',
  },
}));
