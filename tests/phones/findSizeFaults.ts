import type { Box } from './layout/Box';
import { widthOf } from './layout/fonts';
import { isField, isText } from './layout/measureText';
import { allShown } from './layout/shownBoxes';
import { textRuns } from './layout/textRuns';
import type { Phone } from './Phone';

/** What is there for the app, but not for whoever looks: texts and buttons that got no room, or too little. */
export function* findSizeFaults({ windows, views }: Phone): Generator<string> {
  for (const box of allShown(windows)) {
    const { view, width, height } = box;
    if (!isText(view) && !view.props.onClick) continue;
    const name = views.nameOf(view);
    if (name && (width === 0 || height === 0)) {
      yield `"${name}" has no size (${width} × ${height})`;
    } else if (isText(view) && !isField(view)) {
      const word = findBrokenWord(box);
      if (word) yield `"${word}" is longer than its line`;
    }
  }
}

/** Addresses may break anywhere. */
const WORDS = /(?<!\S)[\p{L}\d]+[.,:;!?]?(?!\S)/gu;

function findBrokenWord({ view, innerWidth }: Box): string | undefined {
  for (const { text, style } of textRuns(view)) {
    const word = text.match(WORDS)?.find((part) => widthOf(part, style) > innerWidth + 1);
    if (word) return word;
  }
  return undefined;
}
