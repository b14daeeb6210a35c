import * as v from 'valibot';
import { patterns, plainNumber, textAsSeen } from '@/core/forms/rules';
import type { ProfileData } from '@/features/account/requests';
import { activityDescriptions } from './inputs/activityDescriptions';
import type { ProfileFieldDescriptor } from './inputs/ProfileFieldDescriptor';

/**
 * What the account settings ask, one value at a time. The wizard for new accounts asks for some of
 * the same values: `stepsSchema` says what differs.
 *
 * Of a value's rules the first that fails gives the message.
 */
export const fieldsSchema = {
  userLogin: {
    api_field: 'login',
    title: 'Twój login',
    field: 'inputBasic',
    placeholder: 'Twój login',
    validationSchema: v.pipe(
      textAsSeen,
      v.nonEmpty('Proszę podać login'),
      v.minLength(3, 'Twoj login musi mieć minimum 3 znaki.'),
      v.maxLength(16, 'Maksmylana długość loginu to 16 znaków'),
      v.regex(/^[a-zA-Z0-9]{2}(?:-?[a-zA-Z0-9])+$/, 'Login zawiera niedozwolone znaki'),
    ),
  },
  userName: {
    api_field: 'name',
    title: 'Twoje imię',
    field: 'inputBasic',
    placeholder: 'Twoje imię',
    validationSchema: v.pipe(
      textAsSeen,
      v.nonEmpty('Proszę podać swoje imię.'),
      v.regex(patterns.firstName, 'Imię zawiera niedozwolone znaki'),
      v.minLength(3, 'Twoje imię musi mieć minimum 3 znaki.'),
      v.maxLength(14, 'Maksmylana długość imienia to 14 znaków'),
    ),
  },
  userSurname: {
    api_field: 'surname',
    title: 'Twoje nazwisko',
    field: 'inputBasic',
    placeholder: 'Twoje nazwisko',
    validationSchema: v.pipe(
      textAsSeen,
      v.nonEmpty('Proszę podać swoje nazwisko.'),
      v.regex(patterns.surname, 'Nazwisko zawiera niedozwolone znaki'),
      v.minLength(2, 'Twoje nazwisko musi mieć minimum 2 znaki.'),
      v.maxLength(60, 'Maksmylana długość nazwiskoa to 60 znaków'),
    ),
  },
  userPhone: {
    api_field: 'phone',
    title: 'Numer telefonu',
    field: 'inputBasic',
    placeholder: '+48 123 456 789',
    keyboardType: 'phone-pad',
    validationSchema: v.pipe(
      textAsSeen,
      v.nonEmpty('Proszę podać numer telefonu.'),
      v.minLength(9, 'Numer telefonu musi mieć minimum 9 znaków.'),
      v.maxLength(20, 'Maksmylana długość numeru telefonu to 20 znaków'),
      v.regex(patterns.phone, 'Numer telefonu zawiera niedozwolone znaki'),
    ),
  },
  userGender: {
    api_field: 'gender',
    title: 'Twoja płeć',
    field: 'radio',
    _values: [
      { value: 'female', label: 'Kobieta' },
      { value: 'male', label: 'Mężczyzna' },
    ],
    validationSchema: v.pipe(v.string(), v.nonEmpty('Proszę podać płeć.')),
  },
  userBirthday: {
    api_field: 'birthday',
    title: 'Data urodzenia',
    field: 'date',
    validationSchema: v.date('Proszę podać datę urodzenia.'),
  },
  userHeight: {
    api_field: 'height',
    title: 'Twój wzrost',
    field: 'input',
    placeholder: '0',
    keyboardType: 'numeric',
    units: 'cm',
    validationSchema: v.pipe(
      v.string(),
      v.nonEmpty('To Pole jest wymagane.'),
      plainNumber.isNumber('Błędnie wypełnione pole.'),
      plainNumber.isBetween(100, 250, 'Podaj wartość w zakresie 100-250 cm.'),
    ),
  },
  userWeight: {
    api_field: 'weight',
    title: 'Aktualna waga',
    field: 'input',
    placeholder: '0',
    keyboardType: 'numeric',
    units: 'kg',
    validationSchema: v.pipe(
      v.string(),
      v.nonEmpty('To Pole jest wymagane'),
      plainNumber.isNumber('Błędnie wypełnione pole.'),
      plainNumber.isBetween(35, 200, 'Podaj wartość w zakresie 35-200 kg.'),
    ),
  },
  userGoal: {
    api_field: 'goal',
    title: 'Poprawiając nawyki żywieniowe i dbając o zdrowie, chcę dodatkowo',
    field: 'radio',
    _values: [
      { value: 'lose_weight', label: 'Schudnąć' },
      { value: 'build_muscle', label: 'Wyrzeźbić mięśnie' },
      { value: 'build_mass', label: 'Zbudować masę i powiększyć mięśnie' },
      { value: 'gain_strength', label: 'Zwiększyć siłę' },
    ],
    validationSchema: v.pipe(v.string(), v.nonEmpty('Proszę podać cel.')),
  },
  userActivity: {
    api_field: 'activity',
    title: 'Aktywność fizyczna',
    field: 'radio',
    _values: [
      { value: '0', label: 'Znikoma', des: activityDescriptions[0] },
      { value: '1', label: 'Bardzo mała', des: activityDescriptions[1] },
      { value: '2', label: 'Umiarkowana', des: activityDescriptions[2] },
      { value: '3', label: 'Duża', des: activityDescriptions[3] },
      { value: '4', label: 'Bardzo duża', des: activityDescriptions[4] },
    ],
    validationSchema: v.pipe(v.string(), v.nonEmpty('Proszę podać aktywność fizyczną.')),
  },
} satisfies Record<string, ProfileFieldDescriptor<keyof ProfileData | 'login' | 'phone'>>;
