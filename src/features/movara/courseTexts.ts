import { addPad } from '@/core/dates/durationText';

/** How a course's figures are shown. */

/** "1:05" is "65 min"; nothing for a course without a length. */
export function getFormattedDuration(duration = ''): string {
  if (!duration) return '';
  const [hours = '', minutes = ''] = duration.split(':');
  return `${(parseInt(hours, 10) || 0) * 60 + (parseInt(minutes, 10) || 0)} min`;
}

/** Where a chapter begins: "0:05:30", and "00:00:00" for the very start. */
export function getFormattedSeconds(seconds: number | string = ''): string {
  const total = Math.floor(Number(seconds));
  if (!total) return '00:00:00';
  const minutes = Math.floor(total / 60);
  return `${Math.floor(minutes / 60)}:${addPad(minutes % 60)}:${addPad(total % 60)}`;
}

/** The choices of the list of courses: which levels each lets through. */
export const LevelFilters = {
  all: { label: 'Dowolony', min: 0, max: 5 },
  basic: { label: 'Początkujący', min: 0, max: 2 },
  medium: { label: 'Średnio zaawansowany', min: 3, max: 4 },
  high: { label: 'Zaawansowany', min: 5, max: 5 },
};
export type LevelFilter = keyof typeof LevelFilters;

/** The catalogue has the newest first. */
export const OrderFilters = {
  newest: { label: 'Najnowsze' },
  alphabetic: { label: 'Alfabetycznie' },
};
export type OrderFilter = keyof typeof OrderFilters;

export const levelColors = { basic: '#69df4d', medium: '#00bcd4', high: '#f44335' };

/** A course without a level counts as an easy one. */
export function getLevelName(level = 0): { levelLabel: string; levelColor: string } {
  const name = level > 4 ? 'high' : level > 2 ? 'medium' : 'basic';
  return { levelLabel: LevelFilters[name].label, levelColor: levelColors[name] };
}
