import { useState } from 'react';
import { check, minLength, nonEmpty, object, pipe, string } from 'valibot';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { manageErrors } from '@/core/errors/manageErrors';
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
  const { phone = '', sms_num = 1 } = route.params ?? {};
  const [resending, setResending] = useState(false);
  const form = useAppForm({
    defaultValues: { smsToken: '', password: '', re_password: '' },
    rules: ({ password }) =>
      object({
        smsToken: smsCode(8, sms_num),
        password: newPassword,
        re_password: pipe(
          newPassword,
          check((repeat) => !password || repeat === password, 'Podane hasła muszą być takie same.'),
        ),
      }),
    onSubmit: async ({ smsToken, password }) => {
      await dispatch(resetPassword({ phone, password, smsToken }));
      form.reset();
    },
  });

  const handleResendSms = async () => {
    setResending(true);
    try {
      await dispatch(recoveryAuth(phone));
    } catch (failure) {
      manageErrors(failure);
    }
    setResending(false);
  };

  return (
    <AuthScreen title="Ustaw nowe hasło" navigation={navigation}>
      <InfoText>
        Na podany przez Ciebie numer telefonu został wysłany sms z kodem autoryzacyjnym.
      </InfoText>
      <FormInputText
        {...useField(form, 'smsToken')}
        label={`Kod SMS nr. ${sms_num} ...`}
        keyboardType="number-pad"
        maxLength={8}
      />
      <FormInputText {...useField(form, 'password')} label="Nowe hasło" secure />
      <FormInputText {...useField(form, 're_password')} label="Powtórz nowe hasło" secure />
      <SubmitButton form={form} label="Gotowe" pending={resending} />
      <ResendSms handlePress={handleResendSms} />
    </AuthScreen>
  );
}

function ResendSms({ handlePress }: { handlePress: () => unknown }) {
  const styles = useStyles();
  return (
    <PressableOpacity hitSlop={2} onPress={() => handlePress()} style={styles.link}>
      <TextSemiBold style={styles.text}>Sms nie dotarł? Wyślij ponownie</TextSemiBold>
      <Icon name="reload" size={16} color={styles.text.color} />
    </PressableOpacity>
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
