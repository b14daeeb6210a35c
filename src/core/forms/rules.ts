import * as v from 'valibot';
import { readDecimal } from '@/core/numbers/decimals';

/**
 * Rules that forms of several features share, for their `valibot` schemas. Which message a field
 * gives stays with its form, unless every form says the same.
 */

export const emailRules = v.pipe(
  v.string(),
  v.trim(), // a phone's keyboard puts a blank behind an address that it suggests
  v.nonEmpty('Proszę podać adres e-mail'),
  v.email('Niepoprawny adres e-mail'),
);

// Characters: `v.regex(patterns.title, 'Nazwa zawiera niedozwolone znaki')`

export const patterns = {
  firstName: /^\p{L}+$/u,
  surname: /^[\p{L}\p{M}\p{N}_-]+$/u,
  phone: /^[+0-9 ]{9,20}$/,
  /** What people name themselves: products, plans, activities, challenges. An empty text passes. */
  title: /^[\p{L}\p{N} "%&'()*+,\-._]*$/u,
};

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
