import type { ReactNode } from 'react';
import { DOUBLE_TAP_MS } from './doubleTapMs';
import type * as phone from './secondTap';

const FINGER_BREADTH = 44;

/** Taps made while the page was busy come right after it has drawn what they must not press. */
const LEAST_MS = 50;

let lastTap: PointerEvent | undefined;
let uncovering: ReturnType<typeof setTimeout> | undefined;

/** Lies over the place of the last tap, so that a script waits as for any covered button. */
const cover = document.createElement('div');
cover.ariaHidden = 'true';
Object.assign(cover.style, {
  position: 'fixed',
  zIndex: '2147483647',
  width: `${2 * FINGER_BREADTH}px`,
  height: `${2 * FINGER_BREADTH}px`,
  borderRadius: '50%',
});
// A tap on it becomes no click, also when the cover has gone before the finger, and keeps the focus.
for (const type of ['touchstart', 'mousedown']) {
  cover.addEventListener(type, (event) => event.preventDefault(), { passive: false });
}

window.addEventListener(
  'pointerdown',
  (event) => {
    if (event.target !== cover) lastTap = event;
  },
  true,
);

export const ignoreSecondTap: typeof phone.ignoreSecondTap = () => {
  if (!lastTap) return;
  cover.style.left = `${lastTap.clientX - FINGER_BREADTH}px`;
  cover.style.top = `${lastTap.clientY - FINGER_BREADTH}px`;
  // An alert leaves everything beside it out of reach, the cover too.
  (document.querySelector('dialog:modal') ?? document.body).append(cover);
  clearTimeout(uncovering);
  const rest = lastTap.timeStamp + DOUBLE_TAP_MS - performance.now();
  uncovering = setTimeout(() => cover.remove(), Math.max(rest, LEAST_MS));
};

/** The cover does it all. */
export const SecondTapShield = ({ children }: { children: ReactNode }) => children;
