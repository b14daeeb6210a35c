/*
 * Draws the two default avatars as a plain square with an enlarged figure on it. The figure starts
 * at y 24 and is scaled 1.55 times, so what reaches below the square's edge falls outside the
 * view.
 */
import { figure, type Look } from '../figure';
import type { PictureGroup } from '../picture';
import { colors, group, rect } from '../shapes';

/** Head and shoulders; the app cuts the square to a circle. */
const portrait = (look: Look, background: string) =>
  rect(0, 0, 100, 100, 0, background) +
  group('translate(50 24) scale(1.55)', figure({ ...look, flat: true }));

export const avatars: PictureGroup = {
  folder: 'avatars',
  pictures: [
    {
      key: 'avatarDefaultMale',
      view: [100, 100],
      pixels: 300,
      svg: portrait({ gender: 'male', top: colors.brand, hair: '#3d2a20' }, '#b9dcff'),
    },
    {
      key: 'avatarDefaultFemale',
      view: [100, 100],
      pixels: 300,
      svg: portrait({ gender: 'female', top: colors.coral, hair: '#7a4a2b' }, '#ffdfa6'),
    },
  ],
};
