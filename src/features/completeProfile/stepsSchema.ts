/*
 * Maps the wizard's step keys to field descriptors built on those of the account settings. Except
 * for the birthday, which is taken over unchanged, an entry spreads the shared descriptor first
 * and then overrides, so the order matters: the later `_values` or `validationSchema` wins and the
 * rest is inherited. Height and weight are checked as strings: a height of "99" is filled in, a
 * number and whole, but fails the range of 100 to 250. The record type demands an entry per
 * `StepKey`, so a step added to the store without one here doesn't compile.
 */
import * as v from 'valibot';
import { plainNumber } from '@/core/forms/rules';
import type { ProfileData } from '@/features/account/requests';
import { fieldsSchema } from '@/features/accountSettings/fieldsSchema';
import { activityDescriptions } from '@/features/accountSettings/inputs/activityDescriptions';
import type { ProfileFieldDescriptor } from '@/features/accountSettings/inputs/ProfileFieldDescriptor';
import type { StepKey } from './store';

/**
 * Without `complete`, so the descriptors below are typed for the remaining keys of the profile
 * alone.
 */
type ApiField = Exclude<keyof ProfileData, 'complete'>;

/** What each step of the wizard asks: as the account settings do, but for these words and limits. */
export const stepsSchema: Record<StepKey, ProfileFieldDescriptor<ApiField>> = {
  userGender: {
    ...fieldsSchema.userGender,
    _values: [
      { value: 'female', label: 'kobieta' },
      { value: 'male', label: 'mężczyzna' },
    ],
  },
  userBirthday: fieldsSchema.userBirthday,
  userHeight: {
    ...fieldsSchema.userHeight,
    validationSchema: v.pipe(
      v.string(),
      v.nonEmpty('To Pole jest wymagane.'),
      plainNumber.isNumber('Błędnie wypełnione pole.'),
      plainNumber.isWhole('Podana wartość musi być liczbą całkowitą'),
      plainNumber.isBetween(100, 250, 'Podaj wartość w zakresie 100-250 cm.'),
    ),
  },
  userWeight: {
    ...fieldsSchema.userWeight,
    validationSchema: v.pipe(
      v.string(),
      v.nonEmpty('To Pole jest wymagane'),
      plainNumber.isNumber('Błędnie wypełnione pole.'),
      plainNumber.isWhole('Podana wartość musi być liczbą całkowitą'),
      plainNumber.isBetween(18, 200, 'Podaj wartość w zakresie 18-200 kg.'),
    ),
  },
  userGoal: {
    ...fieldsSchema.userGoal,
    _values: [
      { value: 'build_mass', label: 'zbudować masę i powiększyć mięśnie' },
      { value: 'build_muscle', label: 'wyrzeźbić mięśnie' },
      { value: 'lose_weight', label: 'schudnąć' },
      { value: 'gain_strength', label: 'zwiększyć siłę' },
    ],
  },
  userActivity: {
    ...fieldsSchema.userActivity,
    _values: [
      { value: '0', label: 'znikoma', des: activityDescriptions[0] },
      { value: '1', label: 'bardzo mała', des: activityDescriptions[1] },
      { value: '2', label: 'umiarkowana', des: activityDescriptions[2] },
      { value: '3', label: 'duża', des: activityDescriptions[3] },
      { value: '4', label: 'bardzo duża', des: activityDescriptions[4] },
    ],
  },
};
