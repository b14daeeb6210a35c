import { useEffect, useState, type ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useLessMotion } from '@/platform/useLessMotion';
import { animationDriver } from './overlay/animationDriver';

type Props = {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Milliseconds before it begins. */
  delay?: number;
  /** Again and again, with a `pause` between two beats; else it beats once. */
  endless?: boolean;
  pause?: number;
  /** It beats each time this changes, and not before it is more than 0. */
  beats?: number;
  /** How large it grows. */
  size?: number;
  /** Milliseconds to grow, and again to shrink. */
  growMs?: number;
};

/** Draws the eye to its content, which grows a little and shrinks back, unless less motion is wanted. */
export function Pulse({
  children,
  style,
  delay = 0,
  endless = false,
  pause = 0,
  beats = 1,
  size = 1.05,
  growMs = 500,
}: Props) {
  const [scale] = useState(() => new Animated.Value(1));
  const restsAlways = useLessMotion();
  useEffect(() => {
    if (beats === 0 || restsAlways) return;
    const to = (toValue: number) =>
      Animated.timing(scale, { toValue, duration: growMs, ...animationDriver });
    const beat = Animated.sequence([to(size), to(1), Animated.delay(pause)]);
    const pulse = endless ? Animated.loop(beat) : beat;
    const timer = setTimeout(() => pulse.start(), delay);
    return () => {
      clearTimeout(timer);
      pulse.stop();
      scale.setValue(1);
    };
  }, [scale, delay, endless, pause, beats, size, growMs, restsAlways]);
  return <Animated.View style={[style, { transform: [{ scale }] }]}>{children}</Animated.View>;
}
