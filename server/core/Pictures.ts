import { randomBytes } from 'node:crypto';
import type { Account } from './Account';
import type { SignedInCall } from './Call';
import { errorCodes } from './errorCodes';
import { fail } from './fail';

/** Only what browsers can't run as a page. */
const DATA_ADDRESS = /^data:(image\/(?:jpe?g|png|webp|gif|heic));base64,([a-z0-9+/]+=*)$/i;

interface KeptFile {
  type: string;
  bytes: Uint8Array<ArrayBuffer>;
}

/**
 * Pictures and films people send, each under an address of its own. That works for whoever has it, as long
 * as the picture and its owner's account are there: a feature that drops or replaces one must `remove` it.
 */
export class Pictures {
  private readonly kept = new Map<string, KeptFile & { owner: Account }>();

  /** Takes a "data:" address and gives the one the picture has from now on. */
  add(dataAddress: string, { account, request }: SignedInCall): string {
    const [, type, base64] = DATA_ADDRESS.exec(dataAddress) ?? [];
    if (!type || !base64) return fail(errorCodes.invalidFields, 'Niepoprawny format zdjęcia.');
    const bytes = new Uint8Array(Buffer.from(base64, 'base64'));
    return new URL(this.keep({ type, bytes }, account), request.url).href;
  }

  /** Gives the path of its address. */
  keep(file: KeptFile, owner: Account): string {
    const name = randomBytes(12).toString('hex');
    this.kept.set(name, { ...file, owner });
    return `/media/${name}`;
  }

  /** Takes an address or a path. Those of pictures that come with the demo stay. */
  remove(address: string): void {
    this.kept.delete(address.slice(address.lastIndexOf('/') + 1));
  }

  find(name: string): KeptFile | undefined {
    const file = this.kept.get(name);
    return file?.owner.closed ? undefined : file;
  }
}
