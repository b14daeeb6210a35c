/**
 * Words that follow a number. They go by its last digit alone: 2 to 4 take the second form, in 12 and 22
 * alike.
 */
const wordFor = (count: number, one: string, few: string, many: string): string =>
  count === 1 ? one : /[234]$/.test(String(count)) ? few : many;

export const getAgeLabel = (age?: number | null): string =>
  age ? wordFor(age, 'rok', 'lata', 'lat') : '';

export const getPostsLabel = (count: number): string => wordFor(count, 'wpis', 'wpisy', 'wpisów');

/** "3 nowe wpisy" */
export const newPostsLabel = (count: number): string =>
  `${count} ${wordFor(count, 'nowy', 'nowe', 'nowych')} ${getPostsLabel(count)}`;

export const getLikesLabel = (count: number): string =>
  wordFor(count, 'osoba lubi to', 'osoby lubią to', 'osób lubi to');

/** What a member wrote, as others see it: many empty lines would push all that follows out of sight. */
export const withoutGaps = (text: string): string =>
  text.trim().replace(/\n(?:[^\S\n]*\n){2,}/g, '\n\n');

type Person = { age?: number | null; address_city?: string | null };

/** "25 lat • Poznań", as far as the person shows it. */
export function describePerson({ age, address_city: city }: Person): string {
  const years = age ? `${age} ${getAgeLabel(age)}` : '';
  const dot = typeof age === 'number' && typeof city === 'string' ? ' • ' : '';
  return `${years}${dot}${city ?? ''}`;
}
