/** A native view as React Native's script half describes it; a changed view is a new record. */
export interface View {
  name: string;
  props: Record<string, any>;
  children: View[];
  /** React's own part of it, which its events go to. */
  handle: any;
}

type SendEvent = (handle: object, type: string, event: object) => void;

/** Every view is said to be so large, which is enough for lists to draw their first rows. */
export const WINDOW = { width: 390, height: 844 };
const ROW = { width: WINDOW.width, height: 120 };

type Place = (...place: number[]) => void;

/** Where a view lies, told later as on a phone. */
export const measuring = {
  measure: (_view: unknown, tell: Place) => setImmediate(tell, 0, 0, ROW.width, ROW.height, 0, 0),
  measureInWindow: (_view: unknown, tell: Place) => setImmediate(tell, 0, 0, ROW.width, ROW.height),
  measureLayout: (_view: unknown, _other: unknown, _fail: unknown, tell: Place) =>
    setImmediate(tell, 0, 0, ROW.width, ROW.height),
};

/** What React Native's renderer draws on, and where the events of the views come from. */
export class DrawnViews {
  /** Each window's views from the outermost inwards. */
  private readonly windows = new Map<number, View[]>();
  /** What lies around a view: an event goes through all of that. */
  private readonly parents = new WeakMap<object, object>();
  private readonly measured = new WeakSet<object>();
  private readonly openModals = new WeakMap<object, boolean>();
  private sendEvent: SendEvent = () => undefined;

  /** `onDraw` gets what is shown from now on. */
  constructor(private readonly onDraw: (views: View[]) => void) {}

  /** All that is shown, each view before what lies in it. */
  *all(views: View[] = [...this.windows.values()].flat()): Generator<View> {
    for (const view of views) {
      yield view;
      yield* this.all(view.children);
    }
  }

  textIn(view: View): string {
    const texts = [...this.all([view])].filter(({ name }) => name === 'RCTRawText');
    return texts.map(({ props }) => props.text).join('');
  }

  readonly getParentNode = ({ handle }: View): object | undefined => this.parents.get(handle);

  /** In a task of its own, as on a phone: what the app throws then doesn't reach whoever sends. */
  send({ handle }: View, type: string, event: object = {}): void {
    setImmediate(() => this.sendEvent(handle, type, event));
  }

  /** The functions that React Native looks for under the name `nativeFabricUIManager`. */
  readonly renderer = {
    createNode: (
      _tag: number,
      name: string,
      _root: number,
      props: object,
      handle: object,
    ): View => ({
      name,
      props: props ?? {},
      children: [],
      handle,
    }),
    cloneNode: (view: View): View => ({ ...view }),
    cloneNodeWithNewChildren: (view: View, children: View[] = []): View => ({ ...view, children }),
    cloneNodeWithNewProps: (view: View, props: object): View => ({
      ...view,
      props: { ...view.props, ...props },
    }),
    cloneNodeWithNewChildrenAndProps: (view: View, ...rest: [object] | [View[], object]): View => {
      const [children, props] = rest.length === 1 ? [[], rest[0]] : rest;
      return { ...view, children, props: { ...view.props, ...props } };
    },
    appendChild(view: View, child: View) {
      view.children.push(child);
      return view;
    },
    createChildSet: (): View[] => [],
    appendChildToSet: (views: View[], view: View) => void views.push(view),
    completeRoot: (window: number, views: View[]) => {
      this.windows.set(window, views);
      for (const view of this.all(views)) {
        for (const child of view.children) this.parents.set(child.handle, view.handle);
        this.tellOfItsPlace(view);
      }
      this.onDraw(views);
    },
    registerEventHandler: (send: SendEvent) => (this.sendEvent = send),

    ...measuring,
    getBoundingClientRect: () => [0, 0, ROW.width, ROW.height],
    compareDocumentPosition: () => 0,
    findNodeAtPoint: () => undefined,
    findShadowNodeByTag_DEPRECATED: () => null,

    configureNextLayoutAnimation: () => undefined,
    dispatchCommand: () => undefined,
    sendAccessibilityEvent: () => undefined,
    setIsJSResponder: () => undefined,
    setNativeProps: () => undefined,

    // The renderer only compares these with each other.
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_DefaultEventPriority: 32,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };

  private tellOfItsPlace(view: View): void {
    const { name, props, handle } = view;
    if (props.onLayout && !this.measured.has(handle)) {
      this.measured.add(handle);
      const size = name.includes('ScrollView') ? WINDOW : ROW;
      this.send(view, 'topLayout', { layout: { x: 0, y: 0, ...size } });
    }
    const isOpen = props.visible !== false;
    if (name.endsWith('ModalHostView') && this.openModals.get(handle) !== isOpen) {
      this.openModals.set(handle, isOpen);
      this.send(view, isOpen ? 'topShow' : 'topDismiss');
    }
  }
}
