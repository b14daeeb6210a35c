import type { ReactNode } from 'react';
import { DOUBLE_TAP_MS } from './doubleTapMs';
import type * as phone from './secondTap';

const FINGER_BREADTH = 44;

let lastTap: PointerEvent | undefined;
/** Its finger hasn't left yet. */
let isDown = false;
/** The tap that opened or closed something. */
let opener: PointerEvent | undefined;
/** When that came on screen. */
let openedAt = 0;
/** The tap under way is the second half of a double tap. */
let isSecond = false;

/**
 * Goes by when the finger came down. That is what an event's `timeStamp` tells, on the clock of
 * `performance.now()`: a busy page gets the event itself only once it has drawn what lies there next. A
 * finger that came down before the new screen was there meant what lay there until then, however late it was.
 */
const isSecondTap = ({ timeStamp, clientX, clientY }: PointerEvent): boolean =>
  opener !== undefined &&
  timeStamp < Math.max(opener.timeStamp + DOUBLE_TAP_MS, openedAt) &&
  Math.hypot(clientX - opener.clientX, clientY - opener.clientY) < FINGER_BREADTH;

/** All that the page may hear of a tap, the first one first. */
const TAP_EVENTS =
  'pointerdown touchstart touchmove pointerup touchend touchcancel mousedown mouseup click';

function keepSecondTapAway(event: Event): void {
  if (event.type === 'pointerdown') {
    const tap = event as PointerEvent;
    isSecond = isSecondTap(tap);
    if (!isSecond) lastTap = tap;
  }
  if (event.type.startsWith('pointer')) isDown = event.type === 'pointerdown';
  const isByKeyboard = event.type === 'click' && (event as MouseEvent).detail === 0;
  if (!isSecond || isByKeyboard) return;
  event.stopImmediatePropagation();
  // Or it would move the focus, open a link or flip a switch. Touches do none of that by themselves.
  if (!event.type.startsWith('touch')) event.preventDefault();
}
for (const type of TAP_EVENTS.split(' ')) window.addEventListener(type, keepSecondTapAway, true);

/** A finger that was down already when something opened may become a click only now. */
const LEAST_COVERED_MS = 50;

/** Lies over the place of the last tap. By it a script knows too that it has to wait. */
const cover = document.createElement('div');
cover.ariaHidden = 'true';
Object.assign(cover.style, {
  position: 'fixed',
  zIndex: '2147483647',
  width: `${2 * FINGER_BREADTH}px`,
  height: `${2 * FINGER_BREADTH}px`,
  borderRadius: '50%',
});
// Such a click leaves the focus where it is.
cover.addEventListener('mousedown', (event) => event.preventDefault());
let uncovering: ReturnType<typeof setTimeout> | undefined;

/** Whether a finger presses what it came down on, and nothing has come between. */
function isPressing(): boolean {
  if (!isDown || !lastTap) return false;
  const under = document.elementFromPoint(lastTap.clientX, lastTap.clientY);
  return (lastTap.target as Element).contains(under);
}

export const ignoreSecondTap: typeof phone.ignoreSecondTap = () => {
  if (isPressing()) return; // what opens lies elsewhere, such as the first screen above the tabs
  opener = lastTap;
  openedAt = performance.now();
  if (!lastTap) return;
  cover.style.left = `${lastTap.clientX - FINGER_BREADTH}px`;
  cover.style.top = `${lastTap.clientY - FINGER_BREADTH}px`;
  // An alert leaves everything beside it out of reach, the cover too.
  (document.querySelector('dialog:modal') ?? document.body).append(cover);
  clearTimeout(uncovering);
  const rest = lastTap.timeStamp + DOUBLE_TAP_MS - openedAt;
  uncovering = setTimeout(() => cover.remove(), Math.max(rest, LEAST_COVERED_MS));
};

/** The listeners and the cover do it all. */
export const SecondTapShield = ({ children }: { children: ReactNode }) => children;
