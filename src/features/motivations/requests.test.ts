/*
 * Gives `getMotivationsAPI` several answers for page 2 and checks the items and `hasMore` it makes
 * of them.
 */
import { answer } from '@/testing/answerRequests';
import { getMotivationsAPI } from './requests';

const motivator = { id: 7, image: { url: 'https://example.com/7.jpg', width: 600, height: 800 } };

// Page '2' of '10' shows why the numbers are converted first: compared as text, '2' < '10' is
// false and the feed would end too early.
test.each([
  [{}, { items: [], hasMore: false }],
  [
    { page: '2', total: '10', Items: {} },
    { items: [], hasMore: true },
  ],
  [
    { page: 2, total: 2, Items: [null, { id: 5 }, { id: 6, image: {} }, motivator] },
    { items: [motivator], hasMore: false },
  ],
  [
    { Items: [{ id: 7, image: { ...motivator.image, width: '600', height: '800' } }] },
    { items: [motivator], hasMore: false },
  ],
])('motivators sent as %j', async (sent, expected) => {
  answer('motivation/2', sent);
  expect(await getMotivationsAPI(2)).toEqual(expected);
});
