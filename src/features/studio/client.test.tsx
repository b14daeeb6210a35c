/*
 * Drives the studio's client screens against answers prepared by path: the home, the consents, the
 * list of visits and the entries. A test sets what the service says, opens the screens, presses
 * what a user would, and then checks texts, the current route or the requests sent. A later answer
 * for the same path changes what the next request gets, so its place between the presses matters.
 * The store is shared by the tests, which is why a client's state is set up before each of them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { navigationRef } from '@/core/navigation/navigationRef';
import { goBack, navigate } from '@/core/navigation/navigate';
import { signedOut } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { lookAgainOn, stayOn } from '@/testing/lookAgainOn';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import StudioHomeScreen from './home/StudioHomeScreen';
import JoinScreen from './home/JoinScreen';
import type { StudioReservation } from './records';
import MyTicketsScreen from './tickets/MyTicketsScreen';
import ReservationsListScreen from './visits/ReservationsListScreen';

// With the module mocked, the tests can check which messages were asked for, and that none was.
jest.mock('@/components/alerts/BaseNotify');

const HOME = 'studio/1/dashboard';
/**
 * listed('active', 2) gives 'studio/1/calendar/user/active/2'. Without a page it means the first.
 */
const listed = (type: string, page = 1) => `studio/1/calendar/user/${type}/${page}`;
const cancelling = (id: number) => `studio/1/calendar/${id}/cancel`;

/**
 * A paid visit that can still be cancelled. The spread comes last, so a test can override any
 * field, as with status 'canceled'.
 */
const visit = (id: number, more: Partial<StudioReservation> = {}): StudioReservation => ({
  id,
  name: `Wizyta ${id}`,
  date: '2024-06-05',
  timeStart: '10:00',
  timeEnd: '11:00',
  studioAddress: 'ul. Lipowa 1',
  staffName: 'Kinga Brzoza',
  status: 'paid',
  statusDes: 'Opłacone',
  canCancel: true,
  ...more,
});
/**
 * List and count agree: home(2, 3) has two visits and a count of 2, home() has none and 0.
 */
const home = (...ids: number[]) => ({
  upcomingEvents: ids.map((id) => visit(id)),
  upcomingEventsCount: ids.length,
  availableTickets: 4,
});

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const route = () => navigationRef.getCurrentRoute()?.name;
/**
 * The spread can override both flags but not the phone, which is written after it and stays empty.
 */
const asClient = (more = {}) =>
  store.dispatch(
    setAuthState({ flagStudioTerms: true, flagStudioEmployee: false, ...more, userPhone: '' }),
  );
const openHome = () =>
  openScreens({ DashboardLocalStudios: StudioHomeScreen, ReservationsListLocalStudios: null });

// The order matters: the client's flags are set on top of whatever signing out leaves.
beforeEach(() => {
  store.dispatch(signedOut());
  asClient();
});

describe('the studio’s home', () => {
  test('a cancelled visit leaves for good, whatever an older answer says', async () => {
    answer(HOME, home(1, 2, 3));
    openHome();
    expect(await screen.findByText('Wizyta 1')).toBeOnTheScreen();
    expect(screen.getByText('środa, 05 czerwca 2024')).toBeOnTheScreen();

    // The home is on its way again while the visit is cancelled.
    const release = holdAnswers(HOME);
    press('Odśwież');
    // Lets the refresh go out before the answer for HOME changes below. It thus belongs to the
    // time before the cancelling and is the older answer of this test.
    await settle();
    answer(HOME, home(2, 3));
    answer(cancelling(1), {});
    press('Anuluj wizytę');
    press('Tak');
    expect(await screen.findByText('Wizyta 2')).toBeOnTheScreen();
    expect(screen.getByText('Zobacz wszystkie (2)')).toBeOnTheScreen();
    // Only now does the older refresh end. It was asked for when there were three visits, yet the
    // count has to stay at 2.
    release();
    await settle(50);
    expect(screen.getByText('Zobacz wszystkie (2)')).toBeOnTheScreen();
    // The question was about the first visit.
    expect(screen.queryByText('Tak')).toBeNull();

    // The studio has put it back.
    answer(HOME, home(1, 2, 3));
    // A refresh asked for after the cancelling is believed again, so a removed visit isn't hidden
    // for ever.
    press('Odśwież');
    expect(await screen.findByText('Wizyta 1')).toBeOnTheScreen();
  });

  test('what was cancelled in the list is gone at once, however slow the next answer', async () => {
    answer(HOME, home(1, 2, 3));
    answer(listed('active'), { items: [visit(1), visit(2)], page: 1, totalPages: 1 });
    openScreens({
      DashboardLocalStudios: StudioHomeScreen,
      ReservationsListLocalStudios: ReservationsListScreen,
    });
    fireEvent.press(await screen.findByText('Zobacz wszystkie (3)'));
    await screen.findByText('Wizyta 2');
    // Three such buttons are mounted: one for the home's nearest visit, then the list's for visits
    // 1 and 2. The last but one is therefore visit 1 in the list.
    answer(cancelling(1), {});
    // The home beneath has such a button too.
    fireEvent.press(screen.getAllByRole('button', { name: 'Anuluj wizytę' }).at(-2)!);
    press('Tak');
    await settle(200);
    // Held before going back, so no new answer can correct the home. The count of 2 has to come
    // from taking the visit out of the data that the home already has.
    const release = holdAnswers(HOME);
    await act(async () => goBack());
    expect(screen.getByText('Zobacz wszystkie (2)')).toBeOnTheScreen();
    expect(screen.queryByText('Wizyta 1')).toBeNull();
    release();
    await settle(50);
  });

  test('“Nie” cancels nothing', async () => {
    answer(HOME, home(1));
    openHome();
    await screen.findByText('Wizyta 1');
    press('Anuluj wizytę');
    press('Nie');
    await settle(200);
    // The requests are looked at too, because a visit still on the screen wouldn't prove that
    // nothing was sent.
    expect(requestsTo(cancelling(1))).toEqual([]);
    expect(screen.getByText('Wizyta 1')).toBeOnTheScreen();
  });

  // Each row gives its name, the answer to the cancelling, the visits to come, those that are
  // over, the title of the expected message, and whether the visit stays. An undefined answer
  // stands for a lost connection, an undefined title for no message at all.
  test.each([
    ['a refusal', { errno: 403, error: 'Za późno' }, [visit(1)], [], 'Za późno', true],
    [
      'a refusal of a visit that has begun',
      { errno: 403, error: 'Za późno' },
      [],
      [visit(1)],
      'Za późno',
      true,
    ],
    // The home is read anew, and knows.
    ['a lost answer, and nobody to ask', undefined, undefined, undefined, /^Przepraszamy/, false],
    [
      'a lost answer',
      undefined,
      [],
      [visit(2), visit(1, { status: 'canceled' })],
      undefined,
      false,
    ],
  ])('cancelling: %s', async (_, answered, coming, over, said, stays) => {
    const tell = (path: string, told?: object) =>
      told ? answer(path, told) : loseConnection(path);
    answer(HOME, home(1));
    openHome();
    await screen.findByText('Wizyta 1');
    tell(cancelling(1), answered);
    // An empty array is truthy, so [] answers with an empty list, while undefined loses the
    // connection.
    tell(listed('active'), coming && { items: coming });
    tell(listed('history'), over && { items: over });
    press('Anuluj wizytę');
    // From here on the home would load without visits. Where the visit has to stay, its presence
    // also shows that the home wasn't read again after the refusal.
    answer(HOME, home());
    press('Tak');
    await settle(200);
    if (said) {
      // A bare regular expression inside objectContaining would be compared for equality with the
      // title, so it is wrapped in a matcher.
      const title = typeof said === 'string' ? said : expect.stringMatching(said);
      await waitFor(() =>
        expect(BaseNotify).toHaveBeenCalledWith(expect.objectContaining({ title })),
      );
    } else {
      expect(BaseNotify).not.toHaveBeenCalled();
    }
    if (stays) expect(screen.getByText('Wizyta 1')).toBeOnTheScreen();
    else await waitFor(() => expect(screen.queryByText('Wizyta 1')).not.toBeOnTheScreen());
  });

  test('what fails to load, the first time or later, says so and can be tried again', async () => {
    loseConnection(HOME);
    openHome();
    const retry = await screen.findByRole('button', { name: 'Spróbuj ponownie' });
    // An answer with nothing but a name still has to open the home: the entries read 0, and the
    // line about calling is left out for want of a phone.
    answer(HOME, { studioName: 'Studio' });
    fireEvent.press(retry);
    expect(await screen.findByText('Studio')).toBeOnTheScreen();
    expect(screen.getByLabelText('Dostępne wejścia: 0. Szczegóły')).toBeOnTheScreen();
    expect(screen.queryByText('Masz pytania? zadzwoń:')).toBeNull();
    loseConnection(HOME);
    press('Odśwież');
    expect(await screen.findByRole('button', { name: 'Spróbuj ponownie' })).toBeOnTheScreen();
    // When a refresh that the user pressed for fails, the error takes the place of the old data.
    // The quiet reloads of the next test leave the data standing.
    expect(screen.queryByText('Studio')).toBeNull();
    expect(BaseNotify).not.toHaveBeenCalled();
  });

  test('on a bad line at the door the visit stays, and with it its code', async () => {
    stayOn('2027-03-27');
    answer(HOME, home(1));
    openHome();
    await settle(20);
    loseConnection(HOME);
    // One return on the same day and one on the next, in turn. Both ask again, which makes three
    // requests with the first load, and both fail.
    for (const day of ['2027-03-27', '2027-03-28']) await lookAgainOn(day);
    expect(requestsTo(HOME)).toHaveLength(3);
    expect(screen.getByText('Wizyta 1')).toBeOnTheScreen();
    expect(screen.queryByRole('button', { name: 'Spróbuj ponownie' })).toBeNull();
  });

  test('clients, trainers and managers see what is theirs', async () => {
    answer(HOME, {});
    for (const [flags, shown, hidden] of [
      [{}, ['Twoje spotkania', 'Szczegóły'], ['Skanuj kod', 'Trener', 'Manager']],
      [{ flagStudioEmployee: true }, ['Skanuj kod', 'Trener'], ['Twoje spotkania']],
      [{ flagStudioManager: true }, ['Twoje spotkania', 'Manager'], ['Skanuj kod']],
      [
        { flagStudioManager: true, flagStudioEmployee: true },
        ['Skanuj kod', 'Manager'],
        ['Twoje spotkania', 'Trener'],
      ],
    ] as const) {
      // The manager flag isn't among asClient's defaults, so each round states it outright: false
      // unless the row raises it.
      asClient({ flagStudioManager: false, ...flags });
      openHome();
      await screen.findAllByText('Umów spotkanie');
      for (const text of shown) expect(screen.getByText(text)).toBeOnTheScreen();
      for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
      screen.unmount();
    }
    // The setup before each test doesn't name the manager flag, so the true of the last row is
    // taken back here.
    asClient({ flagStudioManager: false });
  });
});

test('a newcomer accepts the terms first, with the phone number that is known', async () => {
  store.dispatch(setAuthState({ flagStudioTerms: false, userPhone: '+48 601 234 567' }));
  answer(HOME, {});
  openScreens({
    More: null,
    DashboardLocalStudios: StudioHomeScreen,
    JoinLocalStudios: JoinScreen,
  });
  await act(async () => navigate('DashboardLocalStudios'));
  // The home was opened, but without accepted terms it gives way to the consents at once.
  expect(route()).toBe('JoinLocalStudios');
  const phone = screen.getByLabelText('Potwierdź numer telefonu');
  // The country code and the spaces are gone: '+48 601 234 567' has become nine digits.
  expect(phone).toHaveProp('value', '601234567');

  press('Akceptuj warunki');
  expect(await screen.findByText('Proszę zaakceptować oświadczenie.')).toBeOnTheScreen();
  expect(screen.getByText('Proszę zaakceptować regulamin serwisu.')).toBeOnTheScreen();
  screen.getAllByRole('checkbox').forEach((box) => fireEvent.press(box));
  // Both boxes are ticked by now, so the spaces in the number are all that is left to refuse.
  fireEvent.changeText(phone, '601 234 567');
  expect(await screen.findByText(/^Proszę podać poprawny numer telefonu/)).toBeOnTheScreen();
  // The last digit differs from the known number, so the request below proves that the typed
  // number is sent and not the stored one.
  fireEvent.changeText(phone, '601234568');
  const SETTINGS = 'user/profile/settings';
  answer(SETTINGS, { User: { personal: {}, profile: {}, studio: { studio_terms: true } } });
  press('Akceptuj warunki');
  await waitFor(() => expect(route()).toBe('DashboardLocalStudios'));
  expect(requestsTo(SETTINGS)[0]?.data).toEqual({
    studio_terms: true,
    studio_no_objections: true,
    studio_phone: '601234568',
  });
  // The consents were replaced rather than covered, so going back from the studio leads straight
  // to More.
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual([
    'More',
    'DashboardLocalStudios',
  ]);
});

test('who goes back while the consents are sent isn’t asked for them again', async () => {
  store.dispatch(setAuthState({ token: 'Ewa', flagStudioTerms: false, userPhone: '601234567' }));
  answer(HOME, {});
  openScreens({
    More: null,
    DashboardLocalStudios: StudioHomeScreen,
    JoinLocalStudios: JoinScreen,
  });
  await act(async () => navigate('DashboardLocalStudios'));
  screen.getAllByRole('checkbox').forEach((box) => fireEvent.press(box));
  const SETTINGS = 'user/profile/settings';
  answer(SETTINGS, { User: { personal: {}, profile: {}, studio: { studio_terms: true } } });
  // Keeps the consents unanswered while the user leaves the screen and comes back.
  const release = holdAnswers(SETTINGS);
  press('Akceptuj warunki');
  await settle();
  act(() => goBack());
  await act(async () => navigate('DashboardLocalStudios'));
  // The screen opens anew with both boxes ticked, so the values of the unfinished form have
  // outlived the first screen.
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);
  release();
  // Nothing is pressed a second time. The late answer marks the terms as accepted, and the
  // reopened screen leads on by itself, hence the single request.
  await waitFor(() => expect(route()).toBe('DashboardLocalStudios'));
  expect(requestsTo(SETTINGS)).toHaveLength(1);
});

test('after a cancelled visit the next page skips none', async () => {
  answer(listed('active'), { items: [visit(1), visit(2)], page: 1, totalPages: 2 });
  openScreens({ ReservationsListLocalStudios: ReservationsListScreen });
  await screen.findByText('Wizyta 1');
  answer(cancelling(1), {});
  fireEvent.press(screen.getAllByRole('button', { name: 'Anuluj wizytę' })[0]!);
  press('Tak');
  await settle(200);
  await waitFor(() => expect(screen.queryByText('Wizyta 1')).not.toBeOnTheScreen());

  // The service has moved the third visit to the first page; the fourth stands alone now.
  answer(listed('active'), { items: [visit(2), visit(3)], page: 1, totalPages: 2 });
  // With two visits a page, the service held 1, 2 and then 3, 4; after the cancelling it holds 2,
  // 3 and then 4. Reading page 2 alone would bring visit 4 and miss visit 3.
  answer(listed('active', 2), { items: [visit(4)], page: 2, totalPages: 2 });
  // fireEvent climbs from the row's text to the nearest ancestor that handles onEndReached, so the
  // list itself needn't be looked up.
  await act(async () => fireEvent(screen.getByText('Wizyta 2'), 'endReached'));
  for (const id of [2, 3, 4]) expect(await screen.findByText(`Wizyta ${id}`)).toBeOnTheScreen();
});

test('what has ended overnight has left the visits to come and the open entries', async () => {
  stayOn('2027-03-27');
  const tickets = 'studio/1/user/tickets';
  answer(listed('active'), { items: [visit(1), visit(2)], page: 1, totalPages: 1 });
  answer(tickets, { items: [{ id: 1, type: 'free', category: 'open' }] });
  openScreens({
    ReservationsListLocalStudios: ReservationsListScreen,
    MyTicketsStudios: MyTicketsScreen,
  });
  await settle(20);
  expect(screen.getByText('Wizyta 1')).toBeOnTheScreen();
  answer(listed('active'), { items: [visit(2)], page: 1, totalPages: 1 });
  // The new day makes the list ask again, and visit 1 is no longer in the answer.
  await lookAgainOn('2027-03-28');
  expect(screen.queryByText('Wizyta 1')).toBeNull();
  expect(screen.getByText('Wizyta 2')).toBeOnTheScreen();

  await act(async () => navigate('MyTicketsStudios'));
  await settle(20);
  expect(screen.getByText('Darmowe (1)')).toBeOnTheScreen();
  answer(tickets, { items: [{ id: 1, type: 'free', category: 'expired' }] });
  await lookAgainOn('2027-03-29');
  expect(screen.queryByText('Darmowe (1)')).toBeNull();
  // A second look on the same day asks nothing. The two requests are the first load and the one
  // for the new day.
  await lookAgainOn('2027-03-29');
  expect(requestsTo(tickets)).toHaveLength(2);
});

test('entries stand by kind, those of unknown kinds nowhere', async () => {
  const ticket = (id: number, type: string, category = 'open') => ({
    id,
    type,
    category,
    createDate: '2027-01-01',
    expireDate: null,
  });
  answer('studio/1/user/tickets', {
    items: [ticket(1, 'free'), ticket(2, 'group'), ticket(3, 'group'), ticket(4, 'of tomorrow')],
  });
  openScreens({ MyTicketsStudios: MyTicketsScreen });
  const headings = await screen.findAllByText(/\(\d\)$/);
  // The answer names the free entry first, yet the group entries lead, so the order is the
  // screen's own. The fourth entry, whose type it doesn't know, gets no heading.
  expect(headings.map(({ props }) => props.children)).toEqual([
    'Na zajęcia grupowe (2)',
    'Darmowe (1)',
  ]);
  // Only the first kind stands unfolded: entry 2 is a group one and can be seen, entry 1 is the
  // free one and can't.
  expect(screen.getByText('#2')).toBeOnTheScreen();
  expect(screen.queryByText('#1')).toBeNull();
  // All four entries are 'open', so the tab for expired ones has nothing to show.
  fireEvent.press(screen.getByRole('tab', { name: 'Wygasłe' }));
  expect(await screen.findByText('Brak dostępnych wejść')).toBeOnTheScreen();
});
