import { muxMp4, type EncodedFrame, type Run } from '../../core/muxMp4';

const FRAMES_PER_SECOND = 15;

interface Part {
  /** An MP4 file of the exercise atlas. */
  clip: Buffer;
  /** How long it is repeated. */
  seconds: number;
}

/**
 * A long film of short clips. Each clip is stored once and played again and again, so half an hour is no
 * larger than a few minutes.
 */
export function joinClips(parts: Part[]): Buffer {
  const frames: EncodedFrame[] = [];
  const runs: Run[] = [];
  const firstFrames = new Map<Buffer, number>();
  let film: ReturnType<typeof readClip> | undefined;
  for (const { clip, seconds } of parts) {
    const read = readClip(clip);
    if (film && !read.settings.equals(film.settings)) {
      throw new Error('These clips were encoded in different ways.');
    }
    film = read;
    const first = firstFrames.get(clip) ?? frames.length;
    if (!firstFrames.has(clip)) frames.push(...read.frames);
    firstFrames.set(clip, first);
    for (let left = seconds * FRAMES_PER_SECOND; left > 0; left -= read.frames.length) {
      runs.push({ first, length: Math.min(left, read.frames.length) });
    }
  }
  if (!film) throw new Error('A film needs a clip.');
  return muxMp4({ ...film, framesPerSecond: FRAMES_PER_SECOND, frames, runs });
}

/** Reads what `muxMp4` writes: one track, whose frames lie one behind the other. */
function readClip(file: Buffer) {
  const index = open(file, 'moov', 'trak', 'mdia', 'minf', 'stbl');
  const picture = open(index, 'stsd').subarray(8 + 8);
  const sizes = open(index, 'stsz').subarray(12);
  const keys = new Set(numbers(open(index, 'stss').subarray(8)));
  let place = open(index, 'stco').readUInt32BE(8);
  const frames = numbers(sizes).map((size, frame) => {
    place += size;
    return { bytes: file.subarray(place - size, place), isKey: keys.has(frame + 1) };
  });
  return {
    width: picture.readUInt16BE(24),
    height: picture.readUInt16BE(26),
    settings: open(picture.subarray(78), 'avcC'),
    frames,
  };
}

const numbers = (list: Buffer) =>
  Array.from({ length: list.length / 4 }, (_, index) => list.readUInt32BE(index * 4));

/** The content of a box, of a box in it, and so on. */
function open(boxes: Buffer, ...path: string[]): Buffer {
  const [name, ...inner] = path;
  if (name === undefined) return boxes;
  for (let at = 0; at < boxes.length; at += boxes.readUInt32BE(at)) {
    if (boxes.toString('latin1', at + 4, at + 8) !== name) continue;
    return open(boxes.subarray(at + 8, at + boxes.readUInt32BE(at)), ...inner);
  }
  throw new Error(`The clip has no "${name}".`);
}
