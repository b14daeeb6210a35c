import { execFileSync } from 'node:child_process';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

export function onPath(name) {
  try {
    const found = execFileSync('which', [name], { stdio: ['ignore', 'pipe', 'ignore'] });
    return found.toString().trim();
  } catch {
    return undefined;
  }
}

/** The browser of the journeys: the setting CHROMIUM, else the first one on PATH. */
export const chromiumPath = () => process.env.CHROMIUM || NAMES.map(onPath).find(Boolean);
