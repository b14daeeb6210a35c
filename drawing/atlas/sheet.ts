/*
 * Draws a still of each chosen movement, lays the stills out in a grid and writes the grid as one
 * PNG. Each still and its caption become tiles with a left and top offset, and a single composite
 * call at the end puts them on a white sheet. A movement that fails to draw is reported and leaves
 * an empty cell, while a failure elsewhere ends the process with an error code.
 */
import sharp from 'sharp';
import { bodyIn } from './figure/body';
import { drawStill, PICTURE } from './drawMovement';
import { movements } from './movements';

/**
 * Puts pictures side by side to look them over:
 * `npx tsx drawing/atlas/sheet.ts out.png male deadlift lunge` (without names: all).
 */
async function drawSheet([file = '/tmp/atlas.png', person = 'male', ...names]: string[]) {
  const shown = names.length ? names : Object.keys(movements);
  // Fewer than five pictures give a narrower sheet instead of blank columns: three names make
  // three columns, seven make five columns and two rows.
  const columns = Math.min(5, shown.length);
  const { width, height } = PICTURE;
  const tiles = [];
  for (const [index, name] of shown.entries()) {
    // Cells fill row by row: with five columns, index 7 lands in column 2 of row 1, both counted
    // from 0.
    const left = (index % columns) * width;
    const top = Math.floor(index / columns) * height;
    try {
      const { pixels } = drawStill(movements[name]!, person as Parameters<typeof bodyIn>[1]);
      // Raw pixels carry no header, so sharp has to be told their size and that each takes four
      // bytes.
      const raw = { width, height, channels: 4 as const };
      tiles.push({ input: await sharp(pixels, { raw }).png().toBuffer(), left, top });
    } catch (error) {
      // Caught for each picture, so that one broken movement does not cost the whole sheet; its
      // caption is still added below and shows which cell is empty.
      console.error(`${name}: ${error instanceof Error ? error.message : error}`);
    }
    const label = `<svg width="${width}" height="20"><text x="6" y="15" font-size="13">${name}</text></svg>`;
    // Pushed after the picture, because tiles are composited in order and the caption has to lie
    // on top.
    tiles.push({ input: Buffer.from(label), left, top });
  }
  const rows = Math.ceil(shown.length / columns);
  await sharp({
    create: { width: columns * width, height: rows * height, channels: 4, background: '#fff' },
  })
    .composite(tiles)
    .png()
    .toFile(file);
}

drawSheet(process.argv.slice(2)).catch((error) => {
  console.error(error);
  process.exit(1);
});
