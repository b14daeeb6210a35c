/*
 * Checks the `StickyBar` that moves by animation, together with a `ScrollLinked` part whose fade
 * depends on the offset the bar hands to its children.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, StyleSheet, Text } from 'react-native';
import { ScrollLinked } from './ScrollLinked';
import { StickyBar } from './StickyBar';

test('the bar rides with the page from where it was measured, then stays', () => {
  const scrollY = new Animated.Value(0);
  render(
    <StickyBar scrollY={scrollY} parentTop={250} stopsAt={44}>
      {(sticksFrom) => (
        // Before it is measured these offsets may fall, which an animation refuses.
        <ScrollLinked
          testID="up"
          scrollY={scrollY}
          opacity={{ at: [0, sticksFrom - 500, sticksFrom], is: [0, 0, 1] }}
        >
          <Text>Na górę</Text>
        </ScrollLinked>
      )}
    </StickyBar>,
  );
  const bar = () => screen.root;
  // The bar now sticks from 250 + 60 - 44 = 266.
  fireEvent(bar(), 'layout', { nativeEvent: { layout: { y: 60 } } });

  const seen = [0, 200, 266, 300, 900].map((y) => {
    act(() => scrollY.setValue(y));
    const [{ translateY }] = StyleSheet.flatten(bar().props.style).transform;
    // The bar's distance from the top of the scroll view: at 300 the shift is 34, so 310 + 34 -
    // 300 = 44.
    return [
      250 + 60 + translateY - y,
      StyleSheet.flatten(screen.getByTestId('up', { includeHiddenElements: true }).props.style)
        .opacity,
    ];
  });
  expect(seen.map(([top]) => top)).toEqual([310, 110, 44, 44, 44]);
  // The middle offset, 266 - 500, is raised to 0, so the fade runs from 0 to 266.
  expect(seen.map(([, opacity]) => opacity)).toEqual([0, 200 / 266, 1, 1, 1]);
});
