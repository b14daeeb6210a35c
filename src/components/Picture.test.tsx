/*
 * Plays a picture's failures by firing `error` on the image by hand, and reads from its `source`
 * what is being tried. No network is needed for that.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { AppState, Image as PlainImage } from 'react-native';
import { images } from '@/core/images';
import { Picture } from './Picture';

test('a picture that fails leaves the placeholder, and the next one is tried', () => {
  const picture = (uri: string) => (
    <Picture uri={uri} placeholder="meal_placeholder" label="Owsianka" style={{}} />
  );
  render(picture('https://a.example/1.jpg'));
  const shown = () => screen.UNSAFE_getByType(Image).props.source;
  fireEvent(screen.UNSAFE_getByType(Image), 'error');
  expect(shown()).toBe(images.meal_placeholder);
  // The same mounted component gets another address, so the failure of the first must not stick to
  // it.
  screen.rerender(picture('https://a.example/2.jpg'));
  expect(shown()).toEqual({ uri: 'https://a.example/2.jpg' });
});

test('a picture that fails is tried again when somebody looks again, and a few times until then', () => {
  jest.useFakeTimers();
  // The spy keeps the listener that was registered, so that the test can play the app's return to
  // the foreground.
  const appState = jest.spyOn(AppState, 'addEventListener');
  render(<Picture uri="https://a.example/1.jpg" style={{}} />);
  const fail = () => fireEvent(screen.UNSAFE_getByType(Image), 'error');
  // There is no placeholder here, so after a failure `source` is undefined until the next try.
  const isTried = () => screen.UNSAFE_getByType(Image).props.source !== undefined;
  fail();
  expect(isTried()).toBe(false);
  act(() => appState.mock.lastCall![1]('active'));
  expect(isTried()).toBe(true);
  fail();
  let tries = 0;
  // Twenty minutes pass in steps of one, and every try fails at once. Between one and five tries
  // may come of it: retries happen, but don't go on each minute.
  for (let minute = 0; minute < 20; minute += 1) {
    act(() => jest.advanceTimersByTime(60_000));
    if (isTried()) {
      tries += 1;
      fail();
    }
  }
  expect(tries).toBeGreaterThan(0);
  expect(tries).toBeLessThan(6);
  jest.useRealTimers();
});

test('React Native itself blurs the small picture that stands in: the other image would crash', () => {
  render(<Picture uri="https://a.example/1.jpg" preview="https://a.example/s.jpg" style={{}} />);
  // Components that pass the prop on are found as well, hence `toContain` and not an exact match.
  const blurred = screen.UNSAFE_getAllByProps({ blurRadius: 10 }).map(({ type }) => type);
  expect(blurred).toContain(PlainImage);
  expect(blurred).not.toContain(Image);
});
