import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { makeSnapshot } from './makeSnapshot';

/** After a change in content/atlas: `npx tsx drawing/atlas/writeSnapshot.ts` */
writeFileSync(
  join(__dirname, '../../src/features/exercisesAtlas/exercises.json'),
  `${JSON.stringify(makeSnapshot(), null, 2)}\n`,
);
