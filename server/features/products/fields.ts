import * as v from 'valibot';

/** A number, or one as people type it: "12,5". */
export const typedNumber = v.pipe(
  v.union([v.number(), v.string()]),
  v.transform((value) =>
    typeof value === 'string' && value.trim() === ''
      ? NaN
      : Number(String(value).replace(',', '.')),
  ),
  v.finite('Błędnie wypełnione pole.'),
);

export const grams = v.pipe(typedNumber, v.minValue(0, 'Błędnie wypełnione pole.'));

/** A new picture as a "data:" address, null for none; anything else leaves the picture as it is. */
export const picture = v.nullish(v.unknown());
