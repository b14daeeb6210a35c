export type Rules = Record<string, string | number | undefined | null | false>;

/** A style attribute's text; rules without a value are left out. */
export const css = (rules: Rules) =>
  Object.entries(rules)
    .filter(([, value]) => value != null && value !== false && value !== '')
    .map(([name, value]) => `${name}:${value}`)
    .join(';');

export const px = (length: unknown) =>
  typeof length === 'number' ? `${length}px` : (length as string | undefined);

const SIGNS: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
export const escape = (text: unknown) => String(text).replace(/[&<>"]/g, (sign) => SIGNS[sign]!);

/** Phones get a colour as a number, alpha first, or as one of the system's own, which has no value here. */
export function colour(value: any): string | undefined {
  if (value == null || typeof value === 'string') return value ?? undefined;
  if (typeof value === 'object') {
    return value.semantic ? 'gray' : colour(value.payload ?? value.dynamic?.light);
  }
  const [alpha, red, green, blue] = [24, 16, 8, 0].map((bits) => (value >>> bits) & 255);
  return `rgba(${red},${green},${blue},${alpha! / 255})`;
}
