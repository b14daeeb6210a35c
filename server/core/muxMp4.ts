export interface EncodedFrame {
  bytes: Buffer;
  isKey: boolean;
}

interface Film {
  width: number;
  height: number;
  framesPerSecond: number;
  /** The decoder's settings, as the encoder describes them. */
  settings: Buffer;
  frames: EncodedFrame[];
  /**
   * What is played one after another; without it all frames, once. A frame that is played often is
   * stored once.
   */
  runs?: Run[];
}

/** It has to begin with a key frame. */
export interface Run {
  first: number;
  length: number;
}

/** Puts H.264 frames into an MP4 file that can start playing before all of it has come. */
export function muxMp4(film: Film): Buffer {
  const type = box('ftyp', Buffer.from('isom\0\0\x02\0isomiso2avc1mp41', 'latin1'));
  // The index names places in the file, so its own length has to be known first.
  const start = type.length + describe(film, 0).length + 8;
  const data = box('mdat', ...film.frames.map(({ bytes }) => bytes));
  return Buffer.concat([type, describe(film, start), data]);
}

function describe(film: Film, start: number) {
  const { width, height, framesPerSecond: scale, settings, frames } = film;
  const { runs = [{ first: 0, length: frames.length }] } = film;
  const played = runs.flatMap(({ first, length }) => frames.slice(first, first + length));
  const duration = played.length;
  const size = u32(width << 16, height << 16);
  const keys = played.flatMap(({ isKey }, index) => (isKey ? [index + 1] : []));
  const places: number[] = [];
  let place = start;
  for (const { bytes } of frames) {
    places.push(place);
    place += bytes.length;
  }

  const picture = box(
    'avc1',
    Buffer.alloc(6),
    u16(1),
    Buffer.alloc(16),
    u16(width, height),
    u32(0x480000, 0x480000, 0),
    u16(1),
    Buffer.alloc(32),
    u16(0x18, 0xffff),
    box('avcC', settings),
  );
  const index = box(
    'stbl',
    box('stsd', u32(0, 1), picture),
    box('stts', u32(0, 1, duration, 1)),
    box('stss', u32(0, keys.length, ...keys)),
    box('stsc', u32(0, runs.length, ...runs.flatMap(({ length }, run) => [run + 1, length, 1]))),
    box('stsz', u32(0, 0, duration, ...played.map(({ bytes }) => bytes.length))),
    box('stco', u32(0, runs.length, ...runs.map(({ first }) => places[first]!))),
  );
  const media = box(
    'mdia',
    box('mdhd', u32(0, 0, 0, scale, duration), u16(0x55c4, 0)),
    box('hdlr', u32(0, 0), Buffer.from('vide'), Buffer.alloc(13)),
    box(
      'minf',
      box('vmhd', u32(1, 0, 0)),
      box('dinf', box('dref', u32(0, 1), box('url ', u32(1)))),
      index,
    ),
  );
  return box(
    'moov',
    box(
      'mvhd',
      u32(0, 0, 0, scale, duration, 0x10000, 0x1000000, 0, 0, ...UNTURNED),
      u32(...Array(6).fill(0), 2),
    ),
    box('trak', box('tkhd', u32(3, 0, 0, 1, 0, duration, 0, 0, 0, 0, ...UNTURNED), size), media),
  );
}

/** The matrix of a film that is shown as it is. */
const UNTURNED = [0x10000, 0, 0, 0, 0x10000, 0, 0, 0, 0x40000000];

function box(name: string, ...parts: Buffer[]): Buffer {
  const content = Buffer.concat(parts);
  return Buffer.concat([u32(content.length + 8), Buffer.from(name, 'latin1'), content]);
}

function u32(...values: number[]): Buffer {
  const bytes = Buffer.alloc(values.length * 4);
  values.forEach((value, index) => bytes.writeUInt32BE(value, index * 4));
  return bytes;
}

function u16(...values: number[]): Buffer {
  const bytes = Buffer.alloc(values.length * 2);
  values.forEach((value, index) => bytes.writeUInt16BE(value, index * 2));
  return bytes;
}
