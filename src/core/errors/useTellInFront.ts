import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/**
 * Tells a failure as `tell` does, unless another screen is in front by now: there an alert would speak of
 * what nobody sees, and an expired login would throw out whoever is writing. What failed is asked for again
 * once somebody looks at it.
 */
export function useTellInFront() {
  // By `useContext`: the compiler takes a function that only calls `use` for no hook. The answer would be
  // another one each time, and with it every header that has a button to reload.
  const navigation = useContext(NavigationContext); // none outside of screens
  return (tell: (failure: unknown) => unknown, failure: unknown): void => {
    if (navigation?.isFocused() !== false) tell(failure);
  };
}
