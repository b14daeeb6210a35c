/**
 * Makes the app's short sounds: `node scripts/sounds.mjs`. Needs the MP3 encoder `lame`.
 * A tone with its octave above comes through a gym's music, and soft edges keep it from clicking.
 */
import { execFileSync } from 'node:child_process';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const folder = join(dirname(fileURLToPath(import.meta.url)), '../src/assets/sounds');
const SAMPLE_RATE = 32_000;
const EDGE_S = 0.008;

/** Each sound is a row of tones; one without a pitch is a pause. */
const sounds = {
  beep: [{ pitch: 880, seconds: 0.16 }],
  dbeep: [{ pitch: 1175, seconds: 0.15 }, { seconds: 0.09 }, { pitch: 1175, seconds: 0.24 }],
};

function samplesOf({ pitch, seconds }) {
  return Array.from({ length: seconds * SAMPLE_RATE }, (_, index) => {
    if (!pitch) return 0;
    const time = index / SAMPLE_RATE;
    const edge = Math.min(1, time / EDGE_S, (seconds - time) / EDGE_S);
    const turn = 2 * Math.PI * pitch * time;
    return edge * (0.6 * Math.sin(turn) + 0.25 * Math.sin(2 * turn));
  });
}

for (const [name, tones] of Object.entries(sounds)) {
  const wave = Int16Array.from(tones.flatMap(samplesOf), (sample) => sample * 0x7fff);
  const raw = ['-r', '-s', String(SAMPLE_RATE / 1000), '--bitwidth', '16', '-m', 'm'];
  const file = join(folder, `${name}.mp3`);
  execFileSync('lame', ['--quiet', ...raw, '-b', '64', '-', file], {
    input: wave,
    stdio: ['pipe', 'inherit', 'ignore'], // it warns of the raw samples it was asked to take
  });
}
