import type { GestureResponderEvent } from 'react-native';

export type Point = { x: number; y: number };
/** The middle between the fingers, and how far two are apart. */
export type Fingers = Point & { count: number; spread: number };

export function readFingers({ nativeEvent }: GestureResponderEvent): Fingers {
  const [first = nativeEvent, second] = nativeEvent.touches;
  if (!second) return { count: 1, x: first.pageX, y: first.pageY, spread: 0 };
  return {
    count: 2,
    x: (first.pageX + second.pageX) / 2,
    y: (first.pageY + second.pageY) / 2,
    spread: Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY),
  };
}
