/*
 * Drives the form and the saving behind it through rendered screens and the app's store, with the
 * requests answered or cut off by path. The tests check which messages appear, and that a lost
 * answer or an unreadable profile leads neither to a second registration nor to lost corrections.
 * An answer has to be set before the press that causes its request, and it is the count and
 * content of the requests that prove the result.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { owner } from '@/core/api/owner';
import { navigate } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store/store';
import { authDefaults, setAuthState } from '@/features/account/store';
import { showAlert } from '@/platform/showAlert';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import Pp from '../main/Pp';
import SettingsScreen from './SettingsScreen';

jest.mock('@/platform/showAlert');

const PROFILE = 'user/profile';
const REGISTER = 'partner/register';
const SETTINGS = 'partner/settings';
const SEND = 'Potwierdź i dołącz!';

/**
 * The data in the form the service sends it, with `company` as a number; `told` in `profile`
 * overrides single fields.
 */
const personal = {
  name: 'Julia',
  surname: 'Nowak',
  phone: '601 234 567',
  address_street: 'Lipowa 1',
  address_city: 'Łódź',
  address_region: 'łódzkie',
  address_postalcode: '90-001',
  bank_number: 'PL61 1090 1014',
  company: 0,
  company_name: '',
  company_taxid: '',
};
/**
 * `partner_active` is what `becomePartner` looks at after a lost answer: 1 means that the
 * registration counts.
 */
const profile = (partner_active: number, told: object = {}) => ({
  User: { partner_active, personal: { ...personal, ...told }, profile: {}, studio: {} },
});
const press = async (name: string, role: 'button' | 'radio' = 'button') => {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle(20);
};
const type = async (label: string, text: string) => {
  fireEvent.changeText(screen.getByLabelText(label), text);
  await settle();
};
/**
 * The signed-in state is set before the screens open, so their first render already has it.
 */
const open = async (auth: object = {}) => {
  store.dispatch(setAuthState({ ...authDefaults, token: 'abc', ...auth }));
  openScreens({ Pp, PpRegisterSuccess: null });
  await settle(20);
  await press('Dołącz i zarabiaj!');
  await settle(600);
};
/**
 * The same person under the store's field names. `company` is '0' here and 0 in `personal`;
 * `readPpData` turns both into false.
 */
const filled = {
  userName: 'Julia',
  userSurname: 'Nowak',
  userPhone: '601 234 567',
  addressStreet: 'Lipowa 1',
  addressCity: 'Łódź',
  addressRegion: 'łódzkie',
  addressPostalcode: '90-001',
  bankNumber: 'PL61 1090 1014',
  company: '0',
};

beforeEach(owner.signOut);

test('each field says what is wrong with it, and a company has more to tell', async () => {
  await open();
  await type('Imię', 'J1');
  expect(screen.queryByText('Imię zawiera niedozwolone znaki')).toBeNull();
  await press(SEND);
  // Eight fields are checked for a person: the first name is filled, and the phone has a required
  // message of its own, which leaves six.
  expect(screen.getAllByText('To pole jest wymagane.')).toHaveLength(6);
  for (const [label, text, message] of [
    ['Imię', 'J', 'Długość imienia powinna wynosić od 2-32 znaków.'],
    ['Numer telefonu', '601-234-567', 'Proszę podać poprawny numer telefonu.'],
    ['Kod pocztowy', '9', 'Kod pocztowy zawiera niedozwolone znaki'],
    ['Kod pocztowy', '-90001', 'Kod pocztowy zawiera niedozwolone znaki'],
    ['Numer konta bankowego', '12-34-56-78', 'Numer konta jest nieprawidłowy.'],
  ] as const) {
    // "J" is one character short of two. "9" fails the postal pattern, which wants separate first
    // and last characters, and "-90001" fails it by beginning with a hyphen.
    await type(label, text);
    expect(screen.getByText(message)).toBeTruthy();
  }
  await press('Firma', 'radio');
  await type('Nazwa firmy', 'X');
  const NIP = /^Format akceptowany/;
  for (const [taxId, isRight] of [
    ['123 456 78 90', false],
    ['123-456-78-90', true],
    ['123-45-67-890', true],
    ['1234567890', true],
    ['12345', false],
  ] as const) {
    await type('NIP', taxId);
    // The tax id stands on both sides so that a failure shows which case broke.
    expect([taxId, screen.queryByText(NIP) === null]).toEqual([taxId, isRight]);
  }
  // The NIP is still "12345", but a person's rules accept any text there.
  await press('Osoba Fizyczna', 'radio');
  expect(screen.queryByText(NIP)).toBeNull();
  expect(requestsTo(REGISTER)).toHaveLength(0);
});

test('who joined although the answer got lost joins once, with what was corrected since', async () => {
  await open(filled);
  // Not a partner yet, so `find` returns undefined and the first attempt ends with an alert.
  answer(PROFILE, profile(0));
  loseConnection(REGISTER);
  await press(SEND);
  expect(showAlert).toHaveBeenCalledTimes(1);
  answer(PROFILE, profile(1)); // it had arrived
  answer(SETTINGS);
  await type('Numer konta bankowego', 'PL61\u00a01090\u00a02222\u200b'); // copied from the bank's page
  await press(SEND);
  expect(requestsTo(SETTINGS).map(({ data }) => data)).toMatchObject([
    { bank_number: 'PL61 1090 2222' },
  ]);
  expect(requestsTo(REGISTER)).toHaveLength(1);
  // The '0' from the store has gone out as a boolean.
  expect(requestsTo(REGISTER)[0]!.data).toMatchObject({ company: false, address_city: 'Łódź' });
  expect(navigationRef.getCurrentRoute()!.name).toBe('PpRegisterSuccess');
});

test('the profile that fails after joining is read again, and joining is not repeated', async () => {
  await open(filled);
  answer(REGISTER, {});
  loseConnection(PROFILE);
  await press(SEND);
  expect(navigationRef.getCurrentRoute()!.name).toBe('Pp');
  answer(PROFILE, profile(1));
  answer(SETTINGS);
  // Earlier reads, the failed one included, are counted first, so that just the new one is
  // checked.
  const readBefore = requestsTo(PROFILE).length;
  await press(SEND);
  expect(requestsTo(REGISTER)).toHaveLength(1);
  expect(requestsTo(PROFILE)).toHaveLength(readBefore + 1);
  expect(navigationRef.getCurrentRoute()!.name).toBe('PpRegisterSuccess');
});

test('who has joined on another phone gets the data of this one, though the answer here got lost', async () => {
  await open(filled);
  // The profile shows a partner with another account number. `find` therefore answers `holdsData:
  // false`, and the same press goes on to send this form's data.
  answer(PROFILE, profile(1, { bank_number: 'PL99 1090 1014' }));
  loseConnection(REGISTER);
  answer(SETTINGS);
  await press(SEND);
  expect(requestsTo(SETTINGS)[0]!.data).toMatchObject({ bank_number: 'PL61 1090 1014' });
  expect(navigationRef.getCurrentRoute()!.name).toBe('PpRegisterSuccess');
});

test('a partner changes the data, once, also when only the answer gets lost', async () => {
  const changed = { bank_number: 'PL99 1090 1014' };
  const send = async () => {
    // `Pp` lies beneath the settings, so closing them has a screen to return to.
    openScreens({ Pp: null, PpSettings: SettingsScreen });
    act(() => navigate('PpSettings'));
    await settle(600);
    await type('Numer konta bankowego', changed.bank_number);
    await press(SEND);
  };
  store.dispatch(setAuthState({ ...authDefaults, token: 'abc', partnerActive: 1, ...filled }));
  loseConnection(SETTINGS);
  answer(PROFILE, profile(1, { address_city: 'Gdynia' })); // another phone has changed it
  await send();
  // Gdynia was never typed: the settings screen loaded it into the form before sending.
  expect(requestsTo(SETTINGS)[0]!.data).toMatchObject({ ...changed, address_city: 'Gdynia' });
  expect(navigationRef.getCurrentRoute()!.name).toBe('PpSettings'); // the old number stands there
  expect(showAlert).toHaveBeenCalledTimes(1);
  // Now the stored number matches too, "PL9910901014" on both sides once the spaces are taken out,
  // so `find` reports the change as kept.
  answer(PROFILE, profile(1, { ...changed, address_city: 'Sopot' }));
  await type('Miasto', 'Sopot '); // as keyboards end a word; the service keeps it without the blank
  await press(SEND);
  expect(navigationRef.getCurrentRoute()!.name).toBe('Pp');
  expect(showAlert).toHaveBeenCalledTimes(1);

  // Saved is saved, though the profile can't be read after it.
  screen.unmount();
  answer(SETTINGS);
  loseConnection(PROFILE);
  await send();
  expect(navigationRef.getCurrentRoute()!.name).toBe('Pp');
  expect(showAlert).toHaveBeenCalledTimes(1);
});
