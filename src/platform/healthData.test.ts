import * as healthConnect from 'react-native-health-connect';
import { healthData } from './healthData';

jest.mock('react-native-health-connect', () => ({
  initialize: jest.fn(async () => true),
  getGrantedPermissions: jest.fn(),
  aggregateGroupByPeriod: jest.fn(),
}));
const { initialize, getGrantedPermissions, aggregateGroupByPeriod } = jest.mocked(healthConnect);

test('days without any record are left out, and refused distances don’t take the steps along', async () => {
  aggregateGroupByPeriod.mockImplementation((async ({ recordType }: { recordType: string }) => {
    if (recordType === 'Distance') throw new Error('SecurityException');
    return [
      { startTime: '2026-10-25T00:00', result: { COUNT_TOTAL: 5200, dataOrigins: ['a', 'b'] } },
      { startTime: '2026-10-26T00:00', result: { COUNT_TOTAL: 0, dataOrigins: [] } },
    ];
  }) as never);
  expect(await healthData.read(new Date(2026, 9, 25), new Date(2026, 9, 27))).toEqual({
    steps: [{ startDate: new Date(2026, 9, 25), value: 5200 }],
    distance: [],
  });
});

test('the steps may be read with their own permission, and not on a phone without Health Connect', async () => {
  getGrantedPermissions.mockResolvedValue([{ accessType: 'read', recordType: 'Distance' }]);
  expect(await healthData.isAllowed()).toBe(false);
  getGrantedPermissions.mockResolvedValue([{ accessType: 'read', recordType: 'Steps' }]);
  expect(await healthData.isAllowed()).toBe(true);
  initialize.mockRejectedValueOnce(new Error('IllegalStateException'));
  expect(await healthData.isAllowed()).toBe(false);
});
