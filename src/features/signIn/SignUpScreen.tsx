import { object } from 'valibot';
import { EmailInput } from '@/components/forms/EmailInput';
import { FormInput } from '@/components/forms/FormInput';
import { useAppForm } from '@/core/forms/useAppForm';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { SignUp } from '@/features/account/actions/signUp';
import type { AuthScreenProps } from './AuthRouteParams';
import { AuthScreen } from './components/AuthScreen';
import { FormButton } from '@/components/FormButton';
import { TermsInfo } from './components/TermsInfo';
import { useFocusOnOpen } from './components/useFocusOnOpen';
import { validators } from './validators';

const { name, email, password } = validators;
const rules = object({ name, email, password });

export default function SignUpScreen({ navigation }: AuthScreenProps<'SignUp'>) {
  const dispatch = useAppDispatch();
  const nameField = useFocusOnOpen();
  const form = useAppForm({
    defaultValues: { newAccount: true, name: '', email: '', password: '' },
    rules,
    onSubmit: (values) => dispatch(SignUp(values)),
  });
  return (
    <AuthScreen title="Rejestracja" navigation={navigation}>
      <FormInput
        ref={nameField}
        form={form}
        name="name"
        label="Twoje imię"
        maxLength={32}
        textContentType="givenName"
      />
      <EmailInput form={form} name="email" label="Adres e-mail" textContentType="username" />
      <FormInput
        form={form}
        name="password"
        label="Hasło"
        secure
        textContentType="newPassword"
        autoCorrect={false}
        onReturn={form.submit}
      />
      <FormButton
        label="Utwórz konto"
        btnAction={form.submit}
        disabled={form.tried && !form.valid}
        pending={form.submitting}
      />
      <TermsInfo />
    </AuthScreen>
  );
}
