/*
 * Exercises the notification settings over HTTP against a running service, with a new account for
 * each test. The first test follows the switch shared by the community messages; the second takes
 * one reminder through adding, changing, switching off its category and deleting.
 */
import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';

let service: RunningDemoService;
beforeAll(async () => {
  service = await startDemoService({ control: true });
});
afterAll(() => service.close());

test('one switch turns all messages of the community, and follows them', async () => {
  const api = apiOf(service.url, (await service.control.account()).token);
  // Sends a single switch and returns the state of the common one and of a category that isn't
  // switched by name.
  const turn = async (name: string, active: boolean) => {
    const { notifications } = (await api('POST /notifications', { [name]: { active } })).body;
    return [notifications.social_all.active, notifications.social_any_news.active];
  };
  expect(await turn('social_all', false)).toEqual([false, false]);
  expect(await turn('social_all', true)).toEqual([true, true]);
  // One category off turns the common switch off but leaves its neighbour on; switching it back on
  // completes the set again.
  expect(await turn('social_my_post_likes', false)).toEqual([false, true]);
  expect(await turn('social_my_post_likes', true)).toEqual([true, true]);
});

test('switches categories without losing their reminders', async () => {
  const api = apiOf(service.url, (await service.control.account()).token);
  const change = async (path: string, body: object) =>
    (await api(`POST /notifications${path}`, body)).body.notifications;

  const training = { category: 'trainings', label: 'Nogi', day_of_week: 1, active: true };
  const { trainings } = await change('/config/', training);
  const [{ id }] = trainings.configs;
  await change(`/config/${id}`, { ...training, label: 'Plecy' });
  // The null list keeps the reminder, with its changed label and first id. toEqual also proves
  // that only the category sent comes back.
  expect(await change('', { trainings: { active: false, configs: null } })).toEqual({
    trainings: { active: false, configs: [{ id, label: 'Plecy', day_of_week: 1, active: true }] },
  });
  expect((await api(`DELETE /notifications/config/${id}`)).body.notifications).toMatchObject({
    trainings: { configs: [] },
  });
  // An unknown category is refused, so the answer carries no notifications.
  expect(await change('/config/', { ...training, category: 'nic' })).toBeUndefined();
});
