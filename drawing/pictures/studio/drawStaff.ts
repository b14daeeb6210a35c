/** Draws the faces of the demo studio's staff: `npx tsx drawing/pictures/studio/drawStaff.ts` */
import path from 'node:path';
import { figure, type Look } from '../figure';
import { save } from '../render';
import { group, rect } from '../shapes';

/**
 * Resolved from the script's own place, whatever the working directory.
 */
const folder = path.resolve(__dirname, '../../../server/features/studio/faces');

/** By their ids; all wear the studio's blue. */
const looks: Record<number, Look> = {
  1: { gender: 'female', hair: '#3d2a20', groomed: true },
  2: { gender: 'male', hair: '#7a4a2b', groomed: true, skin: 'rosy' },
  3: { gender: 'female', hair: '#b98a5a', skin: 'rosy' },
  4: { gender: 'male', hair: '#1f1a1c', skin: 'tan' },
  5: { gender: 'female', hair: '#a3532a' },
};

async function draw() {
  // Faces are saved one after another, with the id as key. A look is spread after the shared blue
  // top and `flat`, so it can override either. The background fills the whole 100 by 100 view,
  // which leaves no transparent edge.
  for (const [id, look] of Object.entries(looks)) {
    await save(folder, {
      key: id,
      view: [100, 100],
      pixels: 240,
      format: 'webp',
      svg:
        rect(0, 0, 100, 100, 0, '#dbe9fb') +
        group('translate(50 24) scale(1.55)', figure({ top: '#0057ba', flat: true, ...look })),
    });
  }
}

void draw();
