/*
 * Builds small films box by box, hands them to the mocked camera and library, and checks what the
 * files hold after films has read them. Overwriting the place must change neither the film's
 * length nor its other parts, and a recording is cut only when it clearly exceeds its limit. The
 * last test calls forgettingPlace directly with a made-up reader, so that a huge film needs no
 * file.
 */
import { File, Paths } from 'expo-file-system';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { trim } from 'react-native-video-trim';
import { forgettingPlace } from './filmPlace';
import { films } from './films';

/** A part of a film: its length, its name, and what lies in it. */
function box(name: string, ...content: (string | Buffer)[]): Buffer {
  // Latin1 makes one byte of each letter, also of "©", which is how readHead reads names back.
  const inside = Buffer.concat(content.map((part) => Buffer.from(part as string, 'latin1')));
  const head = Buffer.alloc(8);
  // The length counts the eight bytes of the head too.
  head.writeUInt32BE(inside.length + 8);
  head.write(name, 4, 'latin1');
  return Buffer.concat([head, inside]);
}

const HOME = '+52.2297+021.0122/';
const type = box('ftyp', 'isom');
/**
 * The letters "loci" are mere content here: the search steps over mdat without looking inside, so
 * they must survive.
 */
const sound = box('mdat', 'loci, but only as it happens to be heard');
const header = box('mvhd', 'how long it is');

test.each([
  ['Android’s', box('udta', box('©xyz', `\0\x12\x15\xc7${HOME}`), box('©nam', 'Bieg'))],
  ['an older phone’s', box('udta', box('loci', '\0\0\0\0', HOME), Buffer.alloc(4))],
  ['an iPhone’s', box('meta', box('keys', 'location.ISO6709'), box('ilst', HOME))],
  ['a track’s', box('trak', box('tkhd'), box('udta', box('©xyz', HOME)))],
])('%s film forgets where it was shot, and nothing else', async (_, told) => {
  const film = Buffer.concat([type, sound, box('moov', header, told), box('free', 'room')]);
  const file = new File(Paths.cache, 'film.mp4');
  file.writeSync(new Uint8Array(film));
  const assets = [{ uri: file.uri, duration: 20_000, width: 1080, height: 1920 }];
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({ canceled: false, assets });
  expect(await films.choose()).toMatchObject({ uri: file.uri, duration: 20 });

  const kept = Buffer.from(file.bytesSync());
  expect(film.includes(HOME)).toBe(true);
  expect(kept.includes(HOME)).toBe(false);
  expect(kept).toHaveLength(film.length);
  for (const part of [type, sound, header]) expect(kept.includes(part)).toBe(true);
  // Only the first case holds this title, so the other films must lack it before and after.
  expect(kept.includes('Bieg')).toBe(film.includes('Bieg'));
});

// The cut begins a whole second past the limit: with 60, a film of 60.02 s is below 61 and stays,
// while one of 95 s is trimmed.
test.each([
  ['stopped by its limit stays', 60_020, 60.02, 0],
  ['from a camera that knew no limit keeps its beginning', 95_000, 60, 1],
])('a recording %s', async (_, milliseconds, duration, cuts) => {
  const file = new File(Paths.cache, 'recording.mp4');
  file.writeSync('as recorded');
  const assets = [{ uri: file.uri, duration: milliseconds, width: 1080, height: 1920 }];
  jest.mocked(launchCameraAsync).mockResolvedValueOnce({ canceled: false, assets });
  expect(await films.record(60)).toMatchObject({ uri: file.uri, duration });
  expect(trim).toHaveBeenCalledTimes(cuts);
  expect(file.textSync()).toBe(cuts ? '' : 'as recorded');
  expect(new File('file:///cache/shorter.mp4').exists).toBe(false);
});

test('a film of six gigabytes is not read for it, and one of another kind is left alone', async () => {
  // A length of 1 says that eight more bytes hold the real one: 1 * 2 ** 32 + 0x80000000, which is
  // `start` below.
  const long = Buffer.from([0, 0, 0, 1, 0x6d, 0x64, 0x61, 0x74, 0, 0, 0, 1, 0x80, 0, 0, 0]); // "mdat"
  const end = box('moov', box('udta', box('loci', HOME)));
  const start = 0x1_8000_0000;
  let read = 0;
  const changes = await forgettingPlace(start + end.length, (from, length) => {
    read += length;
    const piece = from < start ? long.subarray(from) : end.subarray(from - start);
    return piece.subarray(0, length);
  });
  // The heads of moov, udta and loci begin at 0, 8 and 16, so the name of loci lies at 20 and its
  // content at 24.
  expect(changes.map(({ at }) => at - start)).toEqual([20, 24]);
  expect(read).toBeLessThan(100);

  // Its first four bytes, taken as a length, reach far beyond the end, so the search stops at
  // once.
  const webm = Buffer.from('\x1a\x45\xdf\xa3 ... ©xyz', 'latin1');
  expect(await forgettingPlace(webm.length, (from) => webm.subarray(from))).toEqual([]);
});
