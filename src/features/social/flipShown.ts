import { isAnswerLost } from '@/core/api/client';
import { flip } from '@/core/api/flip';
import { inTurn } from '@/core/api/inTurn';
import { signInNumber } from '@/core/api/signInNumber';
import { tryQuietly } from '@/core/loading/useQuietTries';

type Switch = {
  /** Has the service flip it, and gives how it stands then. */
  send: () => Promise<boolean>;
  /** Reads from the service how it stands. */
  read: () => Promise<boolean>;
};

/** How the switches stand by the last answer, while presses on them are under way. */
const underWay = new Map<string, { isOn: boolean; presses: number }>();

const markOf = (name: string) => `${signInNumber.current()} ${name}`;

/** Ends the reading of a switch of which nobody knows how it stands. */
const laterReads = new Map<string, () => void>();

/** Nobody knows what became of a press, so the switch is read again until the service answers. */
function readLater(name: string, read: Switch['read']): void {
  const mark = markOf(name);
  const stop = tryQuietly(async () => {
    if (mark !== markOf(name)) return stop(); // its user has signed out
    await inTurn(name, read).then(stop, (failure) => {
      if (!isAnswerLost(failure)) stop();
    });
  });
  laterReads.get(mark)?.();
  laterReads.set(mark, stop);
}

/**
 * A press on a heart or on "Obserwuj" that stood as `shown`. The same post can be in several lists, and each
 * shows its own copy. So while presses are under way, `underWay` knows how the switch stands.
 */
export async function flipShown(name: string, shown: boolean, { send, read }: Switch) {
  const mark = markOf(name);
  laterReads.get(mark)?.();
  laterReads.delete(mark);
  const state = underWay.get(mark) ?? { isOn: shown, presses: 0 };
  underWay.set(mark, state);
  state.presses += 1;
  try {
    await flip(name, {
      isOn: () => state.isOn,
      wanted: !shown,
      send: async () => {
        state.isOn = await send();
      },
      reload: async () => {
        state.isOn = await read();
      },
    });
  } catch (failure) {
    if (isAnswerLost(failure)) readLater(name, read);
    throw failure;
  } finally {
    state.presses -= 1;
    if (state.presses === 0) underWay.delete(mark);
  }
}
