/*
 * Saves, spends, returns and reads the promo data through the key-value store, where it all lies
 * under one key. Each step builds on what the one before it left there, so the order of calls
 * within a test matters.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import {
  getPromoData,
  removePromoData,
  returnPromoData,
  savePromoData,
  spendPromoData,
} from './promoData';

const NOTHING = { nick: null, timestamp: 0, campaign: null };
const DAY = 86_400;

// Only the first test fakes the clock; restoring it here works even when that test fails halfway.
afterEach(() => jest.useRealTimers());

test('the latest link counts for ten days, and a nick beats a campaign', async () => {
  jest.useFakeTimers({ now: 1_000_000_000_000 });
  // The campaign saved on day 9 is still nine days old on day 18. On day 19 its age is exactly
  // 864,000 seconds, which is no longer less than the limit, so nothing is left.
  const passDays = (days: number) => jest.setSystemTime(Date.now() + days * DAY * 1000);

  await savePromoData('ania', 'wiosna');
  expect(await getPromoData()).toEqual({ nick: 'ania', timestamp: 1e9, campaign: null });
  passDays(9);
  await savePromoData('', 'wiosna');
  expect(await getPromoData()).toMatchObject({ nick: null, campaign: 'wiosna' });
  passDays(9);
  await savePromoData(null, ''); // no new days for nothing
  expect(await getPromoData()).toMatchObject({ campaign: 'wiosna', timestamp: 1e9 + 9 * DAY });
  passDays(1);
  expect(await getPromoData()).toEqual(NOTHING);

  await savePromoData('ania');
  await removePromoData();
  expect(await getPromoData()).toEqual(NOTHING);
});

// While an order holds the data, its id is stored beside it and hides it from reading. 7 and "7"
// are the same order, 6 is another.
test('what an order was made with comes back only when that very order is given up', async () => {
  await savePromoData('ania');
  await spendPromoData(7);
  expect(await getPromoData()).toEqual(NOTHING);
  await returnPromoData(6);
  expect(await getPromoData()).toEqual(NOTHING);
  await returnPromoData('7');
  expect(await getPromoData()).toMatchObject({ nick: 'ania' });

  // Saving "marek" replaces the whole record along with the id of order 8, so giving up that order
  // finds nothing to bring back.
  await spendPromoData(8);
  await savePromoData('marek');
  await returnPromoData(8);
  expect(await getPromoData()).toMatchObject({ nick: 'marek' });
});

// The last text passes the age check, since its time lies in the future; only the nick's type
// rules it out. Its timestamp is therefore kept, and the test compares just the two names.
test.each(['', 'null', '[1]', '"ania"', '{"nick":"ania"}', '{"nick":5,"timestamp":9e12}'])(
  'what lies there as %s names nobody',
  async (text) => {
    await keyValueStore.setText('@promoData', text);
    expect(await getPromoData()).toMatchObject({ nick: null, campaign: null });
  },
);
