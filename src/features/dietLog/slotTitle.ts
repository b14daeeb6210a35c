import { formatDay, shortWeekDay } from '@/core/dates/formatDay';
import type { RecordId } from '@/core/RecordId';
import { mealsSchema } from './tables';

export const slotName = (lp: RecordId): string =>
  mealsSchema.find((slot) => slot.lp === Number(lp))?.name ?? 'posiłek';

/** Heads a screen about one slot of a day: "Obiad - pon. (04.05)". */
export const slotTitle = (name: string, date?: string): string =>
  `${name} ${date ? `- ${shortWeekDay(date)}. (${formatDay(date, 'dd.MM')})` : ''}`;
