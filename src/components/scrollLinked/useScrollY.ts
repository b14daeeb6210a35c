import { useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { animationDriver } from '../overlay/animationDriver';

/**
 * How far a page is scrolled, for the parts that move with it. Give `scrollProps` to an
 * `Animated.ScrollView`; `onScroll` hears the offset too, and should change state only where a line
 * is crossed.
 */
export function useScrollY(onScroll?: (y: number) => void) {
  const [scrollY] = useState(() => new Animated.Value(0));
  return {
    scrollY,
    scrollProps: {
      scrollEventThrottle: 16,
      onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
        ...animationDriver,
        listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
          onScroll?.(nativeEvent.contentOffset.y),
      }),
    },
  };
}
