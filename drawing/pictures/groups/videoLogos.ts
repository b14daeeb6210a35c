import type { PictureGroup } from '../picture';
import { circle, colors, group, path, text } from '../shapes';

/** The mark of the video training: a play sign in a turning ring. */
const playMark = (ring: string, play: string) =>
  circle(
    32,
    32,
    24,
    'none',
    `stroke="${ring}" stroke-width="9" stroke-dasharray="118 33" stroke-linecap="round" transform="rotate(-20 32 32)"`,
  ) + path('M26 21.5q0-3 2.7-1.6l16 9.3q2.5 1.5 0 3l-16 9.3q-2.7 1.5-2.7-1.6z', play);

const wordmark = (ring: string, play: string, name: string) =>
  playMark(ring, play) + text('MOVARA', 72, 47, 44, { anchor: 'start', color: name, spacing: 1 });

export const videoLogos: PictureGroup = {
  folder: 'videoLogos',
  pictures: [
    {
      key: 'movaraLogo',
      view: [246, 64],
      pixels: 420,
      svg: wordmark(colors.brand, colors.coral, colors.ink),
    },
    {
      key: 'movaraLogoWhite',
      view: [246, 64],
      pixels: 420,
      svg: wordmark('#fff', colors.coral, '#fff'),
    },
    {
      key: 'movaraLogoBasic',
      view: [64, 64],
      pixels: 192,
      svg:
        circle(32, 32, 32, colors.brand) +
        group('translate(7 7) scale(.78)', playMark('#fff', colors.sun)),
    },
  ],
};
