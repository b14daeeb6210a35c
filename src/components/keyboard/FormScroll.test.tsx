/*
 * Drives the form without native layout, feeding it frames by hand. A faked `measure` gives
 * AboveKeyboard its lower edge and an emitted event the keyboard's top; their overlap becomes
 * padding. A `layout` event then tells FieldScroll its height, upon which it measures the focused
 * field and scrolls, so the scroll position must be reported before it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { DeviceEventEmitter, ScrollView, Text, TextInput, View } from 'react-native';
import type { FieldScrollHandle } from './FieldScroll';
import { FormScroll } from './FormScroll';

const WINDOW = { height: 800 };
const KEYBOARD = { screenX: 0, screenY: 500, width: 400, height: 300 };

test('the form gives way to the keyboard and shows the field in use above it', () => {
  render(
    <FormScroll footer={<Text>Zapisz</Text>}>
      <TextInput accessibilityLabel="Waga" />
    </FormScroll>,
  );
  const scroller = screen.UNSAFE_getByType(ScrollView);
  // The form's outer View has flex 1 too, but neither `onLayout` nor a style array.
  const place = screen
    .UNSAFE_getAllByType(View)
    .find(({ props }) => props.onLayout && props.style?.[0]?.flex === 1)!;
  const roomBelow = () => Object.assign({}, ...place.props.style.filter(Boolean)).paddingBottom;
  // The lower edge is 60 + 700 = 760; a keyboard that begins at 500 covers 260 of it.
  place.instance.measure = (report: (...frame: number[]) => void) =>
    report(0, 0, 400, WINDOW.height - 100, 0, 60);
  fireEvent(place, 'layout');
  expect(roomBelow()).toBeUndefined();

  const field = { measureLayout: jest.fn((_content, report) => report(0, 600, 400, 50)) };
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: KEYBOARD }));
  expect(roomBelow()).toBe(260);
  // The field ends at 650, and with the gap of 72 it needs 722 - 400 = 322.
  fireEvent(scroller, 'layout', { nativeEvent: { layout: { height: 400 } } });
  expect(scroller.instance.scrollTo).toHaveBeenCalledWith({ y: 322, animated: true });
  // The next field, with the keyboard still open.
  field.measureLayout.mockImplementation((_content, report) => report(0, 700, 400, 50));
  // No `layout` follows here, so the focus alone has to start the measuring: 750 + 72 - 400 = 422.
  fireEvent(screen.getByLabelText('Waga'), 'focus');
  expect(scroller.instance.scrollTo).toHaveBeenLastCalledWith({ y: 422, animated: true });

  act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
  expect(roomBelow()).toBeUndefined();
});

// The card sends the form to 1000. A field at 1100 needs 1100 + 50 + 72 - 400 = 822, so 1000
// stands; one at 1500 needs 1222, which wins. From 1900 the offset alone would satisfy 1222, so
// the target counts as well.
test.each([
  ['a part that is brought to the top stays there while its field is in sight', 300, 1100, 1000],
  ['the form scrolls on to a field that lies too far below', 300, 1500, 1222],
  ['the form stops on its way up where that field would leave', 1900, 1500, 1222],
])('%s', (_name, y, fieldTop, expected) => {
  const form = createRef<FieldScrollHandle>();
  render(
    <FormScroll ref={form}>
      <TextInput accessibilityLabel="Notatka" />
    </FormScroll>,
  );
  const card = {
    measureLayout: (_content: unknown, report: (...at: number[]) => void) => report(0, 1000),
  };
  const field = {
    measureLayout: (_content: unknown, report: (...frame: number[]) => void) =>
      report(0, fieldTop, 400, 50),
  };
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);
  const scroller = screen.UNSAFE_getByType(ScrollView);
  act(() => form.current!.scrollTo(card as never));
  // The keyboard comes while the form is still on its way.
  fireEvent.scroll(scroller, { nativeEvent: { contentOffset: { x: 0, y } } });
  fireEvent(scroller, 'layout', { nativeEvent: { layout: { height: 400 } } });
  expect(scroller.instance.scrollTo).toHaveBeenLastCalledWith({ y: expected, animated: true });
});
