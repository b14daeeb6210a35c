import { NavigationContext } from '@react-navigation/native';
import { use, useState } from 'react';
import { askToRemove } from '@/components/alerts/askToRemove';
import { manageErrors } from '@/core/errors/manageErrors';
import { DOUBLE_TAP_MS } from '@/platform/doubleTapMs';
import { ignoreSecondTap } from '@/platform/secondTap';
import { OuterOverlay } from './overlay/OuterOverlay';
import { SharedPressGuard, useNewPressGuard } from './OnePressAtATime';

const isPromise = (result: unknown): result is PromiseLike<unknown> =>
  typeof (result as PromiseLike<unknown> | undefined)?.then === 'function';

/**
 * What every button of the kit does with its action. While the promise it returned is on its way the
 * button takes no press; a failure goes to `manageErrors`, unless the action deals with it. A double
 * tap acts once, however fast the answer, and a screen that is sliding away does nothing any more.
 *
 * With a `question` the action runs only after "Tak, usuwam!", or what `answers` say.
 */
export function useOnePressAtATime(
  action: () => unknown,
  question?: string,
  answers?: { yes?: string; no?: string },
) {
  const own = useNewPressGuard();
  const guard = use(SharedPressGuard) ?? own;
  const navigation = use(NavigationContext); // none outside of screens
  const isInOverlay = use(OuterOverlay) !== null;
  const [pending, setPending] = useState(false);

  const press = async (): Promise<void> => {
    if (!guard.isFree()) return;
    // An overlay lies over all screens, also when a push message has just opened another one beneath.
    if (!isInOverlay && navigation?.isFocused() === false) return;
    if (question) {
      guard.setRunning(true);
      const isWanted = await askToRemove(question, answers);
      guard.setRunning(false);
      if (!isWanted) return;
    }
    const pressedAt = Date.now();
    const result = action();
    if (!isPromise(result)) return;
    guard.setRunning(true);
    setPending(true);
    try {
      await result;
    } catch (failure) {
      manageErrors(failure);
    }
    guard.setRunning(false);
    setPending(false);
    if (Date.now() - pressedAt < DOUBLE_TAP_MS) ignoreSecondTap();
  };

  return {
    press,
    pending,
    /** Another button of the same `OnePressAtATime` is busy. */
    resting: guard.isRunning && !pending,
  };
}
