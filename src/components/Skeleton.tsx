/*
 * Draws placeholder blocks whose lighter layer fades in and out for as long as they are mounted,
 * and a column of four such blocks that a screen reader meets as one progress bar.
 */
import { useEffect, useState } from 'react';
import { Animated, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { animationDriver } from './overlay/animationDriver';

/**
 * One way only: a whole pulse, up and down, takes 1800 ms.
 */
const PULSE_MS = 900;

/** One shimmering block in place of something that still loads. */
export function Skeleton({ style }: { style?: StyleProp<ViewStyle> }) {
  const theme = useTheme();
  // Made once and kept, as the effect depends on it: a new value at each render would start the
  // pulse over.
  const [shine] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const to = (toValue: number) =>
      Animated.timing(shine, { toValue, duration: PULSE_MS, ...animationDriver });
    // Ends at 0, where the next round begins, so the loop repeats without a jump.
    const pulse = Animated.loop(Animated.sequence([to(0.6), to(0)]));
    pulse.start();
    return () => pulse.stop();
  }, [shine]);
  return (
    <View aria-hidden style={[{ backgroundColor: theme.skeletonBg, overflow: 'hidden' }, style]}>
      <Animated.View
        style={{ flex: 1, backgroundColor: theme.skeletonBgHighlight, opacity: shine }}
      />
    </View>
  );
}

/** Rows of a list that still loads, fading downwards. */
export function SkeletonRows() {
  // The blocks hide themselves from screen readers, so the label stands on the wrapper. The
  // opacities serve as keys too and must differ.
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Ładowanie"
      style={{ gap: 8 }}
    >
      {[1, 0.8, 0.4, 0.2].map((opacity) => (
        <Skeleton key={opacity} style={{ height: 60, opacity }} />
      ))}
    </View>
  );
}
