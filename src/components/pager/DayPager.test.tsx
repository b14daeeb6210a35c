/*
 * Plays the phone's part for the pager: nothing scrolls by itself here, so the tests change
 * `offset`, fire scroll events and run fake timers until the pager counts a page as rested. Steps
 * made through the handle just reach a mocked `scrollTo`, and `obey` then carries out the last of
 * those calls. Each test starts with the track laid and page 0 at rest. What is checked is mainly
 * which pages reach `onSettled`, and how often.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useEffect } from 'react';
import { Dimensions, ScrollView, Text } from 'react-native';
import { DayPager, type DayPagerHandle } from './DayPager';

const WIDTH = Dimensions.get('window').width;
const pager = createRef<DayPagerHandle>();
const onSettled = jest.fn();
const drawn = jest.fn();

function Page({ index }: { index: number }) {
  useEffect(() => drawn(index));
  return <Text>Strona {index}</Text>;
}
const renderPage = (index: number) => <Page index={index} />;

/** The phone's part: it scrolls where it is told to, or by the finger, and says where it stands. */
let offset = 0;
const scroller = () => screen.UNSAFE_getByType(ScrollView);
const scrollTo = () => scroller().instance.scrollTo as jest.Mock;
const report = () =>
  fireEvent.scroll(scroller(), { nativeEvent: { contentOffset: { x: offset, y: 0 } } });
const obey = () => {
  offset = scrollTo().mock.lastCall![0].x;
  report();
};
const swipe = (pages: number) => {
  offset += pages * WIDTH;
  report();
};
/**
 * Long enough for both waits of the pager, the 80 ms after a movement and the 500 ms of a slide
 * that is held up.
 */
const rest = () => act(() => jest.advanceTimersByTime(500));
const isShown = (index: number) => screen.queryByText(`Strona ${index}`) !== null;

beforeEach(() => {
  jest.useFakeTimers();
  render(<DayPager ref={pager} renderPage={renderPage} onSettled={onSettled} />);
  obey();
  rest();
});
afterEach(() => jest.useRealTimers());

test('a swipe brings a page that was ready, and only the rest is reported', () => {
  expect(screen.getByText('Strona -1', { includeHiddenElements: true })).toBeTruthy();
  expect([isShown(-1), isShown(0), isShown(1)]).toEqual([false, true, false]);

  // At 0.4 of a page the place is further than 0.02 from a whole one, so no rest timer starts
  // however long the finger waits. The other 0.6 completes the page.
  swipe(-0.4);
  rest(); // the finger holds it
  swipe(-0.6);
  expect(onSettled).not.toHaveBeenCalled();
  rest();
  expect(onSettled.mock.calls).toEqual([[-1]]);
  expect(isShown(-1)).toBe(true);

  for (let i = 0; i < 5; i++) {
    swipe(1);
    rest();
  }
  expect(onSettled).toHaveBeenLastCalledWith(4);
  expect(screen.queryByText('Strona 0', { includeHiddenElements: true })).toBeNull();
  // Page 2 comes twice: it was built beside page 0, dropped at page -1, which is three away, and
  // built again on the way back. The others were drawn once, so moving on redraws nothing.
  expect(drawn.mock.calls.flat().sort((a, b) => a - b)).toEqual([
    -3, -2, -1, 0, 1, 2, 2, 3, 4, 5, 6,
  ]);
});

test('steps count while the pages still slide', () => {
  act(() => pager.current!.next());
  act(() => pager.current!.next());
  obey();
  rest();
  expect(onSettled.mock.calls).toEqual([[2]]);
  act(() => pager.current!.previous());
  obey();
  rest();
  expect(onSettled).toHaveBeenLastCalledWith(1);
});

test('a step made as the pages come to rest is not lost', () => {
  report();
  // 60 of the 80 ms have passed. The step has to stop this timer, or page 0 would come to rest and
  // the target be forgotten.
  act(() => jest.advanceTimersByTime(60));
  act(() => pager.current!.next());
  act(() => jest.advanceTimersByTime(60));
  report(); // the first frame of the slide has hardly moved, and the next one is late
  // The late frame still shows page 0 while page 1 is the target, so the pager waits 500 ms, not
  // 80. The second step thus counts from 1 and leads to 2.
  act(() => jest.advanceTimersByTime(200));
  act(() => pager.current!.next());
  obey();
  rest();
  expect(onSettled.mock.calls).toEqual([[2]]);
});

test('any page is shown at once, and being sent where it rests moves nothing', () => {
  onSettled.mockImplementation((index) => pager.current!.goTo(index));
  for (const index of [3650, -100_000, 0]) {
    act(() => pager.current!.goTo(index));
    expect(isShown(index)).toBe(true);
    obey();
    rest();
  }
  expect(onSettled.mock.calls).toEqual([[3650], [-100_000], [0]]);
});

test('the track has no end for a finger either', () => {
  for (let i = 0; i < 600; i++) {
    const moves = scrollTo().mock.calls.length;
    swipe(1);
    rest();
    // Past 496 pages from its middle the track is laid anew, which shows as another `scrollTo`.
    if (scrollTo().mock.calls.length > moves) obey();
  }
  expect(onSettled).toHaveBeenLastCalledWith(600);
  expect(onSettled).toHaveBeenCalledTimes(600);
  expect(offset).toBeLessThan(1001 * WIDTH);
});

test('a pager whose place was forgotten while it was hidden shows its page again', () => {
  swipe(1);
  rest();
  // Puts the offset at 0, which reads as page -500: too far for a swipe, so the pager scrolls back
  // to page 1.
  swipe(-offset / WIDTH);
  rest();
  obey();
  rest();
  expect(onSettled.mock.calls).toEqual([[1]]);
  expect(isShown(1)).toBe(true);
});
