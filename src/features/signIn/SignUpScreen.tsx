/*
 * Collects a name, an e-mail address and a password, and dispatches `SignUp` with them.
 * `SignUpConfirmScreen` dispatches the same action with an SMS code added; here none is asked for.
 * Below the form stand links to the terms and the privacy policy, opened inside the app.
 */
import { Keyboard } from 'react-native';
import { object } from 'valibot';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { EmailInput } from '@/components/forms/EmailInput';
import { FormInput } from '@/components/forms/FormInput';
import { useFocusOnOpen } from '@/components/keyboard/useFocusOnOpen';
import { Text } from '@/components/Text';
import { useAppForm } from '@/core/forms/useAppForm';
import { navigate } from '@/core/navigation/navigate';
import { settings } from '@/core/settings';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { SignUp } from '@/features/account/actions/signUp';
import type { AuthScreenProps } from './AuthRouteParams';
import { AuthScreen } from './components/AuthScreen';
import { validators } from './validators';

const { name, email, password } = validators;
/**
 * Each key must match a field's `name` in the form, as that is how a rule finds its value.
 */
const rules = object({ name, email, password });

export default function SignUpScreen({ navigation }: AuthScreenProps<'SignUp'>) {
  const dispatch = useAppDispatch();
  // Nothing is filled in beforehand here, so unlike on the sign-in screen the focus has no
  // condition to wait for.
  const nameField = useFocusOnOpen();
  // `newAccount` is a fixed value among the fields: no input shows it and no rule checks it.
  const form = useAppForm({
    defaultValues: { newAccount: true, name: '', email: '', password: '' },
    rules,
    onSubmit: (values) => dispatch(SignUp(values)),
  });
  // The submit button is disabled only when a try has been made and the form is invalid; before
  // the first try it can be pressed, and that press brings up what is wrong. Return in the
  // password field submits too.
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
      <SubmitButton form={form} label="Utwórz konto" disabled={form.tried && !form.valid} />
      <TermsInfo />
    </AuthScreen>
  );
}

/**
 * The keyboard is dismissed first, so that it does not stay up over the page. Origin and path are
 * joined as they stand: the path has to bring its own leading "/".
 */
function openUrl(title: string, path: string): void {
  Keyboard.dismiss();
  navigate('StaticWebviewModal', { title, url: `${settings.siteOrigin}${path}` });
}

/** Whoever creates an account accepts these pages. */
function TermsInfo() {
  const styles = useStyles();
  // The links are nested in one `Text` so that they flow and wrap within the sentence. JSX drops
  // white space at line breaks, hence each `{' '}`: without them the words would run together.
  return (
    <Text style={styles.text}>
      Zakładając konto, akceptujesz{' '}
      <Text
        accessibilityRole="link"
        onPress={() => openUrl('regulamin', '/regulamin')}
        style={styles.link}
      >
        Regulamin
      </Text>{' '}
      oraz{' '}
      <Text
        accessibilityRole="link"
        onPress={() => openUrl('Polityka prywatności', '/polityka-prywatnosci')}
        style={styles.link}
      >
        Politykę prywatności
      </Text>{' '}
      Tervanta.
    </Text>
  );
}

/**
 * `link` states the underline alone, which marks the two pressable parts of the sentence.
 */
const useStyles = makeStyles((theme) => ({
  text: {
    marginHorizontal: 25,
    marginVertical: 10,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
    color: theme.colorSecondary,
  },
  link: { textDecorationLine: 'underline' },
}));
