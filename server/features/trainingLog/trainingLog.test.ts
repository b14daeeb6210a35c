/*
 * Tests the earlier training log over HTTP: the generated history, saving and deleting, and the
 * web diary. Each test signs in a new account with its own number of demo trainings, so the ids
 * and lists of one test don't touch another's.
 */
import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';

let service: RunningDemoService;
beforeAll(async () => {
  service = await startDemoService({ control: true });
});
afterAll(() => service.close());

const apiWithLog = async (demoTrainings: number) => {
  const { token } = await service.control.account({ state: { classicLog: { demoTrainings } } });
  return apiOf(service.url, token);
};
const DATA = 'GET /training/diary/data';
/**
 * The empty id asks for a new record; a test that means an existing one puts its id in place of
 * it.
 */
const note = { id: '', date: '2027-01-05', body: 'Lekko' };
/**
 * The exercise id is text here on purpose: the service has to answer with the number 1941.
 */
const training = {
  id: '',
  templateID: '',
  date: '2027-01-05',
  title: 'Nogi',
  duration: '00:45:10',
  exercisesList: [{ id: '1941', series: [{ reps: 5, value: 80, units: 'kg' }] }],
};

test('three years hold 200 trainings, the latest first; plans come with their notes', async () => {
  const { items, templates } = (await (await apiWithLog(200))(DATA)).body;
  expect(items.filter(({ type }: any) => type === 'training')).toHaveLength(200);
  const dates = items.map(({ date }: any) => date);
  // ISO dates sort correctly as text, so sorting and reversing a copy gives the expected order.
  expect(dates).toEqual([...dates].sort().reverse());
  for (const { type, exercises, notes } of templates) {
    if (type === 'plan') expect(notes).toHaveLength(exercises.length);
  }
});

test('trainings and notes share their ids; each is changed and removed as what it is', async () => {
  const api = await apiWithLog(0);
  const saved = (await api('POST /training/diary/save', training)).body.training;
  const noted = (await api('POST /training/diary/note', note)).body.note;
  // The note takes the very next number after the training, which shows that one counter serves
  // both.
  expect(noted).toEqual({ ...note, type: 'note', id: saved.id + 1 });
  expect(saved.exercisesList[0].id).toBe(1941);

  // The id exists but belongs to a training, so saving or deleting it as a note must fail and
  // leave the training alone.
  const wrong = await api('POST /training/diary/note', { ...note, id: saved.id });
  expect(wrong.body.errno).toBe(404);
  expect((await api(`DELETE /training/diary/note/${saved.id}`)).body.errno).toBe(404);
  expect((await api(`DELETE /training/diary/entry/${saved.id}`)).body.deletedId).toBe(saved.id);
  // Only the note is left, so neither failed call changed anything.
  expect((await api(DATA)).body.items).toEqual([noted]);
});

test('the web diary opens by the address that was handed out, and by no other', async () => {
  const api = await apiWithLog(0);
  await api('POST /training/diary/note', { ...note, body: '<b>Lekko</b>' });
  const { webview_uri } = (await api('POST /training/diary/access')).body;
  // Tags typed into a note must arrive escaped, as text.
  expect(await (await fetch(webview_uri)).text()).toContain('&lt;b&gt;Lekko');
  // One character more makes a key that was never handed out.
  expect((await fetch(`${webview_uri}0`)).status).toBe(404);
});
