/*
 * Follows a shop token from the app's request to the shop page on a running service. The first
 * visit greets the customer by name.
 */
import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';

let service: RunningDemoService;
beforeAll(async () => {
  service = await startDemoService({ control: true });
});
afterAll(() => service.close());

test('the shop knows a customer by a token, once', async () => {
  const user = { personal: { name: 'Żaneta' } };
  const api = apiOf(service.url, (await service.control.account({ user })).token);
  const { body } = await api('POST /shop/auth/one-time-token-query', { url: '/sklep/' });
  const visit = async () =>
    (await fetch(`${service.url}/sklep/?token=${body.params[0].value}`)).text();
  expect(await visit()).toContain('Dzień dobry, Żaneta!');
  // The same address again shows the guest page, because the first visit used the token up.
  expect(await visit()).not.toContain('Żaneta');
});
