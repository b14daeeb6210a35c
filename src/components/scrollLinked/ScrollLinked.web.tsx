/*
 * Follows `scrollY` by writing opacity and transform directly to the DOM element. One effect
 * listens for changes, the other sets the styles after each render, and both go through `moveTo`,
 * which takes its numbers from `valueAt`.
 */
import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { risingOffsets, type ScrollCourse } from './ScrollCourse';
import type { ScrollLinkedProps } from './ScrollLinked';

/** In a browser an animated view would be drawn anew at every step; this one is only restyled. */
export function ScrollLinked({ scrollY, opacity, translateY, scale, ...props }: ScrollLinkedProps) {
  const view = useRef<View>(null);

  // An effect event sees the courses of the latest render, so the listener need not be registered
  // anew when they change.
  const moveTo = useEffectEvent((y: number) => {
    const { style } = view.current as unknown as HTMLElement;
    if (opacity) style.opacity = String(valueAt(y, opacity));
    if (translateY || scale) {
      const shift = translateY ? valueAt(y, translateY) : 0;
      style.transform = `translateY(${shift}px) scale(${scale ? valueAt(y, scale) : 1})`;
    }
  });

  useLayoutEffect(() => {
    const listener = scrollY.addListener(({ value }) => moveTo(value));
    return () => scrollY.removeListener(listener);
  }, [scrollY]);
  // Has no dependency list on purpose: new courses must take effect even if nobody scrolls.
  useLayoutEffect(() => {
    scrollY.stopAnimation((value) => moveTo(value)); // says where it stands
  });

  return <View ref={view} {...props} />;
}

function valueAt(y: number, course: ScrollCourse): number {
  const at = risingOffsets(course);
  // Looks for a strictly greater offset, so the two around `y` always differ and the division
  // below is never by zero. With offsets [0, 0, 266] and y = 200, `next` is 2 and the share 200 /
  // 266.
  const next = at.findIndex((offset) => offset > y);
  if (next === -1) return course.is.at(-1)!;
  if (next === 0) return course.is[0]!;
  const share = (y - at[next - 1]!) / (at[next]! - at[next - 1]!);
  return course.is[next - 1]! + share * (course.is[next]! - course.is[next - 1]!);
}
