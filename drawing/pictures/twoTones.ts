let lastId = 0;

const channels = (color: string) =>
  [1, 3, 5].map((start) => parseInt(color.slice(start, start + 2), 16) / 255);

/** From dark to light, how much of the light colour there is: bright colours still stand out on white. */
const LIGHTNESS = [0, 0, 0.15, 0.4, 1];

/** Draws something in two colours and the shades between them. */
export function twoTones(content: string, [dark, light]: [dark: string, light: string]): string {
  const id = `twoTones${++lastId}`;
  const [from, to] = [channels(dark), channels(light)];
  const tables = ['R', 'G', 'B'].map((channel, index) => {
    const values = LIGHTNESS.map((share) => from[index]! + (to[index]! - from[index]!) * share);
    return `<feFunc${channel} type="table" tableValues="${values.join(' ')}"/>`;
  });
  return `<filter id="${id}" color-interpolation-filters="sRGB">
    <feColorMatrix type="matrix" values=".21 .72 .07 0 0 .21 .72 .07 0 0 .21 .72 .07 0 0 0 0 0 1 0"/>
    <feComponentTransfer>${tables.join('')}</feComponentTransfer>
  </filter><g filter="url(#${id})">${content}</g>`;
}
