import { useEffect, useState, type ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { animationDriver } from './overlay/animationDriver';

type Props = {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Milliseconds before it begins. */
  delay?: number;
  /** Again and again; else it beats once. */
  endless?: boolean;
};

const BEAT_MS = 500;

/** Draws the eye to its content, which grows a little and shrinks back. */
export function Pulse({ children, style, delay = 0, endless = false }: Props) {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const to = (toValue: number) =>
      Animated.timing(scale, { toValue, duration: BEAT_MS, ...animationDriver });
    const beat = Animated.sequence([to(1.05), to(1)]);
    const pulse = endless ? Animated.loop(beat) : beat;
    const timer = setTimeout(() => pulse.start(), delay);
    return () => {
      clearTimeout(timer);
      pulse.stop();
    };
  }, [scale, delay, endless]);
  return <Animated.View style={[style, { transform: [{ scale }] }]}>{children}</Animated.View>;
}
