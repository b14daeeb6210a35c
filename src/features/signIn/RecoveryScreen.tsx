/*
 * Asks for an e-mail address and has the recovery mail sent to it. The form checks the address
 * against `rules`, `onSubmit` dispatches the request, and `onSaved` swaps the form for a
 * confirmation with a way back to signing in. Both views share the one `AuthScreen`.
 */
import { useState } from 'react';
import { object } from 'valibot';
import { EmailInput } from '@/components/forms/EmailInput';
import { useAppForm } from '@/core/forms/useAppForm';
import { redirectToLogin } from '@/core/navigation/redirects';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { recoveryEmail } from '@/features/account/actions/password';
import type { AuthScreenProps } from './AuthRouteParams';
import { AuthScreen } from './components/AuthScreen';
import { FormButton } from '@/components/FormButton';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { LiveText } from '@/components/LiveText';
import { validators } from './validators';

/**
 * Built once outside the component, as it depends on nothing that changes between renders.
 */
const rules = object({ email: validators.email });

/** Has a mail sent with the way to a new password. */
export default function RecoveryScreen({ navigation }: AuthScreenProps<'Recovery'>) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // Goes from false to true and not back: to send another mail the screen has to be opened anew.
  const [done, setDone] = useState(false);
  const form = useAppForm({
    defaultValues: { email: '' },
    rules,
    // The dispatch result is returned, not dropped, so that the form can follow the request.
    onSubmit: ({ email }) => dispatch(recoveryEmail(email)),
    onSaved: () => setDone(true),
  });
  // The title stays while its content changes; `LiveText` takes the input's place once `done` is
  // set.
  return (
    <AuthScreen title="Nie pamiętasz hasła?" navigation={navigation}>
      {done ? (
        <>
          <LiveText style={styles.info}>
            Na podany adres e-mail została wysłana wiadomość z dalszymi instrukcjami.
          </LiveText>
          <FormButton label="Powrót do logowania" btnAction={redirectToLogin} />
        </>
      ) : (
        <>
          {/* The button greys out with a wrong address: this key still tells what is wrong. */}
          <EmailInput form={form} name="email" label="Adres e-mail" onReturn={form.submit} />
          <SubmitButton form={form} label="Zresetuj hasło" />
        </>
      )}
    </AuthScreen>
  );
}

const useStyles = makeStyles((theme) => ({
  info: {
    marginHorizontal: 25,
    marginVertical: 20,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: theme.colorPrimary,
  },
}));
