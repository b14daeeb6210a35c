/*
 * Asks for the current password and twice for the new one, then dispatches the change and closes
 * the screen once it is saved. The repeated password serves the check in the form alone and is
 * never sent.
 */
import { View } from 'react-native';
import * as v from 'valibot';
import { FormInput } from '@/components/forms/FormInput';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { useAppForm } from '@/core/forms/useAppForm';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { changePassword } from '@/features/account/actions/password';
import { Header } from './inputs/Header';
import { StepBtn } from './inputs/StepBtn';
import { passwordRules } from './passwordRules';

type Values = { oldPassword: string; password: string; rePassword: string };

/**
 * A function of the values, because the repeated password is judged against the new one. The
 * comparison lets an empty text pass, so that a blank field is left to `passwordRules` and its
 * request to repeat the password. With 'abcd1234' as the new password, 'abcd' gets the message
 * that the two differ.
 */
const rules = ({ password }: Values) =>
  v.object({
    oldPassword: passwordRules('Proszę podać obecne hasło.'),
    password: passwordRules('Proszę podać nowe hasło.'),
    rePassword: v.pipe(
      v.string(),
      v.check((text) => !text || text === password, 'Nowe i powtórzone hasło różni się.'),
      passwordRules('Proszę powtórzyć nowe hasło.'),
    ),
  });

export function PasswordField() {
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const form = useAppForm<Values>({
    defaultValues: { oldPassword: '', password: '', rePassword: '' },
    rules,
    // Returns the result of the dispatch to the form; the update expects the current password as
    // `old_password`.
    onSubmit: ({ oldPassword, password }) =>
      dispatch(changePassword({ password, old_password: oldPassword })),
    onSaved: close,
  });

  // The button stays enabled until the first attempt, so pressing it on an empty form can bring up
  // the messages. After that it is disabled while a field is invalid.
  return (
    <FormScroll>
      <Header title="Zmień hasło" />
      <FormInput
        form={form}
        name="oldPassword"
        label="Obecne hasło"
        secure
        textContentType="password"
      />
      <View style={{ height: 20 }} />
      <FormInput
        form={form}
        name="password"
        label="Nowe hasło"
        secure
        textContentType="newPassword"
      />
      <FormInput
        form={form}
        name="rePassword"
        label="Powtórz nowe hasło"
        secure
        textContentType="newPassword"
      />
      <StepBtn
        label="Zapisz zmiany"
        btnAction={form.submit}
        disabled={form.tried && !form.valid}
        pending={form.submitting}
      />
    </FormScroll>
  );
}
