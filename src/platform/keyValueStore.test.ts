/*
 * Stores, spoils and removes one record under the same key, so the steps build on each other.
 */
import { keyValueStore } from './keyValueStore';

test('a record comes back as it was stored, an unreadable one counts as none', async () => {
  await keyValueStore.setJson('@record', { series: [1, 2], note: null });
  expect(await keyValueStore.getJson('@record')).toEqual({ series: [1, 2], note: null });

  // Cut off halfway, so `JSON.parse` throws and `getJson` gives null.
  await keyValueStore.setText('@record', '{"series": [1,');
  expect(await keyValueStore.getJson('@record')).toBeNull();

  await keyValueStore.remove('@record');
  expect(await keyValueStore.getJson('@record')).toBeNull();
});
