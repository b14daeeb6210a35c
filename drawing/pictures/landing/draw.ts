/**
 * Draws the pictures of the landing where plans are sold, or those of the given names:
 *
 *   npx tsx drawing/pictures/landing/draw.ts s1 s14
 */
import path from 'node:path';
import { save } from '../render';
import { answers } from './answers';
import { customers } from './customers';
import { WIDTH } from './layout';
import { opening } from './opening';
import { training } from './training';

const folder = path.resolve(__dirname, '../../../server/features/orders/landing');
const sections = { ...opening, ...customers, ...training, ...answers };

async function draw() {
  const wanted = process.argv.slice(2);
  for (const [key, { height, svg }] of Object.entries(sections)) {
    if (wanted.length > 0 && !wanted.includes(key)) continue;
    await save(folder, { key, view: [WIDTH, height], pixels: 1080, format: 'jpeg', svg });
  }
}

void draw();
