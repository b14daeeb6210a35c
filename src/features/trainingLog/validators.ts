import * as v from 'valibot';
import { decimal, numberRules, patterns } from '@/core/forms/rules';
import { readDecimal } from '@/core/numbers/decimals';

const REQUIRED = 'To pole jest wymagane.';
const NO_NUMBER = 'Błędnie wypełnione pole.';

/** The numbers of an activity take no comma, and blanks in them don't count. */
const typed = numberRules((text) => {
  if (text === '') return undefined;
  return text.includes(',') ? NaN : (readDecimal(text.replace(/\s/g, '')) ?? NaN);
});

const minutesOrSeconds = v.pipe(
  v.string(),
  decimal.isNumber(NO_NUMBER),
  decimal.isBetween(0, Infinity, 'Liczba godzin musi być dodatnia.'),
  decimal.isWhole('Wartość musi być liczbą całkowitą.'),
  decimal.isBetween(0, 59, 'Wartość maksmylana to 59'),
);

const seriesNumber = v.pipe(
  v.string(),
  decimal.isNumber(NO_NUMBER),
  decimal.isBetween(0, Infinity, 'Liczba serii musi być większa od zera.'),
);

/** The fields of the activity form and of the classic log's forms. */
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

  templateTitle: v.pipe(
    v.string(),
    v.nonEmpty('Podaj nazwę planu.'),
    v.minLength(2, 'Nazwa planu musi mieć minimum 2 znaki.'),
  ),
  seriesReps: v.pipe(
    v.string(),
    v.nonEmpty('To Pole jest wymagane.'),
    decimal.isNumber(NO_NUMBER),
    decimal.isBetween(1, Infinity, 'Liczba serii musi być większa od zera.'),
    decimal.isWhole('Liczba powtórzeń musi być liczbą całkowitą.'),
  ),
  /** A series without units needs no value. */
  seriesValue: (units: string) =>
    units === '-'
      ? seriesNumber
      : v.pipe(v.string(), v.nonEmpty('To Pole jest wymagane.'), seriesNumber),
  durationHours: v.pipe(
    v.string(),
    decimal.isNumber(NO_NUMBER),
    decimal.isBetween(0, Infinity, 'Liczba godzin musi być dodatnia.'),
    decimal.isBetween(0, 12, 'Dopuszczalna długość treningu to 12 godzin.'),
    decimal.isWhole('Liczba godzin musi być liczbą całkowitą.'),
  ),
  durationRest: minutesOrSeconds,
  breakRest: minutesOrSeconds,
  noteBody: v.pipe(
    v.string(),
    v.nonEmpty('Proszę podać treść notatki.'),
    v.minLength(2, 'Notatka musi zawierać minimum 2 znaki.'),
  ),
};
