/*
 * Turns the form's stopwatch state into one of three looks: a running rest, a running timer or an
 * idle invitation. A press opens the stopwatch's sheet through the form's ref. The pill also
 * carries the countdown's sounds, so they depend on its being mounted.
 */
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { useWorkoutForm } from '../workoutForm';
import { useCountdownLabel, useTimer } from './stopwatch';
import { useCountdownSound } from './useCountdownSound';

/** The header's pill: the rest or the time that runs. It opens the stopwatch. */
export function BtnStopwatch() {
  const styles = useStyles();
  const theme = useTheme();
  const { sheets } = useWorkoutForm();
  const countdown = useCountdownLabel();
  const timer = useTimer();
  // Called here and not in the sheet, whose content is made anew at each opening: the pill stays
  // while the sheet is closed.
  useCountdownSound();

  // Kept in a constant because the style below compares `shown` with it by identity. Its
  // background is transparent, so it must keep the theme's border or the pill would have no
  // outline.
  const idle = {
    label: 'Odlicz przerwę',
    spoken: 'Odlicz przerwę',
    color: theme.colorPrimary,
    backgroundColor: 'transparent',
  };
  // The rest is asked first and wins over the timer. With 90 seconds chosen, the label starts as
  // "01:30" and is spoken as "Przerwa 01:30".
  const shown = countdown.isValid
    ? {
        label: countdown.label,
        spoken: `Przerwa ${countdown.label}`,
        color: '#fff',
        backgroundColor: '#e00735',
      }
    : timer.isRunning
      ? {
          label: timer.label,
          spoken: `Stoper ${timer.label}`,
          color: '#000',
          backgroundColor: '#2fd3e6',
        }
      : idle;
  // The pill is 36 high and `hitSlop` adds 4 above and below, which makes 44 to touch.
  return (
    <PressableOpacity
      accessibilityLabel={shown.spoken}
      hitSlop={4}
      onPress={() => sheets.stopwatch.current?.open()}
      style={[
        styles.pill,
        { backgroundColor: shown.backgroundColor },
        shown !== idle && { borderColor: shown.backgroundColor },
      ]}
    >
      <Icon name="stopwatch" size={20} color={shown.color} />
      <TextSemiBold
        maxFontSizeMultiplier={1.1} // or it lies over the workout's time on a small phone
        style={[styles.label, { color: shown.color }]}
      >
        {shown.label}
      </TextSemiBold>
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 36,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 18,
  },
  label: { fontSize: 15, fontVariant: ['tabular-nums'] },
}));
