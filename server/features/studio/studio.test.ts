/*
 * Drives the studio's endpoints through one running demo service that the tests share. Each test
 * sets the service's clock first, then signs in its own accounts with the profile and studio state
 * it needs, and looks for terms relative to that date. The helpers return reply bodies, so a test
 * can check a success and a refusal in the same way. Together the tests follow a booking from the
 * client's side, the trainer's side and the manager's side.
 */
import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';

let service: RunningDemoService;
beforeAll(async () => {
  // The control option provides service.control, which the tests need for setting the clock and
  // creating accounts.
  service = await startDemoService({ control: true });
});
afterAll(() => service.close());

const accepted = { studio: true, studio_terms: true };

/**
 * The first argument goes into the user's studio profile, which holds the roles; the second goes
 * into the studio's state, such as the staffId of a trainer.
 */
const signIn = async (studio: object, state: object = {}) =>
  apiOf(
    service.url,
    (await service.control.account({ user: { studio }, state: { studio: state } })).token,
  );

type Api = Awaited<ReturnType<typeof signIn>>;

const termsOf = async (api: Api, ability: string, startDate: string, endDate: string) =>
  (await api('POST /studio/1/calendar/dates', { abilities: [ability], startDate, endDate })).body
    .calendar;
/**
 * Ids are sent as text. The body comes back for refusals too, so callers look for either status or
 * errno.
 */
const book = async (api: Api, ...terms: { id: number }[]) =>
  (
    await api('POST /studio/1/calendar/reservation', {
      calendar: terms.map(({ id }) => String(id)),
    })
  ).body;
const home = async (api: Api) => (await api('GET /studio/1/dashboard')).body;

test('a booking takes a place and an entry, a cancelled one gives both back', async () => {
  await service.control.setClock('2027-01-29T10:00:00');
  const client = await signIn(accepted, { client: 'new' });
  const other = await signIn(accepted, { client: 'new' });
  const days = ['2027-01-30', '2027-02-12'] as const;
  const [first, second, third] = await termsOf(client, 'personal_training', ...days);
  // The last open class is taken on purpose: on Saturday, 30 January, yoga is at 10:00, when an
  // early personal training may be as well, and the two would clash.
  const joga = (await termsOf(client, 'group_yoga', ...days)).findLast(
    ({ can_register, available }: any) => can_register && available > 0,
  );

  expect(await home(client)).toMatchObject({ availableTickets: 5, upcomingEventsCount: 0 });
  expect(await book(client, second, joga)).toEqual({ status: 'OK' });
  // Two entries for meetings, and one of them is used: none or both.
  expect((await book(client, first, third)).errno).toBeTruthy();
  const { upcomingEvents, ...rest } = await home(client);
  // Five entries less the training and the class leave 3, which also shows that the refused pair
  // took nothing.
  expect(rest).toMatchObject({ availableTickets: 3, upcomingEventsCount: 2 });

  // Nor can anybody be at two places at once.
  const meanwhile = (await termsOf(other, 'physiotherapy', ...days)).find(
    ({ date, time }: any) => date === second.date && time === second.time,
  );
  // One entry for a meeting is still left, so the message has to be about the clash of hours and
  // not about a lack of entries.
  expect((await book(client, meanwhile)).error).toMatch(/^Masz już rezerwację/);

  expect((await book(other, second)).errno).toBeTruthy();
  expect(await termsOf(other, 'personal_training', ...days)).not.toContainEqual(second);
  const visit = upcomingEvents.find(({ isGroup }: any) => !isGroup);
  await client(`GET /studio/1/calendar/${visit.id}/cancel`);
  // A second cancellation finds nothing to cancel, so it cannot give back another entry: the next
  // check expects 3 + 1 = 4, not 5.
  expect((await client(`GET /studio/1/calendar/${visit.id}/cancel`)).body.errno).toBe(404);
  expect(await home(client)).toMatchObject({ availableTickets: 4, upcomingEventsCount: 1 });
  expect(await book(other, second)).toEqual({ status: 'OK' });
  const history = (await client('GET /studio/1/calendar/user/history/1')).body;
  // Matching against an array also fixes its length, so the yoga class still to come must not
  // appear in the history.
  expect(history.items).toMatchObject([{ id: visit.id, status: 'canceled', resQr: '' }]);
});

test('the staff see who comes; a scanned code finds the visit, and its client is there', async () => {
  await service.control.setClock('2027-03-26T10:00:00');
  const client = await signIn(accepted, { client: 'new' });
  // The staffId ties this account to person 2, whose days the schedule below must show.
  const trainer = await signIn({ employee: true }, { staffId: 2 });
  const terms = await termsOf(client, 'personal_training', '2027-03-26', '2027-04-02');
  // The booking has to be with person 2, or it would be missing from this trainer's own schedule.
  const term = terms.find(({ person_id }: any) => person_id === 2);
  await book(client, term);
  const [{ resQr }] = (await home(client)).upcomingEvents;

  expect((await client('POST /studio/1/employee/qr', { qr: resQr })).body.errno).toBe(403);
  expect((await trainer('POST /studio/1/employee/qr', { qr: 'x' })).body.status).not.toBe('OK');
  const { calendar, client: scanned } = (await trainer('POST /studio/1/employee/qr', { qr: resQr }))
    .body;
  expect(scanned).toMatchObject({ type: 'user', name: 'Julia', paid: true, completed: false });
  const confirmation = `GET /studio/1/employee/reservation/${calendar.resId}/completed`;
  // The same address is called twice: the first call completes the visit, the second is refused
  // because the flag is already set.
  expect((await trainer(confirmation)).body.client.completed).toBe(true);
  expect((await trainer(confirmation)).body.errno).toBe(403);

  const { date } = term;
  const schedule = await trainer('POST /studio/1/employee/schedule', {
    startDate: date,
    endDate: date,
    personId: 1, // a trainer sees their own day only
  });
  expect(schedule.body.person_id).toBe(2);
  // Looked up by time, since the schedule has one event per hour, whichever service it stands for.
  const event = schedule.body.items.find(({ time }: any) => time === term.time);
  expect(event.clients).toEqual([{ name: 'Julia', surname: 'Testowa' }]);
  const view = await trainer(`GET /studio/1/employee/schedule/${event.id}/view/`);
  expect(view.body.calendar.clients).toMatchObject([{ name: 'Julia', completed: true }]);
});

test('a manager books for guests, beyond the limit of one consultation only on purpose', async () => {
  await service.control.setClock('2027-02-01T08:00:00');
  const manager = await signIn({ employee: true, manager: true });
  const [one, two] = await termsOf(manager, 'consultation_diet', '2027-02-01', '2027-02-12');
  // The phone stays the same in every booking below; the limit recognises the guest by it.
  const guest = { name: 'Olga', surname: 'Maj', phone: '600700800', skipConsultationLimit: false };
  const bookFor = async (term: { id: number }, more = {}) =>
    (
      await manager('POST /studio/1/employee/schedule/manager/quick-reservation', {
        ...guest,
        ...more,
        calendar: [String(term.id)],
      })
    ).body;
  expect(await bookFor(one)).toEqual({ status: 'OK' });
  // The guest now has one consultation to come, so even a single further one is over the limit.
  expect((await bookFor(two)).errno).toBe(403);
  expect(await bookFor(two, { skipConsultationLimit: true })).toMatchObject({
    status: 'OK_WARNINGS',
    warnings: [expect.any(String), expect.any(String)],
  });
  // The visits were booked through the manager's account, yet they must not show up as the
  // manager's own.
  expect((await home(manager)).upcomingEventsCount).toBe(0);
});
