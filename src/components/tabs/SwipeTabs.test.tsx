/*
 * Drives `SwipeTabs` with made-up scroll, layout and press events, since no real scroller moves
 * here. `Tabs` plays the owner that keeps the index, and `changes` records what it was told. Fake
 * timers let a test pass the pause after which `SwipePages` takes its pages for stopped.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Dimensions, ScrollView, Text } from 'react-native';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import { SwipeTabs } from './SwipeTabs';

const WIDTH = Dimensions.get('window').width;
const tabs = ['Plany', 'Historia', 'Ćwiczenia'].map((label) => ({ key: label, label }));
/**
 * The tests compare its whole list of calls, so it has to be empty when each begins.
 */
const changes = jest.fn();

function Tabs() {
  const [index, setIndex] = useState(0);
  return (
    <SwipeTabs
      tabs={tabs}
      index={index}
      onChange={(next) => {
        changes(next);
        setIndex(next);
      }}
      renderPage={(key) => <Text>Strona: {key}</Text>}
    />
  );
}

const pages = () => screen.UNSAFE_getByType(ScrollView);
/**
 * `page` counts in widths of the first window, whatever `shownWidth` the event reports.
 */
const scrollTo = (page: number, shownWidth = WIDTH) =>
  fireEvent.scroll(pages(), {
    nativeEvent: {
      contentOffset: { x: page * WIDTH, y: 0 },
      layoutMeasurement: { width: shownWidth },
    },
  });
const measure = (width: number) =>
  fireEvent(pages(), 'layout', { nativeEvent: { layout: { width } } });
/**
 * The text has two children, 'Strona: ' and the key; the second tells which page it is.
 */
const built = () =>
  screen.queryAllByText(/^Strona/, { includeHiddenElements: true }).map((text) => text.children[1]);
const shownTab = () => screen.getByRole('tab', { selected: true }).props.accessibilityLabel;

beforeEach(() => {
  jest.useFakeTimers();
  render(<Tabs />, { wrapper: DisplayModeProvider });
});
afterEach(() => jest.useRealTimers());

test('a swipe shows the next page, built as it comes into sight', () => {
  expect(built()).toEqual(['Plany']);
  // At 0.3 page 1 is in sight and gets built, but the nearest is still page 0, so the tab stays.
  scrollTo(0.3);
  expect(built()).toEqual(['Plany', 'Historia']);
  expect(shownTab()).toBe('Plany');
  // 0.6 rounds to 1 and changes the tab; 0.9 and 1 find page 1 current already and report nothing.
  for (const page of [0.6, 0.9, 1]) scrollTo(page);
  expect(shownTab()).toBe('Historia');
  expect(pages().instance.scrollTo).not.toHaveBeenCalled(); // nothing pulls at the finger
  expect(changes.mock.calls).toEqual([[1]]);
});

test('a pressed tab is shown, however many pages lie between', () => {
  fireEvent.press(screen.getByRole('tab', { name: 'Ćwiczenia' }));
  expect(pages().instance.scrollTo).toHaveBeenCalledWith({ x: 2 * WIDTH, animated: true });
  // The pages were sent to 2, so passing 1 neither builds nor reports it.
  for (const page of [0.2, 0.8, 1, 1.4, 2]) scrollTo(page);
  expect(changes.mock.calls).toEqual([[2]]);
  expect(built()).toEqual(['Plany', 'Ćwiczenia']);

  fireEvent.press(screen.getByRole('tab', { name: 'Plany' }));
  scrollTo(1); // a finger stops them here
  act(() => jest.advanceTimersByTime(1000));
  expect(shownTab()).toBe('Historia');
});

test('a tab pressed just before another screen covers the pages is shown afterwards', () => {
  fireEvent.press(screen.getByRole('tab', { name: 'Historia' }));
  scrollTo(0.1);
  // Also clears the timer that 0.1 started, which would have chosen page 0.
  measure(0);
  scrollTo(0); // a browser forgets the place of what it doesn't draw
  act(() => jest.advanceTimersByTime(1000));
  measure(WIDTH);
  expect(pages().instance.scrollTo).toHaveBeenLastCalledWith({ x: WIDTH, animated: false });
  expect(shownTab()).toBe('Historia');
});

test('the tab stays while the window gets wider', () => {
  fireEvent.press(screen.getByRole('tab', { name: 'Ćwiczenia' }));
  scrollTo(2);
  // Ignored because the reported width differs from the known one; otherwise 1 would choose
  // 'Historia'.
  scrollTo(1, 2 * WIDTH); // as far as the old pages reach in the wider window
  measure(2 * WIDTH);
  expect(pages().instance.scrollTo).toHaveBeenLastCalledWith({ x: 4 * WIDTH, animated: false });
  // Four old widths are two new ones: page 2.
  scrollTo(4, 2 * WIDTH);
  expect(shownTab()).toBe('Ćwiczenia');
});
