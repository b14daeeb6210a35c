/*
 * Builds a background as SVG: the tone fills the whole area and a gradient from clear to dark blue
 * lies over it.
 */
import { path } from '../shapes';

let lastId = 0;

/** A colour that gets deeper towards the lower edge. */
export function ground(width: number, height: number, tone: string): string {
  // Ids must be unique within an SVG document, so two grounds in one picture get, say, `ground-1`
  // and `ground-2`.
  const id = `ground-${++lastId}`;
  // A closed rectangle from the origin. It is painted twice, the tone first and the shade over it,
  // which stays clear for the upper 30% and reaches 42% at the lower edge.
  const everything = `M0 0H${width}V${height}H0Z`;
  return (
    `<linearGradient id="${id}" x2="0" y2="1"><stop offset=".3" stop-color="#12203a" stop-opacity="0"/><stop offset="1" stop-color="#12203a" stop-opacity=".42"/></linearGradient>` +
    path(everything, tone) +
    path(everything, `url(#${id})`)
  );
}
