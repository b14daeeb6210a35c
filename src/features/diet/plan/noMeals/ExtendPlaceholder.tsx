/*
 * Tells an account without dietary care how to add it to its package, and opens the chat with a
 * prepared request. NoMeals shows it when possibleExtendPackage is set, after ruling out purchase,
 * renewal and a running or active diet package. Promotion supplies the picture and the benefits
 * around the text.
 */
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { redirectToChat } from '@/core/navigation/redirects';
import { makeStyles } from '@/core/theme/makeStyles';
import { PILL_GREEN, PillButton } from '../../planStatus/PillButton';
import { Promotion } from './Promotion';

/**
 * Only a draft: the dots and the bracketed hint are there for the user to replace with a number of
 * months.
 */
const DIET_REQUEST =
  'Proszę o rozszerzenie aktualnego pakietu o obsługę dietetyczną na okres ... (podaj liczbę miesięcy, na jaką chcesz wykupić opiekę dietetyczną)';

/** For an account with a training plan only. */
export function ExtendPlaceholder() {
  const styles = useStyles();
  // Wrapped so that the press hands over this request, whatever PillButton passes to onPress.
  const handleChat = () => redirectToChat(DIET_REQUEST, true);
  return (
    <Promotion
      heading={
        <>
          <TextBlack style={styles.title}>Brak planu dietetycznego</TextBlack>
          <Text style={styles.description}>
            Jeśli chcesz rozszerzyć pakiet i uzyskać dostęp do obsługi dietetycznej, indywidualnej
            diety i opieki dietetyków, napisz wiadomość do naszych ekspertów. Uzyskasz informację o
            tym, jak dokonać płatności i jaką kwotę dopłacić.
          </Text>
        </>
      }
    >
      <PillButton
        label="Wyślij wiadomość"
        icon="chatbox"
        iconSize={30}
        color={PILL_GREEN}
        onPress={handleChat}
      />
    </Promotion>
  );
}

const useStyles = makeStyles((theme) => ({
  title: { fontSize: 28, textAlign: 'center', color: theme.colorPrimary },
  description: {
    marginTop: 12,
    fontSize: 16,
    lineHeight: 23,
    textAlign: 'center',
    color: theme.colorSecondary,
  },
}));
