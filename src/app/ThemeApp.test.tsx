import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { today } from '@/core/dates/day';
import { settings } from '@/core/settings';
import { store } from '@/core/store/store';
import { authDefaults, setAuthState } from '@/features/account/store';
import { press, route, type } from '@/features/signIn/testing/openAuth';
import { secureStore } from '@/platform/secureStore';
import { systemBars } from '@/platform/systemBars';
import { answer, requestsTo } from '@/testing/answerRequests';
import { ThemeApp } from '@/app/ThemeApp';
import { signedOut } from '@/core/store/rootReducer';

const service = { packages: { diet: { active: true, running: true } } };
const account = {
  User: {
    personal: {},
    profile: { user_complete: 1 },
    studio: {},
    services: [{ service_key: 'plan', service }],
  },
};
const breakfast = {
  id: '1',
  date: today(),
  title: 'Owsianka',
  hours: '07:30',
  label: 'Śniadanie',
};

// The whole app with the phones' files, as index.ts starts it.

beforeEach(() => {
  store.dispatch(setAuthState(authDefaults));
  store.dispatch(signedOut());
  answer('/user/login', { status: 'ok', ...account, Auth: { access_token: 'new' } });
  answer('/user/profile', account);
  answer('/plan/diet/extended', { diet: [breakfast] });
});

// The system's bars are coloured once more a moment after the start.
afterAll(() => new Promise((resolve) => setTimeout(resolve, 400)));

test('a new visitor signs in and opens the diet plan', async () => {
  const setStatusBar = jest.spyOn(systemBars, 'setStatusBar');
  render(<ThemeApp />);
  expect(setStatusBar).toHaveBeenLastCalledWith('dark-content', '#ffffff'); // dark signs on white
  await press(/Zaloguj się/);
  await type('Login lub adres e-mail', 'ania1');
  await type('Hasło', 'truskawka7');
  await press('Zaloguj się');

  const dietTab = await screen.findByRole('tab', { name: 'Odżywianie' });
  await act(async () => void fireEvent.press(dietTab));
  await press(/^Twój plan dietetyczny/);
  expect(await screen.findByText('Owsianka')).toBeOnTheScreen();
  expect(route()?.name).toBe('DietPlan');
});

test('who has signed in before starts in the app', async () => {
  await secureStore.setToken('stored');
  render(<ThemeApp />);
  await waitFor(() => expect(route()?.name).toBe('Dashboard'));
  expect(requestsTo('/user/profile')[0]?.headers).toMatchObject({
    Authorization: 'Bearer stored',
    'User-Agent': 'A//1.0.0',
  });
});

test('a release that was not told its service says so', () => {
  jest.replaceProperty(settings, 'serviceOrigin', '');
  render(<ThemeApp />);
  expect(screen.getByText(/EXPO_PUBLIC_SERVICE_ORIGIN/)).toBeOnTheScreen();
  jest.restoreAllMocks();
});
