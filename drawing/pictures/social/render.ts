import { Resvg } from '@resvg/resvg-js';
import { type Hour, type Layer, SPAN, VIEW } from './scenery';

export const drawSvg = (svg: string, view: string, width: number): Buffer =>
  new Resvg(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="${view}">${svg}</svg>`, {
    fitTo: { mode: 'width', value: width },
    font: { loadSystemFonts: false },
  })
    .render()
    .asPng();

/** The part of a landscape that one sees from a place on the way. */
export function sceneAt(layers: Layer[], way: number, pixels: number): Buffer {
  const shown = layers.map(({ svg, pace }) => {
    const shift = (way * pace) % SPAN;
    const again = shift > SPAN - VIEW ? `<g transform="translate(${SPAN} 0)">${svg}</g>` : '';
    return `<g transform="translate(${-shift} 0)">${svg}${again}</g>`;
  });
  return drawSvg(shown.join(''), `0 0 ${VIEW} ${VIEW}`, pixels);
}

const tints = {
  dawn: ['#ffb98a', 0.14],
  day: ['#fff3d0', 0.04],
  evening: ['#ff7a4a', 0.2],
} as const;

/** The hour's light on everything in a picture, and the darker corners of a photo. */
export function lightOf(hour: Hour, pixels: number): Buffer {
  const [tint, strength] = tints[hour];
  return drawSvg(
    `<radialGradient id="corners" r=".8"><stop offset=".62" stop-opacity="0"/><stop offset="1" stop-opacity=".26"/></radialGradient>` +
      `<rect width="100" height="100" fill="${tint}" fill-opacity="${strength}"/><rect width="100" height="100" fill="url(#corners)"/>`,
    '0 0 100 100',
    pixels,
  );
}
