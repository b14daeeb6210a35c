/*
 * Turns a named emoji from the icon set into SVG markup, tinted on request.
 */
import { icons as iconSet } from '@iconify-json/fluent-emoji';
import { recolour } from './recolour';

/** A shaded icon in the square from -50 to 50. */
export function icon(name: string, tint?: string): string {
  const found = iconSet.icons[name];
  if (!found) throw new Error(`The icon set has no "${name}"`);
  const body = tint ? recolour(found.body, tint) : found.body;
  // Moving by -16 centres a 32-unit icon, and 16 times 3.125 is 50.
  return `<g transform="scale(3.125) translate(-16 -16)">${body}</g>`;
}

export const hasIcon = (name: string) => name in iconSet.icons;
