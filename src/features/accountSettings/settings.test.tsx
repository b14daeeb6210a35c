/*
 * Runs the settings list and its editor together on the real store and navigation, with only the
 * service's answers and the alert replaced. A typical test signs a person in, opens a row by its
 * visible text, changes the value and saves, then checks the request sent and the screen shown
 * afterwards. Answers have to be set up before the press that causes the request. Holding them
 * back lets a test act while a save is still under way.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigate } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store/store';
import { authDefaults, setAuthState } from '@/features/account/store';
import * as alerts from '@/platform/showAlert';
import { answer, holdAnswers, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import EditScreen from './EditScreen';
import SettingsScreen from './SettingsScreen';

/**
 * The fields deliberately mix types: the activity is a number and the consents are texts, while
 * the service's answers below bring a text and booleans for them.
 */
const person = {
  ...authDefaults,
  token: 'token',
  userName: 'Anna',
  userDisplay: 'ania',
  userGender: 'female',
  userBirthday: '1991-04-17',
  userGoal: 'lose_weight',
  userActivity: 2,
  canChangeLogin: 1,
  marketingEmail: '1',
  marketingPhone: '0',
};

/** The service's answer to a change. */
const profile = (user: object = {}, details: object = {}) => ({
  User: { ...user, personal: { name: 'Anna' }, profile: details, studio: {} },
});

/**
 * Replaced by a function that does nothing, so a test can check the message without a native
 * dialog.
 */
const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);

/**
 * `changes` go over `person`, so each test names just the fields it depends on. The state is set
 * before the screens are drawn.
 */
function openSettings(changes: Partial<typeof person> = {}) {
  store.dispatch(setAuthState({ ...person, ...changes }));
  answer('/user/macro/calc', { items: [] });
  openScreens({ SettingsBrowse: SettingsScreen, SettingsEdit: EditScreen });
}

/**
 * A plain string has to match the whole text including its case, and exactly one element. So
 * 'Uzupełnij' opens the surname while 'uzupełnij' opens the phone number.
 */
const press = (text: string) => fireEvent.press(screen.getByText(text));
const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
const route = () => navigationRef.getCurrentRoute()?.name;
const backOnList = () => waitFor(() => expect(route()).toBe('SettingsBrowse'));

test('an option is saved by the first tap; further ones wait for the answer', async () => {
  const path = '/user/profile/questionnaire';
  answer(path, profile({}, { user_activity: '3' }));
  // From here the request stays unanswered until `release` is called, which keeps the form
  // submitting during the next taps.
  const release = holdAnswers(path);
  openSettings();
  press('Umiarkowana'); // the list names the level stored as a number
  expect(screen.getByRole('radio', { name: /^Umiarkowana/ })).toBeChecked();
  await act(async () => press('Duża'));
  // Tapped while the first save is pending: it must neither send a second request nor replace '3'.
  press('Znikoma');
  await act(async () => release());
  await backOnList();
  expect(requestsTo(path).map(({ data }) => data)).toEqual([{ activity: '3' }]);
  expect(screen.getByText('Duża')).toBeOnTheScreen();
  // The saved activity causes one request to the macro calculation.
  await waitFor(() => expect(requestsTo('/user/macro/calc')).toHaveLength(1));
});

test('a typed value: messages while typing, a refusal keeps it, success shows it in the list', async () => {
  answer('/user/profile/questionnaire', { errno: 1, error: 'Nie teraz.' });
  openSettings();
  press('Uzupełnij');
  // Pressed with nothing typed: the first attempt brings up the message and disables the button
  // until the value is valid.
  press('Zapisz zmiany');
  expect(await screen.findByText('Proszę podać swoje nazwisko.')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Zapisz zmiany' })).toBeDisabled();

  type('Twoje nazwisko', 'Nowak-Kowalska');
  await waitFor(() =>
    expect(screen.getByRole('button', { name: 'Zapisz zmiany' })).not.toBeDisabled(),
  );
  press('Zapisz zmiany');
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('', 'Nie teraz.'));
  expect(screen.getByLabelText('Twoje nazwisko')).toHaveDisplayValue('Nowak-Kowalska');

  // Takes the place of the refusal for the same path. The next press sends the kept text again
  // without retyping it.
  answer('/user/profile/questionnaire', {
    User: { personal: { surname: 'Nowak-Kowalska' }, profile: {}, studio: {} },
  });
  press('Zapisz zmiany');
  await backOnList();
  expect(screen.getByText('Nowak-Kowalska')).toBeOnTheScreen();
});

test('a surname longer than one can type is not cut by opening it', () => {
  const userSurname = 'Brzęczyszczykiewicz-Kowalska';
  openSettings({ userSurname });
  press(userSurname);
  // A phone cuts what it shows to this length, and the next letter typed would save the rest.
  expect(screen.getByLabelText('Twoje nazwisko').props.maxLength).toBe(userSurname.length);
});

test('two rows pressed in haste open the editor of the second', () => {
  openSettings();
  // Looked up before the first press, so it is still the list's own row when the second press
  // comes.
  const second = screen.getByText('1991-04-17');
  press('Anna');
  fireEvent.press(second);
  expect(screen.getByRole('header', { name: 'Data urodzenia' })).toBeOnTheScreen();
  expect(route()).toBe('SettingsEdit');
});

test('a late success closes no other screen', async () => {
  answer('/user/profile/phone', profile());
  const release = holdAnswers('/user/profile/phone');
  openSettings();
  press('uzupełnij');
  type('Numer telefonu', '+48 123 456 789');
  press('Zapisz zmiany');
  await waitFor(() => expect(requestsTo('/user/profile/phone')).toHaveLength(1));
  // Leaves the editor while its request is still open, then opens the password screen. When the
  // answer arrives, the finished form must not close the screen that is now on top.
  act(() => navigationRef.goBack());
  press('Zmień hasło');
  await act(async () => release());
  expect(screen.getByLabelText('Obecne hasło')).toBeOnTheScreen();
  expect(requestsTo('/user/profile/phone')[0]?.data).toEqual({ phone: '+48 123 456 789' });
});

test('the login can be changed while changes are left', async () => {
  openSettings({ canChangeLogin: 0 });
  press('ania');
  expect(showAlert).toHaveBeenCalledWith(
    '',
    'Wykorzystano już wszystkie możliwe zmiany nazwy użytkownika.',
    [{ text: 'Zamknij' }],
    { cancelable: true },
  );
  expect(route()).toBe('SettingsBrowse');

  answer('/user/profile/login', profile({ user_display: 'ab-c' }));
  // The list is still open, so the row has to read the new count from the store at the time of the
  // press.
  act(() => void store.dispatch(setAuthState({ canChangeLogin: 1 })));
  press('ania');
  expect(screen.getByText(/^Pamiętaj! Tylko jeden raz/)).toBeOnTheScreen();
  type('Twój login', 'ab-c');
  press('Zapisz zmiany');
  await backOnList();
  expect(requestsTo('/user/profile/login')[0]?.data).toEqual({ login: 'ab-c' });
});

test.each([
  ['a birthday outside the wheel stays as it is', '2024-02-29', '2024-02-29'],
  ['without a birthday the wheel stands 18 years back', '', '2008-06-05'],
])('%s', async (_name, userBirthday, sent) => {
  // Half past midnight on 5 June 2026, local time. East of Greenwich the UTC date is still 4 June,
  // so a day formatted in UTC would come out one too early. Eighteen years back gives 2008-06-05.
  jest.useFakeTimers({ now: new Date(2026, 5, 5, 0, 30), doNotFake: ['setImmediate'] });
  answer('/user/profile/questionnaire', profile());
  openSettings({ userBirthday });
  press('Data urodzenia');
  // Saved without turning the wheel, so what goes out is exactly the form's starting value.
  press('Zapisz zmiany');
  await backOnList();
  jest.useRealTimers();
  expect(requestsTo('/user/profile/questionnaire')[0]?.data).toEqual({ birthday: sent });
});

test('consents go out as yes and no, also those nobody touched', async () => {
  // This same answer follows each save. The phone consent therefore comes back as false even after
  // the second save sent true, and the third visit starts from false again.
  answer('/user/profile/marketing', profile({ marketingEmail: true, marketingPhone: false }));
  openSettings();
  press('Ustawienia zaawansowane');
  press('Zgody marketingowe');
  // Nothing was touched: the stored '1' and '0' have to go out as true and false.
  press('Zapisz zmiany');
  await backOnList();
  press('Zgody marketingowe');
  press('Numer telefonu');
  const release = holdAnswers('/user/profile/marketing');
  press('Zapisz zmiany');
  // What is switched now would be lost without a word.
  await waitFor(() => expect(screen.getByLabelText('Numer telefonu')).toBeDisabled());
  release();
  await backOnList();

  // Withdrawn on another phone, and untouched here.
  press('Zgody marketingowe');
  // Changes the store while the form is open. The untouched email consent must follow it, or
  // saving the phone consent would give the withdrawn one back.
  await act(async () => void store.dispatch(setAuthState({ marketingEmail: false })));
  press('Numer telefonu');
  press('Zapisz zmiany');
  await backOnList();
  expect(requestsTo('/user/profile/marketing').map(({ data }) => data)).toEqual([
    { email: true, phone: false },
    { email: true, phone: true },
    { email: false, phone: true },
  ]);
});

test('a new password: one message per field, the repetition is compared before it is measured', async () => {
  answer('/user/profile/password');
  openSettings();
  press('Zmień hasło');
  // Gathers the visible messages in the order of the screen, so comparing whole lists also proves
  // that no field shows two at once.
  const messages = () =>
    screen.queryAllByText(/^(Proszę|Hasło musi|Nowe i)/).map((message) => message.props.children);

  type('Nowe hasło', '12345');
  expect(messages()).toEqual([]); // until the first attempt
  press('Zapisz zmiany');
  await waitFor(() =>
    expect(messages()).toEqual([
      'Proszę podać obecne hasło.',
      'Hasło musi mieć minimum 6 znaków.',
      'Proszę powtórzyć nowe hasło.',
    ]),
  );
  type('Obecne hasło', 'truskawka7');
  // Also only five characters, yet the message is about the difference, because the comparison
  // with '12345' comes before the length check.
  type('Powtórz nowe hasło', '54321');
  await waitFor(() =>
    expect(messages()).toEqual([
      'Hasło musi mieć minimum 6 znaków.',
      'Nowe i powtórzone hasło różni się.',
    ]),
  );
  type('Nowe hasło', 'malina99');
  type('Powtórz nowe hasło', 'malina99');
  await waitFor(() => expect(messages()).toEqual([]));
  press('Zapisz zmiany');
  await backOnList();
  expect(requestsTo('/user/profile/password')[0]?.data).toEqual({
    password: 'malina99',
    old_password: 'truskawka7',
  });
});

test('deleting the account asks for password and consent; reasons go out in the order of ticking', async () => {
  answer('user/close', { errno: 1, error: 'Podane hasło jest nieprawidłowe.' });
  openSettings();
  press('Ustawienia zaawansowane');
  press('Usuń konto');
  press('Przejdź dalej');
  // The same words as the row pressed above, but this is the button of the form; with password and
  // consent missing it only brings up the messages.
  press('Usuń konto');
  expect(await screen.findByText('Proszę podać obecne hasło.')).toBeOnTheScreen();
  expect(screen.getByText('Proszę zaakceptować warunki usunięcia konta.')).toBeOnTheScreen();
  expect(requestsTo('user/close')).toEqual([]);

  // Ticked, then a second reason, then unticked and ticked again: the mails move behind the other
  // account, which gives 'another-account', 'too-many-mails' in the request.
  press('Dostaję zbyt wiele wiadomości e-mail');
  press('Mam już inne konto');
  press('Dostaję zbyt wiele wiadomości e-mail');
  press('Dostaję zbyt wiele wiadomości e-mail');
  type('Twoje hasło', 'truskawka7');
  press('Tak, chcę trwale usunąć konto');
  await waitFor(() =>
    expect(screen.getByRole('button', { name: 'Usuń konto' })).not.toBeDisabled(),
  );
  press('Usuń konto');
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith('', 'Podane hasło jest nieprawidłowe.'),
  );
  expect(requestsTo('user/close').map(({ data }) => data)).toEqual([
    {
      reasons: ['another-account', 'too-many-mails'],
      description: '',
      password: 'truskawka7',
    },
  ]);
  // A refusal leaves the password in its field, so the user can correct it.
  expect(screen.getByLabelText('Twoje hasło')).toHaveDisplayValue('truskawka7');
});

test('a route without a known field shows nothing to change', () => {
  openSettings();
  // An empty `type` matches no setting; the screen has to open without a save button instead of
  // failing.
  act(() => navigate('SettingsEdit', { type: '' }));
  expect(screen.queryByRole('button', { name: 'Zapisz zmiany' })).toBeNull();
});
