/*
 * Finishes a sign-up with the code from an SMS. The values entered earlier arrive as `user` in the
 * route and are dispatched again together with the code, which is the single field here.
 */
import { object } from 'valibot';
import { useAppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { SignUp } from '@/features/account/actions/signUp';
import type { SignUpData } from '@/features/account/requests';
import type { AuthScreenProps } from './AuthRouteParams';
import { AuthScreen } from './components/AuthScreen';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { FormInputText } from './components/FormInputText';
import { InfoText } from './components/InfoText';
import { smsCode } from './smsCode';

/** Creates the account with a code from an SMS. */
export default function SignUpConfirmScreen({
  navigation,
  route,
}: AuthScreenProps<'SignUpConfirm'>) {
  const dispatch = useAppDispatch();
  // Opened without the sign-up's values there is no account to create: the service says so.
  const { user = {} as SignUpData, sms_num = 1 } = route.params ?? {};
  // `sms_num` goes into the rule as well as the text above the field, so both speak of the same
  // message.
  const form = useAppForm({
    defaultValues: { smsToken: '' },
    rules: object({ smsToken: smsCode(6, sms_num) }),
    // `smsToken` comes after the spread, so the typed code replaces one that `user` might carry.
    onSubmit: ({ smsToken }) => dispatch(SignUp({ ...user, smsToken })),
    onSaved: (): void => form.reset(),
  });
  const code = useField(form, 'smsToken');
  // Given after `{...code}`, this handler replaces the field's own `onBlur` and must therefore
  // call it. Leaving the field then also checks the form, before a press on the button.
  const leaveCode = () => {
    code.onBlur();
    void form.check();
  };
  return (
    <AuthScreen title="Potwierdzenie" navigation={navigation}>
      <InfoText>
        Prosimy o podanie kodu nr. {sms_num} z wiadomości sms aby potwierdzić rejestrację i utworzyć
        konto.
      </InfoText>
      <FormInputText
        {...code}
        onBlur={leaveCode}
        label="Kod SMS..."
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        center
      />
      <SubmitButton form={form} label="Utwórz konto" />
    </AuthScreen>
  );
}
