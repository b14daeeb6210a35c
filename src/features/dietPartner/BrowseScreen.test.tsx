/*
 * Drives the diet partner screen with scripted answers about the partnership: which views a status
 * brings, how an invitation is sent or answered, how a partner is left and when the status is
 * asked for again. Most tests start with `open`, which gets past the first loading; the last one
 * does without it, as its first answer has to fail. Alerts are caught by a spy, so tests read
 * their texts and call their buttons' handlers directly.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { store } from '@/core/store/store';
import * as alerts from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { renderInApp } from '@/testing/renderInApp';
import { settle } from '@/testing/settle';
import BrowseScreen from './BrowseScreen';
import { signedOut } from '@/core/store/rootReducer';

const STATUS = 'user/partnership/status';
const INVITE = 'user/partnership/invite';
const ANSWER = 'user/partnership/invitation/';
const LEAVE = 'user/partnership/leave';

const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);
/**
 * Records the listeners and still registers them, so a test can play the app going to the
 * background and coming back.
 */
const appState = jest.spyOn(AppState, 'addEventListener');

const button = (name: string) => screen.getByRole('button', { name });
/**
 * The async `act` also lets the promises started by the press run, so that checks can follow at
 * once.
 */
const press = (name: string) => act(async () => void fireEvent.press(button(name)));

const status = (state: string, targetEmail = '', sourceEmail: string | null = '') => ({
  state,
  targetEmail,
  sourceEmail,
});

/**
 * The answer is scripted before rendering because the screen asks as soon as it is mounted.
 * Signing out first makes it start without a known status, hence the spinner.
 */
async function open(known: object) {
  store.dispatch(signedOut());
  answer(STATUS, known);
  renderInApp(<BrowseScreen />);
  expect(screen.getByLabelText('Ładowanie')).toBeTruthy();
  await settle();
  expect(screen.queryByLabelText('Ładowanie')).toBeNull();
}

const FORM = 'Wyślij zaproszenie';
const RECEIVED = 'Dołącz do diety partnerskiej';
const SENT = 'Zaproszenie wysłane';
const LINKED = 'Jesteś w diecie partnerskiej';

// An inviter's address brings the received view, even next to the sent one; null and an empty text
// both count as no inviter. An active partnership shows alone whatever the addresses are. The last
// row has objects where texts belong and must still end in the form.
test.each([
  [status('active', 'ola@a.pl', 'jan@a.pl'), [LINKED]],
  [status('invite', '', null), [FORM]],
  [status('invite', '', 'jan@a.pl'), [RECEIVED]],
  [status('pending', 'ola@a.pl'), [SENT]],
  [status('pending', 'ola@a.pl', 'jan@a.pl'), [RECEIVED, SENT]],
  [status('blocked', '', 'jan@a.pl'), [RECEIVED]],
  [status('blocked'), []],
  [{ state: {}, targetEmail: {}, sourceEmail: {} }, [FORM]],
])('%j', async (known, views) => {
  await open(known);
  const headers = screen.getAllByRole('header').map(({ props }) => props.children);
  expect(headers).toEqual([...views, 'Jak to działa?']);
});

test('an address is checked from the first attempt on and sent as typed', async () => {
  await open(status('invite'));
  const type = (text: string) =>
    act(
      async () => void fireEvent.changeText(screen.getByLabelText('Adres e-mail partnera'), text),
    );
  await type('ola');
  // Nothing has been sent yet, so the unfinished address brings no complaint. From the first press
  // on, each change of the text is judged at once.
  expect(button('Wyślij')).toBeEnabled();
  await press('Wyślij');
  expect(screen.getByText('Niepoprawny adres e-mail')).toBeTruthy();
  expect(button('Wyślij')).toBeDisabled();
  await type('');
  expect(screen.getByText('Proszę podać adres e-mail')).toBeTruthy();
  expect(requestsTo(INVITE)).toHaveLength(0);

  await type('Ola@a.pl');
  answer(INVITE, { errno: 1, error: 'Nie ma takiego konta.' });
  await press('Wyślij');
  expect(showAlert).toHaveBeenCalledWith('', 'Nie ma takiego konta.');
  // A refusal leaves the address in the field, to be corrected or sent again.
  expect(screen.getByLabelText('Adres e-mail partnera').props.value).toBe('Ola@a.pl');

  answer(INVITE, status('pending', 'ola@a.pl'));
  await press('Wyślij');
  // Index 1 is the second try, after the refused one. The capital letter is kept although the
  // answer spells the address in lower case.
  expect(requestsTo(INVITE)[1]?.data).toEqual({ email: 'Ola@a.pl' });
  expect(screen.getByText(SENT)).toBeTruthy();
});

test('one answer to an invitation at a time; a failed one is told and can be given again', async () => {
  await open(status('invite', '', 'jan@a.pl'));
  loseConnection(`${ANSWER}accept`);
  // Holds back the failure too, so that the busy state can be looked at before it arrives.
  const release = holdAnswers(`${ANSWER}accept`);
  // Both presses share one `act`, so the second comes before the screen is drawn again. A disabled
  // button alone couldn't stop it.
  act(() => {
    fireEvent.press(button('Przyjmij zaproszenie'));
    fireEvent.press(button('Odrzuć zaproszenie'));
  });
  expect(button('Przyjmij zaproszenie')).toBeBusy();
  expect(button('Odrzuć zaproszenie')).toBeDisabled();
  release();
  await settle();
  expect(requestsTo(`${ANSWER}reject`)).toHaveLength(0);
  expect(showAlert).toHaveBeenCalledWith('', CONNECTION_MESSAGE);

  // The next invitation moves up into the same view, which must be ready for an answer.
  answer(`${ANSWER}reject`, status('invite', '', 'ewa@a.pl'));
  await press('Odrzuć zaproszenie');
  expect(screen.getByText('ewa@a.pl')).toBeTruthy();
  expect(button('Przyjmij zaproszenie')).toBeEnabled();
});

test('leaving the partner is asked about first', async () => {
  await open(status('active', 'ola@a.pl'));
  await press('Zrezygnuj z diety partnerskiej');
  expect(requestsTo(LEAVE)).toHaveLength(0);
  // The alert gets a title, a message and its buttons, the refusing one first. An alert without
  // buttons leaves both undefined.
  const [, message, [no, yes] = []] = showAlert.mock.lastCall!;
  expect(message).toBe('Czy na pewno chcesz zrezygnować z partnerstwa?');
  expect(no).toMatchObject({ text: 'Nie', style: 'cancel' });

  answer(LEAVE, status('invite'));
  // Stands for a press on the confirming button; only now may the request go out.
  await act(async () => yes?.onPress?.());
  expect(screen.getByText(FORM)).toBeTruthy();
});

test('back in the app the status is asked for again, without a cover', async () => {
  await open(status('pending', 'ola@a.pl'));
  const change = (state: AppStateStatus) =>
    appState.mock.calls.filter(([event]) => event === 'change').forEach(([, hear]) => hear(state));
  answer(STATUS, status('active', 'ola@a.pl'));
  act(() => change('background'));
  // Still the one request from opening: going to the background asks for nothing.
  expect(requestsTo(STATUS)).toHaveLength(1);
  act(() => change('active'));
  // The second answer is under way here, and the known view stays visible meanwhile.
  expect(screen.queryByLabelText('Ładowanie')).toBeNull();
  await settle();
  expect(screen.getByText(LINKED)).toBeTruthy();
});

test('a status whose first answer got lost comes by itself', async () => {
  // Has to come before rendering, so that the timer of the repeated request is a faked one.
  jest.useFakeTimers();
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  store.dispatch(signedOut());
  loseConnection(STATUS);
  renderInApp(<BrowseScreen />);
  await wait(100);
  // With the first answer lost the form shows, not an endless spinner.
  expect(screen.getByText(FORM)).toBeTruthy();
  answer(STATUS, status('pending', 'ola@a.pl'));
  await wait(4_500);
  expect(screen.getByText(SENT)).toBeTruthy();
  await wait(120_000);
  // The lost request and its repetition. Two more minutes bring no third one, so the repeating
  // ends with the first answer received.
  expect(requestsTo(STATUS)).toHaveLength(2);
  jest.useRealTimers();
});
