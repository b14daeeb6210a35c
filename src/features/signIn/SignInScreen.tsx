/*
 * Signs a user in, offering the credentials remembered on the phone. On opening, an effect fetches
 * them and fills the form unless somebody has begun to use it; only after that may the login field
 * take the focus. `isRemembered` then tells `PasswordInput` to withhold the eye. Submitting
 * normalises the login and dispatches `SignIn`.
 */
import { useEffect, useState } from 'react';
import { useWatch } from 'react-hook-form';
import { object } from 'valibot';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { FormInput } from '@/components/forms/FormInput';
import { useFocusOnOpen } from '@/components/keyboard/useFocusOnOpen';
import { useAppForm, type AppForm } from '@/core/forms/useAppForm';
import { navigate } from '@/core/navigation/navigate';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getKeychainCredentials, SignIn } from '@/features/account/actions/signIn';
import { isFieldFocused } from '@/platform/isFieldFocused';
import type { AuthScreenProps } from './AuthRouteParams';
import { AuthScreen } from './components/AuthScreen';
import { FormLink } from './components/FormLink';
import { validators } from './validators';

const rules = object({ login: validators.login, password: validators.password });

export default function SignInScreen({ navigation }: AuthScreenProps<'SignIn'>) {
  const dispatch = useAppDispatch();
  // Until then only a person gives a field the focus.
  const [isFilledIn, setIsFilledIn] = useState(false);
  // Waits for the filling-in: a focus given earlier would make `isFieldFocused` true and stop the
  // remembered values from going in.
  const loginField = useFocusOnOpen({ isReady: isFilledIn });
  const [isRemembered, setIsRemembered] = useState(false);
  const form = useAppForm({
    defaultValues: { login: '', password: '' },
    rules,
    // Capitals and white space are removed from the login, inside it too: ' Ola 1@Mail ' is sent
    // as 'ola1@mail'. The password goes as typed, since there both may count.
    onSubmit: ({ login, password }) =>
      dispatch(SignIn({ login: login.toLowerCase().replace(/\s/g, ''), password })),
  });
  const { getValues, setValue } = form;

  useEffect(() => {
    // Turns false on cleanup, so an answer that comes late touches neither the fields nor the
    // state.
    let open = true;
    const fillIn = async () => {
      const remembered = await dispatch(getKeychainCredentials());
      // Read after the wait, not before it, to catch what was typed meanwhile.
      const typed = getValues();
      // Whoever has touched a field keeps it as it is, emptied ones too.
      if (!open || typed.login || typed.password || isFieldFocused()) return;
      setValue('login', remembered.login);
      setValue('password', remembered.password);
      // Set after the password: with the field still empty, `PasswordInput` would take it for
      // emptied and offer the eye at once. Stays false when no password was remembered.
      setIsRemembered(remembered.password !== '');
    };
    // `catch` stands before `then`, so the field becomes ready for focus after a failure as well.
    void fillIn()
      .catch(() => undefined) // then the fields stay empty
      .then(() => open && setIsFilledIn(true));
    return () => {
      open = false;
    };
  }, [dispatch, getValues, setValue]);

  return (
    <AuthScreen title="Logowanie" navigation={navigation}>
      <FormInput
        ref={loginField}
        form={form}
        name="login"
        label="Login lub adres e-mail"
        keyboardType="email-address"
        autoCorrect={false}
        textContentType="username"
      />
      <PasswordInput form={form} isRemembered={isRemembered} />
      <SubmitButton form={form} label="Zaloguj się" disabled={form.tried && !form.valid} />
      <RecoveryLink handlePress={() => navigate('Recovery')} />
    </AuthScreen>
  );
}

type PasswordProps = {
  form: AppForm<{ login: string; password: string }>;
  /** It came from the phone, not from whoever holds it now. */
  isRemembered: boolean;
};

/** A remembered password can be used, not read: the eye is there once the field was emptied. */
function PasswordInput({ form, isRemembered }: PasswordProps) {
  // `useWatch` renders this input again as the password changes; `getValues` would not.
  const isEmpty = useWatch({ control: form.control, name: 'password' }) === '';
  const [wasEmptied, setWasEmptied] = useState(false);
  // Setting state during render makes React render again at once, before the eye could lag behind;
  // `!wasEmptied` ends the loop. It stays set: a remembered 'abc' hides the eye, clearing it
  // brings the eye, and typing 'x' keeps it.
  if (isRemembered && isEmpty && !wasEmptied) setWasEmptied(true);
  return (
    <FormInput
      form={form}
      name="password"
      label="Hasło"
      secure
      revealable={!isRemembered || wasEmptied}
      textContentType="password"
      onReturn={form.submit}
    />
  );
}

const RecoveryLink = ({ handlePress }: { handlePress: () => unknown }) => (
  <FormLink text="Nie pamiętasz hasła?" handlePress={handlePress} />
);
