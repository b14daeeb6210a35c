import { PixelRatio, type TextProps } from 'react-native';

/** Of large letters a line holds half as many, so a text that is kept short may take twice the lines. */
export function linesOf({
  numberOfLines = 0, // as many as it takes
  allowFontScaling = true,
  maxFontSizeMultiplier,
}: TextProps): number {
  if (numberOfLines === 0 || !allowFontScaling) return numberOfLines;
  const scale = Math.min(PixelRatio.getFontScale(), maxFontSizeMultiplier || Infinity);
  return numberOfLines * Math.max(1, Math.round(scale + 0.2));
}
