import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

export type StickyBarProps = {
  /** From `useScrollY`. */
  scrollY: Animated.Value;
  /** Where the view that holds the bar begins in the page, in px. */
  parentTop: number;
  /** How far below the top of the scroll view the bar stops. */
  stopsAt: number;
  /** Gets the scroll offset from which the bar sticks, for parts that change with it. */
  children: (sticksFrom: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
};

/**
 * A bar with a place in the page: it rides with the page and, once that would take it too high,
 * stays. It stands directly in the view whose length it is to cross.
 */
export function StickyBar({ scrollY, parentTop, stopsAt, children, style }: StickyBarProps) {
  const [place, setPlace] = useState(0);
  const sticksFrom = parentTop + place - stopsAt;
  const shift = scrollY.interpolate({
    inputRange: [sticksFrom, sticksFrom + 1],
    outputRange: [0, 1],
    extrapolateLeft: 'clamp',
  });
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setPlace(nativeEvent.layout.y)}
      style={[styles.bar, style, { transform: [{ translateY: shift }] }]}
    >
      {children(sticksFrom)}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ bar: { zIndex: 1 } });
