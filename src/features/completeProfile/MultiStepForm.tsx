/*
 * Lays the wizard's steps side by side in one wide row and slides it to the step whose index the
 * store holds. Saving a field dispatches setAnswear, which raises the index once the answer is
 * accepted; the effect here then starts the slide. The same animated position moves both the row
 * and the progress bar, so they stay in step.
 */
import { useEffect, useState } from 'react';
import { Animated, useWindowDimensions, View } from 'react-native';
import { animationDriver } from '@/components/overlay/animationDriver';
import { useAnnouncedChanges } from '@/components/useAnnouncedChanges';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { ProfileFieldForm } from '@/features/accountSettings/inputs/ProfileFieldForm';
import { ignoreSecondTap } from '@/platform/secondTap';
import { setAnswear } from './actions';
import { pagerStyles } from './pagerStyles';
import { stepsSchema } from './stepsSchema';
import type { StepKey } from './store';

/** A page for each step; all stay, so that an earlier answer is still there on going back. */
export function MultiStepForm() {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const { index, routes } = useAppSelector((state) => state.completeProfile);
  // Created once, at the step shown on mounting; a new value on each render would lose the running
  // slide.
  const [position] = useState(() => new Animated.Value(index));
  // The step where the last completed slide ended. It lags behind index during a slide: going from
  // 0 to 1, pages 0 and 1 both ignore touches and page 2 is set aside; once it becomes 1, page 1
  // takes touches and page 0 is set aside.
  const [restingAt, setRestingAt] = useState(index);
  // There is a route at index because the form is shown just for a non-empty list, and moving past
  // the last step leaves the wizard instead of raising index.
  useAnnouncedChanges(stepsSchema[routes[index]!.key].title);

  useEffect(() => {
    ignoreSecondTap(); // the next page's options lie where the last one's did
    const slide = Animated.timing(position, { toValue: index, duration: 250, ...animationDriver });
    // A slide that was stopped reports finished as false, so an interrupted one doesn't unlock its
    // page.
    slide.start(({ finished }) => finished && setRestingAt(index));
    // A change of index in mid-slide stops the old animation before the next one starts from the
    // position reached.
    return () => slide.stop();
  }, [index, position]);

  return (
    <View style={[styles.form, pagerStyles.frame]}>
      <ProgressBar steps={routes.length} position={position} />
      <Animated.View
        style={[
          styles.pages,
          { width: routes.length * width },
          { transform: [{ translateX: Animated.multiply(position, -width) }] },
        ]}
      >
        {routes.map(({ key }, step) => (
          <View
            key={key}
            aria-hidden={step !== index}
            style={[
              { width },
              // A hasty second tap would land on the page that is just moving in.
              (step !== index || step !== restingAt) && styles.untouchable,
              step !== index && step !== restingAt && pagerStyles.pageAside,
            ]}
          >
            <StepStandardFields type={key} />
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

/** One step of the wizard. */
function StepStandardFields({ type }: { type: StepKey }) {
  const dispatch = useAppDispatch();
  // Holds two names for one answer: api_field, such as "weight", goes into the request, while the
  // step's key, such as "userWeight", lets setAnswear check that this step is still the current
  // one.
  const field = stepsSchema[type];
  return (
    <ProfileFieldForm
      field={field}
      saveLabel="Dalej"
      save={(value) => dispatch(setAnswear(field.api_field, type, value))}
    />
  );
}

type ProgressBarProps = {
  steps: number;
  /** The step shown, counted from 0; between two steps a fraction. */
  position: Animated.Value;
};

/** One segment for each step, filled up to the one shown. */
function ProgressBar({ steps, position }: ProgressBarProps) {
  const styles = useStyles();
  const width = useWindowDimensions().width - 2 * MARGIN;
  const segment = width / steps;
  // The fill is as wide as the track and is pushed left by the steps still ahead. With a track of
  // 300 and 3 steps, step 0 gives (0 - 2) * 100 = -200, leaving 100 visible, and step 2 gives 0, a
  // full bar. The track's hidden overflow cuts off the rest.
  const fillFromRight = Animated.multiply(Animated.subtract(position, steps - 1), segment);
  return (
    <View aria-hidden style={[styles.track, { width }]}>
      {Array.from({ length: steps }, (_, step) => (
        <View key={step} style={[styles.segment, { left: step * segment, width: segment * 0.9 }]} />
      ))}
      <Animated.View
        testID="progress-fill"
        style={[styles.fill, { width, transform: [{ translateX: fillFromRight }] }]}
      />
    </View>
  );
}

/**
 * Used for both the track's margins and its computed width, which must agree for the bar to fit
 * the window.
 */
const MARGIN = 16;

const useStyles = makeStyles((theme) => ({
  form: { flex: 1 },
  pages: { flex: 1, flexDirection: 'row' },
  untouchable: { pointerEvents: 'none' },
  track: {
    height: 6,
    marginHorizontal: MARGIN,
    marginTop: 10,
    overflow: 'hidden',
    borderRadius: 3,
  },
  segment: {
    position: 'absolute',
    height: 6,
    backgroundColor: theme.mode === 'light' ? '#e9eff4' : theme.borderColorLight,
  },
  fill: { height: 6, borderRadius: 3, backgroundColor: '#ef0049' },
}));
