import { formatDay } from '@/core/dates/formatDay';
import type { PersonName } from '../records';

const joined = (texts: (string | undefined)[], between: string) =>
  texts.filter(Boolean).join(between);

/** "środa, 05 czerwca 2024"; what can't be read shows as it came. */
export const longDay = (day = ''): string => formatDay(day, 'EEEE, dd MMMM yyyy') || day;

/** "10:00 - 11:00", or the one of them that is known. */
export const hours = (
  { timeStart, timeEnd }: { timeStart?: string; timeEnd?: string },
  between = ' - ',
): string => joined([timeStart, timeEnd], between);

/** "Ewa Nowak"; guests may have left only a part of it. */
export const fullName = ({ name, surname }: PersonName): string =>
  joined([name, surname], ' ') || 'Brak nazwy';

/** "Ewa N." */
export const shortName = ({ name, surname }: PersonName): string =>
  fullName({ name, surname: surname && `${surname.charAt(0)}.` });
