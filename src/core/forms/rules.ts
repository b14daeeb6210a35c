import * as v from 'valibot';
import { readDecimal } from '@/core/numbers/decimals';

/**
 * Rules that forms of several features share, for their `valibot` schemas. Which message a field
 * gives stays with its form, unless every form says the same.
 */

/**
 * A text without what nobody sees in it. Whoever copies a number brings such signs along: a web page's
 * no-break blanks, the marks for the writing direction of a phone's contacts.
 */
const asSeen = (text: string): string => text.replace(/\p{Cf}/gu, '').replace(/\s/g, ' ');

/**
 * Begins the rules of a field that takes only some characters. A phone's keyboard puts a blank behind
 * what it suggests, which goes as well.
 */
export const textAsSeen = v.pipe(v.string(), v.transform(asSeen), v.trim());

export const emailRules = v.pipe(
  textAsSeen,
  v.nonEmpty('Proszę podać adres e-mail'),
  v.email('Niepoprawny adres e-mail'),
);

// Characters: `v.regex(patterns.title, 'Nazwa zawiera niedozwolone znaki')`

const IN_TITLES = `\\p{L}\\p{N} "%&'()*+,\\-._`;

export const patterns = {
  firstName: /^\p{L}+$/u,
  surname: /^[\p{L}\p{M}\p{N}_-]+$/u,
  phone: /^[+0-9 ]{9,20}$/,
  /** What people name themselves: products, plans, activities, challenges. An empty text passes. */
  title: new RegExp(`^[${IN_TITLES}]*$`, 'u'),
};

/**
 * What a search for titles takes of a text: "jogurt/kefir" is looked for as "jogurt kefir", since a "/"
 * stands in no title.
 */
export const wordsOfTitle = (text: string): string =>
  asSeen(text)
    .split(new RegExp(`[^${IN_TITLES}]+`, 'u'))
    .filter((words) => words !== '')
    .join(' ');

// Numbers: the field keeps its text, and whoever sends it reads the number

/** Rules for numbers that `read` takes from the field's text: undefined for none, NaN for no number. */
export function numberRules(read: (text: string) => number | undefined) {
  /** An empty field has no number to check; `v.nonEmpty` asks for one. */
  const rule = (isRight: (value: number) => boolean, message: string) =>
    v.check((text: string) => {
      const value = read(text);
      return value === undefined || isRight(value);
    }, message);
  return {
    isNumber: (message: string) => rule((value) => !Number.isNaN(value), message),
    isWhole: (message: string) => rule(Number.isInteger, message),
    isBetween: (least: number, most: number, message: string) =>
      rule((value) => value >= least && value <= most, message),
  };
}

/** For numbers typed with a comma or a point, as `readDecimal` reads them. */
export const decimal = numberRules(readDecimal);

/** For numbers typed with a point only. Blanks don't count: "1 200". */
export const plainNumber = numberRules((text) => {
  if (text === '') return undefined;
  const digits = text.replace(/\s/g, '');
  return /^[+-]?\d+(\.\d+)?$/.test(digits) ? Number(digits) : NaN;
});
