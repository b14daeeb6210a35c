/*
 * Shows the current weight as two pressable parts and lets a plus and a minus button change
 * whichever part is in focus. Weights travel through the code as whole numbers of tenths (72.3 kg
 * is 723), so that steps and comparisons work on integers; they become kilograms again just for
 * display and for the request. A press changes local state at once, and a timer restarted by each
 * further change sends the last value through `saveWeight`. That thunk reloads the measurements
 * first and writes only if the stored weight is still the one the presses started from. While a
 * save or a load runs, the buttons are disabled.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, Animated, Pressable, View } from 'react-native';
import { announce } from '@/components/announce';
import { chosenState } from '@/components/chosenState';
import { type IconName } from '@/components/Icon';
import { IconButton } from '@/components/IconButton';
import { Loaded } from '@/components/Loaded';
import { animationDriver } from '@/components/overlay/animationDriver';
import { TextSemiBold } from '@/components/TextSemiBold';
import { today } from '@/core/dates/day';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { manageErrors } from '@/core/errors/manageErrors';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { navigate } from '@/core/navigation/navigate';
import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { raisedCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getAll, update } from '@/features/measurements/actions';
import { getLatestMeasurements } from '@/features/measurements/selectors';
import { stepWeight, toTenths, type Digits } from './stepWeight';
import { WidgetLink } from './WidgetLink';

/** After the last press of a run. */
const SAVE_AFTER_MS = 600;

/** How much the phone's letters may grow here: the figure has the largest ones of the app. */
const LARGEST = 1.1;

/** Today's weight, to be corrected on the spot, whatever day the dashboard shows. */
export default function WeightWidget() {
  const styles = useStyles();
  const measurements = useLoadedPart((state) => state.measurements, getAll, checkAuthError);
  return (
    <View style={styles.widget}>
      <View style={styles.card}>
        <TextSemiBold style={styles.title}>Twoja aktualna masa ciała</TextSemiBold>
        <View style={styles.place}>
          <Loaded of={measurements} small>
            <Stepper />
          </Loaded>
        </View>
      </View>
      <WidgetLink
        label="Zobacz pozostałe pomiary"
        image="navMeasurements"
        handlePress={() => navigate('TabMore', { screen: 'MeasurementsIntro', initial: false })}
      />
    </View>
  );
}

/**
 * Holds which part of the figure is in focus and leaves the weight itself to `useWeight`. Both
 * parts and both buttons work on the same `focus`, which begins with the whole kilograms.
 */
function Stepper() {
  const styles = useStyles();
  const theme = useTheme();
  const { tenths, step, isBusy } = useWeight();
  const [focus, setFocus] = useState<Digits>('integer');
  // `toFixed(1)` guarantees one decimal, so the split gives two pieces even for a round weight:
  // 723 becomes "72" and "3", 720 becomes "72" and "0".
  const [integer, digit] = (tenths / 10).toFixed(1).split('.');
  // `step` returns the new weight because `tenths` in this render still holds the old one;
  // announcing `tenths` would read out the weight before the press.
  const change = (delta: 1 | -1) => announce(inKilograms(step(delta, focus)));
  return (
    <>
      <View style={styles.row}>
        <StepButton
          icon="remove-circle-outline"
          label="Mniej"
          disabled={isBusy}
          action={() => change(-1)}
        />
        <View role="group" accessibilityLabel={inKilograms(tenths)} style={styles.figure}>
          <Part
            label="Kilogramy"
            text={integer!}
            isFocused={focus === 'integer'}
            onPress={() => setFocus('integer')}
          />
          <TextSemiBold aria-hidden maxFontSizeMultiplier={LARGEST} style={styles.digits}>
            .
          </TextSemiBold>
          <Part
            label="Dziesiąte części kilograma"
            text={digit!}
            isFocused={focus === 'decimals'}
            onPress={() => setFocus('decimals')}
          />
          <TextSemiBold aria-hidden maxFontSizeMultiplier={LARGEST} style={styles.unit}>
            kg
          </TextSemiBold>
        </View>
        <StepButton
          icon="add-circle-outline"
          label="Więcej"
          disabled={isBusy}
          action={() => change(1)}
        />
      </View>
      {isBusy && <ActivityIndicator size="small" color={theme.accent} style={styles.spinner} />}
    </>
  );
}

/** "67,5 kg" */
const inKilograms = (tenths: number) => `${(tenths / 10).toFixed(1).replace('.', ',')} kg`;

/** The profile's weight, until one is measured. */
const getWeight = (state: RootState) =>
  toTenths(getLatestMeasurements(state).weight ?? (Number(state.auth.userWeight) || 0));

/** Does nothing if another phone has saved a newer weight: the presses were meant for the old. */
const saveWeight =
  (tenths: number, pressedFor: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The reload has to come before the comparison, and `getState` is called after it, so the
    // check sees what the server holds now and not what was in the store when the button was
    // pressed.
    await dispatch(getAll());
    if (getWeight(getState()) !== pressedFor) return;
    // `today()` is read when the request is made, so a run of presses that crosses midnight is
    // stored under the new day. Dividing by ten turns 743 back into 74.3.
    await dispatch(update([{ type: 'weight', value: tenths / 10, date: today() }]));
  };

/** The stored weight, or what was pressed since; that is saved once the presses pause. */
function useWeight() {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(getWeight);
  const isPending = useAppSelector(({ measurements }) => measurements.pending);
  // `undefined` means that nothing waits to be saved and the stored weight is shown.
  const [pressed, setPressed] = useState<number>();
  const [isSaving, setIsSaving] = useState(false);
  // The stored weight that `pressed` was based on, kept to notice when the store changes
  // underneath it.
  const [pressedFor, setPressedFor] = useState(stored);
  // Setting state during rendering makes React render again before anything is shown, so a press
  // based on an outdated weight doesn't appear beside the new one. The condition is false on the
  // next pass, which ends the loop.
  if (pressedFor !== stored) {
    setPressedFor(stored);
    setPressed(undefined);
  }

  // An effect event sees the `stored` of the latest render without being a dependency of the
  // effect below. Were it one, a change of the stored weight would restart the timer.
  const save = useEffectEvent(async (tenths: number) => {
    setIsSaving(true);
    // The error is caught here so that the two lines below still run: the buttons are released,
    // and the figure falls back to the stored weight, which after a refused save is the old one.
    await dispatch(saveWeight(tenths, stored)).catch(manageErrors);
    setIsSaving(false);
    setPressed(undefined);
  });
  useEffect(() => {
    // Clearing `pressed` also runs this effect, and then there is nothing to schedule.
    if (pressed === undefined) return;
    const timer = setTimeout(() => void save(pressed), SAVE_AFTER_MS);
    // Runs before the next effect and on unmounting. Two presses 200 ms apart therefore give one
    // save, 600 ms after the second.
    return () => clearTimeout(timer);
  }, [pressed]);

  const tenths = pressed ?? stored;
  return {
    tenths,
    isBusy: isSaving || isPending,
    /** Gives the new weight. */
    step: (delta: 1 | -1, focus: Digits): number => {
      const next = stepWeight(tenths, delta, focus);
      // Coming back to the stored weight, as with 723 to 733 and down to 723, clears the pending
      // value, so no request is made for a weight that didn't change. The same holds where
      // `stepWeight` returns the weight it was given.
      setPressed(next === stored ? undefined : next);
      return next;
    },
  };
}

type StepButtonProps = { icon: IconName; label: string; disabled: boolean; action: () => void };

/**
 * `disabled` reaches the button through the spread; here it is read just to fade the button as
 * well.
 */
const StepButton = (props: StepButtonProps) => (
  <IconButton
    {...props}
    size={40}
    iconSize={40}
    hitSlop={8}
    pressedOpacity={0.7}
    style={props.disabled && { opacity: 0.5 }}
  />
);

type PartProps = { label: string; text: string; isFocused: boolean; onPress: () => void };

/** The kilograms or their tenths: whichever was pressed last is what the buttons change. */
function Part({ label, text, isFocused, onPress }: PartProps) {
  const styles = useStyles();
  // The initializer runs once, so the animated value survives later renders. It starts in its
  // resting position, which keeps the part from moving when it first appears.
  const [lift] = useState(() => new Animated.Value(isFocused ? 1 : 0));
  useEffect(() => {
    const toValue = isFocused ? 1 : 0;
    Animated.timing(lift, { toValue, duration: 150, ...animationDriver }).start();
  }, [lift, isFocused]);
  // Both transforms follow the same value: the part out of focus is drawn at 0.9 of its size and 5
  // points down, the focused one at full size and 1 point down.
  const scale = lift.interpolate({ inputRange: [0, 1], outputRange: [0.9, 1] });
  const translateY = lift.interpolate({ inputRange: [0, 1], outputRange: [5, 1] });
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${label}: ${text}`}
      {...chosenState(isFocused, 'button')}
      onPress={onPress}
    >
      <Animated.View style={{ transform: [{ translateY }, { scale }] }}>
        <TextSemiBold
          maxFontSizeMultiplier={LARGEST}
          style={[styles.digits, isFocused && styles.focused]}
        >
          {text}
        </TextSemiBold>
      </Animated.View>
    </Pressable>
  );
}

/**
 * `place` has a fixed height, so the card keeps its size whatever stands inside it, and the
 * spinner is positioned absolutely so that its coming and going doesn't shift the row.
 */
const useStyles = makeStyles((theme) => ({
  widget: { paddingHorizontal: 16, paddingTop: 16 },
  card: { ...raisedCard(theme), padding: 16 },
  title: { fontSize: 16, color: theme.colorPrimary },
  place: { height: 105, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16 },
  figure: { flexDirection: 'row', alignItems: 'baseline' },
  digits: { fontSize: 60, lineHeight: 72, color: theme.colorPrimary },
  focused: { color: '#2d8dfd' },
  unit: { marginLeft: 6, fontSize: 30, color: theme.colorPrimary },
  spinner: { position: 'absolute', top: -28, right: 0 },
}));
