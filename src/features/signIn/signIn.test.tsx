/*
 * Tests the sign-in form from opening to the app behind it: filling in remembered credentials,
 * checking, sending, and the reaction to refusals. Credentials come from secureStore
 * asynchronously, so some tests hold them back to control whether they arrive before or after the
 * user acts. The irrigation syncId stands for data of the last user, which has to be gone after
 * sign-in opens or an account error signs the user out. Alerts are only recorded, and one test
 * presses an alert's button by hand.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { manageErrors } from '@/core/errors/manageErrors';
import { store } from '@/core/store/store';
import { setAuthToken, setKeychain } from '@/features/account/signInData';
import { setAuthState } from '@/features/account/store';
import { updateData } from '@/features/irrigation/store';
import * as fields from '@/platform/isFieldFocused';
import { secureStore } from '@/platform/secureStore';
import * as alerts from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openAuth, press, route, type } from './testing/openAuth';

const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);

const LOGIN = 'Login lub adres e-mail';
const welcome = {
  status: 'ok',
  User: { personal: {}, profile: { user_complete: 1 }, studio: {} },
  Auth: { access_token: 'new-token' },
};

/**
 * The pattern finds the intro's button, whose name may hold more than these words; submit below
 * needs the exact name.
 */
async function openSignIn() {
  openAuth();
  await press(/Zaloguj się/);
  await screen.findByLabelText(LOGIN);
}
const submit = () => press('Zaloguj się');
const button = () => screen.getByRole('button', { name: 'Zaloguj się' });
const field = (label: string) => screen.getByLabelText(label);

test('opening it wipes the last user’s data and fills in the remembered login, unchecked', async () => {
  // Both values break the rules, with 2 of 3 characters and 3 of 6, so a check on filling in would
  // show messages at once. They may appear only after submit, which must then send nothing.
  await setKeychain('an', '123');
  store.dispatch(updateData({ syncId: 'ann' }));
  await openSignIn();
  expect(store.getState().irrigation.syncId).toBe('');
  await waitFor(() => expect(field(LOGIN)).toHaveDisplayValue('an'));
  expect(field('Hasło')).toHaveDisplayValue('123');
  expect(screen.queryByText(/^Login musi/)).toBeNull();

  await submit();
  expect(screen.getByText('Login musi zawierać minimum 3 znaki')).toBeOnTheScreen();
  expect(screen.getByText('Niepoprawna długość hasła')).toBeOnTheScreen();
  expect(requestsTo()).toEqual([]);
});

test('a remembered password can be used, not read, until the field was emptied', async () => {
  await setKeychain('ania', 'truskawka7');
  let remember = () => {};
  const held = new Promise<void>((resolve) => (remember = resolve));
  // Taken before the spy is set, so the delayed mock reads the real store once remember is called.
  const { getCredentials } = secureStore;
  jest.spyOn(secureStore, 'getCredentials').mockImplementationOnce(() => held.then(getCredentials));
  await openSignIn();
  await press('Pokaż znaki'); // beforehand, as if that helped
  await act(async () => remember());
  await waitFor(() => expect(field('Hasło')).toHaveDisplayValue('truskawka7'));
  const isHidden = () => field('Hasło').props.secureTextEntry;
  const eye = () => screen.queryByLabelText(/(Pokaż|Ukryj) znaki/);
  expect([isHidden(), eye()]).toEqual([true, null]);
  // Shortening a remembered password still leaves most of it in the field, so it stays hidden.
  // Only emptying the field brings the eye back.
  await type('Hasło', 'truskawka');
  expect([isHidden(), eye()]).toEqual([true, null]);
  await type('Hasło', '');
  await type('Hasło', 'malina12');
  expect(eye()).toBeOnTheScreen();
});

// Two separate reasons to leave the form alone: it holds text though no field has focus, or it is
// empty but a field has focus.
test.each([
  ['types in', 'p', false],
  ['has emptied again', '', true],
])('the remembered login comes too late for a form somebody %s', async (_, typed, isFocused) => {
  let remember = (_entry: { login: string; password: string }) => {};
  jest
    .spyOn(secureStore, 'getCredentials')
    .mockReturnValueOnce(new Promise((resolve) => (remember = resolve)));
  await openSignIn();
  await type(LOGIN, typed);
  const isFieldFocused = jest.spyOn(fields, 'isFieldFocused').mockReturnValue(isFocused);
  await act(async () => remember({ login: 'ania', password: 'truskawka7' }));
  expect(field(LOGIN)).toHaveDisplayValue(typed);
  expect(field('Hasło')).toHaveDisplayValue('');
  // Puts the real focus check back, so the fixed result doesn't reach later tests.
  isFieldFocused.mockRestore();
});

test('messages and the greyed button come with the first attempt and follow the typing', async () => {
  await openSignIn();
  expect(button()).toBeEnabled();
  await submit();
  expect(screen.getByText('Proszę podać login lub adres e-mail')).toBeOnTheScreen();
  expect(screen.getByText('Proszę podać hasło')).toBeOnTheScreen();
  expect(button()).toBeDisabled();

  await type(LOGIN, 'ania1');
  await type('Hasło', 'truskawka7');
  expect(screen.queryByText(/^Proszę/)).toBeNull();
  expect(button()).toBeEnabled();
});

test('sends the login in lower case without spaces, once, and opens the app', async () => {
  answer('/user/login', welcome);
  // Keeps the answer pending, so that the busy button can be seen before the app moves on.
  const release = holdAnswers('/user/login');
  await openSignIn();
  await type(LOGIN, ' An ia');
  await type('Hasło', 'Truskawka 7');
  // Both presses share one act, so the second comes before the screen is drawn as busy. Exactly
  // one request may result.
  await act(async () => {
    fireEvent.press(button());
    fireEvent.press(button());
  });
  expect(button()).toBeBusy();
  await act(async () => release());

  await waitFor(() => expect(route()?.name).toBe('Main'));
  expect(requestsTo('/user/login')).toHaveLength(1);
  // ' An ia' becomes 'ania', but the password keeps its capital and its space, since changing it
  // would make it another password.
  expect(requestsTo('/user/login')[0]?.data).toMatchObject({
    login: 'ania',
    password: 'Truskawka 7',
  });
  expect(await secureStore.getToken()).toBe('new-token');
});

test.each([
  ['wrong data', { errno: 1002, error: '' }, 'Błędne dane logowania.'],
  ['an unknown status', { status: 'odd' }, 'Błąd usługi autoryzacji.'],
  [
    'a service tied to an account',
    { status: 'service_registered_login' },
    'Usługa aktywowana, proszę zalogować się na konto przypisane do tej usługi.',
  ],
  ['no connection', null, 'Błąd połączenia. Prosimy spróbować później.'],
])('%s leaves the form as it was', async (_, body, message) => {
  // A null body means that no answer arrives at all.
  if (body) answer('/user/login', body);
  else loseConnection('/user/login');
  await openSignIn();
  await type(LOGIN, 'ania1');
  await type('Hasło', 'truskawka7');
  await submit();
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('', message));
  expect(field(LOGIN)).toHaveDisplayValue('ania1');
  expect(button()).toBeEnabled();
});

test.each([
  ['an expired login', 6401, 'Logowanie'],
  ['an account that isn’t there', 1006, 'Rejestracja'],
])(
  '%s signs the last user out, and the intro beneath does not go on with their token',
  async (_, errno, title) => {
    // Opened without a token, so the intro settles first. The old token comes afterwards, and a
    // good profile answer is ready, so an intro that tried the token would leave a request behind.
    openAuth();
    await screen.findByText('Witaj w Tervanta!');
    await setAuthToken('old');
    store.dispatch(setAuthState({ token: 'old' }));
    store.dispatch(updateData({ syncId: 'ann' }));
    answer('/user/profile', welcome);
    await act(async () => {
      manageErrors({ errno });
      // The alert is mocked, so its first button is pressed here; that is the step that signs the
      // user out. Without such a button nothing happens and the expectations below fail.
      showAlert.mock.lastCall?.[2]?.[0]?.onPress?.();
    });
    await press(`Wróć, ${title}`);
    expect(route()?.name).toBe('Intro');
    expect(await secureStore.getToken()).toBeFalsy();
    expect(store.getState()).toMatchObject({ auth: { token: '' }, irrigation: { syncId: '' } });
    expect(requestsTo('/user/profile')).toEqual([]);
  },
);
