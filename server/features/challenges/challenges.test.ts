/*
 * Takes challenges through a running service and moves its clock to their end, to check how wins,
 * losses and the badge follow from the time.
 */
import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';

let service: RunningDemoService;
beforeAll(async () => {
  service = await startDemoService({ control: true });
});
afterAll(() => service.close());

test('a challenge that ends by itself is won, one given up is lost, and two wins earn a badge', async () => {
  const api = apiOf(service.url, (await service.control.account()).token);
  const take = async (challenge_type: string, challenge_days: number, own?: object) =>
    (await api('PUT /challenges', { challenge_type, challenge_days, ...own })).body;
  // A fixed start makes the expected dates exact.
  await service.control.setClock('2027-03-27T12:00:00');
  const { challenge } = await take('no_choclate', 3);
  // Summer time begins in between.
  expect(challenge).toMatchObject({ state: 'active', end_date: '2027-03-30 12:00:00' });
  await take('no_pizzas', 3);
  const { challenge: long } = await take('custom', 30, {
    custom_title: 'Schody zamiast windy',
    custom_icn: 0,
    custom_color: '#0057ba',
  });
  // An own challenge without its title is turned down.
  expect((await take('custom', 30)).errno).toBe(422);

  // The very second of the end date already counts as won.
  await service.control.setClock('2027-03-30T12:00:00');
  // A won challenge can't be given up, whereas the one of 30 days still can.
  expect((await api(`DELETE /challenges/${challenge.id}`)).body.errno).toBeTruthy();
  const { body } = await api(`DELETE /challenges/${long.id}`);
  expect(body).toMatchObject({
    challenges: [],
    badges: { no_choclate: { 3: 1 }, no_pizzas: { 3: 1 } },
    failure: { custom: { 30: 1 } },
  });
  expect((await api(`DELETE /challenges/${long.id}`)).body.errno).toBeTruthy();
  // The refused second attempt must have left everything as it was.
  expect((await api('GET /challenges')).body).toEqual(body);
  // Both short challenges ended at the same time, so that is when the second win, and with it the
  // badge, came.
  expect((await api('GET /user/profile')).body.User.profile.badges).toEqual([
    { type: 'badge_master_challenges', received_at: '2027-03-30 12:00:00' },
  ]);
});
