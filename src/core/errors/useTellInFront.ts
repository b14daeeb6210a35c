import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { checkAuthError } from './checkAuthError';

/**
 * Tells a failure as `tell` does, unless another screen is in front by now: there an alert would speak of
 * what nobody sees. Only an expired login matters then.
 */
export function useTellInFront() {
  // By `useContext`: the compiler takes a function that only calls `use` for no hook. The answer would be
  // another one each time, and with it every header that has a button to reload.
  const navigation = useContext(NavigationContext); // none outside of screens
  return (tell: (failure: unknown) => unknown, failure: unknown): void =>
    void (navigation?.isFocused() === false ? checkAuthError : tell)(failure);
}
