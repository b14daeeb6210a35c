/*
 * Checks the texts typed into the activity form and gives a Polish message for what is wrong. The
 * two number fields share one reader, which turns the text into a number for the range and
 * whole-number checks.
 */
import * as v from 'valibot';
import { numberRules, patterns } from '@/core/forms/rules';
import { readDecimal } from '@/core/numbers/decimals';

const REQUIRED = 'To pole jest wymagane.';
const NO_NUMBER = 'Błędnie wypełnione pole.';

/** The numbers of an activity take no comma, and blanks in them don't count. */
const typed = numberRules((text) => {
  // The empty text is no wrong number: nonEmpty stands earlier in the pipes and reports it as a
  // missing field.
  if (text === '') return undefined;
  // "2 000" is read as 2000, while "1,5" becomes NaN and fails isNumber.
  return text.includes(',') ? NaN : (readDecimal(text.replace(/\s/g, '')) ?? NaN);
});

/** The fields of the activity form. */
export const validators = {
  title: v.pipe(
    v.string(),
    v.nonEmpty('Podaj nazwę aktywności.'),
    v.maxLength(32, 'Nazwa aktywności może mieć maksymalnie 32 znaki.'),
    v.regex(patterns.title, 'Nazwa aktywności zawiera niedozwolone znaki'),
  ),
  duration: v.pipe(
    v.string(),
    v.nonEmpty(REQUIRED),
    typed.isNumber(NO_NUMBER),
    typed.isBetween(1, 720, 'Podaj wartość w zakresie 1-720 min'),
    typed.isWhole('Podaj wartość w postaci liczby całkowitej'),
  ),
  burned_calories: v.pipe(
    v.string(),
    v.nonEmpty(REQUIRED),
    typed.isNumber(NO_NUMBER),
    typed.isBetween(1, 2000, 'Podaj wartość w zakresie 1-2000 kcal'),
    typed.isWhole('Podaj wartość w postaci liczby całkowitej'),
  ),
};
