import { PermissionStatus } from 'expo';
import { Pedometer } from 'expo-sensors';
import {
  aggregateGroupByPeriod,
  getGrantedPermissions,
  getSdkStatus,
  initialize,
  openHealthConnectSettings,
  requestPermission,
  SdkAvailabilityStatus,
} from 'react-native-health-connect';
import { openAddress } from './openAddress';
import { tellSeldom } from './tellSeldom';

/** What somebody walked in a time that begins at `startDate`: steps, or metres. */
export type HealthSample = { value: number; startDate: Date };

export type HealthRangeData = { steps: HealthSample[]; distance: HealthSample[] };

const WANTED = [
  { accessType: 'read', recordType: 'Steps' },
  { accessType: 'read', recordType: 'Distance' },
] as const;

/** Without it only the last 30 days before the first consent can be read. */
const OLDER_DAYS = { accessType: 'read', recordType: 'ReadHealthDataHistory' } as const;

const HEALTH_CONNECT_IN_STORE =
  'https://play.google.com/store/apps/details?id=com.google.android.apps.healthdata';

const mayReadSteps = (granted: Awaited<ReturnType<typeof requestPermission>>) =>
  granted.some(({ accessType, recordType }) => accessType === 'read' && recordType === 'Steps');

/**
 * The totals of each day. What two apps have both counted is in them once. Local times: "2026-06-05T00:00".
 */
async function readDays<Kind extends 'Steps' | 'Distance'>(recordType: Kind, from: Date, to: Date) {
  const days = await aggregateGroupByPeriod({
    recordType,
    timeRangeFilter: {
      operator: 'between',
      startTime: from.toISOString(),
      endTime: to.toISOString(),
    },
    timeRangeSlicer: { period: 'DAYS', length: 1 },
  });
  return days
    .filter(({ result }) => result.dataOrigins.length > 0) // other days read as 0
    .map(({ startTime, result }) => {
      const [year, month, day] = startTime.slice(0, 10).split('-').map(Number);
      return { startDate: new Date(year!, month! - 1, day!), result };
    });
}

/** Whoever has refused isn't asked again at each start. */
async function mayCount(): Promise<boolean> {
  const held = await Pedometer.getPermissionsAsync();
  const isNew = held.status === PermissionStatus.UNDETERMINED;
  return (isNew ? await Pedometer.requestPermissionsAsync() : held).granted;
}

/** The steps that the phone and its apps have counted: Health Connect, on iOS Apple Health. */
export const healthData = {
  /** Whether they can be read now. */
  async isAllowed(): Promise<boolean> {
    try {
      await initialize();
      return mayReadSteps(await getGrantedPermissions());
    } catch {
      return false; // no Health Connect on this phone
    }
  },

  /** The system asks the user, unless it knows the answer. */
  async ask(): Promise<boolean> {
    try {
      await initialize();
      return mayReadSteps(await requestPermission([...WANTED, OLDER_DAYS]));
    } catch {
      return false;
    }
  },

  /** Where the user can allow it after all; the system doesn't ask again and again. */
  async openSettings(): Promise<void> {
    if ((await getSdkStatus()) === SdkAvailabilityStatus.SDK_AVAILABLE) openHealthConnectSettings();
    else await openAddress(HEALTH_CONNECT_IN_STORE);
  },

  /** The totals of each local day between two midnights; of days without any there is none. */
  async read(from: Date, to: Date): Promise<HealthRangeData> {
    await initialize();
    const [steps, distance] = await Promise.all([
      readDays('Steps', from, to),
      // The user may have allowed the steps alone.
      readDays('Distance', from, to).catch(() => []),
    ]);
    return {
      steps: steps.map(({ startDate, result }) => ({ startDate, value: result.COUNT_TOTAL })),
      distance: distance.map(({ startDate, result }) => ({
        startDate,
        value: result.DISTANCE.inMeters,
      })),
    };
  },

  /**
   * Tells, now and then, that somebody has walked on; the function it gives ends that. Health Connect
   * doesn't say so, the phone's step counter does, for which the system asks once.
   */
  onNewSteps(tell: () => unknown): () => void {
    let counter: { remove: () => void } | undefined;
    let isOver = false;
    mayCount().then(
      (isAllowed) => {
        if (isAllowed && !isOver) counter = Pedometer.watchStepCount(tellSeldom(tell));
      },
      () => undefined,
    );
    return () => {
      isOver = true;
      counter?.remove();
    };
  },
};
