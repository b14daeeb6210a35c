/*
 * Draws two parts of the order form: a card with the chosen package, and a green box naming the
 * partner behind the purchase. The card takes everything from the offer and promo it is given and
 * keeps no state; its button merely goes back, so changing the package means choosing again on the
 * screen before. Month counts are put into words and prices into text first, and a part without a
 * value is left out. Whether the partner box can appear at all depends on the platform as well as
 * on its props.
 */
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextButton } from '@/components/TextButton';
import { TextSemiBold } from '@/components/TextSemiBold';
import { goBack } from '@/core/navigation/navigate';
import { flatCard } from '@/core/theme/cards';
import { priceText } from '@/core/numbers/prices';
import { makeStyles } from '@/core/theme/makeStyles';
import type { Offer, Promo } from '../records';
import { namesPartner } from './gifts';

/**
 * Keyed by the offer's package value. The undefined in the type makes the lookup supply a
 * fallback, so an unlisted package leaves the name blank while the rest of the card stays.
 */
const packageNames: Record<string, string | undefined> = {
  all: 'Komplet (dieta + plan treningowy)',
  diet: 'Indywidualny plan dietetyczny',
  training: 'Indywidualny plan treningowy',
};

/**
 * Picks the Polish plural: 1 gives "1 miesiąc", 3 gives "3 miesiące" and 12 gives "12 miesięcy".
 */
function durationName(months: number): string {
  if (months === 1) return '1 miesiąc';
  return `${months} ${months < 5 ? 'miesiące' : 'miesięcy'}`;
}

/** The package that is being bought, and the way back to the others. */
export function SelectedOffer({ offer, promo }: { offer: Offer; promo: Promo | null }) {
  const styles = useStyles();
  const { currentPrice, duration } = offer;
  // An empty text means there is no old price to show, and the struck-through line is then left
  // out. The check is on the text, not on the number, so a price that is formatted as "0 zł" still
  // appears.
  const wasPrice = priceText(offer.oldPrice);
  return (
    <View style={styles.card}>
      {promo && (
        <Text style={[styles.promo, { color: promo.bg || '#178ee3' }]}>
          {promo.name}
          {(promo.discount ?? 0) > 0 && <TextBlack> -{promo.discount}%</TextBlack>}
        </Text>
      )}
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text style={styles.small}>Wybrany pakiet</Text>
          <TextSemiBold style={styles.name}>{packageNames[offer.package ?? ''] ?? ''}</TextSemiBold>
          {duration !== undefined && <Text style={styles.duration}>{durationName(duration)}</Text>}
        </View>
        <View style={styles.prices}>
          {wasPrice !== '' && (
            <Text accessibilityLabel={`wcześniej ${wasPrice}`} style={styles.oldPrice}>
              {wasPrice}
            </Text>
          )}
          <TextBlack style={styles.price}>{priceText(currentPrice)}</TextBlack>
        </View>
      </View>
      <TextButton
        label="Zmień"
        spoken="Zmień pakiet"
        icon="chevron-forward"
        onPress={goBack}
        style={styles.change}
      />
    </View>
  );
}

/**
 * Without bonusDays the count is 0, which drops the line about free days but keeps the partner's
 * name.
 */
type PartnerProps = { partner: string | null; bonusDays?: number };

/** By whose link the purchase came. */
export function PromoPartner({ partner, bonusDays = 0 }: PartnerProps) {
  const styles = useStyles();
  // On iOS namesPartner is false, so nothing is drawn there whatever the partner. The styles hook
  // has to stay above this return, because partner may change between renders and hooks must run
  // in the same order.
  if (!partner || !namesPartner) return null;
  return (
    <View style={styles.partner}>
      <Text style={styles.partnerText}>
        Kupujesz z polecenia: <TextSemiBold>{partner}</TextSemiBold>
      </Text>
      {bonusDays > 0 && (
        <TextSemiBold style={styles.partnerText}>Otrzymujesz {bonusDays} dni gratis!</TextSemiBold>
      )}
    </View>
  );
}

/**
 * Defined below the components, which works because they call it only when rendering, after the
 * module has run. In light mode the spread of false adds nothing to promo.
 */
const useStyles = makeStyles((theme) => ({
  card: { ...flatCard(theme), margin: 16, padding: 16 },
  /** The promotion chooses its colour for white. */
  promo: {
    alignSelf: 'flex-start',
    marginBottom: 10,
    fontSize: 16,
    ...(theme.mode === 'dark' && {
      paddingVertical: 3,
      paddingHorizontal: 12,
      borderRadius: 14,
      backgroundColor: '#fff',
    }),
  },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 2 },
  small: { fontSize: 14, color: theme.colorSecondary },
  name: { fontSize: 18, lineHeight: 23, color: theme.colorPrimary },
  duration: { fontSize: 16, color: theme.colorPrimary },
  prices: { alignItems: 'flex-end', justifyContent: 'center' },
  oldPrice: { fontSize: 15, textDecorationLine: 'line-through', color: theme.colorSecondary },
  price: { fontSize: 24, color: theme.colorPrimary },
  change: { alignSelf: 'flex-start', gap: 4, marginBottom: -10, paddingRight: 12 },
  partner: {
    gap: 4,
    marginTop: 16,
    marginHorizontal: 16,
    padding: 14,
    borderRadius: 16,
    backgroundColor: '#0a7d3c',
  },
  partnerText: { fontSize: 16, textAlign: 'center', color: '#fff' },
}));
