import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { navigationRef } from '@/core/navigation/navigationRef';
import { startServices } from '@/core/start/startServices';
import { store } from '@/core/store/store';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import { authDefaults, setAuthState } from '@/features/account/store';
import { Auth } from '../Auth';

const Root = createNativeStackNavigator();
const App = createNativeStackNavigator();
const Nothing = () => null;

const AppStack = () => (
  <App.Navigator>
    <App.Screen name="Auth" component={Auth} />
    <App.Screen name="Main" component={Nothing} />
    <App.Screen name="CompleteProfile" component={Nothing} />
  </App.Navigator>
);

startServices();

/** Starts the app with the real account stack; all beyond it is empty. */
export function openAuth(): void {
  store.dispatch(setAuthState(authDefaults));
  render(
    <DisplayModeProvider>
      <Provider store={store}>
        <NavigationContainer ref={navigationRef}>
          <Root.Navigator>
            <Root.Screen name="App" component={AppStack} />
            <Root.Screen name="StaticWebviewModal" component={Nothing} />
          </Root.Navigator>
        </NavigationContainer>
      </Provider>
    </DisplayModeProvider>,
  );
}

export const route = () => navigationRef.getCurrentRoute();

/** Presses a button or link once it is there, and waits for what follows at once. */
export async function press(name: string | RegExp, role: 'button' | 'link' = 'button') {
  const target = await screen.findByRole(role, { name });
  await act(async () => void fireEvent.press(target));
}

export async function type(label: string, text: string) {
  const field = await screen.findByLabelText(label);
  await act(async () => void fireEvent.changeText(field, text));
}

export async function leave(label: string) {
  const field = await screen.findByLabelText(label);
  await act(async () => void fireEvent(field, 'blur'));
}
