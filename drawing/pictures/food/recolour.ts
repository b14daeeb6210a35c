/**
 * Swaps the hex colours in SVG text for tinted ones. recolour looks up one function by the tint's
 * name, then takes each three- or six-digit hex colour through toHsl, that function and toHex, and
 * leaves the rest of the text alone. In between, hue is in degrees, while saturation and lightness
 * run from 0 to 1.
 */
type Colour = [hue: number, saturation: number, lightness: number];

/** What a word of a picture's name does to the colours of a drawing. */
const tints: Record<string, (colour: Colour) => Colour> = {
  red: toHue(354),
  orange: toHue(24),
  gold: toHue(40),
  yellow: toHue(50),
  green: toHue(105),
  lime: ([, s, l]) => [78, s * 0.75, Math.min(0.9, l * 1.15)],
  sky: toHue(199),
  blue: toHue(214),
  navy: ([, s, l]) => [224, s * 0.8, l * 0.75],
  violet: toHue(280),
  pink: toHue(340),
  plum: ([, s, l]) => [322, s * 0.5, l * 0.72],
  rose: ([, s, l]) => [6, s * 0.55, l * 0.88],
  // Goes 42% of the way to white, so a lightness of 0.5 becomes 0.71 and 1 stays 1.
  marrow: ([, s, l]) => [72, s * 0.9, l + (1 - l) * 0.42],
  brown: ([, s, l]) => [25, s * 0.65, l * 0.72],
  dark: ([h, s, l]) => [h, s * 0.9, l * 0.68],
  pale: ([h, s, l]) => [h, s * 0.6, l + (1 - l) * 0.45],
  white: ([h, s, l]) => [h, s * 0.25, l + (1 - l) * 0.75],
  grey: ([h, s, l]) => [h, s * 0.15, l],
  black: ([h, s, l]) => [h, s * 0.25, l * 0.4],
};

/**
 * tints calls this while the module loads, above its definition, which works because a function
 * declaration is hoisted; a const would throw. Near-greys keep their own hue.
 */
function toHue(hue: number) {
  return ([h, s, l]: Colour): Colour => [s > 0.12 ? hue : h, s, l];
}

export function recolour(drawing: string, tint: string): string {
  const change = tints[tint];
  if (!change) throw new Error(`No colour is called "${tint}"`);
  return drawing.replace(/#([0-9a-f]{6}|[0-9a-f]{3})\b/gi, (hex) => toHex(change(toHsl(hex))));
}

function toHsl(hex: string): Colour {
  const digits = hex.length === 4 ? [...hex.slice(1)].map((d) => d + d).join('') : hex.slice(1);
  const [r, g, b] = [0, 2, 4].map((at) => parseInt(digits.slice(at, at + 2), 16) / 255) as Colour;
  const [max, min] = [Math.max(r, g, b), Math.min(r, g, b)];
  const range = max - min;
  const l = (max + min) / 2;
  // Greys leave here, since black and white would divide zero by zero below.
  if (!range) return [0, 0, l];
  const s = range / (1 - Math.abs(2 * l - 1));
  // Adding 6 before the remainder wraps reds that lean to blue: #e8344e gives -0.14, then 5.86, a
  // hue of about 351.
  const sixth =
    max === r ? ((g - b) / range + 6) % 6 : max === g ? (b - r) / range + 2 : (r - g) / range + 4;
  return [sixth * 60, s, l];
}

function toHex([h, s, l]: Colour): string {
  const part = (n: number) => {
    const k = (n + h / 30) % 12;
    const value = l - s * Math.min(l, 1 - l) * Math.max(-1, Math.min(k - 3, 9 - k, 1));
    return Math.round(Math.min(1, Math.max(0, value)) * 255)
      .toString(16)
      .padStart(2, '0');
  };
  return `#${part(0)}${part(8)}${part(4)}`;
}
