import { isAnswerLost } from '@/core/api/client';
import { flip } from '@/core/api/flip';
import { inTurn } from '@/core/api/inTurn';
import { signInNumber } from '@/core/api/signInNumber';

type Switch = {
  /** Has the service flip it, and gives how it stands then. */
  send: () => Promise<boolean>;
  /** Reads from the service how it stands. */
  read: () => Promise<boolean>;
};

/** How the switches stand by the last answer, while presses on them are under way. */
const underWay = new Map<string, { isOn: boolean; presses: number }>();

const markOf = (name: string) => `${signInNumber.current()} ${name}`;

const FIRST_WAIT_MS = 4_000;
const LONGEST_WAIT_MS = 60_000;

const laterReads = new Map<string, ReturnType<typeof setTimeout>>();

/** Nobody knows what became of a press, so the switch is read again until the service answers. */
function readLater(name: string, read: Switch['read'], waitMs = FIRST_WAIT_MS): void {
  const mark = markOf(name);
  const timer = setTimeout(async () => {
    if (mark !== markOf(name)) return; // its user has signed out
    try {
      await inTurn(name, read);
    } catch (failure) {
      const isLatest = laterReads.get(mark) === timer;
      if (isLatest && isAnswerLost(failure)) {
        readLater(name, read, Math.min(waitMs * 2, LONGEST_WAIT_MS));
      }
    }
  }, waitMs);
  laterReads.set(mark, timer);
}

/**
 * A press on a heart or on "Obserwuj" that stood as `shown`. The same post can stand in several lists, so
 * nobody holds its state for all: this does, as long as the service works on it.
 */
export async function flipShown(name: string, shown: boolean, { send, read }: Switch) {
  const mark = markOf(name);
  clearTimeout(laterReads.get(mark));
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
