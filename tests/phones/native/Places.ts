import type { Box } from '../layout/Box';
import type { Layout } from '../layout/Layout';
import type { DrawnViews, View } from './DrawnViews';

type Tell = (...place: number[]) => void;

const NOWHERE = { left: 0, top: 0, width: 0, height: 0 };

/** What the app learns of where its views lie, and how it scrolls them. */
export class Places {
  /** Not laid out yet. */
  private changed: View[] | undefined;

  constructor(
    private readonly layout: Layout,
    private readonly views: DrawnViews,
  ) {}

  /** What is drawn in one go is laid out once, or as soon as somebody asks. */
  change(views: View[]): void {
    this.changed = views;
    setImmediate(() => this.layOut());
  }

  /** Within the view around it, then on the screen. */
  readonly measure = (view: View, tell: Tell) =>
    setImmediate(() => {
      const { place = NOWHERE, x = 0, y = 0 } = this.boxOf(view) ?? {};
      tell(place.left, place.top, place.width, place.height, x, y);
    });

  readonly measureInWindow = (view: View, tell: Tell) =>
    setImmediate(() => tell(...this.getBoundingClientRect(view)));

  readonly measureLayout = (view: View, around: View, _fail: unknown, tell: Tell) =>
    setImmediate(() => {
      const [x, y, width, height] = this.getBoundingClientRect(view);
      const [left, top] = this.getBoundingClientRect(around);
      tell(x - left, y - top, width, height);
    });

  readonly getBoundingClientRect = (view: View): [number, number, number, number] => {
    const { x = 0, y = 0, width = 0, height = 0 } = this.boxOf(view) ?? {};
    return [x, y, width, height];
  };

  /** No further than there is content. */
  scrollTo(view: View, x: number, y: number): void {
    const box = this.boxOf(view);
    const [content] = box?.boxes ?? [];
    if (!box || !content) return;
    const within = (wanted: number, most: number) => Math.max(0, Math.min(wanted, most));
    box.scrolled = {
      x: within(x, content.width - box.width),
      y: within(y, content.height - box.height),
    };
    const event = {
      contentOffset: box.scrolled,
      contentSize: { width: content.width, height: content.height },
      layoutMeasurement: { width: box.width, height: box.height },
      contentInset: { top: 0, left: 0, right: 0, bottom: 0 },
      zoomScale: 1,
    };
    this.views.send(view, 'topScroll', event);
    this.views.send(view, 'topMomentumScrollEnd', event);
  }

  private layOut(): void {
    if (!this.changed) return;
    const moved = this.layout.update(this.changed);
    this.changed = undefined;
    for (const { view, place } of moved) {
      const { left: x, top: y, width, height } = place;
      const event = { layout: { x, y, width, height } };
      if (view.props.onLayout) this.views.send(view, 'topLayout', event);
    }
  }

  private boxOf(view: View): Box | undefined {
    this.layOut();
    return this.layout.boxOf(view);
  }
}
