import {
  useDeferredValue,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
  type ReactNode,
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
import { snapping } from '../pager/snapping';

type Props = {
  count: number;
  /** Which page is shown: the screen's own `useState`. */
  index: number;
  /** With false the owner refuses the page, and the old one springs back. */
  onChange: (index: number) => unknown;
  /** Builds a page when it first comes into sight; it is kept from then on and scrolls by itself. */
  renderPage: (index: number) => ReactNode;
};

/** Pages sent somewhere that stand still for so long were stopped by a finger or the wheel. */
const STOPPED_MS = 400;

/** A few pages side by side: a swipe changes them, and so does another `index`. */
export function SwipePages({ count, index, onChange, renderPage }: Props) {
  const scroller = useRef<ScrollView>(null);
  const [width, setWidth] = useState(() => Dimensions.get('window').width);
  const [startOffset] = useState({ x: index * width, y: 0 });
  const [built, setBuilt] = useState([index]);
  if (!built.includes(index)) setBuilt([...built, index]);
  // A new page is drawn bit by bit, so that its tab answers at once however much it holds.
  const drawn = useDeferredValue(built);

  const current = useRef(index); // runs ahead of `index` while the owner draws
  const sentTo = useRef<number>(undefined); // on their way there the pages pass others
  const stopTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(stopTimer.current), []);

  // A browser opens every scroller at its beginning.
  useLayoutEffect(() => {
    if (startOffset.x > 0) scroller.current?.scrollTo({ ...startOffset, animated: false });
  }, [startOffset]);

  const lastWidth = useRef(width);
  useEffect(() => {
    const isResized = lastWidth.current !== width;
    if (index === current.current && !isResized) return;
    lastWidth.current = width;
    current.current = index;
    sentTo.current = index;
    scroller.current?.scrollTo({ x: index * width, animated: !isResized });
  }, [index, width]);

  // A browser measures a covered screen as nothing, and stops or loses its pages on their way.
  const isCovered = useRef(false);
  const measure = (measured: number) => {
    const isUncovered = isCovered.current && measured > 0;
    isCovered.current = measured === 0;
    if (isCovered.current) clearTimeout(stopTimer.current);
    else setWidth(measured);
    if (isUncovered) scroller.current?.scrollTo({ x: current.current * measured, animated: false });
  };

  const arriveAt = (page: number) => {
    sentTo.current = undefined;
    if (page === current.current) return;
    if (onChange(page) === false) {
      sentTo.current = index;
      scroller.current?.scrollTo({ x: index * width, animated: true });
    } else current.current = page;
  };

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Nor does a place count while the pages still have the width from before a change of the window.
    const isResized = Math.abs(nativeEvent.layoutMeasurement.width - width) > 1;
    if (isCovered.current || isResized) return;
    const place = nativeEvent.contentOffset.x / width;
    const nearest = Math.min(count - 1, Math.max(0, Math.round(place)));
    clearTimeout(stopTimer.current);
    if (sentTo.current !== undefined && Math.abs(place - sentTo.current) > 0.02) {
      stopTimer.current = setTimeout(arriveAt, STOPPED_MS, nearest);
      return;
    }
    const inSight = [Math.floor(place + 0.02), Math.ceil(place - 0.02)];
    const missing = inSight.filter((page) => page >= 0 && page < count && !built.includes(page));
    if (missing.length > 0) setBuilt([...built, ...missing]);
    arriveAt(nearest);
  };

  return (
    <ScrollView
      ref={scroller}
      horizontal
      nestedScrollEnabled // or Android would give every swipe to the pages around these
      pagingEnabled={!snapping.track}
      keyboardShouldPersistTaps="handled" // asked before that of the lists inside
      contentOffset={startOffset}
      onLayout={({ nativeEvent }) => measure(nativeEvent.layout.width)}
      onTouchStart={() => {
        sentTo.current = undefined;
      }}
      onScroll={follow}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      bounces={false}
      style={[styles.pages, snapping.track]}
    >
      {Array.from({ length: count }, (_, page) => (
        <View key={page} {...(page !== index && outOfReach)} style={[{ width }, snapping.page]}>
          {drawn.includes(page) && renderPage(page)}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ pages: { flex: 1 } });
