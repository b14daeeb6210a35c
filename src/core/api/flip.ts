import { isAnswerLost } from './client';
import { inTurn } from './inTurn';
import { signInNumber } from './signInNumber';

type Switch = {
  /** How it stands now, by what the app holds; asked when its turn comes. */
  isOn: () => boolean;
  wanted: boolean;
  /** Has the service flip it, and puts the outcome where `isOn` looks. */
  send: () => Promise<unknown>;
  /** Reads from the service how it stands. */
  reload: () => Promise<unknown>;
};

/** Switches whose last flip got no answer: nobody knows how they stand. */
const unsure = new Set<string>();

/**
 * Sets what the service can only flip: a heart, a like, a follow. One press may not undo another's
 * work, so each waits for those before it, and is sent only if the switch isn't yet as wanted. After a
 * lost answer the service is asked how it stands, at once and before the next flip.
 *
 *     flip(`favourite exercise ${id}`, { isOn: isFavorite, wanted: !isFavorite(), ... })
 *
 * `name` is the switch's, or that of all switches whose changes answer one common list.
 */
export async function flip(name: string, { isOn, wanted, send, reload }: Switch): Promise<void> {
  const mark = `${signInNumber.current()} ${name}`;
  await inTurn(name, async () => {
    if (unsure.has(mark)) {
      await reload();
      unsure.delete(mark);
    }
    if (isOn() === wanted) return;
    try {
      await send();
      // Another phone had flipped it already, and this has undone that.
      if (isOn() !== wanted) await send();
    } catch (failure) {
      if (!isAnswerLost(failure)) throw failure;
      unsure.add(mark); // also if it isn't flipped yet: the press may still be on its way
      await reload().catch(() => undefined);
      if (isOn() !== wanted) throw failure;
      unsure.delete(mark);
    }
  });
}
