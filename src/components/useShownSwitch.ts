import { useState } from 'react';

/**
 * For a heart: while `flip` is on its way, `shown` is already what the user wants of it. A failure shows again
 * how it stands.
 */
export function useShownSwitch(isOn: boolean, flip: () => Promise<unknown>) {
  const [wanted, setWanted] = useState<boolean>();
  return {
    shown: wanted ?? isOn,
    press: () => {
      setWanted(!isOn);
      return flip().finally(() => setWanted(undefined));
    },
  };
}
