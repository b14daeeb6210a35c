import * as v from 'valibot';
import { patterns, textAsSeen } from '@/core/forms/rules';

export type OrderFormValues = {
  goal: string;
  name: string;
  surname: string;
  phone: string;
  /** The birthday, "" until it is known. */
  date: string;
  /** Null for somebody who has agreed already and isn't asked. */
  marketing: boolean | null;
  /** The parents' consent as a data address. */
  attachment: string;
  terms: boolean;
};

const REQUIRED = 'To pole jest wymagane.';
const TERMS = 'Proszę zaakceptować regulamin serwisu.';
const NAME_LENGTH = 'Długość imienia powinna wynosić od 3-32 znaków.';
const SURNAME_LENGTH = 'Długość nazwiska powinna wynosić od 2-60 znaków.';

const text = (message: string) => v.pipe(textAsSeen, v.nonEmpty(message));

/** The rules of the order form, by field; the first that fails gives the message. */
export const OrderValidators = {
  name: v.pipe(
    text(REQUIRED),
    v.regex(patterns.firstName, 'Imię zawiera niedozwolone znaki'),
    v.minLength(3, NAME_LENGTH),
    v.maxLength(32, NAME_LENGTH),
  ),
  surname: v.pipe(
    text(REQUIRED),
    v.regex(patterns.surname, 'Nazwisko zawiera niedozwolone znaki'),
    v.minLength(2, SURNAME_LENGTH),
    v.maxLength(60, SURNAME_LENGTH),
  ),
  phone: v.pipe(
    text('Numer telefonu jest wymagany.'),
    v.regex(patterns.phone, 'Proszę podać poprawny numer telefonu.'),
  ),
  date: text(REQUIRED),
  terms: v.pipe(v.boolean(TERMS), v.literal(true, TERMS)),
  marketing: v.nullable(v.boolean()),
  attachment: (isRequired: boolean) =>
    isRequired ? v.pipe(v.string(), v.nonEmpty('Proszę dołączyć zgodę rodzicielską.')) : v.string(),
};
