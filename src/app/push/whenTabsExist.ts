import type { NavigationState, PartialState } from '@react-navigation/native';
import { signInNumber } from '@/core/api/signInNumber';
import { navigationRef } from '@/core/navigation/navigationRef';

type State = NavigationState | PartialState<NavigationState>;

const hasTabs = (state: State | undefined): boolean =>
  state !== undefined &&
  (state.type === 'tab' || state.routes.some((route) => hasTabs(route.state)));

const tabsExist = () => navigationRef.isReady() && hasTabs(navigationRef.getRootState());

/**
 * A message can start the app, and its alert is there before the user is signed in again: what it does
 * waits until the main tabs are there to lie beneath its screen.
 */
export function whenTabsExist(run: () => void): void {
  if (tabsExist()) return run();
  const signIn = signInNumber.current();
  const stopWaiting = navigationRef.addListener('state', () => {
    const isOtherUser = signInNumber.current() !== signIn;
    if (!isOtherUser && !tabsExist()) return;
    stopWaiting();
    if (!isOtherUser) run();
  });
}
