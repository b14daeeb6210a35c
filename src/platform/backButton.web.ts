import type * as phone from './backButton';

/** So many steps back in a row stay inside the app. */
const MOST_ENTRIES = 20;

let handlers: (() => boolean)[] = [];

const placeIn = (state: { place?: number } | null) => state?.place ?? 0;
/** How many of the page's entries lie before the current one. */
let place = placeIn(history.state);
/** By how much the app itself has made the history longer. One that takes the place of others adds nothing. */
let added = 0;

// The browser goes back to an earlier entry of the page, and skips those that a page adds by itself:
// so each press adds one.
window.addEventListener(
  'click',
  () => {
    if (place >= MOST_ENTRIES) return;
    const before = history.length;
    history.pushState({ place: ++place }, '');
    added += history.length - before;
  },
  true,
);

window.addEventListener('popstate', ({ state }) => {
  const isBack = placeIn(state) < place;
  place = placeIn(state);
  if (isBack && !closeWindow() && !handlers.some((handle) => handle())) backButton.leaveApp();
});

/**
 * A frame goes from page to page among the app's own entries. Once it has gone, a step back to one of its
 * pages does nothing, so closing it goes back over all of them at once.
 */
export function watchFrame() {
  const opened = place;
  let pagesBack = 0;
  let length: number | undefined;
  return {
    /** The frame has loaded its first page, a further one, or one that it went back to. */
    noteLoad() {
      const now = history.length - added;
      if (length !== undefined) pagesBack = Math.max(0, pagesBack + (now > length ? 1 : -1));
      length = now;
    },
    close() {
      if (pagesBack === 0 || place < opened) return; // or they lie ahead already
      const entries = place - opened + pagesBack;
      place = opened; // so that nobody takes it for a press
      history.go(-entries);
    },
  };
}

/** What was told to close before: it may be on its way out already, or stay. */
const told = new WeakSet<Element>();

/** What lies over the screen does what it does at Escape, which may be nothing. */
function closeWindow(): boolean {
  const alert = document.querySelector('dialog:modal');
  const window = document.querySelector('[role="dialog"][aria-modal="true"]');
  if (alert) alert.dispatchEvent(new Event('cancel', { cancelable: true }));
  else if (window) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  const top = alert ?? window;
  if (!top) return false;
  // A step that may have done nothing must not be missing later. One too many does no harm.
  if (told.has(top)) history.forward();
  told.add(top);
  return true;
}

export const backButton: typeof phone.backButton = {
  onPress(handle) {
    handlers = [handle, ...handlers];
    return () => {
      handlers = handlers.filter((other) => other !== handle);
    };
  },

  /** To the page before; without one the browser stays. */
  leaveApp: () => history.go(-place - 1),
};
