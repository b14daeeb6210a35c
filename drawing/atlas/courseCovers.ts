/*
 * Renders a WebP cover for each course, the monthly one included, named after its id. `drawPose`
 * gives the figure and its shadow as raw RGBA pixels, and sharp lays them on a plain wall of the
 * same size.
 */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { courses, monthlyCourse } from '../../server/features/movara/courses';
import { drawPose } from './drawMovement';
import { movements } from './movements';

const COVERS = join(__dirname, '../../server/features/movara/covers');
const SIZE = { width: 780, height: 438 };

/** The wall behind the figure. */
const TINTS = ['#ffd8b8', '#cfe8ff', '#d6f2d8', '#e6dcff', '#ffd9e0', '#fff0b8'];

/** Draws the video courses' covers: `npx tsx drawing/atlas/courseCovers.ts` */
async function draw() {
  mkdirSync(COVERS, { recursive: true });
  for (const { id, cover, person } of [...courses, monthlyCourse]) {
    const movement = movements[cover];
    if (!movement) throw new Error(`No movement is called "${cover}"`);
    const { pixels } = drawPose(movement, person, SIZE);
    // Ids beyond the list start over: with six tints, id 8 gets the one at index 2. The size must
    // be the figure's, as raw pixels carry none.
    const wall = { ...SIZE, channels: 3, background: TINTS[id % TINTS.length]! } as const;
    await sharp({ create: wall })
      .composite([{ input: Buffer.from(pixels), raw: { ...SIZE, channels: 4 } }])
      .webp({ quality: 80 })
      .toFile(join(COVERS, `${id}.webp`));
  }
}

draw().catch((error) => {
  console.error(error);
  process.exit(1);
});
