import { isText } from './layout/measureText';
import { allShown } from './layout/shownBoxes';
import type { Phone } from './Phone';

/** What is there for the app, but not for whoever looks: texts and buttons that got no room. */
export function* findSizeFaults({ windows, views }: Phone): Generator<string> {
  for (const box of allShown(windows)) {
    const { view, width, height } = box;
    if (width > 0 && height > 0) continue;
    if (!isText(view) && !view.props.onClick) continue;
    const name = views.nameOf(view);
    if (name) yield `"${name}" has no size (${width} × ${height})`;
  }
}
