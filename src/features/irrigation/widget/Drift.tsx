import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing } from 'react-native';
import { useIsAppInFront } from '@/core/useIsAppInFront';
import { useLessMotion } from '@/platform/useLessMotion';

type Props = {
  /** Twice what is seen, its two halves alike: so it can drift without end. */
  children: ReactNode;
  /** Of one half. */
  width: number;
  seconds: number;
  backwards?: boolean;
};

/** Lets something drift past, beside the script thread and only while it is seen. */
export function Drift({ children, width, seconds, backwards = false }: Props) {
  const [progress] = useState(() => new Animated.Value(0));
  const isScreenSeen = useIsFocused();
  const isAppInFront = useIsAppInFront();
  const rests = useLessMotion();
  const drifts = isScreenSeen && isAppInFront && !rests;
  useEffect(() => {
    if (!drifts) return;
    const drift = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: seconds * 1000,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    drift.start();
    return () => drift.stop();
  }, [progress, drifts, seconds]);
  const outputRange = backwards ? [-width, 0] : [0, -width];
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange });
  return <Animated.View style={{ transform: [{ translateX }] }}>{children}</Animated.View>;
}
