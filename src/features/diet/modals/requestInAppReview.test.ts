/*
 * Checks when the store dialog is requested and what mark stays behind, with a fixed clock and a
 * mocked store. A test puts a mark in the key-value store, lets the delay pass on the fake clock,
 * then reads the calls and the mark.
 */
import { formatISO } from 'date-fns/formatISO';
import { keyValueStore } from '@/platform/keyValueStore';
import { storeReview } from '@/platform/storeReview';
import { RequestInAppReview } from './requestInAppReview';

const NOW = new Date(2026, 4, 4, 12);

/**
 * Negative hours give a moment after `NOW`.
 */
const hoursAgo = (hours: number) => new Date(NOW.getTime() - hours * 3_600_000).toISOString();

const request = jest.spyOn(storeReview, 'request');
const isAvailable = jest.spyOn(storeReview, 'isAvailable');

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  request.mockResolvedValue();
  isAvailable.mockResolvedValue(true);
});

afterEach(() => jest.useRealTimers());

/**
 * The request sleeps on the fake clock, so it is started without `await`; awaiting it before the
 * clock advances would hang.
 */
async function askAfter(ms: number) {
  const asked = RequestInAppReview();
  await jest.advanceTimersByTimeAsync(ms);
  return asked;
}

// Whole days count: 21 * 24 - 1 = 503 hours make 20 days, and -48 hours make -2, both under 21.
// "wczoraj" parses to an invalid date, whose NaN fails the `>=` as well.
test.each([
  ['never before', null, true],
  ['21 days ago', hoursAgo(21 * 24), true],
  ['an hour less than 21 days ago', hoursAgo(21 * 24 - 1), false],
  ['in the future, by a clock set back since', hoursAgo(-48), false],
  ['at no date', 'wczoraj', false],
])('last asked %s', async (_, stored, expected) => {
  if (stored) await keyValueStore.setText('@rateDate', stored);
  await askAfter(2000);
  expect(request).toHaveBeenCalledTimes(expected ? 1 : 0);
  const mark = await keyValueStore.getText('@rateDate');
  // The mark is written after the delay of 2000 ms, hence 12:00:02 and not 12:00:00.
  expect(mark).toBe(expected ? formatISO(new Date(2026, 4, 4, 12, 0, 2)) : stored);
});

test('a phone without the dialog is not marked, a dialog that fails is', async () => {
  isAvailable.mockResolvedValue(false);
  await askAfter(2000);
  expect(await keyValueStore.getText('@rateDate')).toBeNull();

  isAvailable.mockResolvedValue(true);
  request.mockRejectedValue(new Error('no store'));
  await askAfter(2000);
  expect(await keyValueStore.getText('@rateDate')).not.toBeNull();
});
