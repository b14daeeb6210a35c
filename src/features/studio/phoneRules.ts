import * as v from 'valibot';
import { textAsSeen } from '@/core/forms/rules';

/** A Polish number as its nine digits; "+48" stands before the field. */
export const phoneRules = v.pipe(
  textAsSeen,
  v.nonEmpty('Numer telefonu jest wymagany.'),
  v.regex(
    /^[0-9]{9}$/,
    'Proszę podać poprawny numer telefonu. 9 znaków bez spacji oraz numeru kierunkowego.',
  ),
);
