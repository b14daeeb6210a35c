/*
 * Describes the forms of own products and meals as valibot schemas over text fields. Small
 * builders make the shared checks for names, ranges and needed figures, and each check carries the
 * Polish message of its issue. The two schemas then combine them with their own limits.
 */
import * as v from 'valibot';
import { isBarcode } from '@/core/forms/isBarcode';
import { decimal, patterns } from '@/core/forms/rules';
import { categoriesSchema } from './tables';

/** What own products and meals must keep to. The fields keep their texts; see `readDecimal`. */

const REQUIRED = 'To Pole jest wymagane.';
const WRONG = 'Błędnie wypełnione pole.';

/**
 * Blankness is judged on the trimmed text but length on the text as typed, so spaces at the ends
 * count towards `most`.
 */
const text = (required: string, most: number, tooLong: string) =>
  v.pipe(
    v.string(),
    v.check((value) => value.trim() !== '', required),
    v.maxLength(most, tooLong),
  );

/**
 * Lets an empty text through, so wrap it in `required` where a figure must be given. A decimal
 * comma is understood: '100,5' is a number, but above 100.
 */
const number = (least: number, most: number, unit: string, notANumber = WRONG) =>
  v.pipe(
    v.string(),
    decimal.isNumber(notANumber),
    decimal.isBetween(least, most, `Podaj wartość w zakresie ${least}-${most} ${unit}`),
  );

/**
 * The check for emptiness comes first because valibot doesn't enter a nested schema after an
 * issue; an empty field thus gets this one message.
 */
const required = <Schema extends v.GenericSchema<string, string>>(schema: Schema) =>
  v.pipe(v.string(), v.nonEmpty(REQUIRED), schema);

const grams = number(0, 100, 'g');

/**
 * The keys of `variants` are names of units and may be any text here; only their weights are
 * checked.
 */
export const productSchema = v.object({
  name: v.pipe(
    text('Proszę podać nazwę produktu.', 64, 'Nazwa produktu może mieć maksymalnie 64 znaki.'),
    v.regex(patterns.title, 'Nazwa produktu zawiera niedozwolone znaki'),
  ),
  brand: v.pipe(
    v.string(),
    v.maxLength(64, 'Nazwa marki może mieć maksymalnie 64 znaki.'),
    v.regex(patterns.title, 'Nazwa marki zawiera niedozwolone znaki'),
  ),
  gtin: v.pipe(
    v.string(),
    v.check((code) => code.trim() === '' || isBarcode(code.trim()), 'Błędny kod produktu'),
  ),
  category: v.pipe(
    v.string(),
    v.check(
      (category) => category === '' || categoriesSchema.includes(category),
      'Proszę wybrać kategorię produktu',
    ),
  ),
  macro_energy: required(number(1, 1000, 'kcal', 'Pole nie może zawierać liczb po przecinku')),
  macro_fats: required(grams),
  macro_carbohydrates: required(grams),
  macro_proteins: required(grams),
  variants: v.record(v.string(), number(1, 10_000, 'g')),
});

/**
 * The title isn't held to `patterns.title`, so 'Pół/pół' passes here though a product's name can't
 * hold a slash. Fats, carbohydrates and proteins may stay empty.
 */
export const mealSchema = v.object({
  title: text(
    'Proszę podać nazwę posiłku.',
    100,
    'Nazwa posiłku może mieć maksymalnie 100 znaków.',
  ),
  weight: required(number(1, 1000, 'g')),
  macro_energy: required(number(1, 1500, 'kcal')),
  macro_fats: grams,
  macro_carbohydrates: grams,
  macro_proteins: grams,
});
