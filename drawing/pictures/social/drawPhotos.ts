/**
 * Draws the photos in the posts of the demo's community:
 * `npx tsx drawing/pictures/social/drawPhotos.ts`, or only some:
 * `npx tsx drawing/pictures/social/drawPhotos.ts owsianka szczyt-2`
 */
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import sharp from 'sharp';
import { readPosts } from '../../../server/features/social/readPosts';
import { recipeDishes } from '../food/recipeDishes';
import { drawActor } from './actors';
import { lookOf } from './looks';
import type { Look } from './person';
import { dishes, layouts, type Shot, shots } from './photos';
import { places } from './places';
import { drawSvg, lightOf, sceneAt } from './render';
import { VIEW } from './scenery';
import { draw, layOut, serve } from './table';

const folder = path.resolve(__dirname, '../../../server/features/social/photos');
const PIXELS = 640;

/** "szczyt-2" is another photo of the same kind: elsewhere, by its own author, seen the other way. */
async function drawPhoto(name: string, author: Look): Promise<Buffer> {
  // Only a hyphen with a single digit at the end is a number: `szczyt-2` gives `szczyt` and 2,
  // while `bieg-las-rano` stays whole and counts as 1.
  const [, kind = '', number = '1'] = /^(.*?)(?:-(\d))?$/.exec(name)!;
  const other = Number(number) - 1;
  const shot = shots[kind];
  const picture = shot
    ? await take(shot, author, other)
    : drawSvg(onTable(kind, other), '0 0 480 480', PIXELS);
  // A falling curve must not rise.
  const isFlopped = other % 2 === 1 && !layouts[kind];
  // Every second photo of a kind is mirrored, except the layouts.
  return isFlopped ? sharp(picture).flop().toBuffer() : picture;
}

function onTable(kind: string, other: number): string {
  const layout = layouts[kind];
  // Each further photo moves on by three tables: a layout on table 1 asks for table 4 in its `-2`.
  if (layout) return layOut(layout[0] + other * 3, layout[1]);
  if (!dishes[kind]) throw new Error(`Nothing draws the photo "${kind}"`);
  // A number picks a recipe, whose function is called for the dish; a string is passed on as it
  // is. The two things beside it stand in the upper corners of the 480 wide picture, tilted
  // towards different sides.
  const [dish, table, left, right] = dishes[kind];
  return serve(typeof dish === 'number' ? recipeDishes[dish]!() : dish, table + other * 3, [
    [left, 66, 70, 1.1, -14],
    [right, 414, 64, 1.05, 12],
  ]);
}

async function take(
  { place, hour = 'day', way = 0, people = [], things = [] }: Shot,
  author: Look,
  other: number,
): Promise<Buffer> {
  // A still is second 0, so `moment` alone decides the pose. The results keep the order of
  // `people`, and whoever is listed later covers those before.
  const drawn = await Promise.all(people.map((actor) => drawActor(actor, author, 0, PIXELS)));
  if (things.length) drawn.push(drawSvg(draw(things), `0 0 ${VIEW} ${VIEW}`, PIXELS));
  // Each further photo is taken 430 further along the way: `bieg-las-rano` is at 900, its `-2` at
  // 1330. The light comes last, so that it falls on people and things as well as on the scene.
  return sharp(sceneAt(places[place]!(hour), way + other * 430, PIXELS))
    .composite([...drawn, lightOf(hour, PIXELS)].map((input) => ({ input })))
    .png()
    .toBuffer();
}

async function drawPhotos(names: string[]) {
  mkdirSync(folder, { recursive: true });
  // Whoever sends a film of their own gets this still with it.
  const photos = new Map([['film', 'aniak']]);
  for (const { author, media = [] } of readPosts()) {
    // Media starting with `film ` are no photos. The map holds a name once, so a photo used in
    // several posts gets the author of the last one.
    for (const name of media) if (!name.startsWith('film ')) photos.set(name, author);
  }
  for (const [name, author] of photos) {
    // Names given on the command line only select; one that no post uses is ignored.
    if (names.length && !names.includes(name)) continue;
    await sharp(await drawPhoto(name, lookOf(author)))
      .webp({ quality: 74, effort: 6, smartSubsample: true })
      .toFile(path.join(folder, `${name}.webp`));
  }
}

// Photos are written one after another, so those finished before a failure remain. The exit code
// tells the caller about it.
drawPhotos(process.argv.slice(2)).catch((error) => {
  console.error(error);
  process.exit(1);
});
