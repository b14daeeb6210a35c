import { randomBytes } from 'node:crypto';
import { errorCodes } from './errorCodes';
import { fail } from './fail';

/** Only what browsers can't run as a page. */
const DATA_ADDRESS = /^data:(image\/(?:jpe?g|png|webp|gif|heic));base64,([a-z0-9+/]+=*)$/i;

interface KeptFile {
  type: string;
  bytes: Uint8Array<ArrayBuffer>;
}

/** Pictures and films people send, each under an address of its own. */
export class Pictures {
  private readonly kept = new Map<string, KeptFile>();

  /** Takes a "data:" address and gives the one the picture has from now on. */
  add(dataAddress: string, serviceAddress: string): string {
    const [, type, base64] = DATA_ADDRESS.exec(dataAddress) ?? [];
    if (!type || !base64) return fail(errorCodes.invalidFields, 'Niepoprawny format zdjęcia.');
    const bytes = new Uint8Array(Buffer.from(base64, 'base64'));
    return new URL(this.keep({ type, bytes }), serviceAddress).href;
  }

  /** Gives the path of its address. */
  keep(file: KeptFile): string {
    const name = randomBytes(12).toString('hex');
    this.kept.set(name, file);
    return `/media/${name}`;
  }

  find(name: string): KeptFile | undefined {
    return this.kept.get(name);
  }
}
