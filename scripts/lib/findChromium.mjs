/*
 * Finds a browser for the journeys, and installs Chromium first where none is found, the user is
 * root and apt-get exists.
 */
import { chromiumPath, onPath } from './chromiumPath.mjs';
import { run } from './run.mjs';

/** Like `chromiumPath`, but installs a browser where it may. */
export async function findChromium() {
  if (!chromiumPath() && process.getuid?.() === 0 && onPath('apt-get')) {
    console.log('Installing Chromium…');
    await run('apt-get', ['update', '-qq']);
    await run('apt-get', ['install', '-y', '-qq', 'chromium'], {
      env: { DEBIAN_FRONTEND: 'noninteractive' },
    });
  }
  // The exit codes above are ignored: a failed installation shows here.
  const found = chromiumPath();
  if (!found) {
    throw new Error('No Chromium found. Install it, or name its program in the setting CHROMIUM.');
  }
  return found;
}
