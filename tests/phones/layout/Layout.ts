import { Errata, loadYoga, type Config, type Node, type Yoga } from 'yoga-layout/load';
import type { View } from '../native/DrawnViews';
import { Box } from './Box';
import { isText, measureText } from './measureText';
import { addNativeLayout } from './nativeLayout';
import { PIXELS, type Screen } from './Screen';
import { styleNode } from './styleNode';

/**
 * Lays the views out as phones do, by the same engine. A view that stays as it was keeps its place there, so
 * only what has changed is reckoned anew.
 */
export class Layout {
  /** The app's own, then those that have opened over it. */
  readonly windows = new Set<Box>();

  private readonly boxes = new Map<object, Box>();
  private readonly config: Config;
  private readonly unstyled: Node;
  /** Holds all views. */
  private readonly root: View;

  static async create(screen: Screen): Promise<Layout> {
    return new Layout(await loadYoga(), screen);
  }

  private constructor(
    private readonly yoga: Yoga,
    readonly screen: Screen,
  ) {
    // As React Native sets it up.
    this.config = yoga.Config.create();
    this.config.setErrata(Errata.All);
    this.config.setPointScaleFactor(PIXELS);
    this.unstyled = yoga.Node.create(this.config);
    const { width, height } = screen;
    this.root = { name: 'RootView', props: { width, height }, children: [], handle: this };
  }

  /** Hands back the boxes that are new, have moved or have another size. */
  update(views: View[]): Box[] {
    this.place({ ...this.root, children: views });
    const moved: Box[] = [];
    for (const window of this.windows) {
      window.node.calculateLayout(this.screen.width, this.screen.height);
      this.read(window, moved);
    }
    return moved;
  }

  /** The view may have been replaced by a changed one since; its handle stays. */
  boxOf({ handle }: View): Box | undefined {
    return this.boxes.get(handle);
  }

  private place(view: View, around?: Box): Box {
    const known = this.boxes.get(view.handle);
    if (known?.view === view) return known;
    const box = known ?? this.create(view, around);
    const { node } = box;
    box.view = view;
    node.copyStyle(this.unstyled);
    styleNode(node, view.props);
    addNativeLayout(box, this.screen);
    if (isText(view)) node.markDirty();
    else if (!view.name.startsWith('RNSVG')) this.placeChildren(box);
    return box;
  }

  private create(view: View, around?: Box): Box {
    const isWindow = view.name.endsWith('ModalHostView');
    const box = new Box(view, this.yoga.Node.create(this.config), isWindow ? undefined : around);
    box.scrolled = view.props.contentOffset ?? box.scrolled;
    this.boxes.set(view.handle, box);
    if (!box.around) this.windows.add(box);
    if (isText(view)) box.node.setMeasureFunc(measureText(() => box.view, this.screen));
    return box;
  }

  private placeChildren(box: Box): void {
    const { boxes: before, node } = box;
    const boxes = box.view.children.map((child) => this.place(child, box));
    box.boxes = boxes;
    if (boxes.length === before.length && boxes.every((inner, i) => inner === before[i])) return;
    for (const inner of before) {
      if (inner.around) node.removeChild(inner.node);
      if (!boxes.includes(inner)) this.forget(inner);
    }
    const inside = boxes.filter(({ around }) => around);
    inside.forEach((inner, i) => node.insertChild(inner.node, i));
  }

  private forget(box: Box): void {
    box.boxes.forEach((inner) => this.forget(inner));
    this.boxes.delete(box.view.handle);
    this.windows.delete(box);
    box.node.free();
  }

  private read(box: Box, moved: Box[]): void {
    const { node } = box;
    if (!node.hasNewLayout()) return;
    node.markLayoutSeen();
    if (box.moveTo(node.getComputedLayout())) moved.push(box);
    for (const inner of box.boxes) if (inner.around) this.read(inner, moved);
  }
}
