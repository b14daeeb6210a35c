/**
 * iOS shows a window only when no other one is there, save the one it stands inside of. So overlays
 * take turns: one that wants to open asks those in its way to close, and appears when they are gone.
 */
export type Overlay = { outer: Overlay | null };

type Guest = {
  overlay: Overlay;
  /** It is this overlay's turn. */
  show: () => void;
  /** Another one wants to open. */
  askToClose: () => void;
};

/** The time iOS takes to let a window go. */
const LEAVING_MS = 50;

const onScreen = new Set<Guest>();
const waiting = new Set<Guest>();
/** Overlays that are to close once nothing stands inside of them. */
const closing = new Set<{ overlay: Overlay; close: () => void }>();

function standsInside(overlay: Overlay, other: Overlay): boolean {
  return overlay.outer !== null && (overlay.outer === other || standsInside(overlay.outer, other));
}

const guestsInside = (overlay: Overlay) =>
  [...onScreen].filter((guest) => standsInside(guest.overlay, overlay));

function giveTurns() {
  for (const each of closing) {
    if (guestsInside(each.overlay).length > 0) continue;
    closing.delete(each);
    each.close();
  }
  for (const guest of waiting) {
    const inTheWay = [...onScreen].filter(({ overlay }) => !standsInside(guest.overlay, overlay));
    if (inTheWay.length > 0) {
      inTheWay.forEach((other) => other.askToClose());
      return;
    }
    waiting.delete(guest);
    onScreen.add(guest);
    guest.show();
  }
}

/** Shows the guest when its turn comes; the returned function says that it has left. */
export function takeTurn(guest: Guest): () => void {
  waiting.add(guest);
  giveTurns();
  return () => {
    waiting.delete(guest);
    if (onScreen.delete(guest)) setTimeout(giveTurns, LEAVING_MS);
  };
}

/**
 * Closes an overlay after those that stand inside of it: iOS freezes when two windows go at once. The
 * returned function calls it off.
 */
export function closeFromInside(overlay: Overlay, close: () => void): () => void {
  const inside = guestsInside(overlay);
  if (inside.length === 0) {
    close();
    return () => undefined;
  }
  const order = { overlay, close };
  closing.add(order);
  inside.forEach((guest) => guest.askToClose());
  return () => void closing.delete(order);
}

/**
 * For a window of the system's own, such as its photo library: `open` runs once the overlays in its way
 * have closed, and others wait until it is done.
 */
export async function inTurn<Result>(
  outer: Overlay | null,
  open: () => Promise<Result>,
): Promise<Result> {
  let leave = () => {};
  await new Promise<void>((show) => {
    leave = takeTurn({ overlay: { outer }, show, askToClose: () => leave() });
  });
  return open().finally(leave);
}
