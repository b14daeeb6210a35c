/*
 * Draws the full-page offers shown in place of meals when an account has no running diet. The
 * three exported pages differ in heading and buttons and hand both to `Promotion`, which sets them
 * between the picture and the numbered benefits. They read nothing from the store and decide
 * nothing: the caller has already chosen the page that fits, and each button leads out through a
 * redirect.
 */
import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import { PILL_GREEN, PillButton } from '@/components/PillButton';
import { PlansHeading } from '@/components/PlansHeading';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { images } from '@/core/images';
import {
  redirectToChat,
  redirectToOrders,
  redirectToPurchase,
  redirectToRenew,
} from '@/core/navigation/redirects';
import { makeStyles } from '@/core/theme/makeStyles';

/** For an account that never had a plan. */
export function PurchasePlaceholder() {
  // The heading is passed as an element and not as a string, so a page may bring a whole
  // component, one styled line or a title with a paragraph.
  return (
    <Promotion heading={<PlansHeading />}>
      <PillButton
        label="Zobacz więcej"
        icon="chevron-forward"
        iconSize={30}
        color={PILL_GREEN}
        onPress={redirectToPurchase}
      />
    </Promotion>
  );
}

/** For an account whose plan has ended. */
export function RenewPlaceholder() {
  const styles = useStyles();
  // Two actions of different weight: renewal in the green of the other pages' main button, the
  // order history in black and with the icon's default size.
  return (
    <Promotion heading={<TextBlack style={styles.title}>Twój obecny plan się zakończył</TextBlack>}>
      <PillButton
        label="Odnów plan"
        icon="chevron-forward"
        iconSize={30}
        color={PILL_GREEN}
        onPress={redirectToRenew}
      />
      <PillButton
        label="Historia zamówień"
        icon="chevron-forward"
        color="#000"
        onPress={redirectToOrders}
      />
    </Promotion>
  );
}

/**
 * Text for the chat with a gap: the user replaces the dots and the bracketed hint with the number
 * of months wanted.
 */
const DIET_REQUEST =
  'Proszę o rozszerzenie aktualnego pakietu o obsługę dietetyczną na okres ... (podaj liczbę miesięcy, na jaką chcesz wykupić opiekę dietetyczną)';

/** For an account with a training plan only. */
export function ExtendPlaceholder() {
  const styles = useStyles();
  // Wrapped in a function because the chat needs its arguments, whereas the other redirects here
  // are given to the buttons as they are.
  const handleChat = () => redirectToChat(DIET_REQUEST, true);
  return (
    <Promotion
      heading={
        <>
          <TextBlack style={styles.missing}>Brak planu dietetycznego</TextBlack>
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

/**
 * The order sets the printed numbers: index 0 becomes 1, so "Opieka dietetyków" is number 3. The
 * texts also serve as React keys and must therefore differ from one another.
 */
const BENEFITS = ['Obsługa dietetyczna', 'Indywidualna dieta', 'Opieka dietetyków'];

type PromotionProps = {
  heading: ReactNode;
  /** The buttons. */
  children: ReactNode;
};

/** What an account without a diet can have, between a picture and the benefits. */
function Promotion({ heading, children }: PromotionProps) {
  // `aria-hidden` keeps the picture from screen readers, as it carries no information. The buttons
  // sit in a column with a gap, so one or two of them need no margins of their own.
  const styles = useStyles();
  return (
    <View style={styles.promotion}>
      <View style={styles.pictureFrame}>
        <Image
          aria-hidden
          source={images.promo_meals_placeholder}
          resizeMode="contain"
          style={styles.picture}
        />
      </View>
      <View style={styles.heading}>{heading}</View>
      <View style={styles.buttons}>{children}</View>
      <View style={styles.benefits}>
        {BENEFITS.map((benefit, index) => (
          <View key={benefit} style={styles.benefit}>
            <View style={styles.circle}>
              <TextBlack style={styles.number}>{index + 1}</TextBlack>
            </View>
            <Text style={styles.benefitLabel}>{benefit}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * `pictureFrame` takes its height from the width, for example 260 at a width of 390, so the layout
 * doesn't jump when the image appears. Its white stays in the dark theme too and fills whatever
 * `contain` leaves free. The radius of 18 is half of 36, which makes `circle` round; change both
 * together.
 */
const useStyles = makeStyles((theme) => ({
  title: { fontSize: 24, textAlign: 'center', color: theme.colorPrimary },
  missing: { fontSize: 28, textAlign: 'center', color: theme.colorPrimary },
  description: {
    marginTop: 12,
    fontSize: 16,
    lineHeight: 23,
    textAlign: 'center',
    color: theme.colorSecondary,
  },
  promotion: { gap: 20, paddingBottom: 32 },
  pictureFrame: { aspectRatio: 1.5, backgroundColor: '#fff' },
  picture: { width: '100%', height: '100%' },
  heading: { paddingHorizontal: 25 },
  buttons: { alignItems: 'center', gap: 12, paddingHorizontal: 25 },
  benefits: { alignSelf: 'center', gap: 12, marginTop: 8 },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  circle: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: '#000',
  },
  number: { fontSize: 18, color: '#fff' },
  benefitLabel: { fontSize: 17, textAlign: 'center', color: theme.colorPrimary },
}));
