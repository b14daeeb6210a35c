import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';

let service: RunningDemoService;
beforeAll(async () => {
  service = await startDemoService({ control: true });
});
afterAll(() => service.close());

test('switches categories without losing their reminders', async () => {
  const api = apiOf(service.url, (await service.control.account()).token);
  const change = async (path: string, body: object) =>
    (await api(`POST /notifications${path}`, body)).body.notifications;

  const training = { category: 'trainings', label: 'Nogi', day_of_week: 1, active: true };
  const { trainings } = await change('/config/', training);
  const [{ id }] = trainings.configs;
  await change(`/config/${id}`, { ...training, label: 'Plecy' });
  expect(await change('', { trainings: { active: false, configs: null } })).toEqual({
    trainings: { active: false, configs: [{ id, label: 'Plecy', day_of_week: 1, active: true }] },
  });
  expect((await api(`DELETE /notifications/config/${id}`)).body.notifications).toMatchObject({
    trainings: { configs: [] },
  });
  expect(await change('/config/', { ...training, category: 'nic' })).toBeUndefined();
});
