import { brandTile } from '../brand';
import type { PictureGroup } from '../picture';
import { circle, colors, path, rect, stroke, text } from '../shapes';

const heart = 'M32 56C14 43 6 33 6 22A14 14 0 0 1 32 15a14 14 0 0 1 26 7c0 11-8 21-26 34z';

/** Plain signs of our own for the services that the app works with. */
export const serviceLogos: PictureGroup = {
  folder: 'serviceLogos',
  pictures: [
    { key: 'squareLogo', view: [64, 64], pixels: 240, svg: brandTile(colors.brand) },
    {
      key: 'payu',
      view: [152, 56],
      pixels: 300,
      svg:
        rect(2, 10, 50, 36, 7, '#fff') +
        rect(2, 18, 50, 8, 0, colors.ink) +
        rect(9, 33, 16, 5, 2.5, colors.mint) +
        text('PayU', 60, 42, 38, { anchor: 'start', color: '#fff' }),
    },
    {
      key: 'googleFit',
      view: [64, 64],
      pixels: 240,
      svg: path(heart, colors.coral) + stroke('M14 31h11l5-10 7 18 5-8h8', 4.5, '#fff'),
    },
    {
      key: 'appleHealth',
      view: [64, 64],
      pixels: 240,
      svg:
        rect(0, 0, 64, 64, 15, colors.mint) +
        circle(32, 32, 20, '#fff') +
        stroke('M32 22v20M22 32h20', 7, colors.mint),
    },
  ],
};
