import { useEffect, useEffectEvent } from 'react';
import * as v from 'valibot';
import { decimal, plainNumber } from '@/core/forms/rules';
import { useAppForm } from '@/core/forms/useAppForm';
import { fieldValues } from './bodyFormulas';

const typed = v.pipe(v.string(), v.nonEmpty('To Pole jest wymagane.'));
const NO_NUMBER = 'Błędnie wypełnione pole.';

/** The profile may hold a value that is none of the choices. */
const chosen = (name: keyof typeof fieldValues, message: string) =>
  v.picklist(
    fieldValues[name].map(({ value }) => value),
    message,
  );

/** The rules of each field; all values are texts. */
export const validators = {
  height: v.pipe(
    typed,
    decimal.isNumber(NO_NUMBER),
    decimal.isBetween(100, 250, 'Podaj wartość w zakresie 100-250 cm.'),
  ),
  weight: v.pipe(
    typed,
    decimal.isNumber(NO_NUMBER),
    decimal.isBetween(35, 200, 'Podaj wartość w zakresie 35-200 kg.'),
  ),
  age: v.pipe(
    typed,
    plainNumber.isNumber(NO_NUMBER),
    plainNumber.isBetween(13, Infinity, 'Podaj wiek w przedziale 13-99 lat.'),
    plainNumber.isBetween(-Infinity, 99, 'Podaj wiek w przedziale 13-99 lat'),
  ),
  activity: chosen('activity', 'Proszę podać aktywność fizyczną.'),
  goal: chosen('goal', 'Proszę podać cel.'),
  gender: chosen('gender', 'Proszę podać płeć.'),
};

export type Field = keyof typeof validators;

type Options<Name extends Field> = {
  /** What the profile knows; anything it lacks is empty. */
  profile: Record<Name, unknown>;
  onSubmit: (values: Record<Name, string>) => void;
};

/** "" where the profile has nothing, and for an age without a birthday. */
const toText = (value: unknown) =>
  value === null || value === undefined || Number.isNaN(value) ? '' : String(value);

/** A calculator's form. It begins with the profile's values, and says at once what they lack. */
export function useCalculatorForm<Name extends Field>({ profile, onSubmit }: Options<Name>) {
  const names = Object.keys(profile) as Name[];
  const fill = (valueOf: (name: Name) => unknown) =>
    Object.fromEntries(names.map((name) => [name, toText(valueOf(name))])) as Record<Name, string>;
  const fromProfile = () => fill((name) => profile[name]);

  const form = useAppForm<Record<string, string>>({
    defaultValues: fromProfile(),
    rules: v.object(Object.fromEntries(names.map((name) => [name, validators[name]]))),
    follows: false,
    onSubmit: (values) => onSubmit(values as Record<Name, string>),
  });
  const check = useEffectEvent(() => void form.check());
  useEffect(() => check(), []);

  return {
    ...form,
    clear: () => form.reset(fill(() => '')),
    takeProfile: () => {
      form.reset(fromProfile());
      void form.check();
    },
  };
}

export type CalculatorForm = ReturnType<typeof useCalculatorForm>;
