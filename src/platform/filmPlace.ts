/** The parts ("boxes") of a film that tell where it was shot; an iPhone tells it in "meta". */
const PLACES = ['loci', '©xyz', 'meta'];
/** Boxes in which those may lie. */
const AROUND = ['moov', 'trak', 'udta'];

/** The name of a box that every player passes over. */
const FREE = Uint8Array.from('free', (letter) => letter.charCodeAt(0));

type Read = (from: number, length: number) => Uint8Array | Promise<Uint8Array>;

/** Bytes of a file that others are to take the place of, from `at` on. */
export type Overwriting = { at: number; bytes: Uint8Array<ArrayBuffer> };

/**
 * What makes a film of `size` bytes forget its place: the boxes that tell it become free room of the same
 * length. Only the heads of boxes are read, however long the film is. A file of another kind, such as
 * WebM, has no boxes and stays as it is.
 */
export async function forgettingPlace(size: number, read: Read): Promise<Overwriting[]> {
  const changes: Overwriting[] = [];
  const search = async (from: number, end: number): Promise<void> => {
    let start = from;
    while (start + 8 <= end) {
      const { name, headLength, length } = readHead(await read(start, 16), end - start);
      if (length < headLength || start + length > end) return;
      if (PLACES.includes(name)) {
        const emptied = new Uint8Array(length - headLength);
        changes.push({ at: start + 4, bytes: FREE }, { at: start + headLength, bytes: emptied });
      } else if (AROUND.includes(name)) {
        await search(start + headLength, start + length);
      }
      start += length;
    }
  };
  await search(0, size);
  return changes;
}

/** A box begins with its length and its name; `rest` is what is left of what it lies in. */
function readHead(bytes: Uint8Array, rest: number) {
  const head = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  const name = String.fromCharCode(...bytes.subarray(4, 8));
  const short = head.getUint32(0);
  // 1: too long for four bytes, so eight more follow; 0: all that is left.
  if (short === 1 && rest >= 16) {
    const length = head.getUint32(8) * 2 ** 32 + head.getUint32(12);
    return { name, headLength: 16, length };
  }
  return { name, headLength: 8, length: short || rest };
}
