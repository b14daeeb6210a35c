/*
 * Presses `sendOnce`, and near the end `flip`, against small in-memory services that can do the
 * work and still reject as if the connection had failed. What counts is therefore both the
 * caller's outcome and what the service was sent or holds. Tries are remembered under their key
 * from one press to the next, so each test has keys of its own, and the order of presses inside a
 * test matters.
 */
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import { answer } from '@/testing/answerRequests';
import { API, CONNECTION_MESSAGE } from './client';
import { flip } from './flip';
import { owner } from './owner';
import { get } from './requests';
import { isUnseen, sendOnce } from './sendOnce';
import { signInNumber } from './signInNumber';

// Without a token `owner.current()` is undefined, and there would be nobody to remember unfinished
// tries for.
beforeAll(() => void store.dispatch(setAuthState({ token: 'ola', userEmail: 'ola@example.com' })));

type Note = { id: number; text: string };

/** A service that stores each note, but whose answers get lost as the test says. */
function notes(...stored: Note[]) {
  // A log of every send, with a change written as "3: text"; unlike `stored` it leaves out the
  // notes a test begins with.
  const sent: string[] = [];
  let loses = false;
  let isReachable = true;
  const answer = <Answer>(value: Answer) =>
    loses ? Promise.reject(CONNECTION_MESSAGE) : Promise.resolve(value);
  return {
    stored,
    sent,
    // Two separate faults: `lose(true)` also makes `find` fail, while `lose(true, true)` loses the
    // answers but lets the service be read.
    lose: (lost: boolean, reachable = !lost) => {
      loses = lost;
      isReachable = reachable;
    },
    record: (text: string) => ({
      // The ids there before the send. Being fixed at 1, it keeps an older note 1 with the same
      // text from being taken for the new one.
      held: () => [1],
      send: () => {
        sent.push(text);
        const note = { id: stored.length + 1, text };
        // Stored before the answer is given, so a lost answer leaves a real record behind.
        stored.push(note);
        return answer(note);
      },
      find: async (isNew: (note: Note) => boolean) => {
        if (!isReachable) throw CONNECTION_MESSAGE;
        return stored.find((note) => isNew(note) && note.text === text);
      },
      change: (made: Note) => {
        sent.push(`${made.id}: ${text}`);
        // Alters the stored note itself, so the change holds even if its answer is lost.
        made.text = text;
        return answer(made);
      },
    }),
  };
}

test('a record whose answer got lost is found, not made again', async () => {
  // Note 1 has the very text that is sent next, so only `isNew` can tell it from note 2.
  const service = notes({ id: 1, text: 'Biegam' });
  service.lose(true, true);
  await expect(sendOnce('a', service.record('Biegam'))).resolves.toEqual({ id: 2, text: 'Biegam' });

  service.lose(true);
  await expect(sendOnce('b', service.record('Pływam'))).rejects.toBe(CONNECTION_MESSAGE);
  // Sends nothing: while the service can't be read, nobody knows whether note 3 exists. The log
  // below holds "Pływam" just once.
  await expect(sendOnce('b', service.record('Pływam'))).rejects.toBe(CONNECTION_MESSAGE);
  service.lose(false);
  // Meanwhile the form says something else: the first record is changed.
  await expect(sendOnce('b', service.record('Pływam 1 km'))).resolves.toMatchObject({ id: 3 });
  expect(service.sent).toEqual(['Biegam', 'Pływam', '3: Pływam 1 km']);
});

test('a try that arrives late counts, not the refusal of the one after it', async () => {
  const service = notes({ id: 1, text: 'Wizyta o 9:00' });
  const { send, ...record } = service.record('Wizyta o 10:00');
  service.lose(true);
  // This try stores nothing and can't be looked up, so it stays open for the next press.
  await expect(
    sendOnce('late', { ...record, send: () => Promise.reject(CONNECTION_MESSAGE) }),
  ).rejects.toBe(CONNECTION_MESSAGE);
  service.lose(false);
  // Stores note 2 as if the lost try had arrived only now, then refuses the slot as taken. The
  // caller must get note 2, not the refusal that its own earlier try caused.
  const refuse = async () => {
    await send(); // the first one, at last
    throw { errno: 403, error: 'Termin zajęty' };
  };
  await expect(sendOnce('late', { ...record, send: refuse })).resolves.toMatchObject({ id: 2 });
});

test('of two tries without an answer the last one counts, since the first wasn’t there before it', async () => {
  let isThere = false;
  const attempt = (phone: string) =>
    sendOnce('phone', {
      send: () => Promise.reject(CONNECTION_MESSAGE),
      // Each attempt's `find` answers with its own phone, so the result tells which try was taken
      // for the one that arrived. Had it been the first, the last press would give "1 stands
      // there".
      find: async () => (isThere ? phone : undefined),
      change: { values: phone, tell: (made) => `${made} stands there` },
    });
  await expect(attempt('1')).rejects.toBe(CONNECTION_MESSAGE);
  await expect(attempt('2')).rejects.toBe(CONNECTION_MESSAGE);
  isThere = true;
  expect(await attempt('2')).toBe('2');
});

test('on a bad line each press looks once, however many tries were lost before', async () => {
  const send = jest.fn().mockRejectedValue(CONNECTION_MESSAGE);
  const find = jest.fn().mockResolvedValue(undefined);
  const press = () => sendOnce('bad line', { send, find, change: 'the key names its values' });
  for (let tries = 0; tries < 4; tries += 1) await expect(press()).rejects.toBe(CONNECTION_MESSAGE);
  // Forgets the looks of the four lost presses, so that the count below is the fifth press's
  // alone.
  find.mockClear();
  send.mockResolvedValue('made');
  await press();
  expect(find).toHaveBeenCalledTimes(1);
});

test('once the user was told of the record that exists, it counts as seen, and a press makes another one', async () => {
  const visits: string[] = [];
  let isLost = true;
  const book = (guest: string) =>
    sendOnce('visit', {
      send: async () => {
        // The visit is booked before the answer is lost, so "Jan" stands at index 0, which `held`
        // and `find` use as its id.
        visits.push(guest);
        if (isLost) throw CONNECTION_MESSAGE;
        return guest;
      },
      held: () => visits.map((_, id) => id),
      find: async (isNew) => {
        if (isLost) throw CONNECTION_MESSAGE;
        return visits.find((name, id) => name === guest && isNew({ id }));
      },
      change: { values: guest, tell: (made) => `${made} stands there` },
    }).catch((failure: string) => failure);
  await book('Jan');
  isLost = false;
  expect(isUnseen('visit')).toBe(true);
  // The open try is looked up first and turns up Jan's visit. As the values differ, the caller is
  // told of it and Ela isn't booked yet.
  expect(await book('Ela')).toBe('Jan stands there');
  expect(isUnseen('visit')).toBe(false);
  // Nothing is open under the key any more, so this press really books.
  expect(await book('Ela')).toBe('Ela');
});

test('a record that its list has shown stays seen, also once it was changed there', async () => {
  const service = notes();
  const shown = () => service.stored.some(({ text }) => text === 'Skacz');
  service.lose(true);
  const record = { ...service.record('Skacz'), isShown: shown };
  await expect(sendOnce('seen', record)).rejects.toBe(CONNECTION_MESSAGE);
  answer('notes/1', {});
  // Has to come while the text is still "Skacz": an answered request gives the app its chance to
  // notice that the list shows the record.
  await get('notes/1'); // stands for the change that is sent from the list
  // From here on `shown()` is false, so the record can count as seen only if that was noted
  // before.
  service.stored[0]!.text = 'Skaczę';
  expect(isUnseen('seen')).toBe(false);

  // Sent again with other values it is another one, until that is seen.
  await expect(
    sendOnce('seen', { ...record, ...service.record('Pływam'), isShown: () => false }),
  ).rejects.toBe(CONNECTION_MESSAGE);
  // The sighting belonged to the earlier record and doesn't carry over to the new try.
  expect(isUnseen('seen')).toBe(true);
});

test('a record that was corrected after a lost answer stays seen, also once it was removed from its list', async () => {
  const service = notes({ id: 1, text: 'Biegam' });
  const save = (text: string) =>
    sendOnce('corrected', {
      ...service.record(text),
      isShown: () => service.stored.some((note) => note.text === text),
    });
  service.lose(true);
  await expect(save('Skacz')).rejects.toBe(CONNECTION_MESSAGE);
  // The service can be read again, so the second save finds note 2 and corrects it to "Skaczę",
  // but the answer to the correction is lost too.
  service.lose(true, true);
  await expect(save('Skaczę')).rejects.toBe(CONNECTION_MESSAGE);
  answer('notes/2', {});
  await get('notes/2'); // stands for the removal
  // Leaves neither text in the list, so asking `isShown` only now would call the record unseen.
  service.stored.pop();
  expect(isUnseen('corrected')).toBe(false);
});

test('one key makes one record, also for a second press and after a sign-out', async () => {
  const service = notes();
  const { change, ...made } = service.record('Joga');
  const record = { ...made, change: 'the key names its values' } as const;
  // Both presses start before either has ended, and must share one send and one and the same
  // object.
  const [first, second] = await Promise.all([sendOnce('c', record), sendOnce('c', record)]);
  expect(second).toBe(first);
  expect(await sendOnce('c', record)).toBe(first);
  // With a function as `change` the known record is sent its values, logged as "1: Joga"; with the
  // text form above it was returned without any send.
  await sendOnce('c', { ...record, change });
  expect(service.sent).toEqual(['Joga', '1: Joga']);

  const refusal = { errno: 42, error: 'Zajęte' };
  // Note 1 already says "Joga", but `held` names its id, so it can't pass for the outcome of this
  // refused send. A refusal isn't remembered either: the second press sends again.
  const refused = { ...record, send: jest.fn(() => Promise.reject(refusal)) };
  await expect(sendOnce('d', refused)).rejects.toBe(refusal);
  await expect(sendOnce('d', refused)).rejects.toBe(refusal);
  expect(refused.send).toHaveBeenCalledTimes(2);

  // Raises the count in `owner.current()`, so the same key belongs to another owner and makes a
  // second record.
  owner.signOut();
  await sendOnce('c', record);
  expect(service.stored).toHaveLength(2);
});

test('nothing is sent for somebody else, and whoever comes back has it sent then', async () => {
  const service = notes({ id: 1, text: 'Wizyta' });
  let answerHeld = (_: unknown[]) => {};
  const record = {
    ...service.record('Wizyta'),
    // The test decides when the reading ends. `held` must be called before `sendOnce` first gives
    // way, or `answerHeld` would still be the placeholder and the reading would never end.
    held: () => new Promise<number[]>((resolve) => (answerHeld = resolve as never)),
  };
  const late = sendOnce('left', record);
  // Ends the sign-in but leaves `owner` as it is, so the later press is the same person's.
  signInNumber.endSignIn();
  answerHeld([]); // as of a reading that failed
  await expect(late).rejects.toBe('');
  expect(service.sent).toEqual([]);

  const again = sendOnce('left', record);
  // With id 1 known as old, the note that this press makes is 2, though both say "Wizyta".
  answerHeld([1]);
  await expect(again).resolves.toMatchObject({ id: 2 });
});

test('a switch ends as the last press wants it, also after a lost answer', async () => {
  let onService = false;
  let shown = false;
  let isLost = false;
  const send = jest.fn(async () => {
    // Flips before the answer can get lost, so `onService` and `shown` may drift apart.
    onService = !onService;
    if (isLost) throw CONNECTION_MESSAGE;
    shown = onService;
  });
  const reload = async () => {
    if (isLost) throw CONNECTION_MESSAGE;
    shown = onService;
  };
  const press = (wanted: boolean) => flip('heart', { isOn: () => shown, wanted, send, reload });

  // The second press waits its turn, finds the switch on as wanted and sends nothing; sending it
  // too would turn the heart off again.
  await Promise.all([press(true), press(true)]);
  expect([onService, send.mock.calls.length]).toEqual([true, 1]);
  isLost = true;
  // The service is now off, but the reload fails as well, so `shown` stays true and the switch is
  // marked as unsure.
  await expect(press(false)).rejects.toBe(CONNECTION_MESSAGE);
  isLost = false;
  // The mark makes `flip` reload first, which sets `shown` to false as wanted. Going by the stale
  // true it would have sent a third flip and turned the heart on.
  await press(false); // it is off already, though this phone shows it as on
  expect([onService, shown, send.mock.calls.length]).toEqual([false, false, 2]);
});

test('a web page in place of the answer is a lost one, whatever its status', async () => {
  const page = '<html><h1>Zaloguj się do sieci Wi-Fi</h1></html>';
  // Takes the network's place for this one request, so the page still passes through the client's
  // response interceptor, which turns it into a lost answer despite its 200.
  const adapter = jest.fn(async (config) => ({
    data: page,
    status: 200,
    statusText: '',
    headers: {},
    config,
  }));
  const find = jest.fn(async () => 'found');
  const send = () => API.post('/note', {}, { adapter }).then(({ data }) => data as string);
  // "found" can come only from the lookup, so `sendOnce` neither took the page for an answer nor
  // gave up.
  expect(await sendOnce('e', { send, find, change: 'the key names its values' })).toBe('found');
});
