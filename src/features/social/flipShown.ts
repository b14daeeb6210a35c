import { flip } from '@/core/api/flip';
import { signInNumber } from '@/core/api/signInNumber';

type Switch = {
  /** Has the service flip it, and gives how it stands then. */
  send: () => Promise<boolean>;
  /** Reads from the service how it stands. */
  read: () => Promise<boolean>;
};

/** How the switches stand by the last answer, while presses on them are under way. */
const underWay = new Map<string, { isOn: boolean; presses: number }>();

/**
 * A press on a heart or on "Obserwuj" that stood as `shown`. The same post can be in several lists, and each
 * shows its own copy. So while presses are under way, `underWay` knows how the switch stands.
 */
export async function flipShown(name: string, shown: boolean, { send, read }: Switch) {
  const mark = `${signInNumber.current()} ${name}`;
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
  } finally {
    state.presses -= 1;
    if (state.presses === 0) underWay.delete(mark);
  }
}
