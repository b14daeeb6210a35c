import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { checkAuthError } from './checkAuthError';

/**
 * Tells a failure as `tell` does, unless another screen is in front by now: there an alert would speak of
 * what nobody sees. Only an expired login matters then.
 */
export function useTellInFront() {
  const navigation = use(NavigationContext); // none outside of screens
  return (tell: (failure: unknown) => unknown, failure: unknown): void =>
    void (navigation?.isFocused() === false ? checkAuthError : tell)(failure);
}
