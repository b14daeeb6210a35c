/*
 * Shows a card with a slogan, a short text and a button that leads to the purchase. A press first
 * lets the caller close whatever holds the card and redirects only after a fixed delay.
 */
import { View } from 'react-native';
import { redirectToPurchase } from '@/core/navigation/redirects';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { PillButton } from './PillButton';
import { Text } from './Text';
import { TextBlack } from './TextBlack';

/** What the button stands in closes before the shop opens. */
const PURCHASE_DELAY_MS = 300;

/** Stands where the maker's training plans would. */
export function TrainingPlanOffer({ onClose }: { onClose?: () => void }) {
  const styles = useStyles();
  // `onClose` is called at once, the redirect 300 ms later. Without an `onClose` the delay is the
  // same.
  const order = () => {
    onClose?.();
    // The timer isn't tied to the card's life: `onClose` may unmount the card before the time is
    // up, and the redirect still has to come.
    setTimeout(redirectToPurchase, PURCHASE_DELAY_MS);
  };
  return (
    <View style={styles.offer}>
      <TextBlack style={styles.slogan}>Trenuj z planem Tervanta</TextBlack>
      <Text style={styles.description}>
        Ułożymy dla Ciebie indywidualny plan idealnie dostosowany do Twoich potrzeb.
      </Text>
      <PillButton
        label="Dowiedz się więcej"
        icon="chevron-forward"
        iconSize={18}
        color="#267d28"
        onPress={order}
      />
    </View>
  );
}

/**
 * The shared card style is spread first, so the values below it win wherever both set the same
 * one.
 */
const useStyles = makeStyles((theme) => ({
  offer: {
    ...flatCard(theme),
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    padding: 20,
    borderRadius: 12,
  },
  slogan: { fontSize: 20, textAlign: 'center', color: theme.colorPrimary },
  description: { fontSize: 15, lineHeight: 21, textAlign: 'center', color: theme.colorSecondary },
}));
