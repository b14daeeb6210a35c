import { existsSync } from 'node:fs';
import { join } from 'node:path';

/** Where the journeys find the built app. */
export const webRoot = process.env.WEB_ROOT ?? 'dist';

export default function requireBuild(): void {
  if (existsSync(join(webRoot, 'index.html'))) return;
  console.error(`No built app in ${webRoot}/. Build it first: node scripts/build.mjs`);
  process.exit(1);
}
