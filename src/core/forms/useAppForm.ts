import { useRef } from 'react';
import {
  useForm,
  useFormState,
  type DefaultValues,
  type FieldValues,
  type Resolver,
} from 'react-hook-form';
import { valibotResolver } from '@hookform/resolvers/valibot';
import { Keyboard } from 'react-native';
import { parse, type GenericSchema } from 'valibot';
import { manageErrors } from '@/core/errors/manageErrors';

type Rules<Values> = GenericSchema<Partial<Values>>;

type Options<Values> = {
  defaultValues: Values;
  /**
   * A valibot object with a rule list for each field; a field shows its first failing rule. Rules
   * that look at other fields come from a function of the current values: valibot drops checks of
   * the whole object as soon as any field fails.
   */
  rules: Rules<Values> | ((values: Values) => Rules<Values>);
  /**
   * Runs with valid values, as typed but for what the rules make of them (`trim` takes the blanks at
   * the ends); a failure is shown by `manageErrors`.
   */
  onSubmit: (values: Values) => unknown;
};

export type AppForm<Values extends FieldValues> = ReturnType<typeof useAppForm<Values>>;

/**
 * How every form of the app works: the whole form is checked on each change and each attempt to
 * submit, and counts as valid until the first check. Its fields connect through `useField`.
 */
export function useAppForm<Values extends FieldValues>({
  defaultValues,
  rules,
  onSubmit,
}: Options<Values>) {
  const rulesFor = (values: Values) => (typeof rules === 'function' ? rules(values) : rules);
  const resolver: Resolver<Values> = (values, context, options) => {
    const schema = rulesFor(values) as GenericSchema<Values>;
    return valibotResolver(schema, undefined, { raw: true })(values, context, options);
  };
  const { control, trigger, handleSubmit, getValues, setValue, reset, setError, clearErrors } =
    useForm<Values>({
      defaultValues: defaultValues as DefaultValues<Values>,
      resolver,
      // `useField` has the whole form checked instead; the kit would check the changed field alone.
      mode: 'onSubmit',
      reValidateMode: 'onSubmit',
      shouldFocusError: false,
    });
  const { errors, isSubmitting, submitCount } = useFormState({ control });

  const running = useRef(false); // two presses can come before the button is drawn as pending
  const submit = async () => {
    if (running.current) return;
    running.current = true;
    const send = handleSubmit(async (values) => {
      Keyboard.dismiss();
      try {
        await onSubmit({ ...values, ...parse(rulesFor(values), values) });
      } catch (failure) {
        manageErrors(failure);
      }
    });
    await send().finally(() => {
      running.current = false;
    });
  };

  return {
    control,
    /** Checks the whole form now. */
    check: () => trigger(),
    getValues,
    /** Sets a value without checking it. */
    setValue,
    reset,
    setError,
    clearErrors,
    submit,
    valid: Object.keys(errors).length === 0,
    /** A submit was attempted. */
    tried: isSubmitting || submitCount > 0,
    submitting: isSubmitting,
  };
}
