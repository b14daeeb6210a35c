import type { View } from '../native/DrawnViews';
import type { Run } from './breakLines';
import { sizeOf, widthOf, type TextStyle } from './fonts';

const STYLES = [
  'fontFamily',
  'fontSize',
  'fontStyle',
  'fontWeight',
  'letterSpacing',
  'lineHeight',
  'color',
  'textDecorationLine',
  'textTransform',
  'allowFontScaling',
  'maxFontSizeMultiplier',
] as const;

/** Texts within a text take its style where they have none of their own. */
function inherit(style: TextStyle, props: Record<string, any>): TextStyle {
  const own = STYLES.filter((name) => props[name] != null).map((name) => [name, props[name]]);
  return { ...style, ...Object.fromEntries(own) };
}

export function textRuns(view: View, around: TextStyle = {}): Run[] {
  const { name, props, children } = view;
  if (name === 'RCTRawText') {
    const { text } = props;
    return [
      { text: around.textTransform === 'uppercase' ? text.toUpperCase() : text, style: around },
    ];
  }
  const style = inherit(around, props);
  if (!/Text$/.test(name)) return [standIn(view, style)];
  return children.flatMap((child) => textRuns(child, style)).reduce(join, []);
}

/** `-{discount}%` comes in three pieces, and is one word. */
function join(runs: Run[], next: Run): Run[] {
  const last = runs.at(-1);
  const isSame = last?.style === next.style && last.width === undefined && next.width === undefined;
  return isSame
    ? [...runs.slice(0, -1), { ...last, text: last.text + next.text }]
    : [...runs, next];
}

/** What a view within a text takes up there; it is drawn if it is an icon. */
function standIn(view: View, style: TextStyle): Run {
  const icon = findText(view);
  const [run = { text: '\ufffc', style }] = icon ? textRuns(icon, style) : [];
  return { ...run, width: view.props.width ?? (icon ? widthOf(run.text, run.style) : 0) };
}

function findText(view: View): View | undefined {
  return view.name === 'RCTText' ? view : view.children.map(findText).find(Boolean);
}

/** A field's text, else what stands there until something is typed. */
export function fieldRuns({ props }: View): Run[] {
  const typed = props.text || props.value || props.defaultValue;
  const style = inherit({}, props);
  if (typed) return [{ text: props.secureTextEntry ? '•'.repeat(typed.length) : typed, style }];
  const color = props.placeholderTextColor ?? 'darkgray';
  return [{ text: props.placeholder || ' ', style: { ...style, color } }];
}

/** For an owner who wants larger letters; the app may set a limit to that. */
export function enlarge(run: Run, letters: number): Run {
  const { allowFontScaling = true, maxFontSizeMultiplier: most = 0, lineHeight } = run.style;
  if (!allowFontScaling || letters === 1) return run;
  const times = most >= 1 ? Math.min(letters, most) : letters;
  const fontSize = sizeOf(run.style) * times;
  return {
    ...run,
    style: { ...run.style, fontSize, lineHeight: lineHeight && lineHeight * times },
  };
}
