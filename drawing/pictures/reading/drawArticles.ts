/**
 * Draws the pictures that the articles name: those that are missing, or those of the given ids again.
 *
 *   npx tsx drawing/pictures/reading/drawArticles.ts 501 522
 */
import { existsSync } from 'node:fs';
import path from 'node:path';
import type { Article } from '../../../server/features/articles/Article';
import { allArticles } from '../../../server/features/articles/readArticles';
import { fileName, save } from '../render';
import { circle, colors, rect } from '../shapes';
import { thing } from '../thing';
import { ground } from './ground';

const folder = path.resolve(__dirname, '../../../server/features/articles/pictures');

/** By category, as on the tiles that lead to the articles. */
const tones: Record<number, string> = {
  1: colors.mint,
  2: colors.coral,
  3: colors.sky,
  4: colors.violet,
  5: colors.sun,
  6: colors.teal,
  9: '#ff9ec0',
  10: '#7f9cf5',
  30: '#8bcf5a',
};

/** Where the things stand and how large they are, the main one first, by how many there are. */
const places = [
  [[200, 150, 230]],
  [
    [152, 146, 216],
    [302, 190, 144],
  ],
  [
    [200, 142, 208],
    [72, 196, 132],
    [328, 194, 132],
  ],
] as const;

function scene({ id, category, picture }: Article): string {
  const names = picture.split(', ');
  const standing = places[names.length - 1];
  if (!standing) throw new Error(`Article ${id}: there is room for three things`);
  const tone = tones[category] ?? colors.sky;
  const isLeft = id % 2 === 0;
  return (
    ground(400, 300, tone) +
    circle(isLeft ? 130 : 270, 130, 128, '#fff', 'opacity=".3"') +
    circle(isLeft ? 350 : 46, 46, 34, '#fff', 'opacity=".2"') +
    rect(0, 226, 400, 74, 0, '#fff', 'opacity=".22"') +
    names
      .map((name, index) => ({ name, place: standing[index]! }))
      .reverse() // the main one stands in front
      .map(({ name, place: [x, y, size] }) => thing(name, x, y, size))
      .join('')
  );
}

async function draw() {
  const again = process.argv.slice(2).map(Number);
  for (const article of allArticles()) {
    const picture = {
      key: String(article.id),
      view: [400, 300] as const,
      pixels: 800,
      format: 'webp' as const,
    };
    const isThere = existsSync(path.join(folder, fileName({ ...picture, svg: '' })));
    if (isThere && !again.includes(article.id)) continue;
    await save(folder, { ...picture, svg: scene(article) });
  }
}

void draw();
