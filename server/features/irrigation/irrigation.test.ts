/*
 * Sends changes of water to a running service and checks the totals it answers with. The service
 * is started once for the file and closed at the end; the test takes its own account from the
 * control interface.
 */
import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';

let service: RunningDemoService;
beforeAll(async () => {
  service = await startDemoService({ control: true });
});
afterAll(() => service.close());

test('adds up the water of a day', async () => {
  const api = apiOf(service.url, (await service.control.account()).token);
  const drink = async (date: string, value: number) =>
    (await api('PUT /irrigation', { date, value })).body.items;
  await drink('2027-01-05', 250);
  await drink('2027-01-06', 500);
  // 250 + 300 make 550, and the other day stays out of the answer. Then 500 - 700 stops at 0
  // instead of going below, and the emptied day still counts among the two listed.
  expect(await drink('2027-01-05', 300)).toEqual([{ date: '2027-01-05', value: 550 }]);
  expect(await drink('2027-01-06', -700)).toEqual([{ date: '2027-01-06', value: 0 }]);
  expect((await api('GET /irrigation')).body.items).toHaveLength(2);
});
