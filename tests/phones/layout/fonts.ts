import { readFileSync } from 'node:fs';
import { parse, type Font } from 'opentype.js';

/** What of a text's style changes its looks or size. */
export interface TextStyle {
  fontFamily?: string;
  fontSize?: number;
  fontStyle?: string;
  fontWeight?: string | number;
  letterSpacing?: number;
  lineHeight?: number;
  color?: unknown;
  backgroundColor?: unknown;
  textDecorationLine?: string;
  textTransform?: string;
  allowFontScaling?: boolean;
  maxFontSizeMultiplier?: number;
}

const CUTS = { 400: 'Regular', 600: 'SemiBold', 900: 'Black' };
export type Weight = keyof typeof CUTS;

export const fontFile = (weight: Weight) => `src/assets/fonts/SourceSansPro-${CUTS[weight]}.ttf`;
export const ICON_FONT_FILE =
  'node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/Ionicons.ttf';

const loaded = new Map<string, Font>();
function load(file: string): Font {
  const known = loaded.get(file);
  if (known) return known;
  const { buffer, byteOffset, byteLength } = readFileSync(file);
  const font = parse(buffer.slice(byteOffset, byteOffset + byteLength));
  loaded.set(file, font);
  return font;
}

export const isIcon = ({ fontFamily = '' }: TextStyle) => /ionicons/i.test(fontFamily);

/** The cut that a phone takes for a style: by its file's name, else by the weight in the family. */
export function weightOf({ fontFamily = '', fontWeight }: TextStyle): Weight {
  if (fontFamily.endsWith('-SemiBold')) return 600;
  if (fontFamily.endsWith('-Black')) return 900;
  const weight = fontWeight === 'bold' ? 700 : Number(fontWeight) || 400;
  if (weight < 500) return 400;
  return weight <= 750 ? 600 : 900;
}

const fontOf = (style: TextStyle) =>
  load(isIcon(style) ? ICON_FONT_FILE : fontFile(weightOf(style)));

export const sizeOf = ({ fontSize = 14 }: TextStyle) => fontSize;

const EMOJI = /\p{Extended_Pictographic}/u;
const EMOJI_EMS = 1.25;

/** Widths in ems by the font and the word: the same few thousand words are measured again and again. */
const widths = new WeakMap<Font, Map<string, number>>();

export function widthOf(text: string, style: TextStyle): number {
  const font = fontOf(style);
  let known = widths.get(font);
  if (!known) widths.set(font, (known = new Map()));
  let ems = known.get(text);
  if (ems === undefined) {
    ems = EMOJI.test(text) ? widthWithEmoji(font, text) : font.getAdvanceWidth(text, 1);
    known.set(text, ems);
  }
  return ems * sizeOf(style) + text.length * (style.letterSpacing ?? 0);
}

/** Emoji come from the phone's own font. */
function widthWithEmoji(font: Font, text: string): number {
  const signs = [...new Intl.Segmenter('pl').segment(text)].map(({ segment }) => segment);
  const ems = signs.map((sign) => (EMOJI.test(sign) ? EMOJI_EMS : font.getAdvanceWidth(sign, 1)));
  return ems.reduce((sum, width) => sum + width, 0);
}

export function lineHeightOf(style: TextStyle): number {
  const font = fontOf(style);
  const { ascender, descender } = font.tables.hhea!;
  return style.lineHeight ?? ((ascender - descender) / font.unitsPerEm) * sizeOf(style);
}

/** Android leaves room above and below a text for the font's highest and lowest signs. */
export function androidPadding(style: TextStyle): { top: number; bottom: number } {
  if (style.lineHeight) return { top: 0, bottom: 0 };
  const font = fontOf(style);
  const { hhea, head } = font.tables;
  const em = sizeOf(style) / font.unitsPerEm;
  return {
    top: Math.max(0, head!.yMax - hhea!.ascender) * em,
    bottom: Math.max(0, hhea!.descender - head!.yMin) * em,
  };
}
