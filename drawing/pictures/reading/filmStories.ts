/**
 * Films the customers' stories of the app's table of clips, all or those of the given ids:
 *
 *   npx tsx drawing/pictures/reading/filmStories.ts 1 30
 *
 * Each shows how somebody changes over the months, and then what they say about it.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { chromium } from '@playwright/test';
import sharp from 'sharp';
import { joinClips } from '../../../server/features/movara/joinClips';
import { clips, type MotivationClip } from '../../../src/features/motivations/clips/clips';
import { encodeFilm } from '../../atlas/encodeFilm';
import { figure } from '../figure';
import { people, walls } from '../groups/motivationClips';
import { drawPixels } from '../render';
import { circle, colors, group, rect, text } from '../shapes';
import { breakLines } from './breakLines';

const folder = path.resolve(__dirname, '../../../server/features/motivations/films');

const FRAMES_PER_SECOND = 15;
const view = [640, 360] as const;

/** Seconds: the story so far, the change, and what they say. */
const [BEFORE, CHANGE, AFTER] = [2, 4, 7];

const PAPER = 'opacity=".92"';

const lines = (
  words: string,
  most: number,
  top: number,
  size: number,
  color: string = colors.ink,
) =>
  breakLines(words, most)
    .map((line, index) =>
      text(line, 330, top + index * size * 1.3, size, { color, anchor: 'start', weight: 600 }),
    )
    .join('');

/** `done` goes from 0, before, to 1, when all is reached. */
function frame({ id, name, progress, period = '', quote }: MotivationClip, done: number): string {
  const who = people[id]!;
  const isThere = done === 1;
  const wall = walls[id % walls.length]!;
  const bodies = who.map((person, index) => {
    const x = 150 + (index - (who.length - 1) / 2) * 118;
    const look = {
      ...person,
      girth: 1 - done,
      top: done < 0.5 ? '#8b97aa' : person.top,
      cheering: isThere && who.length === 1,
    };
    return group(`translate(${x} 44) scale(1.36)`, figure(look));
  });
  const months = /\d+/.exec(period)?.[0];
  const month = months && Math.max(1, Math.round(Number(months) * done));
  return (
    rect(0, 0, 640, 360, 0, '#c3cedd') +
    rect(0, 0, 640, 360, 0, wall, `opacity="${done}"`) +
    circle(150, 165, 130, '#fff', 'opacity=".4"') +
    rect(0, 318, 640, 42, 0, '#12203a', 'opacity=".14"') +
    bodies.join('') +
    rect(306, 36, 310, 262, 18, '#fff', PAPER) +
    text(name, 330, 82, 32, { anchor: 'start' }) +
    (isThere
      ? lines(`${progress} ${period}`.trim(), 30, 114, 20, colors.brand) +
        lines(quote, 42, 150, 15.5)
      : lines(month ? `Miesiąc ${month}` : 'Krok po kroku', 30, 130, 26, colors.brand) +
        rect(330, 160, 262, 12, 6, colors.mist) +
        rect(330, 160, 12 + 250 * done, 12, 6, colors.brand))
  );
}

/** Slow at both ends. */
const ease = (share: number) => share * share * (3 - 2 * share);

async function film(wanted: number[]) {
  mkdirSync(folder, { recursive: true });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const page = await browser.newPage();
  // tsx marks functions with a helper that the page doesn't have.
  await page.addInitScript('globalThis.__name = (made) => made');
  for (const clip of clips) {
    if (wanted.length && !wanted.includes(clip.id)) continue;
    const draw = (done: number) => {
      const { width, height, pixels } = drawPixels({ svg: frame(clip, done), view, pixels: 640 });
      return { width, height, pixels };
    };
    const encode = (shares: number[], bitrate: number, times = 1) =>
      encodeFilm(
        page,
        shares.flatMap((share) => Array(times).fill(draw(share))),
        FRAMES_PER_SECOND,
        bitrate,
      );
    // Each step is seen twice: drawing them takes the longest.
    const steps = (CHANGE * FRAMES_PER_SECOND) / 2;
    const change = Array.from({ length: steps }, (_, step) => ease(step / steps));
    // A picture that stands still is stored once, and sharply.
    const encoded = joinClips([
      { clip: await encode([0], 4_000_000), seconds: BEFORE },
      { clip: await encode(change, 200_000, 2), seconds: CHANGE },
      { clip: await encode([1], 4_000_000), seconds: AFTER },
    ]);

    const file = path.join(folder, path.basename(clip.video_url));
    writeFileSync(file, encoded);
    const { width, height, pixels } = draw(1);
    await sharp(pixels, { raw: { width, height, channels: 4 } })
      .jpeg({ quality: 80, mozjpeg: true })
      .toFile(`${file}.jpg`);
    console.log(`${path.basename(file)}: ${(encoded.length / 1000).toFixed(0)} kB`);
  }
  await browser.close();
}

film(process.argv.slice(2).map(Number)).catch((error) => {
  console.error(error);
  process.exit(1);
});
