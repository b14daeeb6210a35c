import { domFunctions } from './domFunctions';
import type { DrawnViews, SendEvent, View } from './DrawnViews';

/** The functions that React Native draws by; it looks for them under the name `nativeFabricUIManager`. */
export const renderer = (views: DrawnViews) => ({
  createNode: (_tag: number, name: string, _root: number, props: object, handle: object): View => ({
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
  appendChildToSet: (all: View[], view: View) => void all.push(view),
  completeRoot: (_window: number, all: View[]) => views.draw(all),
  registerEventHandler: (send: SendEvent) => (views.sendEvent = send),

  ...domFunctions(views),
  findNodeAtPoint: () => undefined,
  findShadowNodeByTag_DEPRECATED: () => null,

  dispatchCommand(view: View, command: string, [x, y]: number[]) {
    if (command === 'scrollTo') views.places.scrollTo(view, x!, y!);
    if (command === 'scrollToEnd') views.places.scrollTo(view, Infinity, Infinity);
    if (command === 'focus') views.keyboard.openFor(view);
    if (command === 'blur') views.keyboard.leave(view);
  },
  configureNextLayoutAnimation: () => undefined,
  sendAccessibilityEvent: () => undefined,
  setIsJSResponder: () => undefined,
  setNativeProps: () => undefined,

  // The renderer only compares these with each other.
  unstable_DiscreteEventPriority: 2,
  unstable_ContinuousEventPriority: 8,
  unstable_DefaultEventPriority: 32,
  unstable_IdleEventPriority: 268435456,
  unstable_getCurrentEventPriority: () => 32,
});
