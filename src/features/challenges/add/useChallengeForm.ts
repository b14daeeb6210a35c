import { useNavigation } from '@react-navigation/native';
import type { FieldValues } from 'react-hook-form';
import type { GenericSchema } from 'valibot';
import { useAppForm } from '@/core/forms/useAppForm';
import { navigate } from '@/core/navigation/navigate';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { create } from '../actions';
import type { NewChallenge } from '../records';

type Options<Values> = {
  defaultValues: Values;
  rules: GenericSchema<Partial<Values>>;
  challengeOf: (values: Values) => NewChallenge;
};

/** Takes up the challenge that a screen makes up, and then leaves for the main tabs. */
export function useChallengeForm<Values extends FieldValues>({
  challengeOf,
  ...options
}: Options<Values>) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  return useAppForm<Values>({
    ...options,
    onSubmit: (values, key) => dispatch(create(challengeOf(values), key)),
    onSaved: () => {
      if (navigation.isFocused()) navigate('Main'); // else the user has opened another screen by now
    },
  });
}
