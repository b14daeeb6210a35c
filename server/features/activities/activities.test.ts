/*
 * Checks adding, changing and deleting an activity against a running service. The list read at the
 * start is the yardstick for each later answer.
 */
import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';
import { demoFortnights } from './demoActivities';

let service: RunningDemoService;
beforeAll(async () => {
  service = await startDemoService({ control: true });
});
afterAll(() => service.close());

const walk = {
  date: '2027-01-05',
  activity_id: '24',
  activity_title: '',
  duration: 45,
  burned_calories: 127,
};

test('each change answers the whole list, and an entry stays created when it was', async () => {
  const { token } = await service.control.account({
    user: { weight: '67.5' },
    state: { activities: { habits: { fortnight: demoFortnights.anna, weeks: 2 } } },
  });
  const api = apiOf(service.url, token);
  const before = (await api('GET /activity')).body.items;
  expect(before[0]).toMatchObject({ activity_id: 24, duration: 35, burned_calories: 98 });

  // The new entry comes first and the earlier ones follow unchanged.
  const [made, ...others] = (await api('POST /activity/', walk)).body.items;
  expect(others).toEqual(before);
  const changed = (await api(`POST /activity/${made.id}`, { ...walk, duration: 60 })).body.items;
  // Spreading the entry as first answered proves that nothing but the duration moved, its time of
  // creation included.
  expect(changed[0]).toEqual({ ...made, duration: 60 });
  expect((await api(`DELETE /activity/${made.id}`)).body.items).toEqual(before);
  // Deleting the same entry twice is an error, not a silent success.
  expect((await api(`DELETE /activity/${made.id}`)).body.errno).toBe(404);
});
