/*
 * Lets somebody choose a rest, follow it and repeat it. The length lives in a form passed in from
 * above, and the running rest in the workout form; submitting the first writes the second. The
 * workout's `stopwatchMode` decides whether the fields or the ring is shown, and a hint above both
 * asks for exact alarms when they are refused.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Ring } from '@/components/charts/Ring';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useField } from '@/core/forms/useField';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { useIsAppInFront } from '@/core/useIsAppInFront';
import { localNotifications } from '@/platform/localNotifications';
import { tl23Settings } from '../../selectors';
import { addPad } from '@/core/dates/durationText';
import { TimeEntry, type TimeForm } from '../sheets/TimeEntry';
import { useWorkout, useWorkoutForm } from '../workoutForm';
import { resetStopwatch, useCountdownLabel } from './stopwatch';
import { StopwatchButton } from './StopwatchButton';

/**
 * Each text is both the button's label and its value: a press on "01:30" starts a rest of 90
 * seconds at once.
 */
const presets = ['00:30', '00:45', '01:00', '01:30', '02:00', '03:00'];

/** A rest: its length is chosen, then it runs down. */
export function ModeCountdown({ length }: { length: TimeForm }) {
  const styles = useStyles();
  // This asks for the mode, not for a rest that still runs. After the end or a skip the mode is
  // still "countdown", so the preview stays and offers to repeat; `resetStopwatch` brings the
  // fields back.
  const isBegun = useWorkout((workout) => workout.stopwatchMode === 'countdown');
  return (
    <View style={styles.container}>
      <ModeCountdownAlarm />
      {isBegun ? (
        <ModeCountdownPreview length={length} />
      ) : (
        <TimeEntry
          form={length}
          parts={['minutes', 'seconds']}
          presets={presets}
          caption="lub zdefiniuj własną"
        >
          <StopwatchButton main label="Start" icon="play" onPress={() => void length.submit()} />
        </TimeEntry>
      )}
    </View>
  );
}

function ModeCountdownPreview({ length }: { length: TimeForm }) {
  const styles = useStyles();
  const theme = useTheme();
  const form = useWorkoutForm();
  const { isValid, label, percentage } = useCountdownLabel();
  // A skipped rest leaves the ring as it was.
  const [reached, setReached] = useState(0);
  // Setting state during render makes React render again at once, and the comparison stops that
  // after one round. Without `isValid` the ring would lose its last value when the rest ends: one
  // skipped at 40 stays at 40 and 60.
  if (isValid && percentage !== reached) setReached(percentage);
  // These are the lengths for the next rest, shown once none runs. The last rest may have had
  // another length, since `startCountdown` can be called without touching the fields.
  const minutes = useField(length, 'minutes').value;
  const seconds = useField(length, 'seconds').value;

  const restart = async () => {
    // The check comes first because the fields aren't on screen here. With 75 in the seconds it
    // fails, the mode is reset, and ModeCountdown shows the fields in place of this preview.
    if (!(await length.check())) resetStopwatch(form); // the fields show what is wrong
    await length.submit();
  };
  // The two parts of the ring add up to 100. Skipping clears just the end date, so the mode keeps
  // this view open and the buttons change to the pair for the next rest.
  return (
    <View style={styles.preview}>
      <Ring
        size={156}
        thickness={8}
        parts={[
          { value: reached, color: isValid ? '#e00735' : theme.inputBorder },
          { value: 100 - reached, color: theme.borderColorLight },
        ]}
      >
        <TextSemiBold style={styles.time}>
          {isValid ? label : `${addPad(Number(minutes))}:${addPad(Number(seconds))}`}
        </TextSemiBold>
      </Ring>
      <View style={styles.buttons}>
        {isValid ? (
          <StopwatchButton
            main
            label="Pomiń przerwę"
            icon="stop"
            onPress={() => form.set({ stopwatchDateEnd: null })}
          />
        ) : (
          <>
            <StopwatchButton label="Zmień" icon="options" onPress={() => resetStopwatch(form)} />
            <StopwatchButton
              main
              label="Odlicz ponownie"
              icon="play"
              onPress={() => void restart()}
            />
          </>
        )}
      </View>
    </View>
  );
}

/** Without the right to set exact alarms, Android would tell of the end minutes too late. */
function ModeCountdownAlarm() {
  const styles = useStyles();
  const { stopwatchNotifications } = useAppSelector(tl23Settings);
  const isInFront = useIsAppInFront();
  // Starts as false, so the hint doesn't flash up before the settings have answered.
  const [isRefused, setRefused] = useState(false);
  useEffect(() => {
    // The settings are asked again whenever the app comes back to the front, since the permission
    // may have been changed outside it meanwhile.
    if (!isInFront) return;
    // With notifications refused altogether the hint stays away, as exact alarms alone would not
    // help. If the question fails, the last answer stands.
    localNotifications.getSettings().then(
      ({ notifications, exactAlarms }) => setRefused(notifications && !exactAlarms),
      () => undefined,
    );
  }, [isInFront]);

  // Somebody who has switched the stopwatch's notifications off isn't asked for the permission
  // they would need.
  if (!stopwatchNotifications || !isRefused) return null;
  return (
    <PressableOpacity
      onPress={() => void localNotifications.openAlarmSettings().catch(() => undefined)}
      style={styles.alarm}
    >
      <Text style={styles.alarmText}>
        Pozwól aplikacji wysyłać notyfikacje o końcu przerwy w formie alarmu również podczas
        działania w tle.
      </Text>
      <View style={styles.alarmTag}>
        <TextSemiBold style={styles.alarmTagText}>Włącz</TextSemiBold>
      </View>
    </PressableOpacity>
  );
}

const ORANGE = '#ff9800';

const useStyles = makeStyles((theme) => ({
  container: { gap: 16 },
  preview: { alignItems: 'center', gap: 16 },
  time: { fontSize: 36, fontVariant: ['tabular-nums'], color: theme.colorPrimary },
  buttons: { flexDirection: 'row', gap: 12 },
  alarm: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: ORANGE,
    borderRadius: 8,
  },
  alarmText: { flex: 1, fontSize: 13, lineHeight: 17, color: theme.colorPrimary },
  alarmTag: {
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: ORANGE,
    borderRadius: 8,
  },
  alarmTagText: { fontSize: 14, color: theme.mode === 'light' ? '#a35b00' : ORANGE },
}));
