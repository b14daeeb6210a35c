import type { Layout } from '../layout/Layout';
import { Keyboard } from './Keyboard';
import { Places } from './Places';

/** A native view as React Native's script half describes it; a changed view is a new record. */
export interface View {
  name: string;
  props: Record<string, any>;
  children: View[];
  /** React's own part of it, which its events go to. */
  handle: any;
}

export type SendEvent = (handle: object, type: string, event: object) => void;

interface Listeners {
  /** Gets what is shown from now on. */
  onDraw: (views: View[]) => void;
  /** Hears of what is no view's. */
  tell: (type: string, event: object) => void;
}

/** An icon is a letter of a font of its own. */
const ICONS = /[\ue000-\uf8ff]/g;

/** `aria-hidden`, as each of the two phones knows it. */
const isPassedOver = ({ props }: View): boolean =>
  props.importantForAccessibility === 'no-hide-descendants' ||
  props.accessibilityElementsHidden === true;

/** What React Native has drawn, and where the events of the views come from. */
export class DrawnViews {
  readonly places: Places;
  readonly keyboard: Keyboard;
  sendEvent: SendEvent = () => undefined;

  /** The outermost ones. */
  private views: View[] = [];
  /** For each handle the one of the view around it. */
  private readonly handlesAround = new WeakMap<object, object>();
  private readonly openModals = new WeakMap<object, boolean>();
  private readonly onDraw: Listeners['onDraw'];

  constructor(layout: Layout, { onDraw, tell }: Listeners) {
    this.onDraw = onDraw;
    this.places = new Places(layout, this);
    this.keyboard = new Keyboard(layout.screen, this, tell);
  }

  draw(views: View[]): void {
    this.views = views;
    let isTyping = false;
    for (const view of this.all()) {
      isTyping ||= this.keyboard.isOpenFor(view);
      for (const { handle } of view.children) this.handlesAround.set(handle, view.handle);
      this.tellOfWindow(view);
    }
    if (!isTyping) this.keyboard.close();
    this.places.change(views);
    this.onDraw(views);
  }

  /** All that is shown, each view before what lies in it. */
  *all(views: View[] = this.views): Generator<View> {
    for (const view of views) {
      yield view;
      yield* this.all(view.children);
    }
  }

  /** What a screen reader says for it. */
  nameOf(view: View): string {
    return (view.props.accessibilityLabel ?? this.textIn(view)).replace(ICONS, '').trim();
  }

  handleAround({ handle }: View): object | undefined {
    return this.handlesAround.get(handle);
  }

  isWithin(view: View, other: View): boolean {
    let handle = this.handleAround(view);
    while (handle && handle !== other.handle) handle = this.handlesAround.get(handle);
    return handle !== undefined;
  }

  /** In a task of its own, as on a phone: what the app throws then doesn't reach whoever sends. */
  send({ handle }: View, type: string, event: object = {}): void {
    setImmediate(() => this.sendEvent(handle, type, event));
  }

  private textIn({ name, props, children }: View): string {
    if (name === 'RCTRawText') return props.text;
    const read = children.filter((child) => !isPassedOver(child));
    return read.map((child) => this.textIn(child)).join('');
  }

  private tellOfWindow(view: View): void {
    const { name, props, handle } = view;
    const isOpen = props.visible !== false;
    if (name.endsWith('ModalHostView') && this.openModals.get(handle) !== isOpen) {
      this.openModals.set(handle, isOpen);
      this.send(view, isOpen ? 'topShow' : 'topDismiss');
    }
  }
}
