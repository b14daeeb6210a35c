/**
 * Puts the pictures of each folder side by side on a white and on a dark background, to look at:
 *
 *   npx tsx drawing/pictures/sheet.ts /tmp/sheets [folder...]
 */
import { mkdir } from 'node:fs/promises';
import path from 'node:path';

import sharp from 'sharp';

import { groups } from './groups';
import type { PictureGroup } from './picture';
import { fileName, imageFolder } from './render';

/**
 * The first argument is the folder to write to, the others are names of picture folders; with none
 * of them every group gets a sheet.
 */
const [target = '/tmp/sheets', ...wanted] = process.argv.slice(2);
const sheetWidth = 1500;
const gap = 12;

async function drawSheet({ folder, pictures }: PictureGroup) {
  const largest = Math.max(...pictures.map(({ pixels }) => pixels));
  // Shares the width among the pictures, but keeps a cell between 96 and 320 and no larger than
  // the largest picture. Ten large pictures get 150 each; forty would get 37 and are raised to 96.
  const cell = Math.min(largest, 320, Math.max(96, Math.floor(sheetWidth / pictures.length)));
  // The gap counts here, so ten cells of 150 no longer fit in one row: 1500 / 162 gives nine
  // columns, and with two rows `half` is 324.
  const columns = Math.min(pictures.length, Math.floor(sheetWidth / (cell + gap)));
  const half = Math.ceil(pictures.length / columns) * (cell + gap);

  // Reads the saved files instead of drawing anew, so the pictures must have been drawn before; a
  // missing file fails the sheet.
  const tiles = await Promise.all(
    pictures.map((picture) =>
      sharp(path.join(imageFolder, folder, fileName(picture)))
        .resize(cell, cell, { fit: 'contain', background: '#0000' })
        .png()
        .toBuffer(),
    ),
  );
  // With nine columns, the tenth tile starts the second row at left 0, top 162.
  const placed = tiles.map((input, index) => ({
    input,
    left: (index % columns) * (cell + gap),
    top: Math.floor(index / columns) * (cell + gap),
  }));
  const width = columns * (cell + gap);
  const dark = await sharp({ create: { width, height: half, channels: 4, background: '#17171b' } })
    .png()
    .toBuffer();
  // Layers are laid in the order of the list, so the dark half has to come before the tiles that
  // stand on it. The second set of tiles is the first one moved down by `half`.
  await sharp({ create: { width, height: 2 * half, channels: 4, background: '#fff' } })
    .composite([
      { input: dark, left: 0, top: half },
      ...placed,
      ...placed.map((tile) => ({ ...tile, top: tile.top + half })),
    ])
    .png()
    .toFile(path.join(target, `${folder}.png`));
}

async function drawSheets() {
  await mkdir(target, { recursive: true });
  // A name that matches no group is passed over without an error.
  const chosen = groups.filter(({ folder }) => wanted.length === 0 || wanted.includes(folder));
  await Promise.all(chosen.map(drawSheet));
}

void drawSheets();
