/*
 * Checks the payout data with one pipe per field. Each pipe starts with `textAsSeen`, so the later
 * steps judge the text it returns, and goes on to emptiness, then pattern or length.
 * `RegisterForm` spreads the personal rules into its schema, and the company rules only when a
 * company is chosen.
 */
import * as v from 'valibot';
import { patterns, textAsSeen } from '@/core/forms/rules';

/**
 * Stands ahead of pattern and length, because an empty text can fail those too and would then be
 * told of wrong characters.
 */
const required = (message = 'To pole jest wymagane.') => v.nonEmpty<string, string>(message);

/**
 * Both limits are included: with 2 and 32, one character fails and two pass.
 */
const between = (least: number, most: number, message: string) =>
  v.check<string, string>((text) => text.length >= least && text.length <= most, message);

/**
 * Street, region and city share these limits and differ only in the message.
 */
const place = (message: string) => v.pipe(textAsSeen, required(), between(2, 100, message));

/** The rules of the payout data, by field; the first that fails gives the message. */
export const PpValidators = {
  name: v.pipe(
    textAsSeen,
    required(),
    v.regex(patterns.firstName, 'Imię zawiera niedozwolone znaki'),
    between(2, 32, 'Długość imienia powinna wynosić od 2-32 znaków.'),
  ),
  surname: v.pipe(
    textAsSeen,
    required(),
    v.regex(patterns.surname, 'Nazwisko zawiera niedozwolone znaki'),
    between(2, 60, 'Długość nazwiska powinna wynosić od 2-60 znaków.'),
  ),
  phone: v.pipe(
    textAsSeen,
    required('Numer telefonu jest wymagany.'),
    v.regex(patterns.phone, 'Proszę podać poprawny numer telefonu.'),
  ),
  address_street: place('Nazwa ulicy powinna wynosić od 2-100 znaków.'),
  address_region: place('Nazwa województwa powinna wynosić od 2-100 znaków.'),
  address_city: place('Nazwa miasta powinna wynosić od 2-100 znaków.'),
  address_postalcode: v.pipe(
    textAsSeen,
    required(),
    v.regex(/^[a-z0-9][a-z0-9 -]*[a-z0-9]$/i, 'Kod pocztowy zawiera niedozwolone znaki'),
    between(2, 20, 'Kod pocztowy powinien wynosić od 2-20 znaków.'),
  ),
  bank_number: v.pipe(
    textAsSeen,
    required(),
    v.regex(/^[a-z0-9 ]{8,64}$/i, 'Numer konta jest nieprawidłowy.'),
  ),
};

/** They hold only for a company. */
export const companyValidators = {
  company_name: v.pipe(
    textAsSeen,
    required(),
    between(1, 100, 'Nazwa firmy powinna wynosić od 1-100 znaków.'),
  ),
  company_taxid: v.pipe(
    textAsSeen,
    required(),
    v.regex(
      /^(\d{10}|\d{3}-\d{3}-\d{2}-\d{2}|\d{3}-\d{2}-\d{2}-\d{3})$/,
      'Format akceptowany: xxx-xxx-xx-xx, xxx-xx-xx-xxx oraz xxxxxxxxxx.',
    ),
  ),
};
