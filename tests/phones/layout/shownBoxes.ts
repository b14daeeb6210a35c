import type { View } from '../native/DrawnViews';
import type { Box } from './Box';

const isHidden = ({ name, props }: View) =>
  props.display === 'none' ||
  (name === 'RNSScreen' && props.activityState === 0) ||
  (name === 'RNSScreenStackHeaderConfig' && props.hidden) ||
  (name.endsWith('ModalHostView') && props.visible === false);

const isSeeThrough = ({ props }: View) => /transparent/i.test(props.stackPresentation);

/** The boxes in it that are shown: no screens behind the one in front, no windows, which lie over it all. */
export function shownBoxes({ view, boxes }: Box): Box[] {
  const shown = boxes.filter((box) => box.around && !isHidden(box.view));
  if (view.name !== 'RNSScreenStack') return shown;
  const front = shown.findLastIndex((box) => !isSeeThrough(box.view));
  return shown.slice(Math.max(0, front));
}

export const shownWindows = (windows: Iterable<Box>): Box[] =>
  [...windows].filter(({ view }) => !isHidden(view));

/** Each box before what lies in it. */
export function* allShown(boxes: Box[]): Generator<Box> {
  for (const box of boxes) {
    yield box;
    yield* allShown(shownBoxes(box));
  }
}
