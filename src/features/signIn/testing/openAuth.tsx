import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { startServices } from '@/app/startServices';
import { store } from '@/core/store/store';
import { authDefaults, setAuthState } from '@/features/account/store';
import { openScreens } from '@/testing/openScreens';
import { stackOf } from '@/testing/stackOf';
import { Auth } from '../Auth';

const App = stackOf({ Auth, Main: null, CompleteProfile: null });

startServices();

/** Starts the app with the real account stack; all beyond it is empty. */
export function openAuth(): void {
  store.dispatch(setAuthState(authDefaults));
  openScreens({ App, StaticWebviewModal: null });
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
