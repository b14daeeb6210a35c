/*
 * Checks how the requests mend answers with gaps. Each row of the table sets an answer for a path,
 * calls one request and compares what comes out; the last test does the same for the helpers that
 * put names and hours into words.
 */
import { answer } from '@/testing/answerRequests';
import { fullName, hours, shortName } from './parts/inWords';
import * as requests from './requests';

const noCategory = { abilities_list: [] };
/**
 * person_id is the number 7 here while the people's list below has the text '7'; the term must
 * still find who leads it.
 */
const slot = { id: 1, date: '2027-01-02', time: '10:00', person_id: 7, ability: 'group_yoga' };
const visit = { id: 1, name: 'Joga', date: '2027-01-02', timeStart: '10:00', timeEnd: '11:00' };

// The columns are the path, the request, the answer as sent and the result expected.
test.each<[string, () => Promise<unknown>, object, unknown]>([
  [
    'studio/1/dashboard',
    requests.loadDashboardAPI,
    { upcomingEvents: { 0: visit }, upcomingEventsCount: '', availableTickets: '4' },
    { upcomingEvents: [], upcomingEventsCount: 0, availableTickets: 4 },
  ],
  [
    'studio/1/calendar/user/active/1',
    () => requests.fetchReservationsListAPI('active', 1),
    { items: [null, { name: 'Nic' }, { id: 2 }, visit], totalPages: '2' },
    {
      items: [{ id: 2, name: '', date: '', timeStart: '', timeEnd: '' }, visit],
      hasMore: true,
    },
  ],
  [
    'studio/1/user/tickets',
    requests.fetchMyTicketsAPI,
    {
      tickets: [
        { id: 1, used: [] },
        { id: 2, used: 'x' },
        { id: 3, used: { whenDate: 'a' } },
      ],
    },
    [{ id: 1 }, { id: 2 }, { id: 3, used: { whenDate: 'a' } }],
  ],
  [
    'studio/1/calendar/info',
    requests.initReservationDataAPI,
    { abilitiesTree: { a: null, b: { abilities_list: {} }, c: [] }, abilities: [] },
    {
      abilitiesTree: { b: noCategory, c: noCategory },
      abilities: {},
      maxReservations: 0,
    },
  ],
  [
    'studio/1/calendar/dates',
    () => requests.loadReservationCalendarDataAPI([], '', ''),
    { calendar: [slot, { id: 2 }, null], people: [null, { id: '7', name: 'Ewa' }] },
    [{ ...slot, available: 0, person: { id: '7', name: 'Ewa' } }],
  ],
  [
    'studio/1/employee/schedule',
    () => requests.trainerLoadScheduleDataAPI('', '', null),
    { items: [{ ...slot, clients: {}, total: '10' }, {}] },
    { items: [{ ...slot, clients: [], total: 10, available: 0 }] },
  ],
  [
    'studio/1/employee/schedule/5/view/',
    () => requests.trainerLoadEventDataAPI(5),
    { calendar: [] },
    { clients: [] },
  ],
])('%s with holes', async (path, request, sent, expected) => {
  // The answer has to be in place before request() asks for it.
  answer(path, sent);
  // toEqual passes over fields that are undefined, so { id: 1 } also matches a ticket whose `used`
  // was emptied.
  expect(await request()).toEqual(expected);
});

test('people and hours of whom or which only a part is known', () => {
  expect(fullName({ name: 'Ewa' })).toBe('Ewa');
  expect(shortName({ name: 'Ewa', surname: 'Nowak' })).toBe('Ewa N.');
  // An empty surname stays empty instead of becoming ".", so nothing is left to join and the
  // fallback shows.
  expect(shortName({ surname: '' })).toBe('Brak nazwy');
  expect(hours({ timeStart: '10:00', timeEnd: '' })).toBe('10:00');
});
