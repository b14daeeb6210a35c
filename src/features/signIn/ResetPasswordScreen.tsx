/*
 * Takes an SMS code and a new password typed twice, and sets the password for the phone number
 * given in the route. The number never appears as a field: it goes from the parameters straight
 * into both the reset and the request for another code. `sms_num` ties the screen to one message,
 * in the code's label as well as in its rule.
 */
import { check, minLength, nonEmpty, object, pipe, string } from 'valibot';
import { BusyPressable } from '@/components/BusyPressable';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { Icon } from '@/components/Icon';
import { OnePressAtATime } from '@/components/OnePressAtATime';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useAppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { recoveryAuth, resetPassword } from '@/features/account/actions/password';
import type { AuthScreenProps } from './AuthRouteParams';
import { AuthScreen } from './components/AuthScreen';
import { FormInputText } from './components/FormInputText';
import { InfoText } from './components/InfoText';
import { smsCode } from './smsCode';

/**
 * Shared by both password fields. An empty value breaks both length rules, so `nonEmpty` stands
 * first to put its message first; 'abc12' fails on its five characters and 'abc123' passes.
 */
const newPassword = pipe(
  string(),
  nonEmpty('Hasło jest wymagane.'),
  minLength(6, 'Długość Twojego hasła powinna zawierać od 6 do 24 znaków.'),
);

/** Sets a new password with a code from an SMS. */
export default function ResetPasswordScreen({
  navigation,
  route,
}: AuthScreenProps<'ResetPassword'>) {
  const dispatch = useAppDispatch();
  // Opened without parameters the screen still renders, as for message 1, but both requests then
  // carry an empty phone number.
  const { phone = '', sms_num = 1 } = route.params ?? {};
  const form = useAppForm({
    defaultValues: { smsToken: '', password: '', re_password: '' },
    // A function of the current values, since the repeat can only be judged against the password
    // beside it. With no password yet the comparison is skipped, so the mismatch message waits: ''
    // and 'abcdef' raises no mismatch, 'abcdef' and 'abcdeg' does.
    rules: ({ password }) =>
      object({
        smsToken: smsCode(8, sms_num),
        password: newPassword,
        re_password: pipe(
          newPassword,
          check((repeat) => !password || repeat === password, 'Podane hasła muszą być takie same.'),
        ),
      }),
    // `re_password` is left out: it serves the comparison alone.
    onSubmit: ({ smsToken, password }) => dispatch(resetPassword({ phone, password, smsToken })),
    // Empties the code and both passwords. The written `void` is needed because `form` is used
    // inside its own initializer, where TypeScript could not infer the type.
    onSaved: (): void => form.reset(),
  });

  return (
    <AuthScreen title="Ustaw nowe hasło" navigation={navigation}>
      <InfoText>
        Na podany przez Ciebie numer telefonu został wysłany sms z kodem autoryzacyjnym.
      </InfoText>
      <FormInputText
        {...useField(form, 'smsToken')}
        label={`Kod SMS nr. ${sms_num} ...`}
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        maxLength={8}
      />
      <FormInputText {...useField(form, 'password')} label="Nowe hasło" secure />
      <FormInputText {...useField(form, 're_password')} label="Powtórz nowe hasło" secure />
      <OnePressAtATime>
        <SubmitButton form={form} label="Gotowe" />
        <ResendSms action={() => dispatch(recoveryAuth(phone))} />
      </OnePressAtATime>
    </AuthScreen>
  );
}

/**
 * Sits with the submit button inside `OnePressAtATime`. The action hands back its dispatch result,
 * so `BusyPressable` has something to wait for. The icon takes its colour from the text style,
 * which keeps the two alike.
 */
function ResendSms({ action }: { action: () => unknown }) {
  const styles = useStyles();
  return (
    <BusyPressable
      accessibilityLabel="Sms nie dotarł? Wyślij ponownie"
      hitSlop={2}
      action={action}
      style={styles.link}
    >
      <TextSemiBold style={styles.text}>Sms nie dotarł? Wyślij ponownie</TextSemiBold>
      <Icon name="reload" size={16} color={styles.text.color} />
    </BusyPressable>
  );
}

const useStyles = makeStyles((theme) => ({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 40,
    marginHorizontal: 25,
  },
  text: { flexShrink: 1, marginRight: 8, fontSize: 16, textAlign: 'center', color: theme.accent },
}));
