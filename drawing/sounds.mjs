/**
 * Makes the app's short sounds: `node drawing/sounds.mjs`. A tone with its octave above comes through a
 * gym's music, and soft edges keep it from clicking. They are WAV files: iPhones play no MP3 for a
 * notification, and Android takes one file per name.
 */
import { Buffer } from 'node:buffer';
import { writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const folder = join(dirname(fileURLToPath(import.meta.url)), '../src/assets/sounds');
const SAMPLE_RATE = 16_000;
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

/** One channel of 16 bits, behind the header that names them. */
function toWav(samples) {
  const data = Buffer.from(Int16Array.from(samples, (sample) => sample * 0x7fff).buffer);
  const header = Buffer.alloc(44);
  header.write('RIFF', 0);
  header.writeUInt32LE(36 + data.length, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16); // the length of what describes the samples
  header.writeUInt16LE(1, 20); // they are not compressed
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(SAMPLE_RATE, 24);
  header.writeUInt32LE(SAMPLE_RATE * 2, 28);
  header.writeUInt16LE(2, 32);
  header.writeUInt16LE(16, 34);
  header.write('data', 36);
  header.writeUInt32LE(data.length, 40);
  return Buffer.concat([header, data]);
}

for (const [name, tones] of Object.entries(sounds)) {
  writeFileSync(join(folder, `${name}.wav`), toWav(tones.flatMap(samplesOf)));
}
