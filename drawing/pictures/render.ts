/*
 * Turns the SVG fragment of a picture into an image file. `drawPixels` wraps the fragment in a
 * document and rasterises it, `render` packs the pixels in the picture's format and `save` writes
 * them under the name from `fileName`. Folders and file naming are exported, so that other scripts
 * find the same files. Loading the module already checks the fonts, so an import throws when one
 * is missing.
 */
import { accessSync } from 'node:fs';
import { mkdir, writeFile } from 'node:fs/promises';
import path from 'node:path';

import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';

import type { Picture } from './picture';

/**
 * Two levels above this folder, whatever the working directory is.
 */
const root = path.resolve(__dirname, '../..');

export const imageFolder = path.join(root, 'src/assets/images');
export const appFolder = path.join(root, 'src/assets/app');
export const registryFile = path.join(root, 'src/core/images.ts');

/**
 * These cuts are the weights 400, 600 and 900 that `text` in shapes.ts accepts; a further weight
 * needs its file here.
 */
const fontFiles = ['Regular', 'SemiBold', 'Black'].map((cut) =>
  path.join(root, `src/assets/fonts/SourceSansPro-${cut}.ttf`),
);
// Without its font a text would silently be left out of the pictures.
fontFiles.forEach((file) => accessSync(file));

/**
 * Only `jpeg` has an extension unlike its name: key `a` gives `a.jpg` with it, `a.webp` for `webp`
 * and `a.png` without a format.
 */
export const fileName = ({ key, format = 'png' }: Picture) =>
  `${key}.${format === 'jpeg' ? 'jpg' : format}`;

/** The drawing in its pixels. */
export function drawPixels({ svg, view, pixels }: Pick<Picture, 'svg' | 'view' | 'pixels'>) {
  const [width, height] = view;
  const document = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${svg}</svg>`;
  // Only the width is fixed and the height follows the view: 100 x 50 at 240 pixels gives 240 x
  // 120. System fonts stay off so that the result doesn't depend on the machine.
  return new Resvg(document, {
    fitTo: { mode: 'width', value: pixels },
    font: { fontFiles, loadSystemFonts: false, defaultFontFamily: 'Source Sans Pro' },
  }).render();
}

/** Draws the picture and packs it small enough to ship with the app. */
export async function render(picture: Picture) {
  // There is no default here: an undefined format falls through to PNG below, which matches the
  // default in `fileName`.
  const { format } = picture;
  const drawing = drawPixels(picture).asPng();

  if (format === 'webp') return sharp(drawing).webp({ quality: 82, effort: 6 }).toBuffer();
  // JPEG has no transparency, so the drawing is laid on white first; otherwise clear areas would
  // turn black. `palette` limits a PNG to 256 colours at most, which makes it much smaller.
  return format === 'jpeg'
    ? sharp(drawing).flatten({ background: '#fff' }).jpeg({ quality: 82, mozjpeg: true }).toBuffer()
    : sharp(drawing).png({ palette: true, quality: 90, effort: 8 }).toBuffer();
}

/**
 * Replaces a file of the same name. The picture is rendered before the file is opened, so a failed
 * drawing leaves the old one.
 */
export async function save(folder: string, picture: Picture) {
  await mkdir(folder, { recursive: true });
  await writeFile(path.join(folder, fileName(picture)), await render(picture));
}
