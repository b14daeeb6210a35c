/*
 * Feeds made-up answers of the mocked health libraries to the Android and the iPhone reader and
 * checks which days, totals and permissions come out. The plain import is the Android code; the
 * iPhone's is loaded by its file name in the one test that needs it. The last test follows
 * `onNewSteps` from the permission it finds to the step counter it starts or leaves alone.
 */
import { Pedometer } from 'expo-sensors';
import { queryStatisticsCollectionForQuantity } from '@kingstinct/react-native-healthkit';
import * as healthConnect from 'react-native-health-connect';
import { settle } from '@/testing/settle';
import { healthData } from './healthData';

jest.mock('@kingstinct/react-native-healthkit', () => ({
  queryStatisticsCollectionForQuantity: jest.fn(),
}));
jest.mock('react-native-health-connect', () => ({
  initialize: jest.fn(async () => true),
  getGrantedPermissions: jest.fn(),
  aggregateGroupByPeriod: jest.fn(),
}));
const { initialize, getGrantedPermissions, aggregateGroupByPeriod } = jest.mocked(healthConnect);

test('days without any record are left out, and refused distances don’t take the steps along', async () => {
  // Only the call for distances fails. `read` catches that one by itself, so the steps still
  // arrive and the distance is an empty list.
  aggregateGroupByPeriod.mockImplementation((async ({ recordType }: { recordType: string }) => {
    if (recordType === 'Distance') throw new Error('SecurityException');
    // The second day is dropped for its empty `dataOrigins`, not for its total of 0.
    return [
      { startTime: '2026-10-25T00:00', result: { COUNT_TOTAL: 5200, dataOrigins: ['a', 'b'] } },
      { startTime: '2026-10-26T00:00', result: { COUNT_TOTAL: 0, dataOrigins: [] } },
    ];
  }) as never);
  // `Date` counts months from 0, so 9 is the October of the records above.
  expect(await healthData.read(new Date(2026, 9, 25), new Date(2026, 9, 27))).toEqual({
    steps: [{ startDate: new Date(2026, 9, 25), value: 5200 }],
    distance: [],
  });
});

test('an iPhone’s walk past midnight leaves the day before as it was counted then', async () => {
  const day = (date: number, quantity: number) =>
    ({ startDate: new Date(2026, 9, date), sumQuantity: { unit: 'count', quantity } }) as never;
  // The answer is the same whatever range is asked for. The 25th begins before `from`, so
  // `readDays` itself has to drop its 30 steps.
  jest
    .mocked(queryStatisticsCollectionForQuantity)
    .mockResolvedValue([day(25, 30), day(26, 8000), day(27, 12)]);
  const iPhone = jest.requireActual<typeof import('./healthData')>('./healthData.ios');
  const { steps } = await iPhone.healthData.read(new Date(2026, 9, 26), new Date(2026, 9, 28));
  expect(steps.map(({ value }) => value)).toEqual([8000, 12]);
});

test('the steps may be read with their own permission, and not on a phone without Health Connect', async () => {
  getGrantedPermissions.mockResolvedValue([{ accessType: 'read', recordType: 'Distance' }]);
  expect(await healthData.isAllowed()).toBe(false);
  getGrantedPermissions.mockResolvedValue([{ accessType: 'read', recordType: 'Steps' }]);
  expect(await healthData.isAllowed()).toBe(true);
  // The permission for steps granted above still stands, so only the failing `initialize` can make
  // this false.
  initialize.mockRejectedValueOnce(new Error('IllegalStateException'));
  expect(await healthData.isAllowed()).toBe(false);
});

// Each row: the status held, how often the system is asked, how often counting starts. A new user
// is asked and, as the request is granted here, counted; a refusal ends it without a question.
test.each([
  ['undetermined', 1, 1],
  ['granted', 0, 1],
  ['denied', 0, 0],
])(
  'with a permission that is %s, the step counter asks %d times',
  async (status, asked, counts) => {
    const granted = { granted: true } as never;
    const held = { status, granted: status === 'granted' } as never;
    jest.mocked(Pedometer.getPermissionsAsync).mockResolvedValueOnce(held);
    jest.mocked(Pedometer.requestPermissionsAsync).mockResolvedValueOnce(granted);
    healthData.onNewSteps(() => undefined);
    // `onNewSteps` returns before the permission is known, so its promises must have run before
    // the calls are counted.
    await settle();
    expect(Pedometer.requestPermissionsAsync).toHaveBeenCalledTimes(asked);
    expect(Pedometer.watchStepCount).toHaveBeenCalledTimes(counts);
  },
);
