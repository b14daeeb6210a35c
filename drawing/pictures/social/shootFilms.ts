/**
 * Shoots the films of the demo's community: `npx tsx drawing/pictures/social/shootFilms.ts`, or
 * only some: `npx tsx drawing/pictures/social/shootFilms.ts bieg joga`
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { chromium } from '@playwright/test';
import sharp from 'sharp';
import { readPosts } from '../../../server/features/social/readPosts';
import { encodeFilm } from '../../atlas/encodeFilm';
import { drawActor } from './actors';
import { type Film, films } from './films';
import { lookOf } from './looks';
import type { Look } from './person';
import { places } from './places';
import { drawSvg, lightOf } from './render';
import { SPAN, VIEW } from './scenery';

/**
 * Resolved from this script's own place, so it doesn't matter where the command is run.
 */
const folder = path.resolve(__dirname, '../../../server/features/social/films');
const PIXELS = 480;
const FRAMES_PER_SECOND = 20;
const BITS_PER_SECOND = { still: 190_000, moving: 420_000 };

/** Every frame of a film. The layers of the landscape are drawn once and then pushed past. */
async function shoot(
  { place, hour = 'day', seconds, pace: speed = 0, person }: Film,
  author: Look,
  way: number,
) {
  // The whole landscape in pixels: 1440 / 720 * 480 = 960, twice the width of a frame.
  const width = Math.round((SPAN / VIEW) * PIXELS);
  const layers = places[place]!(hour).map(({ svg, pace }) => ({
    pace,
    picture: drawSvg(svg, `0 0 ${SPAN} ${VIEW}`, width),
  }));
  const light = lightOf(hour, PIXELS);
  // Frames are kept uncompressed until the film is encoded, 480 * 480 * 4 bytes or about 0.9 MB
  // each. Ten seconds are 200 frames, some 184 MB.
  const frames = [];
  for (let frame = 0; frame < seconds * FRAMES_PER_SECOND; frame++) {
    const time = frame / FRAMES_PER_SECOND;
    // The layers are cut at the same time, but `Promise.all` returns them in their own order, so
    // the furthest still comes first in the composite.
    const passed = await Promise.all(
      layers.map(async ({ pace, picture }) => {
        // Where the frame begins in the layer, from landscape units to pixels at 2/3. After 3
        // seconds at a speed of 60 from 430, a layer with pace 0.5 is at 610 * 0.5 * 2/3, rounded
        // to 203. It is whole because `extract` takes no fractions.
        const left = Math.round(((way + time * speed) * pace * PIXELS) / VIEW) % width;
        const part = (from: number, size: number) =>
          sharp(picture).extract({ left: from, top: 0, width: size, height: PIXELS }).toBuffer();
        // What is left before the layer's end; the rest comes from its start. At 700 that is 260
        // pixels, then another 220 from 0.
        const shown = Math.min(PIXELS, width - left);
        const parts = [{ input: await part(left, shown), left: 0, top: 0 }];
        if (shown < PIXELS) {
          parts.push({ input: await part(0, PIXELS - shown), left: shown, top: 0 });
        }
        return parts;
      }),
    );
    const actor = await drawActor(person, author, time, PIXELS);
    // Land first, then the person, and the light last so that it tints both. `raw` gives plain
    // RGBA, the four channels that the poster below is read with.
    const pixels = await sharp({
      create: { width: PIXELS, height: PIXELS, channels: 4, background: '#ffffff' },
    })
      .composite([...passed.flat(), { input: actor }, { input: light }])
      .raw()
      .toBuffer();
    frames.push({ width: PIXELS, height: PIXELS, pixels });
  }
  return frames;
}

/** Their names and whose they are. */
const filmsInPosts = () =>
  readPosts().flatMap(({ author, media = [] }) =>
    media
      .filter((name) => name.startsWith('film '))
      .map((name) => [name.slice('film '.length), author] as const),
  );

async function shootFilms(names: string[]) {
  mkdirSync(folder, { recursive: true });
  // Without `CHROMIUM` set, Playwright starts the browser it has installed itself.
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const page = await browser.newPage();
  // tsx marks functions with a helper that the page doesn't have.
  await page.addInitScript('globalThis.__name = (made) => made');
  // The posts decide what is shot, so a film that no post uses is passed over even if named.
  for (const [name, author] of filmsInPosts()) {
    if (names.length && !names.includes(name)) continue;
    // Splits off one digit at the end: `bieg-2` is the film `bieg`, number 2, and plain `joga` is
    // number 1. The number sets the start, 430 or 860 along the way, so the same film can show
    // another stretch of land.
    const [, kind = '', number = '1'] = /^(.*?)(?:-(\d))?$/.exec(name)!;
    const film = films[kind];
    if (!film) throw new Error(`Nothing shoots the film "${kind}"`);
    const frames = await shoot(film, lookOf(author), Number(number) * 430);
    const bitrate = film.pace ? BITS_PER_SECOND.moving : BITS_PER_SECOND.still;
    const bytes = await encodeFilm(page, frames, FRAMES_PER_SECOND, bitrate);
    writeFileSync(path.join(folder, `${name}.mp4`), bytes);
    const size = { width: PIXELS, height: PIXELS, channels: 4 } as const;
    // The first frame also becomes a still picture under the film's name.
    await sharp(frames[0]!.pixels, { raw: size })
      .webp({ quality: 74, effort: 6, smartSubsample: true })
      .toFile(path.join(folder, `${name}.webp`));
    console.log(`${name}: ${(bytes.length / 1000).toFixed(0)} kB`);
  }
  await browser.close();
}

// The first two arguments are node and the script; with none after them every film is shot. A
// failure ends with code 1, so that the caller notices.
shootFilms(process.argv.slice(2)).catch((error) => {
  console.error(error);
  process.exit(1);
});
