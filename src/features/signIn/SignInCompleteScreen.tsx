/*
 * Lets the user choose between a new account and an existing one, then shows the matching form for
 * activating a service. `variant` alone decides what is on screen: empty shows the two cards,
 * otherwise `CompleteForm` gets it along with the service's login and password from the route. The
 * form can switch between the two variants through `toggleVariant`.
 */
import { useState } from 'react';
import { FormDivider } from '@/components/FormDivider';
import { useSecondTapIgnoredAfter } from '@/components/overlay/useSecondTapIgnored';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { CompleteForm, type Variant } from './activation/CompleteForm';
import type { AuthScreenProps } from './AuthRouteParams';
import { AuthScreen } from './components/AuthScreen';

/** Ties a service that was bought outside the app to an account, a new one or one's own. */
export default function SignInCompleteScreen({
  navigation,
  route,
}: AuthScreenProps<'SignInComplete'>) {
  // Either value may be missing from the route; the form then receives an empty string and not
  // undefined.
  const { service_login = '', service_password = '' } = route.params ?? {};
  // '' means nothing is chosen yet. Once a card is pressed it does not come back: the toggle moves
  // between 'login' and 'register' only, so the cards return when the screen is opened anew.
  const [variant, setVariant] = useState<Variant | ''>('');
  // The form replaces the cards in place, so the second tap of a double tap could land on
  // something that has just appeared there.
  useSecondTapIgnoredAfter(variant);
  // `CompleteForm` has no key: toggling changes its props but keeps the same instance, along with
  // whatever state it holds.
  return (
    <AuthScreen title="Aktywuj usługę" navigation={navigation}>
      {variant === '' ? (
        <>
          <OptionCard
            title="Utwórz nowe konto"
            text="Jeśli nie posiadasz konta na Tervanta lub chcesz aktywować usługę na nowym koncie wybierz tę opcję i zarejestruj się."
            handlePress={() => setVariant('register')}
          />
          <FormDivider text="Lub" />
          <OptionCard
            title="Połącz z kontem"
            text="Jeśli posiadasz konto i chcesz aktywować na nim usługę wybierz tę opcję i zaloguj się."
            handlePress={() => setVariant('login')}
          />
        </>
      ) : (
        <CompleteForm
          variant={variant}
          service_login={service_login}
          service_password={service_password}
          toggleVariant={() => setVariant(variant === 'login' ? 'register' : 'login')}
        />
      )}
    </AuthScreen>
  );
}

type OptionCardProps = { title: string; text: string; handlePress: () => void };

/**
 * The whole card is the button, title and text together.
 */
function OptionCard({ title, text, handlePress }: OptionCardProps) {
  const styles = useStyles();
  return (
    <PressableOpacity onPress={handlePress} style={styles.card}>
      <TextSemiBold style={styles.title}>{title}</TextSemiBold>
      <Text style={styles.text}>{text}</Text>
    </PressableOpacity>
  );
}

/**
 * `flatCard` is spread first, so the margins and padding written here win over its own.
 */
const useStyles = makeStyles((theme) => ({
  card: { ...flatCard(theme), marginHorizontal: 25, marginVertical: 5, padding: 20 },
  title: { fontSize: 20, color: theme.accent },
  text: { marginTop: 8, fontSize: 15, lineHeight: 21, color: theme.colorSecondary },
}));
