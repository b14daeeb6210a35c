/*
 * Draws a JPEG still and encodes an MP4 clip for each person and movement that snapshotFilms
 * lists, in a folder per person. One Chromium page does all the encoding, so the films are made
 * one after another. A failure ends the run with exit code 1, and the files written before it
 * stay.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import sharp from 'sharp';
import { drawClip, drawStill, FRAMES_PER_SECOND } from './drawMovement';
import { encodeFilm } from './encodeFilm';
import { movements } from './movements';
import { snapshotFilms } from './snapshotFilms';

const MEDIA = join(__dirname, '../../server/features/exercisesAtlas/media');

/**
 * Draws the atlas's pictures and films its clips: `npx tsx drawing/atlas/film.ts`, or only some:
 * `npx tsx drawing/atlas/film.ts deadlift lunge`
 */
async function film(names: string[]) {
  // Without CHROMIUM the path is undefined, and Playwright starts its own browser.
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const page = await browser.newPage();
  // tsx marks functions with a helper that the page doesn't have.
  await page.addInitScript('globalThis.__name = (made) => made');
  for (const { person, name } of snapshotFilms()) {
    // With no names given, everything is drawn.
    if (names.length && !names.includes(name)) continue;
    const movement = movements[name];
    if (!movement) throw new Error(`No movement is called "${name}"`);
    const folder = join(MEDIA, person);
    mkdirSync(folder, { recursive: true });
    const { width, height, pixels } = drawStill(movement, person);
    // Raw pixels carry no header, so sharp has to be told their size and their four channels.
    await sharp(pixels, { raw: { width, height, channels: 4 } })
      .jpeg({ quality: 80, mozjpeg: true })
      .toFile(join(folder, `${name}.jpg`));
    const clip = await encodeFilm(page, [...drawClip(movement, person)], FRAMES_PER_SECOND);
    writeFileSync(join(folder, `${name}.mp4`), clip);
    console.log(`${person}/${name}: ${(clip.length / 1000).toFixed(0)} kB`);
  }
  await browser.close();
}

film(process.argv.slice(2)).catch((error) => {
  console.error(error);
  process.exit(1);
});
