import { NavigationContainer } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store/store';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import { stackOf, type Screens } from './stackOf';

/** Draws a stack of the screens (see `stackOf`) with the app's theme, store and navigation around it. */
export function openScreens(screens: Screens, params?: object) {
  const Stack = stackOf(screens, params);
  return render(
    <DisplayModeProvider>
      <Provider store={store}>
        <NavigationContainer ref={navigationRef}>
          <Stack />
        </NavigationContainer>
      </Provider>
    </DisplayModeProvider>,
  );
}
