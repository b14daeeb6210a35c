/*
 * Draws a segmented track and slides one full-width fill across it, following the animated
 * position without a render for each frame.
 */
import { Animated, useWindowDimensions, View } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';

type Props = {
  steps: number;
  /** The step shown, counted from 0; between two steps a fraction. */
  position: Animated.Value;
};

/** One segment for each step, filled up to the one shown. */
export function ProgressBar({ steps, position }: Props) {
  const styles = useStyles();
  // The track has this margin on both sides: a window of 432 leaves 400.
  const width = useWindowDimensions().width - 2 * MARGIN;
  const segment = width / steps;
  // With 400 and 4 steps, step 1 gives (1 - 3) * 100 = -200, so half the bar is filled; the
  // overflow beyond the track's left edge is hidden.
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

const MARGIN = 16;

const useStyles = makeStyles((theme) => ({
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
