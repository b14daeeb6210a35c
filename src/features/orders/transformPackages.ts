import { asList, asNumber } from '@/core/api/asSent';
import type { Offer, PackageGroup } from './records';

/** An offer goes on alone to the order form, so it takes its group's length and free days along. */
export const transformPackages = (items?: PackageGroup[]): PackageGroup[] =>
  asList(items).map((group) => {
    const duration = asNumber(group.duration);
    const extraDays = asNumber(group.extraDays);
    const packages = asList(group.packages, ({ com_tn }) => com_tn);
    return {
      ...group,
      duration,
      extraDays,
      packages: packages.map((offer): Offer => ({ ...offer, duration, extraDays })),
    };
  });
