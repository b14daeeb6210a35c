import { formatDay } from '@/core/dates/formatDay';

/** "środa, 05 czerwca 2024"; what can't be read shows as it came. */
export const longDay = (day = ''): string => formatDay(day, 'EEEE, dd MMMM yyyy') || day;
