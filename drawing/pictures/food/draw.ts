/**
 * Draws the pictures that the food tables name, with nothing behind the food:
 *
 *   npx tsx drawing/pictures/food/draw.ts                       those that are missing
 *   npx tsx drawing/pictures/food/draw.ts strawberry "cup "     also those with such names again
 *   npx tsx drawing/pictures/food/draw.ts ""                    all
 */
import { existsSync, mkdirSync, readdirSync, rmSync } from 'node:fs';
import path from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { allFoods } from '../../../server/features/food/catalogue';
import { fileOf } from '../../../server/features/food/serveFoodPictures';
import { drawFood } from './foodPicture';

const folder = path.resolve(__dirname, '../../../server/features/food/pictures');
const width = 400;

async function draw(name: string, file: string) {
  const drawing = drawFood(name);
  const [x, y, size] = await frame(drawing);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${x} ${y} ${size} ${size * 0.75}">${drawing}</svg>`;
  const picture = new Resvg(svg, { fitTo: { mode: 'width', value: width } });
  await sharp(picture.render().asPng())
    .webp({ quality: 80, effort: 6, smartSubsample: true })
    .toFile(file);
}

/**
 * The part of the drawing to show, four wide and three high: all of it but faint shadows. Lists cut
 * a square from its middle, so nothing reaches further.
 */
async function frame(drawing: string): Promise<[x: number, y: number, width: number]> {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-150 -150 300 300">${drawing}</svg>`;
  const small = new Resvg(svg, { fitTo: { mode: 'width', value: 300 } }).render().asPng();
  const { info } = await sharp(small)
    .trim({ threshold: 110 })
    .toBuffer({ resolveWithObject: true });
  const left = -150 - (info.trimOffsetLeft ?? 0);
  const top = -150 - (info.trimOffsetTop ?? 0);
  const size = Math.max(info.width / 0.76, info.height / 0.75 / 0.84);
  return [left + info.width / 2 - size / 2, top + info.height / 2 - size * 0.375, size];
}

async function drawAll() {
  const again = process.argv.slice(2);
  mkdirSync(folder, { recursive: true });
  const files = new Map(
    allFoods.filter(({ picture }) => picture).map(({ picture }) => [fileOf(picture), picture]),
  );
  for (const file of readdirSync(folder)) if (!files.has(file)) rmSync(path.join(folder, file));
  for (const [name, picture] of files) {
    const file = path.join(folder, name);
    const wanted = again.some((part) => picture.includes(part));
    if (wanted || !existsSync(file)) await draw(picture, file);
  }
}

void drawAll();
