/**
 * Draws every picture of the app and writes the registry that names them.
 *
 *   npx tsx drawing/pictures/draw.ts            draws everything
 *   npx tsx drawing/pictures/draw.ts badges     draws the pictures of one folder again
 */
import path from 'node:path';

import { appIcons } from './appIcons';
import { groups } from './groups';
import { writeRegistry } from './registry';
import { appFolder, imageFolder, save } from './render';

const wanted = process.argv.slice(2);
const chosen = groups.filter(({ folder }) => wanted.length === 0 || wanted.includes(folder));

async function draw() {
  await Promise.all(
    chosen.flatMap(({ folder, pictures }) =>
      pictures.map((picture) => save(path.join(imageFolder, folder), picture)),
    ),
  );
  await Promise.all(appIcons.map((picture) => save(appFolder, picture)));
  await writeRegistry(groups);
}

void draw();
