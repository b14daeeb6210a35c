/*
 * Checks the plan pages and the history through the API of a running demo service. Each test signs
 * in an account made from a description, so its plan and flags belong to it alone.
 */
import type { AccountDescription } from '../../core/AccountDescription';
import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';

let service: RunningDemoService;
beforeAll(async () => {
  service = await startDemoService({ control: true });
});
afterAll(() => service.close());

const signIn = async (description: AccountDescription) =>
  apiOf(service.url, (await service.control.account(description)).token);

test('each plan has a page of its own, with links as the exercise atlas has them', async () => {
  const api = await signIn({ plan: {} });
  // An empty id leaves only the trailing slash, which asks for the current plan.
  const pageOf = async (id: string | number) =>
    (await api(`GET /plan/training/${id}?mode=dark`)).body.training;
  expect((await pageOf('')).html).toContain(
    'href="https://tervanta.example/cwiczenia/plecy/martwy-ciag"',
  );
  const { items } = (await api('GET /plan/training/history')).body;
  expect(items).toHaveLength(2);
  // The history goes back in time, so the first item is the plan just before the current one and
  // the second is the oldest.
  const [last, first] = await Promise.all(items.map(({ id }: { id: number }) => pageOf(id)));
  expect(last.html).toContain('Całe ciało 2');
  expect(first.html).toContain('Trening domowy');
  expect([last.from, last.to]).toEqual([items[0].start_date, items[0].end_date]);
  // An unknown plan is an error in the body, whereas a plan without a page, below, is a normal
  // answer with empty `html`.
  expect((await api('GET /plan/training/5')).body.errno).toBeTruthy();
});

test.each<[string, AccountDescription]>([
  ['nobody has prepared', { plan: { packages: { training: { running: false } } } }],
  ['has got lost', { plan: {}, state: { training: { hasNoPage: true } } }],
  ['was never bought', {}],
])('a plan that %s is an empty page', async (_, description) => {
  const api = await signIn(description);
  expect((await api('GET /plan/training/')).body.training.html).toBe('');
});
