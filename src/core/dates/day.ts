import { addPad } from './durationText';

/**
 * Calendar days as texts "YYYY-MM-DD", always in local time. They compare as texts. Arithmetic goes
 * by calendar, never by hours, so a clock change moves no day.
 */

export const toDay = (date: Date): string =>
  `${String(date.getFullYear()).padStart(4, '0')}-${addPad(date.getMonth() + 1)}-${addPad(date.getDate())}`;

export const today = (): string => toDay(new Date());

const DAY = /^(\d{4})-(\d{2})-(\d{2})/;
const TIME = /^[T ](\d{2}):(\d{2})(?::(\d{2})(?:\.\d+)?)?(?:(Z)|([+-]\d{2}):?(\d{2})?)?/;

/**
 * The date of "YYYY-MM-DD" (midnight) or "YYYY-MM-DD HH:mm:ss", null for anything else. Both are local, unless
 * a time names its zone: "…Z", "…+01:00". The phones' engine can't be trusted with such texts, so they are read
 * by hand.
 */
export function parseDate(text: string | null | undefined): Date | null {
  const parts = DAY.exec(text ?? '');
  if (!parts) return null;
  const [year, month, day] = parts.slice(1).map(Number) as [number, number, number];
  // "2024-02-31" is no day; Date would make it the 2nd of March.
  if (month < 1 || month > 12 || day < 1 || day > new Date(year, month, 0).getDate()) return null;

  const [, hours = 0, minutes = 0, seconds = 0, isUtc, zoneHours, zoneMinutes = 0] =
    TIME.exec(text!.slice(10)) ?? [];
  const time = [Number(hours), Number(minutes), Number(seconds)] as const;
  if (!isUtc && !zoneHours) return new Date(year, month - 1, day, ...time);
  const ahead = Number(zoneHours ?? 0) * 60;
  const more = Number(zoneMinutes) * (zoneHours?.startsWith('-') ? -1 : 1);
  return new Date(Date.UTC(year, month - 1, day, ...time) - (ahead + more) * 60_000);
}

/** The local day of a date as the service writes it, with or without a time; "" when it is none. */
export const dayOf = (text: string | null | undefined): string => {
  const date = parseDate(text);
  return date ? toDay(date) : '';
};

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
