/*
 * Turns a scroll offset into opacity, shift and scale by interpolating the shared `scrollY`, so
 * that scrolling needs no React render. Each course is optional.
 */
import { Animated, type ViewProps } from 'react-native';
import { risingOffsets, type ScrollCourse } from './ScrollCourse';

export type ScrollLinkedProps = ViewProps & {
  /** From `useScrollY`. */
  scrollY: Animated.Value;
  opacity?: ScrollCourse;
  translateY?: ScrollCourse;
  scale?: ScrollCourse;
};

/** A view that fades, shifts or grows as a page scrolls, without drawing anything anew. */
export function ScrollLinked({
  scrollY,
  opacity,
  translateY,
  scale,
  style,
  ...props
}: ScrollLinkedProps) {
  // Offsets are made rising first, since `interpolate` refuses falling ones; for example [0, -294,
  // 206] becomes [0, 0, 206].
  const follow = (course: ScrollCourse) =>
    scrollY.interpolate({
      inputRange: risingOffsets(course),
      outputRange: [...course.is],
      extrapolate: 'clamp',
    });
  // The shift stands before the scale, so its pixels are not scaled.
  return (
    <Animated.View
      {...props}
      style={[
        style,
        opacity && { opacity: follow(opacity) },
        (translateY || scale) && {
          transform: [
            { translateY: translateY ? follow(translateY) : 0 },
            { scale: scale ? follow(scale) : 1 },
          ],
        },
      ]}
    />
  );
}
