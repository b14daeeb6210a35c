import { findNoFigures } from './findNoFigures';
import type { View } from './native/DrawnViews';

/** What a text says when a value was missing or of the wrong kind. */
const HOLE = /undefined|NaN|\bnull\b|\[object /;

/** What the app shows in place of a screen that broke, or of data that it didn't get. */
const FAILURE = /Wystąpił błąd/;

/** Props that somebody reads or hears. */
const TEXTS = ['text', 'placeholder', 'accessibilityLabel', 'title'];

const isText = ({ name }: View) => /Text|TSpan/.test(name);

/**
 * What a phone would crash on, or its user stumble over, in views that were just drawn. Those that are in
 * `known` haven't changed since they were looked through.
 */
export function* findViewFaults(
  views: View[],
  known: WeakSet<View>,
  around?: View,
  isInsideElement = false,
): Generator<string> {
  for (const view of views) {
    if (known.has(view)) continue;
    known.add(view);
    const { name, props, children } = view;
    if (name === 'RCTRawText' && !(around && isText(around))) {
      yield `the text "${props.text}" stands outside of Text${componentsAround(view)}`;
    }
    for (const key of TEXTS) {
      const text = String(props[key] ?? '');
      if (HOLE.test(text) || FAILURE.test(text))
        yield `the text "${text}" is shown${componentsAround(view)}`;
    }
    for (const path of findNoFigures(props)) {
      yield `${path} of a view${componentsAround(view)}`;
    }
    // VoiceOver takes something accessible as one, and looks for nothing inside. A window stands by itself.
    const isElement = props.accessible === true && !isText(view);
    if (isElement && isInsideElement && (props.onStartShouldSetResponder || /Input/.test(name))) {
      yield `an iPhone's screen reader finds no way to what can be pressed${componentsAround(view)}`;
    }
    const isWindow = name.endsWith('ModalHostView');
    yield* findViewFaults(children, known, view, !isWindow && (isElement || isInsideElement));
  }
}

/** The app's components that drew it, from the inside outwards; the kit's own have short names or none. */
function componentsAround({ handle }: View): string {
  const names: string[] = [];
  for (let part = handle as any; part; part = part.return) {
    const name = part.type?.name;
    if (name && !/^(Text|View|Image)/.test(name) && names.length < 4) names.push(name);
  }
  return names.length > 0 ? ` in ${names.join(' in ')}` : '';
}
