/*
 * Draws a series of progress photos for each demo person and writes them as JPEG files to the
 * gallery's folder. One loop goes through the people and an inner one through the falling girths,
 * whose index also picks the wall colour and the file number. Each picture starts as SVG, is
 * rendered to PNG and is then compressed. Existing files of the same name are overwritten.
 */
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { figure, type Look } from './figure';
import { circle, colors, group, path as shape, rect, stroke } from './shapes';

/** Draws the demo people's progress photos: `npx tsx drawing/pictures/progressPhotos.ts` */

const folder = path.resolve(__dirname, '../../server/features/gallery/photos');

/** From the first photo to the latest. */
const girths = [0.78, 0.66, 0.52, 0.4, 0.27, 0.15];

/**
 * The key becomes the start of the file name. Girth is left out of the type because the loop
 * supplies it for each photo.
 */
const people: Record<string, Omit<Look, 'girth'>> = {
  anna: { gender: 'female', hair: '#6b3d26', top: colors.coral, shorts: '#3b2f63', groomed: true },
  marek: { gender: 'male', hair: '#3d2a20', top: colors.sky, shorts: colors.ink },
};

/** A bedroom with a wardrobe's mirror door; the light differs from month to month. */
function room(turn: number): string {
  // One wall colour for each girth; a seventh photo would need a seventh colour here.
  const wall = ['#e9e2d6', '#dfe6ea', '#ebe4da', '#e2e6df', '#e8e0e3', '#e6ebf2'][turn]!;
  return (
    rect(0, 0, 300, 400, 0, wall) +
    rect(0, 318, 300, 82, 0, '#c79f77') +
    stroke('M0 318H300', 3, '#fff') +
    [350, 376].map((y) => stroke(`M0 ${y}H300`, 1, '#b58c64')).join('') +
    rect(52, 30, 196, 316, 6, '#f6f4f0') +
    rect(60, 38, 180, 300, 3, '#dce7ee') +
    shape('M60 38H150L60 190z', '#ffffff', 'fill-opacity=".35"') +
    rect(60, 318, 180, 20, 0, '#bd9670') +
    // A plant beside the mirror.
    rect(262, 300, 26, 32, 4, '#c46a4a') +
    [-14, -5, 5, 14]
      .map((x) => stroke(`M275 300Q${275 + x} 268 ${275 + x * 1.6} 246`, 6, '#4f8f5f'))
      .join('') +
    `<ellipse cx="150" cy="341" rx="62" ry="7" fill="#000" fill-opacity=".16"/>` +
    circle(26, 96, 14, '#fff6d8')
  );
}

async function draw() {
  mkdirSync(folder, { recursive: true });
  for (const [name, look] of Object.entries(people)) {
    for (const [turn, girth] of girths.entries()) {
      const person = group('translate(150 62) scale(1.28)', figure({ ...look, girth }));
      // The room comes first so that the person stands in front of the mirror.
      const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 400">${room(turn)}${person}</svg>`;
      // The 300 × 400 drawing is scaled to 768 pixels wide, which makes it 1024 high.
      const picture = new Resvg(svg, { fitTo: { mode: 'width', value: 768 } }).render().asPng();
      // Files count from 1, so anna-1.jpg has girth 0.78 and anna-6.jpg 0.15.
      await sharp(picture)
        .jpeg({ quality: 82, mozjpeg: true })
        .toFile(path.join(folder, `${name}-${turn + 1}.jpg`));
    }
  }
}

draw().catch((error) => {
  console.error(error);
  process.exit(1);
});
