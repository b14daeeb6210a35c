import { NavigationContainer } from '@react-navigation/native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { renderInApp } from './renderInApp';
import { stackOf, type Screens } from './stackOf';

/** Draws a stack of the screens (see `stackOf`) with the app's theme, store and navigation around it. */
export function openScreens(screens: Screens, params?: object) {
  const Stack = stackOf(screens, params);
  return renderInApp(
    <NavigationContainer ref={navigationRef}>
      <Stack />
    </NavigationContainer>,
  );
}
