/*
 * Drives the banner queue by plain function calls and checks what the host draws. Banners here
 * mostly have a single capital letter as their title, which is how the tests read the screen. Fake
 * time lets views load, banners slide and closing timers run; a step of 400 ms is longer than the
 * 300 ms of one slide. The queue is module state that outlives a test, so it is cleared after
 * each.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable, Text } from 'react-native';
import { backButton } from '@/platform/backButton';
import { passTime } from '@/testing/passTime';
import { BannerHost, BeneathBanners } from './BannerHost';
import { BannerScroll } from './BannerScroll';
import {
  clearBanners,
  hideBanner,
  showBanner,
  type BannerOptions,
  type BannerViewProps,
} from './bannerQueue';

const show = (options: BannerOptions) => act(() => showBanner(options));

/**
 * Matches texts of exactly one capital letter, so a label such as "Przycisk" isn't counted as a
 * banner.
 */
const onScreen = () => screen.queryAllByText(/^[A-Z]$/).map(({ props }) => props.children);

beforeEach(async () => {
  jest.useFakeTimers();
  render(<BannerHost />);
});

afterEach(async () => {
  act(() => clearBanners(true));
  await passTime(1000);
});

// A has duration 0 and so gets no timer, even over a minute. B's 1200 ms begin when it is mounted,
// not when it is queued: 1000 ms after A was hidden it still stands, and after 1800 ms C has
// followed.
test('one banner shows at a time, the others wait; each can stay, go by itself or be hidden', async () => {
  show({ title: 'A', duration: 0 });
  show({ title: 'B', duration: 1200 });
  show({ title: 'C' });
  await passTime(60_000);
  expect(onScreen()).toEqual(['A']);
  act(hideBanner);
  await passTime(400);
  expect(onScreen()).toEqual(['B']);
  await passTime(600);
  expect(onScreen()).toEqual(['B']);
  await passTime(800);
  expect(onScreen()).toEqual(['C']);
});

test('"reset" takes the place of the banner on screen and of all that wait', async () => {
  show({ title: 'A' });
  show({ title: 'B' });
  await passTime(400);
  show({ title: 'C', queueMode: 'reset' });
  await passTime(400);
  expect(onScreen()).toEqual(['C']);
  // If B had only been pushed back behind C, it would come now.
  act(hideBanner);
  await passTime(400);
  expect(onScreen()).toEqual([]);
});

// `hideBanner` does nothing to a banner that is already leaving, so C just takes over the waiting
// list, with B dropped from it in the last case, and comes when the slide finishes. C has no
// duration, so it must still stand after 2000 ms.
test.each([
  ['hidden', hideBanner],
  ['cleared away', () => clearBanners(true)],
  ['replaced', () => showBanner({ title: 'B', queueMode: 'reset' })],
])('a "reset" while a %s banner slides away leaves the new one alone', async (_, remove) => {
  show({ title: 'A' });
  await passTime(400);
  act(remove);
  await passTime(100);
  show({ title: 'C', queueMode: 'reset' });
  await passTime(2000);
  expect(onScreen()).toEqual(['C']);
});

test('clearing leaves the banner on screen unless that is asked for too', async () => {
  show({ title: 'A' });
  show({ title: 'B' });
  await passTime(400);
  act(() => clearBanners());
  await passTime(400);
  expect(onScreen()).toEqual(['A']);
  // B was dropped by the first clearing, so nothing follows A.
  act(() => clearBanners(true));
  await passTime(400);
  expect(onScreen()).toEqual([]);
});

describe('a banner whose view loads', () => {
  const View = ({ title }: BannerViewProps) => <Text>{title}</Text>;

  test('keeps its place in the queue', async () => {
    let finishLoading = (_: typeof View) => {};
    // The promise's resolve function is kept, so the test decides when A's view is there. Until
    // then A is the current banner without a `View`: the host draws nothing and B waits.
    show({ title: 'A', loadView: () => new Promise((resolve) => (finishLoading = resolve)) });
    show({ title: 'B' });
    await passTime(5000);
    expect(onScreen()).toEqual([]);
    finishLoading(View);
    await passTime(400);
    expect(onScreen()).toEqual(['A']);
  });

  test('gives way to a "reset", and does not come back once it has loaded', async () => {
    let finishLoading = (_: typeof View) => {};
    show({ title: 'A', loadView: () => new Promise((resolve) => (finishLoading = resolve)) });
    // A has nothing on screen that could slide away, so B becomes current at once. When A's view
    // loads later, the queue compares ids and drops it.
    show({ title: 'B', queueMode: 'reset' });
    await passTime(400);
    finishLoading(View);
    await passTime(400);
    expect(onScreen()).toEqual(['B']);
  });

  test('still tells its text when that fails', async () => {
    // The queue catches the rejection and takes PlainBanner instead, which draws the title.
    show({ title: 'A', loadView: () => Promise.reject(new Error('offline')) });
    await passTime(400);
    expect(onScreen()).toEqual(['A']);
  });
});

test('only a tap beside the buttons closes, and only where it may', async () => {
  const press = jest.fn();
  const View = ({ title }: BannerViewProps) => (
    <>
      <Text>{title}</Text>
      <Pressable accessibilityRole="button" onPress={press}>
        <Text>Przycisk</Text>
      </Pressable>
    </>
  );
  const loadView = async () => View;
  show({ title: 'A', loadView, hideOnPress: false });
  show({ title: 'B', loadView });
  await passTime(400);
  fireEvent.press(screen.getByText('A'));
  await passTime(400);
  expect(onScreen()).toEqual(['A']);

  act(hideBanner);
  await passTime(400);
  // A simulated press goes to the nearest handler upwards from the element. From the button that
  // is its own, so the banner stays; from the title it is the banner's, which is undefined while
  // `hideOnPress` is false.
  fireEvent.press(screen.getByRole('button', { name: 'Przycisk' }));
  await passTime(400);
  expect(press).toHaveBeenCalledTimes(1);
  expect(onScreen()).toEqual(['B']);
  fireEvent.press(screen.getByText('B'));
  await passTime(400);
  expect(onScreen()).toEqual([]);
});

test('a finger that goes up closes a banner, but scrolls one that is higher than the screen', async () => {
  const View = () => <BannerScroll testID="scroll" />;
  show({ loadView: async () => View });
  await passTime(400);
  const followsFinger = () =>
    screen.UNSAFE_getByProps({ role: 'alert' }).props.onMoveShouldSetResponder !== undefined;
  expect(followsFinger()).toBe(true);
  const scroll = screen.getByTestId('scroll');
  // Tests have no real layout, so the sizes are sent by hand. Content of 900 in a height of 600
  // counts as scrolling, and SlidingBanner then leaves out its swipe handlers, whose presence
  // `followsFinger` looks for.
  fireEvent(scroll, 'layout', { nativeEvent: { layout: { height: 600 } } });
  fireEvent(scroll, 'contentSizeChange', 360, 900);
  expect(followsFinger()).toBe(false);
});

test('a view that closes late does not close the banner that took its place', async () => {
  let closeFirst = () => {};
  const View = ({ close }: BannerViewProps) => {
    closeFirst = close;
    return null;
  };
  show({ loadView: async () => View });
  await passTime(400);
  show({ title: 'B', queueMode: 'reset' });
  await passTime(400);
  // This `close` carries the id of the first banner, while B is the current one, so the queue
  // ignores the call.
  act(closeFirst);
  await passTime(400);
  expect(onScreen()).toEqual(['B']);
});

test('a card over the app goes by the system’s back, and nothing beneath it can be reached', async () => {
  const pressBack = jest.spyOn(backButton, 'onPress');
  render(
    <BeneathBanners>
      <Text>Pod kartą</Text>
    </BeneathBanners>,
  );
  // BeneathBanners keeps its children mounted under a card, so null here means hidden from
  // accessibility, not removed.
  const isReachable = () => screen.queryByText('Pod kartą') !== null;
  show({ title: 'A' });
  await passTime(400);
  expect(pressBack).not.toHaveBeenCalled();
  expect(isReachable()).toBe(true);

  show({ title: 'B', isCard: true, queueMode: 'reset' });
  await passTime(1000);
  expect(isReachable()).toBe(false);
  // The handler that the card registered is called directly in place of a real back press. It
  // closes the card, and the app counts as uncovered from the moment the card begins to leave.
  act(() => expect(pressBack.mock.lastCall![0]()).toBe(true));
  await passTime(1000);
  expect(isReachable()).toBe(true);
});
