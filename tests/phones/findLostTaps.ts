import type { Box } from './layout/Box';
import { isField } from './layout/measureText';
import { allShown } from './layout/shownBoxes';
import type { Phone } from './Phone';

/**
 * A scroller takes the first tap for itself while the keyboard is open, unless it is told to hand it on.
 * Browsers know no such rule.
 */
export function* findLostTaps({ layout, windows, views }: Phone): Generator<string> {
  const isOnPage = ({ x }: Box) => x >= 0 && x < layout.screen.width;
  const boxes = [...allShown(windows.slice(-1))].filter(isOnPage);
  if (!boxes.some(({ view }) => isField(view))) return;
  const lost = boxes.find((box) => box.view.props.onClick && takesTap(box));
  if (lost) yield `With the keyboard open the first tap on "${views.nameOf(lost.view)}" is lost`;
}

function takesTap({ view, around }: Box): boolean {
  if (view.name.endsWith('ScrollView')) {
    // The native half isn't told of it.
    const { keyboardShouldPersistTaps = 'never' } = view.handle.memoizedProps;
    if (keyboardShouldPersistTaps === 'never') return true;
  }
  return around !== undefined && takesTap(around);
}
