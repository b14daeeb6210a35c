/*
 * Tests booking through the real screens, store and navigation, with the service's answers and the
 * notifications replaced. Most tests open the form, choose a training, and then change what the
 * service answers between presses, to play a refusal, a lost connection or a late reply. The rest
 * check the pure helpers for hours, classes and display ranges directly. The clock stands at 4 May
 * 2026, 10:00, and the dates in the data are built around it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { addDays, today } from '@/core/dates/day';
import { goBack, navigate } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { signedOut } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { lookAgainOn } from '@/testing/lookAgainOn';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import StudioHomeScreen from '../home/StudioHomeScreen';
import type { CalendarSlot } from '../records';
import { getDisplayMode, getCalendarItems, hasActiveFilters } from './classes';
import { getDisplayRange, mayAddHour } from './hours';
import ReservationScreen from './ReservationScreen';

// Messages are checked through the calls of this mock. Tests that expect an exact number of calls
// rely on the count starting from zero in each test.
jest.mock('@/components/alerts/BaseNotify');

const INFO = 'studio/1/calendar/info';
const DATES = 'studio/1/calendar/dates';
const BOOK = 'studio/1/calendar/reservation';
const BOOK_GUEST = 'studio/1/employee/schedule/manager/quick-reservation';
const SCHEDULE = 'studio/1/employee/schedule';
const VISITS = 'studio/1/calendar/user/active/1';

/**
 * The maximum of 2 is what the tests on meetings count against. 'groups' hides its list of
 * abilities, so choosing it leads to the classes at once, with no second choice.
 */
const info = {
  maxReservations: 2,
  abilitiesTree: {
    personal: { title: 'Spotkanie', abilities_list: ['training', 'massage'] },
    groups: { title: 'Zajęcia', abilities_list: ['group_yoga'], show_abilities_list: false },
  },
  abilities: {
    training: { title: 'Trening' },
    massage: { title: 'Masaż' },
    group_yoga: { title: 'Joga' },
  },
};
/**
 * Ids are numbers here and partly texts in the slots below, so comparing them with === would lose
 * matches.
 */
const people = [
  { id: 1, name: 'Kinga' },
  { id: 2, name: 'Tomasz' },
];
/**
 * Has to stay the day after the clock set below.
 */
const tomorrow = '2026-05-05';
// Only the date is faked. The timers listed stay real, because waiting for answers and renders
// depends on them. Months count from 0, so 4 is May.
beforeEach(() => {
  jest.useFakeTimers({
    now: new Date(2026, 4, 4, 10), // at a month's end tomorrow would lie in the next one
    doNotFake: [
      'setTimeout',
      'clearTimeout',
      'setInterval',
      'clearInterval',
      'setImmediate',
      'queueMicrotask',
      'nextTick',
    ],
  });
});
afterEach(() => jest.useRealTimers());
/**
 * Builds a slot for tomorrow with the first person, whose id is a text on purpose; `more`
 * overrides any part of it.
 */
const term = (id: number, time: string, more: Partial<CalendarSlot> = {}): CalendarSlot => ({
  id,
  date: tomorrow,
  time,
  person_id: '1',
  ability: 'training',
  ...more,
});
/**
 * Four slots lie on tomorrow: three with the first person and one with the second, at the same
 * 10:00 as slot 1. The fifth is at 10:00 a day later. Hence the four checkboxes that most tests
 * wait for.
 */
const training = [
  term(1, '10:00'),
  term(2, '11:00'),
  term(3, '12:00'),
  term(4, '10:00', { person_id: 2 }),
  term(5, '10:00', { date: addDays(tomorrow, 1) }),
];

/**
 * These two throw when nothing matches, which is what lets waitFor repeat them until the button is
 * there.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const choose = (name: string | RegExp) => fireEvent.press(screen.getByRole('radio', { name }));
const hours = () => screen.queryAllByRole('checkbox');
/**
 * One flag for each hour in the order on the screen: 10:00, 11:00 and 12:00 of the first person,
 * then 10:00 of the second.
 */
const enabled = () =>
  hours().map(({ props }) => !(props.accessibilityState as { disabled: boolean }).disabled);
const route = () => navigationRef.getCurrentRoute()?.name;

/**
 * The answers are set before the screen opens, as it asks for them at once. The awaited heading is
 * also part of the loading placeholder, so the form itself may still be on its way when this
 * returns.
 */
async function openForm(flags = {}) {
  store.dispatch(setAuthState({ flagStudioManager: false, flagStudioEmployee: false, ...flags }));
  answer(INFO, info);
  answer(DATES, { calendar: training, people });
  openScreens({ ReservationLocalStudios: ReservationScreen, DashboardLocalStudios: null });
  await screen.findByText('Twój cel wizyty');
}

async function chooseTraining() {
  // Needs waitFor because openForm may return while the info is loading.
  await waitFor(() => choose('Spotkanie'));
  choose('Trening');
  await waitFor(() => expect(hours()).toHaveLength(4));
}

test('hours: a limit for all, and nobody at two places at once', async () => {
  await openForm();
  await chooseTraining();
  fireEvent.press(hours()[0]!);
  // One of two is chosen, so 11:00 and 12:00 are still open. The last is off before the limit is
  // reached: it is at 10:00 as well, with somebody else.
  expect(enabled()).toEqual([true, true, true, false]);
  // Two fingers at once.
  act(() => {
    // Both presses fall into one act, so the second handler comes from a render in which one slot
    // was chosen.
    fireEvent.press(hours()[1]!);
    fireEvent.press(hours()[2]!);
  });
  // 11:00 filled the limit and 12:00 was refused. The two chosen hours stay enabled so that they
  // can be taken back.
  expect(enabled()).toEqual([true, true, false, false]);
  expect(screen.getByText('Wybrano dostępne terminy (2)')).toBeOnTheScreen();
  fireEvent.press(hours()[0]!);
  expect(screen.getByText('Wybrane terminy (1)')).toBeOnTheScreen();

  choose('Tomasz');
  // The second person has a single hour on this day.
  expect(hours()).toHaveLength(1);
  // Another goal forgets the terms, but not the person; another service forgets both.
  choose('Spotkanie');
  choose('Spotkanie');
  choose('Masaż');
  await waitFor(() => expect(hours()).toHaveLength(4));
  expect(screen.queryAllByRole('checkbox', { checked: true })).toEqual([]);
  expect(screen.getByRole('radio', { name: 'Dowolny' })).toBeChecked();

  // So does a press on the service itself.
  fireEvent.press(hours()[0]!);
  choose('Masaż');
  choose('Trening');
  await waitFor(() => expect(hours()).toHaveLength(4));
  expect(screen.queryAllByRole('checkbox', { checked: true })).toEqual([]);
});

test('the same hour of another day can be added', () => {
  // The last slot shares the time 10:00 with the chosen one but not the date, and one of two is
  // taken, so neither rule stands in its way.
  expect(mayAddHour(training.at(-1)!, 2)([term(1, '10:00')])).toBe(true);
});

test('whom one has chosen can be changed also where only others have hours', async () => {
  await openForm();
  await chooseTraining();
  choose('Kinga');
  fireEvent.press(hours()[0]!);
  // Forty days after 4 May is 13 June, and the range for that day ends on 30 June, so the slot
  // lies on the last day of the next month.
  const nextMonth = term(9, '18:00', {
    date: getDisplayRange(addDays(today(), 40), today()).endDate,
  });
  // The month has hours, but none with the person chosen, who must still be offered as a chip.
  answer(DATES, { calendar: [{ ...nextMonth, person_id: 2 }], people });
  press('Następny miesiąc');
  expect(await screen.findByText(/^Brak dostępnych terminów/)).toBeOnTheScreen();
  expect(screen.getByText(/^01 .* \d{4}, /)).toBeOnTheScreen();
  expect(screen.getByRole('radio', { name: 'Kinga' })).toBeChecked();
  choose('Dowolny');
  // The hour is on the 30th, not on the 1st shown before; lifting the filter is enough to bring it
  // into view.
  expect(screen.getByLabelText('18:00')).toBeOnTheScreen();

  // Read anew, the hours are others; the choice stays.
  answer(DATES, { calendar: [{ ...nextMonth, id: 10, time: '19:00' }], people });
  press('Odśwież');
  expect(await screen.findByLabelText('19:00')).toBeOnTheScreen();
  // The slot chosen in May is in neither answer for June, and still counts.
  expect(screen.getByText('Wybrane terminy (1)')).toBeOnTheScreen();
});

test('terms that fail to load don’t read as an empty month; a late answer changes nothing', async () => {
  await openForm();
  // Lost after the info has arrived, so the form opens and just the hours fail.
  loseConnection(DATES);
  await waitFor(() => choose('Spotkanie'));
  choose('Trening');
  const retry = await screen.findByRole('button', { name: 'Spróbuj ponownie' });
  // A failure must offer a retry and not claim that there are no free hours.
  expect(screen.queryByText(/^Brak dostępnych terminów/)).toBeNull();
  answer(DATES, { calendar: training, people });
  fireEvent.press(retry);
  await waitFor(() => expect(hours()).toHaveLength(4));

  // Holds the answer for the next month while the user goes there and back again.
  const release = holdAnswers(DATES);
  press('Następny miesiąc');
  await settle();
  answer(DATES, { calendar: [term(9, '18:00')], people });
  press('Poprzedni miesiąc');
  release();
  await waitFor(() => expect(hours()).toHaveLength(1));
  // Waits on after the release, so that a late answer would have had time to replace the hours
  // before the last check.
  await settle(50);
  expect(screen.getByLabelText('18:00')).toBeOnTheScreen();
});

test('a booking whose answer got lost is found among the visits, and not sent again', async () => {
  await openForm();
  await chooseTraining();
  fireEvent.press(hours()[0]!);
  fireEvent.press(hours()[1]!);
  press('Przejdź dalej');
  // A refusal is a clear answer: its text is shown, and the same slots may be sent again.
  answer(BOOK, { errno: 403, error: 'Termin zajęty' });
  press('Rezerwuj teraz!');
  await waitFor(() =>
    expect(BaseNotify).toHaveBeenCalledWith(expect.objectContaining({ title: 'Termin zajęty' })),
  );

  // With the visits out of reach too, there is no telling whether the booking arrived.
  loseConnection(BOOK);
  loseConnection(VISITS);
  press('Rezerwuj teraz!');
  await waitFor(() => expect(BaseNotify).toHaveBeenCalledTimes(2));
  expect(screen.getByText(`${tomorrow}, 11:00`)).toBeOnTheScreen();
  // Both requests are accounted for, the refused one and the lost one. The ids go out as texts
  // although the slots have numbers.
  expect(requestsTo(BOOK).map(({ data }) => data)).toEqual([
    { calendar: ['1', '2'] },
    { calendar: ['1', '2'] },
  ]);

  // The visits write the time with seconds and the name with a title and surname, unlike the
  // slots, and have to match all the same.
  const visit = { id: 7, date: tomorrow, staffName: 'mgr Kinga Brzoza' };
  answer(VISITS, {
    items: [
      { ...visit, timeStart: '10:00:00' },
      { ...visit, id: 8, timeStart: '11:00:00' },
    ],
    page: 1,
    totalPages: 1,
  });
  await waitFor(() => press('Rezerwuj teraz!'));
  await waitFor(() => expect(route()).toBe('DashboardLocalStudios'));
  // Still two: the third press found both visits and had nothing left to send.
  expect(requestsTo(BOOK)).toHaveLength(2);
});

test('a lost booking stays as it arrived, and the form says so when the choice is another one', async () => {
  await openForm();
  await chooseTraining();
  fireEvent.press(hours()[0]!);
  fireEvent.press(hours()[1]!);
  press('Przejdź dalej');
  loseConnection(BOOK);
  loseConnection(VISITS);
  press('Rezerwuj teraz!');
  await waitFor(() => expect(BaseNotify).toHaveBeenCalled());
  await waitFor(() => press('Zmień'));
  await waitFor(() => expect(hours()).toHaveLength(4));
  // Swaps 11:00 for 12:00, so the choice is now slots 1 and 3 while the lost booking was for 1 and
  // 2.
  fireEvent.press(screen.getByRole('checkbox', { name: '11:00' }));
  fireEvent.press(screen.getByRole('checkbox', { name: '12:00' }));
  press('Przejdź dalej');

  const visit = { date: tomorrow, staffName: 'Kinga' };
  // The visits get the ids 7 and 8, the index plus 7.
  const visits = ['10:00', '11:00'].map((timeStart, id) => ({ ...visit, id: id + 7, timeStart }));
  answer(VISITS, { items: visits, totalPages: 1 });
  answer(BOOK, {});
  press('Rezerwuj teraz!');
  // 10:00 turned out to be booked already, so it leaves the summary and 12:00 stays.
  await waitFor(() => expect(screen.queryByText(`${tomorrow}, 10:00`)).toBeNull());
  // One line for each slot of the lost booking, including 11:00, which is no longer in the choice.
  expect(jest.mocked(BaseNotify).mock.lastCall![0].title).toBe(
    ['10:00', '11:00']
      .map(
        (time) => `Masz już rezerwację na ${tomorrow}, ${time}, znajdziesz ją w „Twoje spotkania”`,
      )
      .join('\n'),
  );
  await waitFor(() => press('Rezerwuj teraz!'));
  await waitFor(() => expect(route()).toBe('DashboardLocalStudios'));
  // The second request carries slot 3 alone; sending 1 again would book it twice.
  expect(requestsTo(BOOK).map(({ data }) => data)).toEqual([
    { calendar: ['1', '2'] },
    { calendar: ['3'] },
  ]);
  // The visit at 11:00 is reported to the user, not cancelled for them.
  expect(requestsTo().filter(({ path }) => path.endsWith('/cancel'))).toEqual([]);
});

test('a term that somebody else has taken meanwhile can be taken back', async () => {
  await openForm();
  await chooseTraining();
  fireEvent.press(hours()[0]!);
  press('Przejdź dalej');
  // Slot 1 is gone from the service's answer when the hours are read again on the way back to step
  // 1.
  answer(DATES, { calendar: training.slice(1), people });
  press('Zmień');
  // Three hours come from the service and the fourth is the chosen one, kept in the list so that
  // it can be unticked. After that it disappears.
  await waitFor(() => expect(hours()).toHaveLength(4));
  fireEvent.press(screen.getByRole('checkbox', { name: '10:00', checked: true }));
  expect(hours()).toHaveLength(3);
});

describe('who leaves the form', () => {
  const visits = {
    items: [{ id: 7, name: 'Trening', date: tomorrow, timeStart: '10:00', staffName: 'Kinga' }],
  };
  // Sets what the home screen will find the next time it asks, with or without the visit.
  const home = (isBooked: boolean) =>
    answer('studio/1/dashboard', { upcomingEvents: isBooked ? visits.items : [] });
  // Starts at home and goes on to the form from there, so that goBack has a screen to return to.
  // It ends right after the press and doesn't expect success; each test sets beforehand how the
  // booking is answered.
  const book = async () => {
    store.dispatch(signedOut());
    store.dispatch(setAuthState({ token: 'Ewa', flagStudioTerms: true }));
    answer(INFO, info);
    answer(DATES, { calendar: training, people });
    home(false);
    openScreens({
      DashboardLocalStudios: StudioHomeScreen,
      ReservationLocalStudios: ReservationScreen,
    });
    await screen.findByText('Stacjonarne centrum');
    act(() => navigate('ReservationLocalStudios'));
    await chooseTraining();
    fireEvent.press(hours()[0]!);
    press('Przejdź dalej');
    press('Rezerwuj teraz!');
    await settle();
  };

  test('while a booking is on its way finds the visit at home', async () => {
    answer(BOOK, {});
    // Set before book(), so the request is still open when the user leaves.
    const release = holdAnswers(BOOK);
    await book();
    // One step back is enough here, as the summary doesn't hold anybody while the form is
    // submitting.
    act(() => goBack());
    await settle();
    // The visit must be in the dashboard's answer before the booking is released, since home reads
    // it afterwards.
    home(true);
    release();
    expect(await screen.findByText('Najbliższe spotkanie')).toBeOnTheScreen();
  });

  /** The first step back leads to the choice. */
  const leaveSummary = async () => {
    act(() => goBack());
    // The first step back has led to the hours with the choice intact; the second one closes the
    // form.
    await waitFor(() => expect(hours()[0]).toBeChecked());
    act(() => goBack());
    await settle();
  };

  test('after a lost answer goes on with it, or begins anew once the visit is in sight', async () => {
    loseConnection(BOOK);
    loseConnection(VISITS);
    await book();
    await waitFor(() => expect(BaseNotify).toHaveBeenCalled());
    await leaveSummary();
    act(() => navigate('ReservationLocalStudios'));
    // The form opens at its summary with the same slot, so the choice has outlived the screen.
    expect(await screen.findByText(`${tomorrow}, 10:00`)).toBeOnTheScreen();
    await leaveSummary();
    home(true);
    press('Odśwież');
    await screen.findByText('Najbliższe spotkanie');
    act(() => navigate('ReservationLocalStudios'));
    // Once home has shown the visit, the lost booking counts as settled and the form starts with
    // nothing chosen.
    expect(await screen.findByRole('radio', { name: 'Spotkanie' })).not.toBeChecked();
    // Neither reopening the form nor finding the visit has sent the booking again.
    expect(requestsTo(BOOK)).toHaveLength(1);
  });
});

test('a manager books for a guest, who is looked for in the schedule', async () => {
  await openForm({ flagStudioManager: true });
  await chooseTraining();
  fireEvent.press(hours()[0]!);
  press('Przejdź dalej');
  // Pressed with the guest fields empty, to see the form refuse before anything is sent.
  press('Rezerwuj teraz!');
  expect(await screen.findByText('Imię jest wymagane.')).toBeOnTheScreen();
  expect(screen.getByText('Nazwisko jest wymagane.')).toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('Imię...'), 'Olga');
  fireEvent.changeText(screen.getByLabelText('Nazwisko...'), 'Maj');
  fireEvent.changeText(screen.getByLabelText('Numer telefonu...'), '600700800');
  const olga = { name: 'Olga', surname: 'Maj' };
  // Answers with the schedule of the first person, in which slot 1 has these clients. The id is a
  // number here and a text in the slot.
  const showSchedule = (...clients: object[]) =>
    answer(SCHEDULE, { items: [{ ...training[0], clients }], person_id: 1 });
  loseConnection(BOOK_GUEST);
  showSchedule(olga); // a namesake, before any booking
  press('Rezerwuj teraz!');
  await waitFor(() => expect(BaseNotify).toHaveBeenCalledTimes(1));
  expect(route()).toBe('ReservationLocalStudios');

  // The retry is held so that the schedule can change between sending and the answer.
  const release = holdAnswers(BOOK_GUEST);
  await settle();
  press('Rezerwuj teraz!');
  // The single namesake was there before the first try, so she is no proof that it arrived, and
  // the booking is sent again.
  await waitFor(() => expect(requestsTo(BOOK_GUEST)).toHaveLength(2));
  // Two of the same name now. bookForGuest numbers them 0 and 1, and number 1 is new, which shows
  // that the booking went through.
  showSchedule(olga, olga);
  release();
  await waitFor(() => expect(route()).toBe('DashboardLocalStudios'));
  expect(BaseNotify).toHaveBeenCalledTimes(2);
  expect(requestsTo(BOOK_GUEST)[0]?.data).toEqual({
    calendar: ['1'],
    name: 'Olga',
    surname: 'Maj',
    phone: '600700800',
    skipConsultationLimit: false,
  });
});

test('whoever corrects a guest’s number after a lost booking is told that the old one stands', async () => {
  await openForm({ flagStudioManager: true });
  await chooseTraining();
  fireEvent.press(hours()[0]!);
  press('Przejdź dalej');
  fireEvent.changeText(screen.getByLabelText('Imię...'), 'Olga');
  fireEvent.changeText(screen.getByLabelText('Nazwisko...'), 'Maj');
  fireEvent.changeText(screen.getByLabelText('Numer telefonu...'), '600700800');
  loseConnection(BOOK_GUEST);
  // The schedule fails as well, so the first try ends without knowing what became of it.
  loseConnection(SCHEDULE);
  press('Rezerwuj teraz!');
  await waitFor(() => expect(BaseNotify).toHaveBeenCalledTimes(1));
  // Capitals in the name and seconds in the time must not keep the visit from being found.
  answer(SCHEDULE, {
    items: [{ ...training[0], time: '10:00:00', clients: [{ name: 'OLGA', surname: 'MAJ' }] }],
    person_id: 1,
  });
  // The phone is among the values that make it another booking, so the retry tells what stands
  // instead of passing for a success.
  fireEvent.changeText(screen.getByLabelText('Numer telefonu...'), '600700801');
  await waitFor(() => press('Rezerwuj teraz!'));
  await waitFor(() =>
    expect(BaseNotify).toHaveBeenCalledWith(
      expect.objectContaining({
        title: expect.stringContaining('Olga Maj, tel. 600700800, ma już rezerwację'),
      }),
    ),
  );
  // The form stays open and nothing more is sent: the earlier booking holds the old number.
  expect(route()).toBe('ReservationLocalStudios');
  expect(requestsTo(BOOK_GUEST)).toHaveLength(1);
});

test('trainers can look but not book, and who may book nothing reads whom to call', async () => {
  // An employee without the manager flag can tick hours but gets a message in place of the button.
  await openForm({ flagStudioEmployee: true });
  await chooseTraining();
  fireEvent.press(hours()[0]!);
  expect(screen.getByText('Brak uprawnień aby dokonać rezerwacji.')).toBeOnTheScreen();
  expect(screen.queryByText('Przejdź dalej')).toBeNull();
  screen.unmount();
  // Without maxReservations and with no booking going on, the screen shows the notice with the
  // number to call.
  answer(INFO, { studioPhone: '61 222 33 44' });
  openScreens({ ReservationLocalStudios: ReservationScreen });
  expect(await screen.findByRole('button', { name: '61 222 33 44' })).toBeOnTheScreen();
});

describe('classes', () => {
  // The id is part of the time: 1 gives 11:00 and 6 gives 16:00, so ids must be single digits. All
  // of them start after the clock's 10:00.
  const group = (id: number, more: Partial<CalendarSlot> = {}) =>
    term(id, `1${id}:00`, {
      date: today(),
      ability: 'group_yoga',
      available: 4,
      can_register: true,
      gender: 'unisex',
      level: 1,
      ...more,
    });

  test('up to three; full and closed ones stand apart', async () => {
    await openForm();
    // Six classes, of which two can't be booked: the fifth isn't open for registration and the
    // sixth has no places left.
    answer(DATES, {
      calendar: [
        ...[1, 2, 3, 4].map((id) => group(id)),
        group(5, { can_register: undefined }),
        group(6, { available: 0 }),
      ],
    });
    await waitFor(() => choose('Zajęcia'));
    // The two others appear under texts of their own, without a checkbox.
    await waitFor(() => expect(hours()).toHaveLength(4));
    expect(screen.getByText('Niedostępne')).toBeOnTheScreen();
    expect(screen.getByText('Brak wolnych miejsc')).toBeOnTheScreen();
    // All four are pressed before a render, and the fourth is refused. Classes allow three,
    // although maxReservations is 2.
    act(() => hours().forEach((button) => fireEvent.press(button)));
    expect(enabled()).toEqual([true, true, true, false]);

    // The choice outlives filters and days, and no filter asks the service.
    const asked = requestsTo(DATES).length;
    press('Filtry');
    press(/^Poziom/);
    fireEvent.press(screen.getByRole('option', { name: 'Zaawansowany' }));
    expect(await screen.findByText(/^W tym dniu nie odybwają się/)).toBeOnTheScreen();
    expect(screen.getByText('Wybrano dostępne terminy (3)')).toBeOnTheScreen();
    expect(requestsTo(DATES)).toHaveLength(asked);
  });

  test('one that has begun stays chosen, as long as its day lasts', async () => {
    await openForm({ flagStudioManager: true });
    // Half an hour ahead of the clock at first, and in the past once the test moves to noon.
    answer(DATES, { calendar: [group(1, { time: '10:30' })] });
    await waitFor(() => choose('Zajęcia'));
    await waitFor(() => expect(hours()).toHaveLength(1));
    fireEvent.press(hours()[0]!);
    press('Przejdź dalej');
    await lookAgainOn('2026-05-04'); // at noon
    expect(screen.getByText('2026-05-04, 10:30')).toBeOnTheScreen();
    // The date alone decides: at noon the class was still of today, now its day is over and it
    // leaves the choice.
    await lookAgainOn('2026-05-05');
    expect(screen.queryByText('2026-05-04, 10:30')).toBeNull();
  });

  test('levels and audiences compare as texts; what means all lets everything through', () => {
    // One level is the number 1, the other the text '2', so a strict comparison with the filter's
    // text would miss the first.
    const items = [group(1), group(2, { level: '2', gender: 'female' })];
    const ids = (abilityGender: string, abilityLevel: string, ability: string | null = null) =>
      getCalendarItems(items, { ability, abilityGender, abilityLevel }).map(({ id }) => id);
    // 'unisex' for the audience and '0' or 'default' for the level filter nothing out. 'female'
    // does filter, and drops the unisex class.
    expect(ids('unisex', '0')).toEqual([1, 2]);
    expect(ids('unisex', 'default')).toEqual([1, 2]);
    expect(ids('unisex', '1')).toEqual([1]);
    expect(ids('female', '0')).toEqual([2]);
    expect(ids('unisex', '0', 'group_pilates')).toEqual([]);
    expect(hasActiveFilters('unisex', 'default')).toBe(false);
    expect(hasActiveFilters('male', '0')).toBe(true);
  });
});

describe('days', () => {
  // Serves as today in these tests. It lies two days before February, so the ranges cross the end
  // of a month.
  const day = '2027-01-30';

  test('meetings are asked for by month, from today on', () => {
    // The range starts at today and not on 1 January, as earlier days can't be booked.
    expect(getDisplayRange('2027-01-31', day)).toEqual({
      startDate: '2027-01-30',
      endDate: '2027-01-31',
    });
    // A later month is asked for whole; February 2027 has 28 days.
    expect(getDisplayRange('2027-02-01', day)).toEqual({
      startDate: '2027-02-01',
      endDate: '2027-02-28',
    });
  });

  test('classes by five days, for a month ahead', () => {
    // Five days from today reach into February, and the next page starts right after them. There
    // is no previous page, as it would lie in the past.
    expect(getDisplayMode('2027-01-30', day)).toEqual({
      dates: ['2027-01-30', '2027-01-31', '2027-02-01', '2027-02-02', '2027-02-03'],
      previousDate: undefined,
      nextDate: '2027-02-04',
    });
    // 24 to 28 February fill a page, so the next one starts on 1 March.
    expect(getDisplayMode('2027-02-24', day).nextDate).toBe('2027-03-01');
    // 1 March is 30 days after today and the last page to start; another five days would go beyond
    // the month.
    expect(getDisplayMode('2027-03-01', day)).toMatchObject({
      previousDate: '2027-02-24',
      nextDate: undefined,
    });
  });
});
