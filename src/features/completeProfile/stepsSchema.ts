import * as v from 'valibot';
import type { ProfileData } from '@/features/account/requests';
import { activityDescriptions } from '@/features/accountSettings/inputs/activityDescriptions';
import { isBetween, isNumber, isWhole } from '@/features/accountSettings/inputs/numberRules';
import type { ProfileFieldDescriptor } from '@/features/accountSettings/inputs/ProfileFieldDescriptor';
import type { StepKey } from './store';

type ApiField = Exclude<keyof ProfileData, 'complete'>;

/**
 * What each step of the wizard asks. The account settings ask for the same values with other
 * words, orders and limits: see `fieldsSchema`.
 */
export const stepsSchema: Record<StepKey, ProfileFieldDescriptor<ApiField>> = {
  userGender: {
    api_field: 'gender',
    title: 'Twoja płeć',
    field: 'radio',
    _values: [
      { value: 'female', label: 'kobieta' },
      { value: 'male', label: 'mężczyzna' },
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
      isNumber('Błędnie wypełnione pole.'),
      isWhole('Podana wartość musi być liczbą całkowitą'),
      isBetween(100, 250, 'Podaj wartość w zakresie 100-250 cm.'),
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
      isNumber('Błędnie wypełnione pole.'),
      isWhole('Podana wartość musi być liczbą całkowitą'),
      isBetween(18, 200, 'Podaj wartość w zakresie 18-200 kg.'),
    ),
  },
  userGoal: {
    api_field: 'goal',
    title: 'Poprawiając nawyki żywieniowe i dbając o zdrowie, chcę dodatkowo',
    field: 'radio',
    _values: [
      { value: 'build_mass', label: 'zbudować masę i powiększyć mięśnie' },
      { value: 'build_muscle', label: 'wyrzeźbić mięśnie' },
      { value: 'lose_weight', label: 'schudnąć' },
      { value: 'gain_strength', label: 'zwiększyć siłę' },
    ],
    validationSchema: v.pipe(v.string(), v.nonEmpty('Proszę podać cel.')),
  },
  userActivity: {
    api_field: 'activity',
    title: 'Aktywność fizyczna',
    field: 'radio',
    _values: [
      { value: '0', label: 'znikoma', des: activityDescriptions[0] },
      { value: '1', label: 'bardzo mała', des: activityDescriptions[1] },
      { value: '2', label: 'umiarkowana', des: activityDescriptions[2] },
      { value: '3', label: 'duża', des: activityDescriptions[3] },
      { value: '4', label: 'bardzo duża', des: activityDescriptions[4] },
    ],
    validationSchema: v.pipe(v.string(), v.nonEmpty('Proszę podać aktywność fizyczną.')),
  },
};
