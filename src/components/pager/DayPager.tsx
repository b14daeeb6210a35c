import {
  memo,
  startTransition,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import {
  Dimensions,
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { outOfReach } from '../outOfReach';
import { snapping } from './snapping';

export type DayPagerHandle = {
  /** Shows a page at once, however far away; a neighbour comes sliding when `animated`. */
  goTo: (index: number, options?: { animated?: boolean }) => void;
  /** One page forward, sliding. Further calls count while it is still moving. */
  next: () => void;
  /** One page back, sliding. */
  previous: () => void;
};

type Props = {
  ref?: Ref<DayPagerHandle>;
  /** Builds the page of any whole number; it fills the pager and scrolls by itself. */
  renderPage: (index: number) => ReactNode;
  /** Hears of every page that came to rest, once. Moves by the handle count too. */
  onSettled: (index: number) => void;
  initialIndex?: number;
};

type PageProps = Pick<Props, 'renderPage'> & { index: number };

/** Pages each way on the scrolling track; beyond them it is laid anew around the shown page. */
const REACH = 500;
/** Pages that stay built on both sides, so that going back finds them as they were left. */
const KEPT = 2;
/** Empty places around the shown page where a quick swipe can come to rest. */
const PLACES = 4;
/** Without movement for so long, the pager rests. */
const REST_MS = 80;
/** A slide may stand still for longer while the script is busy, before it gets to its page. */
const HELD_UP_MS = 500;

/**
 * Pages side by side without end, built as they are neared. The platform's own scrolling moves
 * them, so a swipe is smooth while the script is busy building the next page.
 */
export function DayPager({ ref, renderPage, onSettled, initialIndex = 0 }: Props) {
  const scroller = useRef<ScrollView>(null);
  const [width, setWidth] = useState(() => Dimensions.get('window').width);
  // A new object lays the track anew, with this page in its middle.
  const [middle, setMiddle] = useState({ index: initialIndex });
  const [shown, setShown] = useState(initialIndex);
  const [resting, setResting] = useState(initialIndex);
  const [built, setBuilt] = useState([initialIndex]);
  const [startOffset] = useState({ x: REACH * width, y: 0 });

  // Only this page and its neighbours hold a swipe: a strong one would fly past the next page.
  const [holding, setHolding] = useState(initialIndex);
  const slidingTo = useRef<number>(undefined);
  const reported = useRef(initialIndex);
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(restTimer.current), []);

  const offsetOf = (index: number) => (index - middle.index + REACH) * width;

  const standAtShown = () => {
    scroller.current?.scrollTo({ x: offsetOf(shown), animated: false });
  };
  const placeTrack = useEffectEvent(standAtShown);
  useLayoutEffect(() => placeTrack(), [middle, width]);

  const report = useEffectEvent(() => {
    if (resting === reported.current) return;
    reported.current = resting;
    onSettled(resting);
  });
  useEffect(() => report(), [resting]);

  // One page at a time and in breaks of the script's work, so that none of it holds up a frame. The
  // pages of a single step are there already, so what lies beyond them waits until the pager rests.
  const isOneStepAway = Math.abs(shown - resting) === 1;
  useEffect(() => {
    const wanted = isOneStepAway ? [0] : [0, 1, -1, 2, -2];
    const missing = wanted.map((step) => shown + step).find((index) => !built.includes(index));
    if (missing === undefined) return;
    startTransition(() =>
      setBuilt([...built.filter((index) => Math.abs(index - shown) <= KEPT), missing]),
    );
  }, [shown, isOneStepAway, built]);

  const restAt = (index: number) => {
    clearTimeout(restTimer.current);
    slidingTo.current = undefined;
    setHolding(index);
    setResting(index);
  };

  const jumpTo = (index: number) => {
    restAt(index);
    setShown(index);
    setMiddle({ index });
  };

  const slideTo = (index: number) => {
    if (Math.abs(index - shown) > KEPT) return jumpTo(index);
    clearTimeout(restTimer.current); // it would bring the pages to rest where they leave
    slidingTo.current = index;
    setHolding(index);
    scroller.current?.scrollTo({ x: offsetOf(index), animated: true });
  };

  /** Where the next step starts: presses may come quicker than the pages slide. */
  const heading = () => slidingTo.current ?? shown;

  useImperativeHandle(ref, () => ({
    goTo: (index, { animated = false } = {}) => {
      if (index === heading()) return;
      if (animated) slideTo(index);
      else jumpTo(index);
    },
    next: () => slideTo(heading() + 1),
    previous: () => slideTo(heading() - 1),
  }));

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const place = nativeEvent.contentOffset.x / width - REACH + middle.index;
    const nearest = Math.round(place);
    // No swipe gets so far at once: a browser may forget where a pager stood that it didn't show.
    if (Math.abs(nearest - shown) > PLACES) return standAtShown();
    if (nearest !== shown) setShown(nearest);
    clearTimeout(restTimer.current);
    // A finger may hold the pages still between two places.
    if (Math.abs(place - nearest) > 0.02) return;
    const isNearTheEnd = Math.abs(nearest - middle.index) > REACH - PLACES;
    const isOnItsWay = slidingTo.current !== undefined && slidingTo.current !== nearest;
    restTimer.current = setTimeout(
      isNearTheEnd ? jumpTo : restAt,
      isOnItsWay ? HELD_UP_MS : REST_MS,
      nearest,
    );
  };

  const places = Array.from({ length: 2 * PLACES + 1 }, (_, i) => shown - PLACES + i);
  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled={!snapping.track}
      contentOffset={startOffset}
      // A screen below another one may be measured as nothing.
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}
      onTouchStart={() => {
        slidingTo.current = undefined;
        setHolding(shown);
      }}
      onScroll={follow}
      onMomentumScrollEnd={follow}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      style={[styles.pager, snapping.track]}
      contentContainerStyle={{ width: (2 * REACH + 1) * width }}
    >
      {places.map((index) => (
        <View
          key={index}
          {...(index !== shown && outOfReach)}
          style={[
            styles.page,
            Math.abs(index - holding) <= 1 && snapping.page,
            { width, left: offsetOf(index) },
          ]}
        >
          {(index === shown || built.includes(index)) && (
            <Page index={index} renderPage={renderPage} />
          )}
        </View>
      ))}
    </ScrollView>
  );
}

/** `memo`, since React's compiler passes over components without markup: so moving on draws no page anew. */
const Page = memo(function Page({ index, renderPage }: PageProps) {
  return renderPage(index);
});

const styles = StyleSheet.create({
  pager: { flex: 1 },
  page: { position: 'absolute', top: 0, bottom: 0 },
});
