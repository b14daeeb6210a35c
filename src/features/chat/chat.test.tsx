/*
 * Checks the chat mostly through its screen, with the service's answers set by each test. Requests
 * can be answered, held back or lost, which lets the tests stop at the moments when the app can't
 * know whether a message has arrived. `open` mounts the screen, `type` and `press` act as the
 * user, and `settle` lets the work they started finish before anything is expected. The tests at
 * the end call single functions without a screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { owner } from '@/core/api/owner';
import { navigate } from '@/core/navigation/navigate';
import * as redirects from '@/core/navigation/redirects';
import { settings } from '@/core/settings';
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import * as addresses from '@/platform/openAddress';
import * as alerts from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import ChatScreen from './ChatScreen';
import { handleCustomUrl } from './handleCustomUrl';
import type { ChatMessage } from './records';
import { joinNewest, joinOlder } from './useConversation';
import { withAutoresponder } from './withAutoresponder';

/**
 * No alert is really shown; the tests look at the calls, which `beforeEach` clears.
 */
const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);

/**
 * `second` sets the date apart: 5 gives 10:00:05. Without it, messages of the same text and type
 * are equal in all their fields.
 */
const message = (text: string, type = 'question', second = 0): ChatMessage => ({
  message: text,
  type,
  date: `2026-03-01 10:00:${String(second).padStart(2, '0')}`,
});

/**
 * A first and only page on which the user can post; `more` overrides any of that.
 */
const page = (messages: ChatMessage[], more: object = {}) => ({
  messages,
  page: 1,
  total_pages: 1,
  can_post: true,
  ...more,
});

const SEND = '/plan/chat/';
const FIRST = '/plan/chat/1';
const HELLO = message('Dzień dobry!', 'respond');

const open = async (params?: object) => {
  openScreens({ Chat: ChatScreen, Other: null }, params);
  await settle();
};
const field = () => screen.getByLabelText('Twoja wiadomość');
const type = (text: string) => fireEvent.changeText(field(), text);
const press = async () => {
  // `press` settles on both sides: before it for the check of the text, after it for the sending.
  await settle(); // what was typed is being checked
  fireEvent.press(screen.getByRole('button', { name: 'Wyślij' }));
  await settle();
};

beforeEach(() => {
  showAlert.mockClear();
  // Drafts outlast a screen, so one test's text could otherwise turn up in the next test's field.
  owner.signOut(); // nothing typed before
  store.dispatch(setAuthState({ token: 'T', userEmail: 'ola@example.com', newMessage: false }));
});

test('a message whose answer got lost arrives once, also after another try', async () => {
  // Second 1 marks the old message; the one sent below turns up with second 40.
  answer(FIRST, page([HELLO, message('Ile wody?', 'question', 1)]));
  await open();
  // The same words were written before: they don't stand for the new ones.
  type('Ile wody?');
  loseConnection(SEND);
  await press();
  expect(showAlert).toHaveBeenCalledWith('', CONNECTION_MESSAGE);
  expect(field()).toHaveProp('value', 'Ile wody?');

  answer(
    FIRST,
    page([message('Ile wody?', 'question', 40), HELLO, message('Ile wody?', 'question', 1)]),
  );
  await press();
  // This one request is the first, whose answer was lost. The second press found the message on
  // the first page and didn't send it again.
  expect(requestsTo(SEND)).toHaveLength(1);
  expect(screen.getAllByText('Ile wody?')).toHaveLength(2);
  expect(field()).toHaveProp('value', '');
});

test('left while it is sent, a message stands in the list afterwards, and no more in the field', async () => {
  answer(FIRST, page([HELLO]));
  answer(SEND, { message: message('Ile wody?') });
  await open();
  type('Ile wody?');
  const release = holdAnswers(SEND);
  await press();
  // Sending must go on without the screen that began it.
  screen.unmount();
  await open();
  // The new screen finds the field still locked by the message under way.
  expect(field()).toHaveProp('editable', false);
  release();
  await settle();
  // `FIRST` still answers with HELLO alone, so this message comes from the answer to the sending.
  expect(screen.getByText('Ile wody?')).toBeOnTheScreen();
  expect(field()).toHaveProp('value', '');
});

test.each([
  ['corrected, it is another message', true],
  ['whoever comes back and reads it begins the next one', false],
])('when nobody knew that a message has arrived: %s', async (_, isCorrected) => {
  answer(FIRST, page([HELLO]));
  await open();
  type('Ile wody?');
  loseConnection(SEND);
  // With the first page lost too, the app can't look up whether the message has arrived.
  loseConnection(FIRST);
  await press();
  // From here on the page shows that it had.
  answer(FIRST, page([message('Ile wody?'), HELLO]));
  if (isCorrected) {
    type('Ile wody dziennie?');
    // The corrected text must go out as a message of its own, so both texts stand in the list at
    // the end.
    answer(SEND, { message: message('Ile wody dziennie?', 'question', 30) });
    await press();
    expect(screen.getByText('Ile wody dziennie?')).toBeOnTheScreen();
  } else {
    screen.unmount();
    await open();
    // Reading the page on return shows the draft as sent, and the field is emptied.
    expect(field()).toHaveProp('value', '');
  }
  expect(screen.getByText('Ile wody?')).toBeOnTheScreen();
});

test('the field rests while it sends, is empty then, and tells a text that is too short', async () => {
  answer(FIRST, page([HELLO]));
  answer(SEND, { message: message('  abc ', 'question', 5) });
  await open();
  // Four characters, but two without the blanks: too short to be sent.
  type(' ab ');
  await press();
  expect(requestsTo(SEND)).toHaveLength(0);
  expect(screen.getByRole('button', { name: 'Wyślij' })).toBeDisabled();

  type('  abc ');
  const release = holdAnswers(SEND);
  await press();
  expect(field()).toHaveProp('editable', false);
  release();
  await settle();
  // The blanks count for nothing in the check, yet they are sent along.
  expect(requestsTo(SEND)).toMatchObject([{ data: { message: '  abc ' } }]);
  expect(field()).toHaveProp('value', '');
  expect(field()).not.toHaveStyle({ borderColor: '#e00735' });
  // The automatic answer shows because the newest message is now the user's; while HELLO was the
  // newest there was none.
  expect(screen.getByText(/wkrótce przygotujemy dla Ciebie odpowiedź/)).toBeOnTheScreen();
  // The field is empty again, below three letters, so this press sends nothing and the count stays
  // at one.
  await press();
  expect(requestsTo(SEND)).toHaveLength(1);
});

test('a prepared message joins what is being typed, and a banner brings what it tells of', async () => {
  answer(FIRST, page([]));
  await open({ initialMessage: 'Proszę o zmianę.' });
  expect(field()).toHaveProp('value', 'Proszę o zmianę.');
  // `changeText` replaces the whole value, so the first prepared text is gone before the second
  // one arrives.
  type('Dzień dobry');
  await act(async () => navigate('Chat', { initialMessage: 'Proszę o pakiet.' }));
  expect(field()).toHaveProp('value', 'Dzień dobry\n\nProszę o pakiet.');

  answer(FIRST, page([message('Już odpowiadam.', 'respond')]));
  // An empty text, as a banner brings it: the page is read anew and the draft stays untouched.
  await act(async () => navigate('Chat', { initialMessage: '' }));
  await settle();
  expect(screen.getByText('Już odpowiadam.')).toBeOnTheScreen();
  expect(field()).toHaveProp('value', 'Dzień dobry\n\nProszę o pakiet.');
});

test('an answer that came while the user wrote stands between their messages', async () => {
  answer(FIRST, page([message('Ile wody?')]));
  await open();
  const sent = message('A kawy?', 'question', 40);
  // The answer to the sending holds only the user's own message; the expert's, ten seconds older,
  // is still unknown to the app.
  answer(SEND, { message: sent });
  type('A kawy?');
  await press();
  answer(FIRST, page([sent, message('Dwa litry.', 'respond', 30), message('Ile wody?')]));
  type('Dzięk');
  // Setting `newMessage` makes the open chat read its first page again, without any navigation.
  act(() => void store.dispatch(setAuthState({ newMessage: true })));
  await settle();
  const texts = screen.getAllByText(/Ile wody|Dwa litry|A kawy/).map(({ children }) => children[0]);
  expect(texts).toEqual(['A kawy?', 'Dwa litry.', 'Ile wody?']); // the list is upside down
  expect(field()).toHaveProp('value', 'Dzięk');
});

test('a first page that fails can be asked for again, an older one leaves the list as it is', async () => {
  loseConnection(FIRST);
  await open();
  // A failed load mustn't look like a conversation without messages.
  expect(screen.queryByText('Tu pojawią się Twoje wiadomości...')).toBeNull();
  const newest = Array.from({ length: 20 }, (_, index) => message(`nowa ${index}`, 'respond'));
  // The second page gives the list something older to ask for, and `can_post` swaps the form for
  // the notice.
  answer(FIRST, page(newest, { total_pages: 2, can_post: false }));
  fireEvent.press(screen.getByText('Spróbuj ponownie'));
  await settle();
  expect(screen.getByText('Obecnie nie możesz wysłać wiadomości.')).toBeOnTheScreen();

  showAlert.mockClear();
  const list = screen.UNSAFE_getByProps({ inverted: true });
  loseConnection('/plan/chat/2');
  await act(() => list.props.onEndReached());
  expect(showAlert).toHaveBeenCalledTimes(1);
  // The older page repeats the last message held, as happens when new ones push it down: 20 held
  // and 2 sent make 21.
  answer('/plan/chat/2', page([newest[19]!, message('stara')], { page: 2, total_pages: 2 }));
  await act(() => list.props.onEndReached());
  expect(screen.UNSAFE_getByProps({ inverted: true }).props.data).toHaveLength(21);
});

test('an answer with holes shows what there is of it', async () => {
  // An object in place of the list counts as no messages, and the screen still opens.
  answer(FIRST, { messages: {}, total_pages: null, can_post: 1 });
  await open();
  expect(screen.getByText('Tu pojawią się Twoje wiadomości...')).toBeOnTheScreen();
  screen.unmount();
  // The link has no body, so its address is shown; the null beside it must not break the message.
  const parts = [{ type: 'link', link: 'https://a.example' }, null];
  answer(FIRST, {
    ...page([]),
    messages: [{ message: null }, { message: 'Cześć', date: null }, { extendedMessage: parts }],
  });
  await open();
  expect(screen.getByText('Cześć')).toBeOnTheScreen();
  expect(screen.getByText('https://a.example')).toBeOnTheScreen();

  // The answer lacks the message that was sent, so the chat is read.
  answer(SEND, {});
  answer(FIRST, page([message('Ile wody?')]));
  type('Ile wody?');
  await press();
  expect(showAlert).not.toHaveBeenCalled();
  expect(screen.getByText('Ile wody?')).toBeOnTheScreen();
  expect(field()).toHaveProp('value', '');
});

// Each letter is one message, the newest first. All have the same date and type, so the text alone
// tells them apart.
test('an older page begins behind the messages that moved to it', () => {
  const texts = (held: string, older: string) =>
    joinOlder(
      [...held].map((text) => message(text)),
      [...older].map((text) => message(text)),
    )
      .map((each) => each.message)
      .join('');
  expect(texts('abcd', 'efgh')).toBe('abcdefgh');
  // The held list ends in 'cd' and the older page begins with it, so only 'ef' is added.
  expect(texts('abcd', 'cdef')).toBe('abcdef');
  // The shared run 'bcd' is dropped, but the last 'b' stays: a text that occurs again further back
  // is another message.
  expect(texts('abcd', 'bcdb')).toBe('abcdb');
  expect(texts('abcd', 'abcd')).toBe('abcd');
  expect(texts('', 'ab')).toBe('ab');
});

test('the first page, read anew, takes its place among what is held', () => {
  const texts = (held: string, newest: string) =>
    joinNewest(
      page([...held].map((text) => message(text))),
      page([...newest].map((text) => message(text))),
    )
      .messages.map((each) => each.message)
      .join('');
  // 'z' is missing from the page and keeps its place on top; 'a' is new and goes before the shared
  // 'bc', and 'de' stays behind.
  expect(texts('zbcde', 'abc')).toBe('zabcde');
  // 'x' is put between two held messages, as an answer that came while the user wrote.
  expect(texts('cba', 'cxb')).toBe('cxba');
  expect(texts('b', 'ab')).toBe('ab');
  // With nothing in common, the held messages give way to the page.
  expect(texts('ab', 'cd')).toBe('cd');
});

test('the automatic answer comes a second after the last message of the user', () => {
  // A second before midnight, so the added one has to carry over into the next day.
  const last = { ...message('a'), date: '2026-03-01 23:59:59' };
  expect(withAutoresponder([last, HELLO])[0]).toMatchObject({
    type: 'respond',
    date: '2026-03-02 00:00:00',
  });
  // The newest message is an expert's, so nothing is added to the two.
  expect(withAutoresponder([HELLO, last])).toHaveLength(2);
  expect(withAutoresponder([])).toEqual([]);
});

test("links to the survey open the app's own, all others leave the app", () => {
  const rating = jest.spyOn(redirects, 'redirectToRating').mockImplementation(() => undefined);
  const openAddress = jest.spyOn(addresses, 'openAddress').mockResolvedValue();
  // Tells by the calls of `redirectToRating` where an address led; they are cleared first so that
  // an earlier one doesn't count.
  const opened = (url: string) => {
    rating.mockClear();
    handleCustomUrl(url);
    return rating.mock.calls.length > 0 ? 'survey' : 'outside';
  };
  const site = 'tervanta.example';
  jest.replaceProperty(settings, 'siteOrigin', `https://${site}`);
  expect(opened(`https://${site}/ocen-uslugi`)).toBe('survey');
  expect(opened(`http://www.${site}/us/a?b=1`)).toBe('survey');
  // Near misses: nothing after the last slash, a query after the exact path, a deeper subdomain, a
  // scheme in capitals, and a host with a hyphen for its dot, which shows that the dot is matched
  // literally.
  for (const url of [
    `https://${site}/us/`,
    `https://${site}/ocen-uslugi?a=1`,
    `https://a.b.${site}/us/1`,
    `HTTPS://${site}/us/1`,
    `https://${site.replace('.', '-')}/us/1`,
  ]) {
    expect(opened(url)).toBe('outside');
  }
  // Five for the loop above; the two survey links didn't open outside as well.
  expect(openAddress).toHaveBeenCalledTimes(5);
});
