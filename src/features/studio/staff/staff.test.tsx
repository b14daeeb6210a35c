/*
 * Runs the staff's scanning, schedule and event screens against prepared answers and checks both
 * what they show and what they request. `answer`, `loseConnection` and `holdAnswers` set how a
 * path responds, so their order relative to the presses is part of each test. `requestsTo` then
 * gives the requests made, in order. The camera is replaced by a function that hands over a code,
 * and the notification by a mock.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { today } from '@/core/dates/day';
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import * as camera from '@/platform/CodeCamera';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { lookAgainOn, stayOn } from '@/testing/lookAgainOn';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import TrainerEventScreen from './TrainerEventScreen';
import TrainerScanQrScreen from './TrainerScanQrScreen';
import TrainerScheduleScreen from './TrainerScheduleScreen';

// Mocked so that tests can tell which failure was shown, or that none was.
jest.mock('@/components/alerts/BaseNotify');

const SCAN = 'studio/1/employee/qr';
const SCHEDULE = 'studio/1/employee/schedule';

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

describe('scanning', () => {
  let see: (data: string) => void;
  beforeEach(() => {
    jest.spyOn(camera, 'CodeCamera').mockImplementation(({ onCode }) => {
      see = (data) => act(() => onCode({ type: 'qr', data }));
      return <></>;
    });
  });
  const client = { type: 'user', name: 'Julia', surname: 'Maj', paid: false, completed: false };

  test('a code seen many times is looked up once; its client is marked once', async () => {
    // The date is no real day; further down it is expected on the screen just as it was sent.
    answer(SCAN, { status: 'OK', calendar: { resId: 5, date: 'kiedyś' }, client });
    openScreens({ TrainerScanQrLocalStudios: TrainerScanQrScreen });
    await waitFor(() => expect(see).toBeDefined());
    // The later calls still reach the first camera's handler although the preview has replaced it.
    // The held code wins, so one lookup is made.
    for (let time = 0; time < 5; time++) see('code');
    expect(await screen.findByText('Julia Maj')).toBeOnTheScreen();
    expect(requestsTo(SCAN).map(({ data }) => data)).toEqual([{ qr: 'code' }]);
    expect(screen.getByText('kiedyś')).toBeOnTheScreen();

    const COMPLETED = 'studio/1/employee/reservation/5/completed';
    loseConnection(COMPLETED); // it was marked all the same
    // This is what the lookup after the lost answer gets: a completed client, which turns the lost
    // marking into a success.
    answer(SCAN, { status: 'OK', client: { ...client, completed: true } });
    press('Potwierdź obecność');
    // A second press while the first is still under way must not send another request.
    fireEvent.press(screen.getByLabelText('Potwierdź obecność'));
    expect(await screen.findByText('Klient obecny')).toBeOnTheScreen();
    expect(requestsTo(COMPLETED)).toHaveLength(1);
    press('Skanuj kolejny');
    see('code');
    // Three lookups: the first scan, the check after the lost answer, and the same code scanned
    // again. The last shows that going on to the next client clears the held code.
    await waitFor(() => expect(requestsTo(SCAN)).toHaveLength(3));
  });

  test('a code that somebody else has used up lets nobody in', async () => {
    answer(SCAN, { status: 'OK', calendar: { resId: 5 }, client });
    openScreens({ TrainerScanQrLocalStudios: TrainerScanQrScreen });
    await waitFor(() => expect(see).toBeDefined());
    see('code');
    await screen.findByText('Julia Maj');
    const title = 'Ten kod został już wykorzystany';
    // A refusal with no lost press before it is final. The lookup would report the client as
    // completed, but that was somebody else's entry and must not be shown as success.
    answer('studio/1/employee/reservation/5/completed', { errno: 403, error: title });
    answer(SCAN, { status: 'OK', client: { ...client, completed: true } });
    press('Potwierdź obecność');
    await waitFor(() =>
      expect(BaseNotify).toHaveBeenCalledWith(expect.objectContaining({ title })),
    );
    expect(screen.queryByText('Klient obecny')).toBeNull();
  });

  test('a client whose marking got no answer is found to be present by the next press', async () => {
    answer(SCAN, { status: 'OK', calendar: { resId: 5 }, client });
    openScreens({ TrainerScanQrLocalStudios: TrainerScanQrScreen });
    await waitFor(() => expect(see).toBeDefined());
    see('code');
    await screen.findByText('Julia Maj');
    const COMPLETED = 'studio/1/employee/reservation/5/completed';
    loseConnection(COMPLETED);
    // The check fails as well as the marking, so the first press ends without any answer and the
    // screen remembers that.
    loseConnection(SCAN);
    press('Potwierdź obecność');
    await settle();
    // The same refusal as in the test before, but now it may stem from the earlier press. So the
    // reservation is looked up, found completed and shown as present.
    answer(COMPLETED, { errno: 403, error: 'Ten kod został już wykorzystany' });
    answer(SCAN, { status: 'OK', client: { ...client, completed: true } });
    press('Potwierdź obecność');
    expect(await screen.findByText('Klient obecny')).toBeOnTheScreen();
  });

  test('an unknown code leads back to the camera; without an id nobody is marked', async () => {
    answer(SCAN, { status: 'NOT_FOUND' });
    openScreens({ TrainerScanQrLocalStudios: TrainerScanQrScreen });
    await settle();
    see('x');
    expect(await screen.findByText('Kod rezerwacji nie został znaleziony')).toBeOnTheScreen();
    press('Powrót');
    // This answer has a client but no calendar, hence no `resId` to mark.
    answer(SCAN, { status: 'OK', client });
    see('y');
    await screen.findByText('Julia Maj');
    // Counts requests to all paths, so the equal number afterwards proves that neither a marking
    // nor a lookup was sent.
    const before = requestsTo().length;
    press('Potwierdź obecność');
    await waitFor(() =>
      expect(BaseNotify).toHaveBeenCalledWith(
        expect.objectContaining({ title: 'Przepraszamy wystąpił błąd systemu.' }),
      ),
    );
    expect(requestsTo()).toHaveLength(before);
  });
});

describe('the schedule', () => {
  // Entries at 23:59 are over only at 00:59 of the next day, so they stay among the current ones
  // at whatever hour the tests run.
  const entry = (id: number, time: string) => ({
    id,
    date: today(),
    time,
    ability_name: `Trening ${id}`,
  });
  // One id is text and the other a number, while the schedule answers with numbers; the select has
  // to match both.
  const persons = [
    { person_id: '1', name: 'Kinga' },
    { person_id: 2, name: 'Tomasz' },
  ];
  // The manager flag has to be in the store before the screen opens, since it decides whether the
  // select is rendered.
  const open = (isManager = false) => {
    store.dispatch(setAuthState({ flagStudioManager: isManager }));
    answer('studio/employee/persons/list', { persons });
    openScreens({ TrainerScheduleLocalStudios: TrainerScheduleScreen });
  };
  const asked = () => requestsTo(SCHEDULE).map(({ data }) => (data as any).personId);

  test('a late answer never undoes the choice of a person, nor shows its failure', async () => {
    answer(SCHEDULE, { items: [entry(1, '23:59')], person_id: 1 });
    open(true);
    await screen.findByText('Trening 1');
    loseConnection(SCHEDULE);
    // Holds back the failing answer to the reload, so that it arrives only after another person
    // has been chosen.
    const release = holdAnswers(SCHEDULE);
    press('Odśwież');
    await settle();
    answer(SCHEDULE, { items: [entry(2, '23:59')], person_id: 2 });
    press('Pracownik, Kinga');
    fireEvent.press(screen.getByRole('option', { name: 'Tomasz' }));
    release();
    expect(await screen.findByText('Trening 2')).toBeOnTheScreen();
    await settle(50);
    expect(screen.getByLabelText('Pracownik, Tomasz')).toBeOnTheScreen();
    expect(BaseNotify).not.toHaveBeenCalled();
    // Null for the opening, 1 for the reload of the person the service named, 2 for the choice.
    expect(asked()).toEqual([null, 1, 2]);
  });

  test('the name is that of whose days they are, whoever was asked for', async () => {
    // The service answers with person 1 whoever is asked for, so the select must go back from
    // Tomasz to Kinga.
    answer(SCHEDULE, { items: [entry(1, '23:59')], person_id: 1 });
    open(true);
    press(await screen.findByLabelText('Pracownik, Kinga').then(() => 'Pracownik, Kinga'));
    fireEvent.press(screen.getByRole('option', { name: 'Tomasz' }));
    await waitFor(() => expect(asked()).toEqual([null, 2]));
    expect(await screen.findByLabelText('Pracownik, Kinga')).toBeOnTheScreen();
    press('Następne dni');
    // Moving the strip asks for 1, the person named by the last answer, and not for the 2 that was
    // chosen.
    await waitFor(() => expect(asked()).toEqual([null, 2, 1]));
    // Wanted once more, he is asked for once more.
    press('Pracownik, Kinga');
    fireEvent.press(screen.getByRole('option', { name: 'Tomasz' }));
    await waitFor(() => expect(asked()).toEqual([null, 2, 1, 2]));
  });

  test('the next morning shows the new day, as it stands by then; a chosen day stays', async () => {
    stayOn('2027-03-27');
    answer(SCHEDULE, { items: [entry(1, '23:59')] });
    open();
    await settle(20);
    expect(screen.getByText('Trening 1')).toBeOnTheScreen();
    const morning = [
      { ...entry(2, '23:59'), date: '2027-03-28' },
      { ...entry(3, '23:59'), date: '2027-03-30' },
    ];
    answer(SCHEDULE, { items: morning });
    // The listed day was today, so the date change moves strip and list to the 28th and requests
    // them.
    await lookAgainOn('2027-03-28');
    expect(screen.getByText('Trening 2')).toBeOnTheScreen();

    // Picks a day within the strip, which still starts on the 28th. From here on a new date may
    // refresh the entries but must not move the days.
    fireEvent.press(screen.getByRole('tab', { name: /^wtorek, 30 marca/ }));
    answer(SCHEDULE, { items: [morning[1], { ...morning[1], id: 4, ability_name: 'Trening 4' }] });
    await lookAgainOn('2027-03-29');
    expect(screen.getByText('Trening 4')).toBeOnTheScreen();
    loseConnection(SCHEDULE); // nobody has asked
    await lookAgainOn('2027-03-30');
    expect(screen.getByText('Trening 4')).toBeOnTheScreen();
    expect(BaseNotify).not.toHaveBeenCalled();
    const days = requestsTo(SCHEDULE).map(({ data }) => (data as any).startDate);
    // One request for the opening and one for each of the three date changes. The last two still
    // start on the 28th because the chosen day held the strip in place.
    expect(days).toEqual(['2027-03-27', '2027-03-28', '2027-03-28', '2027-03-28']);
  });

  test('a failed day says so and can be asked for again; without people it is a trainer’s', async () => {
    loseConnection(SCHEDULE);
    open();
    const retry = await screen.findByRole('button', { name: 'Spróbuj ponownie' });
    // A failure must not look like a day without classes.
    expect(screen.queryByText(/^W tym dniu/)).toBeNull();
    // An answer without items counts as an empty schedule, not as a failure.
    answer(SCHEDULE, {});
    fireEvent.press(retry);
    expect(await screen.findByText(/^W tym dniu nie masz/)).toBeOnTheScreen();
    expect(screen.queryByLabelText(/^Pracownik/)).toBeNull();
  });
});

test('an event tells who comes, as far as the service says', async () => {
  answer('studio/1/employee/schedule/5/view/', {
    calendar: {
      ability_name: 'Joga',
      date: '2024-06-05',
      group: false,
      level_label: 'Początkujący',
      clients: [
        { name: 'Julia', surname: 'Maj', completed: true },
        { name: 'Jan', surname: 'Bez', paid: false },
      ],
    },
  });
  openScreens({ TrainerEventLocalStudios: TrainerEventScreen }, { id: 5 });
  expect(await screen.findByText('środa, 05 czerwca 2024')).toBeOnTheScreen();
  expect(screen.queryByText('Początkujący')).toBeNull();
  // Julia has no `paid` and Jan no `completed`, so each status appears once: a field that wasn't
  // sent gives no statement, not a negative one.
  expect(screen.getAllByText('Klient obecny')).toHaveLength(1);
  expect(screen.getAllByText('Brak płatności')).toHaveLength(1);
  expect(screen.queryByText('Klient nieobecny')).toBeNull();

  loseConnection('studio/1/employee/schedule/5/view/');
  press('Odśwież');
  expect(await screen.findByRole('button', { name: 'Spróbuj ponownie' })).toBeOnTheScreen();
  // After a failed reload the earlier event is not kept on the screen; the retry button takes its
  // place.
  expect(screen.queryByText('Joga')).toBeNull();
});
