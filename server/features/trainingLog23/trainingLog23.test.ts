import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';

let service: RunningDemoService;
beforeAll(async () => {
  service = await startDemoService({ control: true });
});
afterAll(() => service.close());

const apiWithLog = async (demoWeeks: number) => {
  const { token } = await service.control.account({
    plan: {},
    state: { workoutLog: { demoWeeks } },
  });
  return apiOf(service.url, token);
};
const DATA = 'GET /training/diary/v2/data';
const squat = {
  type: 'exercise',
  exerciseId: 1941,
  series: [{ reps: 5, value: 80, type: 'weight' }],
};
const workout = { title: 'Nogi', date: '2027-01-05', duration: '00:45:10', templateId: null };

test('two years of training hold many workouts, the latest first, with growing weights', async () => {
  const { items } = (await (await apiWithLog(104))(DATA)).body;
  const workouts = items.filter(({ type }: any) => type === 'training');
  expect(workouts.length).toBeGreaterThanOrEqual(180);
  const dates = items.map(({ date }: any) => date);
  expect(dates).toEqual([...dates].sort().reverse());
  const heaviest = (some: any[]) =>
    Math.max(
      ...some
        .flatMap((one) => one.items)
        .filter(({ exerciseId }) => exerciseId === 1941)
        .flatMap(({ series }) => series.map(({ value }: any) => value)),
    );
  expect(heaviest(workouts.slice(0, 20))).toBeGreaterThan(heaviest(workouts.slice(-20)) + 30);
});

test('groups come back nested at their place, with the notes that the app never sends', async () => {
  const api = await apiWithLog(1);
  const { templates } = (await api(DATA)).body;
  const plan = templates.find(
    ({ type, items }: any) => type === 'plan' && items[2].type !== 'exercise',
  );
  const [first, second] = plan.items[2].items;
  const { training } = (
    await api('POST /training/diary/v2/save', {
      ...workout,
      id: null,
      templateId: plan.id,
      items: [squat, { ...first, group: 'combined:1' }, { ...second, group: 'combined:1' }, squat],
    })
  ).body;
  expect(training).toMatchObject({ source: 'plan', information: plan.information });
  expect(training.items.map(({ type }: any) => type)).toEqual(['exercise', 'combined', 'exercise']);
  expect(training.items[1]).toMatchObject({ note: plan.items[2].note, items: [first, second] });

  const edited = await api('POST /training/diary/v2/save', {
    ...workout,
    id: training.id,
    items: [squat],
  });
  expect(edited.body.training).toMatchObject({ id: training.id, source: 'plan', items: [squat] });
});

test('workouts and notes share their ids; what is removed is gone, and removed once', async () => {
  const api = await apiWithLog(0);
  const saved = (await api('POST /training/diary/v2/save', { ...workout, items: [squat] })).body;
  const note = { date: '2027-01-05', body: 'Lekko' };
  const noted = (await api('POST /training/diary/v2/note', note)).body;
  expect(noted.note).toEqual({ ...note, type: 'note', id: saved.training.id + 1 });
  const call = `DELETE /training/diary/v2/entry/${saved.training.id}`;
  expect((await api(call)).body.deletedId).toBe(saved.training.id);
  expect((await api(call)).body.errno).toBe(404);
  expect((await api(DATA)).body.items).toEqual([noted.note]);
});
