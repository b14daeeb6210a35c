/*
 * Checks which message a text value gets from the rules of the settings and of the new account
 * wizard. Each case names a field, an input and the expected message, with "" for a value that
 * passes. `messageFor` stops a pipe at its first issue, so the cases also pin the order of the
 * rules, not just their limits. Both schemas run through the same loop.
 */
import { safeParse } from 'valibot';
import { stepsSchema } from '@/features/completeProfile/stepsSchema';
import { fieldsSchema } from './fieldsSchema';

/** The one message that a value gets; "" when it passes. */
const messageFor = (rules: Parameters<typeof safeParse>[0], value: string) =>
  safeParse(rules, value, { abortPipeEarly: true }).issues?.[0]?.message ?? '';

/**
 * Texts must match to the character, so rewording a message in a schema means changing it here.
 * Many inputs sit right at a limit: 17 letters are one over the login's 16, and a weight of 35
 * passes where 34.9 fails. Others pin the order: in the wizard "17.5" is also below 18, yet the
 * whole number message must come first.
 */
const cases = {
  settings: {
    schema: fieldsSchema,
    values: [
      ['userLogin', '', 'Proszę podać login'],
      ['userLogin', 'ab', 'Twoj login musi mieć minimum 3 znaki.'],
      ['userLogin', 'a'.repeat(17), 'Maksmylana długość loginu to 16 znaków'],
      ['userLogin', '-abc', 'Login zawiera niedozwolone znaki'],
      ['userLogin', 'a-bc', 'Login zawiera niedozwolone znaki'],
      ['userLogin', 'ab--cd', 'Login zawiera niedozwolone znaki'],
      ['userLogin', 'abc-', 'Login zawiera niedozwolone znaki'],
      ['userLogin', 'ab-cd-ef', ''],
      ['userName', 'Al', 'Twoje imię musi mieć minimum 3 znaki.'],
      ['userName', 'A 1', 'Imię zawiera niedozwolone znaki'],
      ['userName', 'Anna-Maria', 'Imię zawiera niedozwolone znaki'],
      ['userName', 'a'.repeat(15), 'Maksmylana długość imienia to 14 znaków'],
      ['userName', 'Łucja ', ''],
      ['userSurname', 'N', 'Twoje nazwisko musi mieć minimum 2 znaki.'],
      ['userSurname', "O'Hara", 'Nazwisko zawiera niedozwolone znaki'],
      ['userSurname', 'Nowak-Żak_2', ''],
      ['userPhone', '12345', 'Numer telefonu musi mieć minimum 9 znaków.'],
      ['userPhone', '1'.repeat(21), 'Maksmylana długość numeru telefonu to 20 znaków'],
      ['userPhone', '123-456-789', 'Numer telefonu zawiera niedozwolone znaki'],
      ['userPhone', '+48 123 456 789', ''],
      ['userHeight', '', 'To Pole jest wymagane.'],
      ['userHeight', '180,5', 'Błędnie wypełnione pole.'],
      ['userHeight', '  ', 'Błędnie wypełnione pole.'],
      ['userHeight', '251', 'Podaj wartość w zakresie 100-250 cm.'],
      ['userHeight', '180.5', ''],
      ['userWeight', '34.9', 'Podaj wartość w zakresie 35-200 kg.'],
      ['userWeight', '35', ''],
    ],
  },
  wizard: {
    schema: stepsSchema,
    values: [
      ['userWeight', '', 'To Pole jest wymagane'],
      ['userWeight', '72,5', 'Błędnie wypełnione pole.'],
      ['userWeight', 'sto', 'Błędnie wypełnione pole.'],
      ['userWeight', '17.5', 'Podana wartość musi być liczbą całkowitą'],
      ['userWeight', '17', 'Podaj wartość w zakresie 18-200 kg.'],
      ['userWeight', '201', 'Podaj wartość w zakresie 18-200 kg.'],
      ['userWeight', '18', ''],
      ['userHeight', '99', 'Podaj wartość w zakresie 100-250 cm.'],
      ['userHeight', '250', ''],
    ],
  },
} as const;

// `Object.entries` gives pairs of name and case set, so there is one test per schema, with the
// name filling `%s`.
test.each(Object.entries(cases))(
  '%s: the first broken rule speaks',
  (_name, { schema, values }) => {
    // All values of a schema share one test, so the first mismatch ends it and later values are
    // not tried.
    for (const [key, value, message] of values) {
      const { validationSchema } = schema[key as keyof typeof schema];
      // Key and value stand on both sides only so that a failure shows which case broke, not just
      // two differing messages.
      expect([key, value, messageFor(validationSchema, value)]).toEqual([key, value, message]);
    }
  },
);
