/*
 * Offers the brand's wide line and its square tile as pictures; the drawing itself is done by the
 * brand helpers.
 */
import { brandLine, brandTile } from '../brand';
import type { PictureGroup } from '../picture';
import { colors } from '../shapes';

export const logos: PictureGroup = {
  folder: 'logos',
  pictures: [
    { key: 'logo', view: [427, 64], pixels: 480, svg: brandLine(colors.brand, colors.ink) },
    { key: 'appLogo', view: [64, 64], pixels: 192, svg: brandTile(colors.brand, 0) },
  ],
};
