/*
 * Asks an expert a question and moves the clock on, to check when the answer appears and how long
 * it counts as news.
 */
import { addMinutes } from 'date-fns';
import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';

let service: RunningDemoService;
beforeAll(async () => {
  service = await startDemoService({ control: true });
});
afterAll(() => service.close());

test('an expert answers after a moment, which is news until it is read', async () => {
  const { token } = await service.control.account({ state: { chat: { hasExpert: true } } });
  const api = apiOf(service.url, token);
  // The news comes as a header, here on an answer that has nothing to do with the chat.
  const isNews = async () => (await api('GET /legal')).headers.get('x-user-new-message');
  const types = async () =>
    (await api('GET /plan/chat/1')).body.messages.map(({ type }: { type: string }) => type);

  await api('POST /plan/chat/', { message: 'Boli mnie kolano.' });
  expect(await types()).toEqual(['question']);
  expect(await isNews()).toBe('0');

  await service.control.setClock(addMinutes(new Date(), 1));
  expect(await isNews()).toBe('1');
  // The newest message stands first. Fetching the messages also marks them as read, so the order
  // of these checks matters.
  expect(await types()).toEqual(['respond', 'question']);
  expect(await isNews()).toBe('0');
});
