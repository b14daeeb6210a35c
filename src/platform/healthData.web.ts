/*
 * Plays the phone's health records in a browser, with permissions, settings and new steps going
 * through `browserPhone` and `phoneControls`. `read` takes the days fed in from there or, if none
 * were fed, makes up a walk for each day.
 */
import type * as phone from './healthData';
import { browserPhone, phoneControls } from './phoneControls.web';

const two = (value: number) => String(value).padStart(2, '0');

/** A day of somebody who walks to work and back; today as far as the day has come. */
function walkedInDemo(midnight: Date) {
  const number = Math.round(midnight.getTime() / 86_400_000);
  // The total hangs on the day's number alone, so a day keeps it at each reading: day 20000 gives
  // 5200 + 5700 = 10900.
  const wholeDay = 5200 + ((number * 2693) % 7900);
  const hours = (Date.now() - midnight.getTime()) / 3_600_000;
  // Grows from 6:30 to 22:00 and stays between 0.02 and 1: at 14:15 it is 7.75 / 15.5 = 0.5.
  const share = Math.min(1, Math.max(0.02, (hours - 6.5) / 15.5));
  const steps = Math.round(wholeDay * share);
  return { steps, distance: Math.round(steps * 0.74) };
}

export const healthData: typeof phone.healthData = {
  isAllowed: async () => browserPhone.getPermission('health') === 'granted',
  ask: async () => browserPhone.requestPermission('health') === 'granted',

  async openSettings() {
    phoneControls.opened.push('health-settings:');
  },

  async read(from, to) {
    const data: phone.HealthRangeData = { steps: [], distance: [] };
    const startDate = new Date(from);
    while (startDate < to && startDate.getTime() <= Date.now()) {
      const day = `${startDate.getFullYear()}-${two(startDate.getMonth() + 1)}-${two(startDate.getDate())}`;
      const fed = browserPhone.getWalked();
      const { steps, distance } = fed ? (fed[day] ?? {}) : walkedInDemo(startDate);
      // A copy, because the loop moves `startDate` itself on.
      if (steps) data.steps.push({ startDate: new Date(startDate), value: steps });
      if (distance) data.distance.push({ startDate: new Date(startDate), value: distance });
      startDate.setDate(startDate.getDate() + 1);
    }
    return data;
  },

  onNewSteps: (tell) => browserPhone.stepsCounted.listen(() => void tell()),
};
