import {
  queryStatisticsCollectionForQuantity,
  requestAuthorization,
  subscribeToChanges,
} from '@kingstinct/react-native-healthkit';
import { Linking } from 'react-native';
import type * as android from './healthData';
import { tellSeldom } from './tellSeldom';

const STEPS = 'HKQuantityTypeIdentifierStepCount';
const DISTANCE = 'HKQuantityTypeIdentifierDistanceWalkingRunning';

/**
 * The totals of each day. What phone and watch have both counted is in them once. A walk past midnight
 * brings the day before along, with its last minutes alone: that one is left out.
 */
async function readDays(
  identifier: typeof STEPS | typeof DISTANCE,
  from: Date,
  to: Date,
): Promise<android.HealthSample[]> {
  const days = await queryStatisticsCollectionForQuantity(
    identifier,
    ['cumulativeSum'],
    from,
    { day: 1 },
    {
      filter: { date: { startDate: from, endDate: to } },
      unit: identifier === STEPS ? 'count' : 'm',
    },
  );
  return days.flatMap(({ startDate, sumQuantity }) =>
    startDate && startDate >= from && sumQuantity
      ? [{ startDate, value: sumQuantity.quantity }]
      : [],
  );
}

export const healthData: typeof android.healthData = {
  /** Apple Health doesn't tell whether it may be read. It may if there are steps of the last week. */
  async isAllowed() {
    const now = new Date();
    const aWeekAgo = new Date(now.getFullYear(), now.getMonth(), now.getDate() - 7);
    return (await readDays(STEPS, aWeekAgo, now).catch(() => [])).length > 0;
  },

  async ask() {
    try {
      await requestAuthorization({ toRead: [STEPS, DISTANCE] });
    } catch {
      return false; // no Apple Health on this device
    }
    return healthData.isAllowed();
  },

  openSettings: () => Linking.openURL('x-apple-health://'),

  async read(from, to) {
    const [steps, distance] = await Promise.all(
      [STEPS, DISTANCE].map((identifier) =>
        readDays(identifier as typeof STEPS, from, to).catch(() => []),
      ),
    );
    return { steps: steps!, distance: distance! };
  },

  onNewSteps(tell) {
    try {
      const changes = subscribeToChanges(STEPS, tellSeldom(tell));
      return () => void changes.remove();
    } catch {
      return () => undefined;
    }
  },
};
