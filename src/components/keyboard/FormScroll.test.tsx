import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, ScrollView, Text, TextInput, View } from 'react-native';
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
  const place = screen
    .UNSAFE_getAllByType(View)
    .find(({ props }) => props.onLayout && props.style?.[0]?.flex === 1)!;
  const roomBelow = () => Object.assign({}, ...place.props.style.filter(Boolean)).paddingBottom;
  place.instance.measure = (report: (...frame: number[]) => void) =>
    report(0, 0, 400, WINDOW.height - 100, 0, 60);
  fireEvent(place, 'layout');
  expect(roomBelow()).toBeUndefined();

  const field = { measureLayout: jest.fn((_content, report) => report(0, 600, 400, 50)) };
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: KEYBOARD }));
  expect(roomBelow()).toBe(260);
  fireEvent(scroller, 'layout', { nativeEvent: { layout: { height: 400 } } });
  expect(scroller.instance.scrollTo).toHaveBeenCalledWith({ y: 322, animated: true });
  // The next field, with the keyboard still open.
  field.measureLayout.mockImplementation((_content, report) => report(0, 700, 400, 50));
  fireEvent(screen.getByLabelText('Waga'), 'focus');
  expect(scroller.instance.scrollTo).toHaveBeenLastCalledWith({ y: 422, animated: true });

  act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
  expect(roomBelow()).toBeUndefined();
});
