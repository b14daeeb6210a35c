import { asList, asNumber } from '@/core/api/asSent';
import type { Offer, PackageGroup, Price } from './records';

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

export const isPrice = (price: unknown): price is Price =>
  typeof price === 'number' || (typeof price === 'string' && price !== '');

/** False as long as one of the two isn't known. */
export const isOtherPrice = (price?: Price, shown?: Price): boolean =>
  isPrice(price) && isPrice(shown) && Number(price) !== Number(shown);

/** "99 zł", and two decimals where there are any: "99.50 zł". */
export function currentPriceText(price?: Price): string {
  if (!isPrice(price)) return '';
  const value = Number(price);
  return `${Number.isInteger(value) || Number.isNaN(value) ? price : value.toFixed(2)} zł`;
}
