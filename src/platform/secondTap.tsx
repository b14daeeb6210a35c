import { useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type ViewStyle } from 'react-native';
import { DOUBLE_TAP_MS } from './doubleTapMs';
import { msSince } from './msSince';

const FINGER_BREADTH = 44;

type Tap = { x: number; y: number; /** By the clock of touches. */ touchedAt: number };

let lastTap: Tap | undefined;
let lastTapAt = 0;
/** The tap that opened or closed something. */
let opener: Tap | undefined;
let cover: ViewStyle | null = null;
let uncovering: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

function setCover(next: ViewStyle | null): void {
  cover = next;
  listeners.forEach((listener) => listener());
}

function coverFor(ms: number, place: ViewStyle): void {
  if (ms <= 0) return;
  clearTimeout(uncovering);
  uncovering = setTimeout(() => setCover(null), ms);
  setCover(place);
}

/**
 * A screen, a window or an alert has come or gone: the second half of the double tap that did it
 * must not press what has appeared in its place. Taps elsewhere count at once.
 */
export function ignoreSecondTap(): void {
  opener = lastTap;
  if (!lastTap) return;
  const { x, y } = lastTap;
  coverFor(DOUBLE_TAP_MS - msSince(lastTapAt), {
    left: x - FINGER_BREADTH,
    top: y - FINGER_BREADTH,
    width: 2 * FINGER_BREADTH,
    height: 2 * FINGER_BREADTH,
    borderRadius: FINGER_BREADTH,
  });
}

/** The same after a press on what the system draws over the app: it doesn't tell where that was. */
export const ignoreSecondTapAnywhere = () => coverFor(DOUBLE_TAP_MS, StyleSheet.absoluteFill);

/** The last tap is so fresh that a press now is its second half. */
export const isWithinDoubleTap = () => msSince(lastTapAt) < DOUBLE_TAP_MS;

/** Whether a touch is a second half. It may have waited until the screen it opened was drawn. */
function isSecondTap({ nativeEvent }: GestureResponderEvent): boolean {
  const { pageX: x, pageY: y, timestamp: touchedAt } = nativeEvent;
  const isSecond =
    opener !== undefined &&
    touchedAt - opener.touchedAt < DOUBLE_TAP_MS &&
    Math.hypot(x - opener.x, y - opener.y) < FINGER_BREADTH;
  if (!isSecond) {
    lastTap = { x, y, touchedAt };
    lastTapAt = Date.now();
  }
  return isSecond;
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/**
 * Stands around the app and inside each window over it. It takes second taps away from the app's own
 * controls, and covers their place for those that the system draws, such as switches and headers.
 */
export function SecondTapShield({ children }: { children: ReactNode }) {
  const place = useSyncExternalStore(subscribe, () => cover);
  return (
    <View onStartShouldSetResponderCapture={isSecondTap} style={styles.around}>
      {children}
      {place && <View aria-hidden testID="SecondTapShield__Cover" style={[styles.cover, place]} />}
    </View>
  );
}

const styles = StyleSheet.create({ around: { flex: 1 }, cover: { position: 'absolute' } });
