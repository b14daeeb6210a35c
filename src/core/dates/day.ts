import { addPad } from './durationText';

/**
 * Calendar days as texts "YYYY-MM-DD", always in local time. They compare as texts. Arithmetic goes
 * by calendar, never by hours, so a clock change moves no day.
 */

export const toDay = (date: Date): string =>
  `${String(date.getFullYear()).padStart(4, '0')}-${addPad(date.getMonth() + 1)}-${addPad(date.getDate())}`;

export const today = (): string => toDay(new Date());

const DAY = /^(\d{4})-(\d{2})-(\d{2})(?:[T ](\d{2}):(\d{2})(?::(\d{2}))?)?/;

/**
 * The local date of "YYYY-MM-DD" (midnight) or "YYYY-MM-DD HH:mm:ss", null for anything else. The
 * phones' engine can't be trusted with such texts, so they are read by hand.
 */
export function parseDate(text: string | null | undefined): Date | null {
  const parts = DAY.exec(text ?? '');
  if (!parts) return null;
  const [year, month, day, hours, minutes, seconds] = parts
    .slice(1)
    .map((part) => Number(part ?? 0));
  const date = new Date(year!, month! - 1, day!, hours, minutes, seconds);
  // "2024-02-31" is no day; Date would make it the 2nd of March.
  return date.getMonth() === month! - 1 && date.getDate() === day ? date : null;
}

/** The day `count` days later (earlier when negative). */
export function addDays(day: string, count: number): string {
  const date = parseDate(day) ?? new Date(NaN);
  return toDay(new Date(date.getFullYear(), date.getMonth(), date.getDate() + count));
}

/** How many days lie from `from` to `to`; negative when `to` comes first. */
export function daysBetween(from: string, to: string): number {
  const utc = (day: string) => {
    const date = parseDate(day) ?? new Date(NaN);
    return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate());
  };
  return Math.round((utc(to) - utc(from)) / 86_400_000);
}

/** Completed years from a day to now; NaN when it is no day. */
export function yearsSince(day: string | null | undefined): number {
  const from = parseDate(day);
  if (!from) return NaN;
  const now = new Date();
  const hadBirthday =
    now.getMonth() > from.getMonth() ||
    (now.getMonth() === from.getMonth() && now.getDate() >= from.getDate());
  return now.getFullYear() - from.getFullYear() - (hadBirthday ? 0 : 1);
}
