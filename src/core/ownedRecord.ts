import { tryQuietly } from '@/core/loading/useQuietTries';
import { keyValueStore } from '@/platform/keyValueStore';

/**
 * A record that one account keeps on this device, such as an unfinished workout. While somebody else
 * uses the phone it waits aside, and its owner finds it again. `none` is stored where there is none.
 *
 * An earlier version may have kept it otherwise: `whole` makes it as screens may take it, or null where
 * it makes no sense.
 */
export function ownedRecord<Value extends { userEmail?: string }>(
  key: string,
  whole: (kept: Partial<Value>) => Value | null,
  none = '',
) {
  const asideKey = (email: string) => `${key}/${email}`;

  /** One after another, so that an earlier autosave can't overtake the emptying. */
  let lastWork: Promise<unknown> = Promise.resolve();
  function inOrder<Result>(work: () => Promise<Result>): Promise<Result> {
    const mine = lastWork.then(work, work);
    lastWork = mine;
    return mine;
  }

  let saves = 0;

  /** A full phone can't even empty it: without another try a finished workout would be offered again. */
  function emptyLater(write: () => Promise<void>): void {
    const save = saves;
    const stop = tryQuietly(() => (save === saves ? write().then(stop, () => undefined) : stop()));
  }

  const parse = (text: string | null): Value | null => {
    try {
      const value = text ? (JSON.parse(text) as Partial<Value> | null) : null;
      return value && whole(value);
    } catch {
      return null;
    }
  };

  async function setAsideForeign(email: string): Promise<void> {
    const text = await keyValueStore.getText(key);
    const owner = parse(text)?.userEmail;
    if (!text || !owner || owner === email) return;
    await keyValueStore.setText(asideKey(owner), text);
    await keyValueStore.setText(key, none);
  }

  return {
    /** Null: there is none any more. */
    save(record: Value | null, email: string): Promise<void> {
      const text = record ? JSON.stringify(record) : none; // as it is now, not when its turn comes
      const write = () =>
        inOrder(async () => {
          await setAsideForeign(email);
          await keyValueStore.setText(key, text);
        });
      saves += 1;
      const written = write();
      if (!record) written.catch(() => emptyLater(write));
      return written;
    },

    load: (email: string): Promise<Value | null> =>
      inOrder(async () => {
        await setAsideForeign(email);
        const mine = parse(await keyValueStore.getText(key));
        if (mine) return mine;
        const aside = await keyValueStore.getText(asideKey(email));
        if (!aside) return null;
        await keyValueStore.setText(key, aside);
        await keyValueStore.remove(asideKey(email));
        return parse(aside);
      }),

    /** The account is closed. */
    forget: (email: string): Promise<void> =>
      inOrder(async () => {
        await setAsideForeign(email);
        await keyValueStore.setText(key, none);
        await keyValueStore.remove(asideKey(email));
      }),
  };
}
