import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import {
  useForm,
  type DefaultValues,
  type FieldPath,
  type FieldPathValue,
  type FieldValues,
  type Path,
  type Resolver,
} from 'react-hook-form';
import { valibotResolver } from '@hookform/resolvers/valibot';
import { Keyboard } from 'react-native';
import { parse, type GenericSchema } from 'valibot';
import { manageErrors } from '@/core/errors/manageErrors';
import { holdsSame } from '@/core/loading/holdsSame';
import { openDraft } from './draft';
import { setBackendErrors } from './setBackendErrors';

type Rules<Values> = GenericSchema<Partial<Values>>;

type Options<Values, Answer> = {
  /**
   * What the form begins with: all that it sends, a chosen photo too. A field that nobody has touched
   * follows them, so read them from the store at each drawing.
   */
  defaultValues: Values;
  /**
   * A valibot object with a rule list for each field; a field shows its first failing rule. Rules
   * that look at other fields come from a function of the current values: valibot drops checks of
   * the whole object as soon as any field fails.
   */
  rules: Rules<Values> | ((values: Values) => Rules<Values>);
  /**
   * Sends valid values, as typed but for what the rules make of them (`trim` takes the blanks at the
   * ends). `key` is the new record's, for `sendOnce`. Put into the store here what other screens show.
   */
  onSubmit: (values: Values, key: string) => Answer | Promise<Answer>;
  /** What is said once it is saved, and the closing. Who has left the form hears nothing of it. */
  onSaved?: (answer: Answer) => unknown;
  /** Shows a failure; what the service had against single fields stands there already. */
  onFailure?: (failure: unknown) => void;

  /**
   * What the form is about, where the route's parameters don't say it: the id of a card's product. Forms of
   * one screen with the same fields need it, or what one has sent would stand in the other.
   */
  of?: string | number;
  /** False for a calculator, which saves nothing, and while the record of the values isn't there. */
  follows?: boolean;
  /** Fields that make sense only together, such as an amount and its unit: they follow together. */
  together?: readonly (keyof Values & string)[];
};

export type AppForm<Values extends FieldValues> = ReturnType<typeof useAppForm<Values>>;

/** What a field needs of its form. */
export type FormOf<Values extends FieldValues> = Pick<
  AppForm<Values>,
  'control' | 'change' | 'submitting' | 'tried'
>;

/** Never kept in memory once the form has closed. */
const isSecret = (name: string) => /password/i.test(name);

/** The names of the forms on each open screen. */
const openForms = new Set<string>();

/**
 * How every form of the app works: the whole form is checked on each change and each attempt to
 * submit, and counts as valid until the first check. Its fields connect through `useField`.
 *
 * While it is sent, it rests. `draft.ts` says what outlives the form.
 */
export function useAppForm<Values extends FieldValues, Answer = unknown>({
  defaultValues,
  rules,
  onSubmit,
  onSaved,
  onFailure = manageErrors,
  of,
  follows = true,
  together = [],
}: Options<Values, Answer>) {
  const fields = Object.keys(defaultValues);
  const route = use(NavigationRouteContext); // none outside of screens
  const [name] = useState(() =>
    fields.some(isSecret)
      ? undefined
      : [route?.name, of ?? JSON.stringify(route?.params), ...fields].join(' '),
  );
  const [draft] = useState(() => openDraft<Values, Answer>(name));
  const submitting = useSyncExternalStore(draft.subscribe, draft.isSending);

  const rulesFor = (values: Values) => (typeof rules === 'function' ? rules(values) : rules);
  const resolver: Resolver<Values> = (values, context, options) => {
    const schema = rulesFor(values) as GenericSchema<Values>;
    return valibotResolver(schema, undefined, { raw: true })(values, context, options);
  };
  const kit = useForm<Values>({
    defaultValues: (draft.sent() ?? defaultValues) as DefaultValues<Values>,
    resolver,
    // `change` has the whole form checked instead; the kit would check the changed field alone.
    mode: 'onSubmit',
    reValidateMode: 'onSubmit',
    shouldFocusError: false,
  });
  const { control, trigger, getValues, setValue, setError } = kit;
  // Not the kit's own state of the form: that would draw the whole screen at each key.
  const [valid, setValid] = useState(true);
  const [tried, setTried] = useState(false);

  const check = async (): Promise<boolean> => {
    const isValid = await trigger();
    setValid(isValid);
    return isValid;
  };

  /** What the store held when the form last looked. */
  const known = useRef(defaultValues);
  const follow = useEffectEvent(() => {
    const news = fields.filter((field) => !holdsSame(known.current[field], defaultValues[field]));
    known.current = defaultValues;
    const groupOf = (field: string) => (together.includes(field) ? together : [field]);
    const taken = news.filter((field) => !groupOf(field).some(draft.isTouched));
    for (const field of taken) setValue(field as Path<Values>, defaultValues[field]);
    if (taken.length > 0 && !valid) void trigger().then(setValid);
  });
  const isFollowing = follows && !submitting;
  useEffect(() => {
    if (isFollowing) follow();
  }, [isFollowing, defaultValues]);

  const tellSaved = useEffectEvent((answer: Answer) => onSaved?.(answer));
  const tellFailure = useEffectEvent((failure: unknown) => {
    setBackendErrors({ getValues, setError }, failure);
    onFailure(failure);
  });
  const beginWith = useEffectEvent((values: Values = defaultValues) => {
    kit.reset(values);
    setValid(true);
    setTried(false);
  });
  useEffect(
    () =>
      draft.show({
        beginWith: (values) => beginWith(values),
        onSaved: (answer) => tellSaved(answer),
        onFailure: (failure) => tellFailure(failure),
      }),
    [draft],
  );
  const place = name && route && `${route.key} ${name}`;
  useEffect(() => {
    if (!__DEV__ || !place) return;
    if (openForms.has(place))
      throw new Error(`Two forms are one: give each its own \`of\`. ${name}`);
    openForms.add(place);
    return () => void openForms.delete(place);
  }, [place, name]);

  const submit = async (): Promise<void> => {
    if (draft.isSending()) return;
    setTried(true);
    if (!(await check())) return;
    Keyboard.dismiss();
    const typed = getValues();
    const values = { ...typed, ...parse(rulesFor(typed), typed) };
    await draft.send(typed, () => onSubmit(values, draft.key()));
  };

  return {
    control,
    /** Checks the whole form now. */
    check,
    getValues,
    /** What the user does to a field. */
    change: <Name extends FieldPath<Values>>(name: Name, value: FieldPathValue<Values, Name>) => {
      if (draft.isSending()) return;
      draft.touch(name.split('.')[0]!);
      setValue(name, value);
      void check();
    },
    /** Sets a value that the form reckons by itself, without checking it. */
    setValue,
    /** Begins the next record: a new one, even if it reads like the last. */
    reset: (values?: Values) => draft.renew(values),
    submit,
    valid,
    /** What it has sent is still needed once it has closed, files too. */
    goesOn: draft.goesOn,
    /** A submit was attempted. */
    tried,
    submitting,
  };
}
