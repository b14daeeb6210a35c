/*
 * Joins a service the user has already signed in to with an account, new or existing. The parent
 * holds `variant`, and it decides the captions, the rules, whether a name is asked for and the
 * flag that goes to `SignInComplete`. Submitted values travel with the service login and password
 * in one dispatch, and a failure comes back to `showWrongAddress`. After a change of variant an
 * effect moves the focus and clears the old errors, while the typed values stay.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { object } from 'valibot';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { FormDivider } from '@/components/FormDivider';
import type { InputBasicHandle } from '@/components/InputBasic';
import { TextSemiBold } from '@/components/TextSemiBold';
import type { ApiErrorBody } from '@/core/api/ApiErrorBody';
import { EmailInput } from '@/components/forms/EmailInput';
import { FormInput } from '@/components/forms/FormInput';
import { manageErrors } from '@/core/errors/manageErrors';
import { useAppForm } from '@/core/forms/useAppForm';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { SignInComplete } from '@/features/account/actions/signIn';
import { showAlert } from '@/platform/showAlert';
import { FormLink } from '../components/FormLink';
import { validators } from '../validators';

export type Variant = 'register' | 'login';

const captions = {
  register: {
    title: 'Utwórz nowe konto',
    button: 'Zarejestruj się',
    link: 'Zaloguj się i aktywuj na już istniejącym koncie',
  },
  login: {
    title: 'Połącz z kontem',
    button: 'Zaloguj się',
    link: 'Zarejestruj się i aktywuj na nowym koncie',
  },
};

const { name, email, password } = validators;
// Connecting to an account asks for no name: one typed before must not hold the form up.
const rules = { register: object({ name, email, password }), login: object({ email, password }) };

/**
 * Compared with the `errno` of a failed request: the first ends in a plain notice, the second
 * offers the other variant.
 */
const ACCOUNT_EXISTS = 1005;
const NO_SUCH_ACCOUNT = 1006;

type Props = {
  /**
   * This form cannot change the variant itself, it only asks for that through `toggleVariant`.
   */
  variant: Variant;
  service_login: string;
  service_password: string;
  toggleVariant: () => void;
};

/** What was typed stays when the user changes between a new account and an existing one. */
export function CompleteForm({ variant, service_login, service_password, toggleVariant }: Props) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const nameField = useRef<InputBasicHandle>(null);
  const emailField = useRef<InputBasicHandle>(null);
  /** Two failures are answered on this form: leaving it would lose the bought service. */
  const showWrongAddress = (failure: unknown) => {
    // The failure may be of any kind, even undefined. Without an `errno` neither comparison
    // matches, and `manageErrors` takes it.
    const errno = (failure as Partial<ApiErrorBody> | undefined)?.errno;
    if (errno === ACCOUNT_EXISTS) {
      showAlert(
        'Konto już istnieje',
        'Podany adres e-mail jest już przypisany do innego konta w systemie.',
        [{ text: 'Ok' }],
        { cancelable: true },
      );
    } else if (errno === NO_SUCH_ACCOUNT && variant === 'login') {
      // Offered only while logging in: `toggleVariant` flips the variant, so from 'register' this
      // button would lead to the wrong form.
      showAlert(
        'Konto nie istnieje',
        '',
        [
          { text: 'Zarejestruj się', onPress: toggleVariant },
          { text: 'Anuluj', style: 'cancel' },
        ],
        { cancelable: true },
      );
    } else manageErrors(failure);
  };

  const form = useAppForm({
    defaultValues: { name: '', email: '', password: '' },
    rules: rules[variant],
    onSubmit: (values) => {
      // The name goes along from the login variant too, where it may be an unchecked leftover. The
      // second argument of `SignInComplete` tells which of the two is wanted.
      const data = {
        service_login,
        service_password,
        register_name: values.name,
        register_email: values.email,
        register_password: values.password,
      };
      return dispatch(SignInComplete(data, variant === 'register'));
    },
    onFailure: showWrongAddress,
  });
  // As an effect event it reads the latest variant and form, yet the effect depends on the variant
  // alone. Typing therefore does not move the focus.
  const begin = useEffectEvent(() => {
    (variant === 'register' ? nameField : emailField).current?.focus();
    // The current values become the starting ones. A missing password reported on 'register' is no
    // longer shown on 'login', but the address is still there.
    form.reset(form.getValues()); // as if nothing had been tried
  });
  // Runs after the first render as well, so the first field of the variant has the focus as soon
  // as the form appears.
  useEffect(() => begin(), [variant]);

  return (
    <>
      <TextSemiBold style={styles.title}>{captions[variant].title}</TextSemiBold>
      {variant === 'register' && (
        <FormInput ref={nameField} form={form} name="name" label="Twoje imię" maxLength={32} />
      )}
      <EmailInput ref={emailField} form={form} name="email" label="Adres e-mail" />
      <FormInput form={form} name="password" label="Hasło" secure onReturn={form.submit} />
      <SubmitButton
        form={form}
        label={captions[variant].button}
        disabled={form.tried && !form.valid}
      />
      <FormDivider text="lub" />
      <FormLink text={captions[variant].link} handlePress={toggleVariant} />
    </>
  );
}

const useStyles = makeStyles((theme) => ({
  title: {
    marginHorizontal: 25,
    marginVertical: 10,
    fontSize: 20,
    color: theme.colorPrimary,
  },
}));
