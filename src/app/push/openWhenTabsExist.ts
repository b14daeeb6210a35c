import type { NavigationState, PartialState } from '@react-navigation/native';
import { signInNumber } from '@/core/api/signInNumber';
import { navigationRef } from '@/core/navigation/navigationRef';

type State = NavigationState | PartialState<NavigationState>;

const hasTabs = (state: State | undefined): boolean =>
  state !== undefined &&
  (state.type === 'tab' || state.routes.some((route) => hasTabs(route.state)));

const tabsExist = () => navigationRef.isReady() && hasTabs(navigationRef.getRootState());

/**
 * Opens an alert's screen. A message can start the app, and its alert is there before the user is
 * signed in again: then the screen opens once the main tabs are there to lie beneath it.
 */
export function openWhenTabsExist(open: () => void): void {
  if (tabsExist()) return open();
  const signIn = signInNumber.current();
  const stopWaiting = navigationRef.addListener('state', () => {
    const isOtherUser = signInNumber.current() !== signIn;
    if (!isOtherUser && !tabsExist()) return;
    stopWaiting();
    if (!isOtherUser) open();
  });
}
