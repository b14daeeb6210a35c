import { execFileSync } from 'node:child_process';
import { run } from './run.mjs';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

function onPath(name) {
  try {
    return execFileSync('which', [name], {
      encoding: 'utf8',
      stdio: ['ignore', 'pipe', 'ignore'],
    }).trim();
  } catch {
    return undefined;
  }
}

const search = () => process.env.CHROMIUM || NAMES.map(onPath).find(Boolean);

/** The browser of the journeys: the setting CHROMIUM, else on PATH, else installed where root may. */
export async function findChromium() {
  const found = search();
  if (found) return found;
  if (process.getuid?.() === 0 && onPath('apt-get')) {
    console.log('Installing Chromium…');
    await run('apt-get', ['update', '-qq']);
    await run('apt-get', ['install', '-y', '-qq', 'chromium'], {
      env: { DEBIAN_FRONTEND: 'noninteractive' },
    });
  }
  const installed = search();
  if (!installed) {
    throw new Error('No Chromium found. Install it, or name its program in the setting CHROMIUM.');
  }
  return installed;
}
