/*
 * Checks the texts typed into the log's forms with valibot schemas, each step carrying the message
 * for its own fault. The steps of a pipe report in their order, so where only the first issue is
 * shown, the order decides what the user reads.
 */
import * as v from 'valibot';
import { decimal } from '@/core/forms/rules';

const NO_NUMBER = 'Błędnie wypełnione pole.';

/**
 * The step for whole numbers stands before the limit of 59: "60,5" breaks both and is told about
 * the fraction, while "60" is told about the limit.
 */
const minutesOrSeconds = v.pipe(
  v.string(),
  decimal.isNumber(NO_NUMBER),
  decimal.isBetween(0, Infinity, 'Liczba godzin musi być dodatnia.'),
  decimal.isWhole('Wartość musi być liczbą całkowitą.'),
  decimal.isBetween(0, 59, 'Wartość maksmylana to 59'),
);

/**
 * An empty text passes here, so `seriesValue` puts `nonEmpty` in front when there are units.
 */
const seriesNumber = v.pipe(
  v.string(),
  decimal.isNumber(NO_NUMBER),
  decimal.isBetween(0, Infinity, 'Liczba serii musi być większa od zera.'),
);

/** The fields of the classic log's forms. */
export const validators = {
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
