/*
 * Lets the user choose a length of rest and counts it down on a button that also opens the sheet.
 * The end of the break belongs to the parent: it arrives as `breakEnd` and changes only through
 * `startBreak`. An effect tied to `breakEnd` sets the timer that ends the break, while the button
 * works out the seconds left from the same date, so both follow whatever the parent sets.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import * as v from 'valibot';
import { BottomSheet, type BottomSheetHandle } from '@/components/BottomSheet';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { SheetHeader } from '@/components/SheetHeader';
import { TextButton } from '@/components/TextButton';
import { TextSemiBold } from '@/components/TextSemiBold';
import { addPad } from '@/core/dates/durationText';
import { useEverySecond } from '@/core/dates/useEverySecond';
import { makeStyles } from '@/core/theme/makeStyles';
import { validators } from '../validators';
import { TimeFields, useTimeFields } from './TimeFields';

type Props = {
  breakEnd: Date | null;
  /** Null ends the break; `skipped` says that its user didn't wait for the end. */
  startBreak: (end: Date | null, skipped?: boolean) => void;
};

/**
 * The labels are also the data: each is split at its colon and put into the two fields, so a new
 * preset has to keep the "mm:ss" form.
 */
const presets = ['00:30', '00:45', '01:00', '01:30', '02:00', '03:00', '05:00'];
/**
 * The keys are the same as in `typed` and in the labels given to TimeFields; the three have to
 * change together.
 */
const rules = v.object({ minutes: validators.breakRest, seconds: validators.breakRest });

/** Counts the rest between two series down. */
export function WorkoutBreak({ breakEnd, startBreak }: Props) {
  const styles = useStyles();
  const sheet = useRef<BottomSheetHandle>(null);
  const [typed, setTyped] = useState({ minutes: '', seconds: '' }); // stays for the next break
  const { wrong, read } = useTimeFields(rules, typed);
  // Read on every render, as the numbers also decide which preset is marked. They may come from
  // wrong input, so `start` looks at `wrong` before using them.
  const { minutes, seconds } = read();

  // Both ways out of a break meet here: the timer passes false, the skip button true. The sheet is
  // closed too, in case it is open when the time runs out.
  const end = (isSkipped: boolean) => {
    startBreak(null, isSkipped);
    void sheet.current?.close();
  };
  // `end` is a new function on each render. As an effect event it can stay out of the
  // dependencies, and the timer still calls the latest `startBreak`.
  const endByItself = useEffectEvent(() => end(false));
  useEffect(() => {
    if (!breakEnd) return;
    // The delay is measured from the end date, so a component mounted in the middle of a break
    // waits only for what is left. A date already past gives a negative delay, and the timer fires
    // right away.
    const timer = setTimeout(endByItself, breakEnd.getTime() - Date.now());
    // Runs when `breakEnd` changes and on unmount. Without it, the timer of a skipped or replaced
    // break would end the next one too early.
    return () => clearTimeout(timer);
  }, [breakEnd]);

  // With wrong fields or a length of zero nothing starts and the sheet stays open. For 1 minute
  // and 30 seconds the length is 90, and the end is set 91 seconds from now.
  const start = () => {
    const length = 60 * minutes + seconds;
    if (wrong.length > 0 || length === 0) return;
    // The last second already reads "00:00".
    startBreak(new Date(Date.now() + (length + 1) * 1000));
    void sheet.current?.close();
  };

  return (
    <View style={styles.place}>
      <WorkoutBreakBtn breakEnd={breakEnd} handleOpen={() => sheet.current?.open()} />
      <BottomSheet ref={sheet} label="Odlicz przerwę">
        <SheetHeader sheet={sheet}>
          {breakEnd && (
            <TextButton
              label="Pomiń przerwę"
              icon="stop-circle"
              iconSize={20}
              iconFirst
              onPress={() => end(true)}
              style={styles.skip}
            />
          )}
        </SheetHeader>
        <View role="radiogroup" style={styles.presets}>
          {presets.map((preset) => {
            // The cast holds because each preset has exactly one colon. The parts stay strings, so
            // "00:45" fills the fields with "00" and "45".
            const [presetMinutes, presetSeconds] = preset.split(':') as [string, string];
            // Compared as numbers, so leading zeros don't matter and times typed by hand can mark
            // a preset as well.
            const isChosen = Number(presetMinutes) === minutes && Number(presetSeconds) === seconds;
            return (
              <PressableOpacity
                key={preset}
                role="radio"
                accessibilityState={{ checked: isChosen }}
                onPress={() => setTyped({ minutes: presetMinutes, seconds: presetSeconds })}
                style={[styles.preset, isChosen && styles.chosen]}
              >
                <TextSemiBold
                  maxFontSizeMultiplier={1.2}
                  style={[styles.presetLabel, isChosen && styles.chosenLabel]}
                >
                  {preset}
                </TextSemiBold>
              </PressableOpacity>
            );
          })}
        </View>
        <View style={styles.form}>
          <TimeFields
            labels={{ minutes: 'Minut', seconds: 'Sekund' }}
            typed={typed}
            onChange={setTyped}
            wrong={wrong}
          />
          <PressableOpacity onPress={start} style={styles.start}>
            <TextSemiBold style={styles.startLabel}>Start</TextSemiBold>
            <Icon name="checkmark-done" size={20} color="#fff" />
          </PressableOpacity>
        </View>
      </BottomSheet>
    </View>
  );
}

type BtnProps = { breakEnd: Date | null; handleOpen: () => void };

/**
 * A component of its own, so that the change each second redraws the button and not the sheet with
 * its fields.
 */
function WorkoutBreakBtn({ breakEnd, handleOpen }: BtnProps) {
  const styles = useStyles();
  // Takes back the second added in `start`: with 91 seconds to go it gives 90, and with 0.4 to go
  // it gives ceil(0.4) - 1 = 0. Without a break, or once the end is reached, it is -1.
  const left = useEverySecond(
    () => (breakEnd ? Math.ceil((breakEnd.getTime() - Date.now()) / 1000) - 1 : -1),
    breakEnd !== null,
    breakEnd,
  );
  // Zero still counts as running, which keeps "00:00" on the button during the last second.
  const isRunning = left >= 0;
  // 75 seconds left give "01:15". While nothing runs this is made from -1, but then it is neither
  // shown nor spoken.
  const label = `${addPad(Math.floor(left / 60))}:${addPad(left % 60)}`;
  return (
    <PressableOpacity
      accessibilityLabel={isRunning ? `Przerwa ${label}` : 'Odlicz przerwę'}
      hitSlop={8}
      onPress={handleOpen}
      style={[styles.pill, isRunning && styles.running]}
    >
      <Icon name="stopwatch" size={isRunning ? 18 : 16} color={isRunning ? '#fff' : '#000'} />
      <TextSemiBold maxFontSizeMultiplier={1.2} style={isRunning ? styles.left : styles.idle}>
        {isRunning ? label : 'Odlicz przerwę'}
      </TextSemiBold>
    </PressableOpacity>
  );
}

/**
 * `running`, `chosen` and `chosenLabel` stand after their base styles in the arrays, so they
 * override them. The tabular digits are all equally wide, which keeps the button from changing its
 * width as the seconds go by.
 */
const useStyles = makeStyles((theme) => ({
  // A third of the row, and on small phones as much as its words take.
  place: { minWidth: '33%', alignItems: 'flex-end' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 28,
    paddingHorizontal: 8,
    borderRadius: 18,
    backgroundColor: '#e9eff4',
  },
  running: { height: 36, paddingHorizontal: 12, backgroundColor: '#d41313' },
  idle: { fontSize: 12, color: '#000' },
  left: { fontSize: 16, fontVariant: ['tabular-nums'], color: '#fff' },
  skip: { minHeight: 48, paddingHorizontal: 12 },
  presets: { flexDirection: 'row', gap: 6, paddingVertical: 16, paddingHorizontal: 12 },
  preset: {
    flex: 1,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 8,
  },
  chosen: { borderColor: theme.accent },
  presetLabel: { fontSize: 14, fontVariant: ['tabular-nums'], color: theme.colorPrimary },
  chosenLabel: { color: theme.accent },
  form: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingTop: 8,
    paddingBottom: 24,
  },
  start: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 44,
    paddingHorizontal: 20,
    borderRadius: 8,
    backgroundColor: '#0057ba',
  },
  startLabel: { fontSize: 16, color: '#fff' },
}));
