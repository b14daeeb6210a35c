/*
 * Lays out the price list: an optional discount bar, a heading, one card per period and an
 * optional description at the end. The grid holds no state. A press hands the whole offer to
 * handleSelect, and the mark comes back through sku, which is compared with each offer's com_tn.
 * Prices become text inside each item, where an empty text removes its line.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { flatCard } from '@/core/theme/cards';
import { priceText } from '@/core/numbers/prices';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { Offer, PackageGroup, Promo } from '../records';

/**
 * Periods serve as keys of the cards, and titles as keys within a card, so neither may repeat at
 * its level.
 */
type Props = {
  schema: PackageGroup[];
  /**
   * Null when no promotion runs; the grid then shows neither the discount bar nor a description.
   */
  promo: Promo | null;
  /** The key of the package that was pressed last. */
  sku?: string;
  handleSelect: (offer: Offer) => void;
};

/** The price list: a card for each length of a plan, with its packages side by side. */
export function PlanPackagesGrid({ schema, promo, sku, handleSelect }: Props) {
  const styles = useStyles();
  // A null promo becomes an empty object, so its discount is 0 and the bar stays hidden. The
  // default name and colour are therefore seen only with a promotion that has a discount but lacks
  // them. With "Wiosna" and 10 the bar reads "Wiosna -10%".
  const { discount = 0, bg = '#15c0ff', name = 'Na wszystkie plany', description } = promo ?? {};
  // Selection goes by com_tn, not by title, because the same title can occur under several
  // periods. Until something has been pressed sku is undefined, and no package with a com_tn is
  // marked. Extra days get their badge only above 0.
  return (
    <View style={styles.grid}>
      {discount > 0 && (
        <View style={[styles.discount, { backgroundColor: bg }]}>
          <TextBlack style={styles.discountText}>
            {name} -{discount}%
          </TextBlack>
        </View>
      )}
      <TextBlack accessibilityRole="header" style={styles.heading}>
        Wybierz plan dla siebie
      </TextBlack>
      {schema.map(({ period, extraDays = 0, packages }) => (
        <View key={period} style={styles.card}>
          <TextSemiBold accessibilityRole="header" style={styles.period}>
            {period}
          </TextSemiBold>
          {extraDays > 0 && (
            <View style={styles.gift}>
              <TextSemiBold style={styles.giftText}>+{extraDays} dni Gratis!</TextSemiBold>
            </View>
          )}
          <View style={styles.row}>
            {packages.map((offer, index) => (
              <PackageItem
                key={offer.title}
                data={offer}
                period={period}
                first={index === 0}
                last={index === packages.length - 1}
                handleSelect={handleSelect}
                selected={offer.com_tn === sku}
              />
            ))}
          </View>
        </View>
      ))}
      {Boolean(description) && <Text style={styles.description}>{description}</Text>}
    </View>
  );
}

/**
 * A package that is alone in its row is both first and last.
 */
type ItemProps = {
  data: Offer;
  period: string;
  first: boolean;
  last: boolean;
  handleSelect: (offer: Offer) => void;
  selected: boolean;
};

/**
 * The memo compares props by identity: an item is skipped only if its data object and handleSelect
 * are the same ones as before. A theme change still reaches it through the hooks.
 */
const PackageItem = memo(function PackageItem(props: ItemProps) {
  const { data, period, first, last, handleSelect, selected } = props;
  const { title, isAsteriskOldPrice } = data;
  // All three texts are made before drawing, since the old price is used both in the spoken label
  // and on the screen.
  const price = priceText(data.currentPrice);
  const oldPrice = priceText(data.oldPrice);
  const monthlyPrice = priceText(data.monthlyPrice);
  const styles = useStyles();
  const theme = useTheme();
  // The label reads the tile as one sentence, such as "Dieta, 3 miesiące, 99.50 zł, wcześniej 0
  // zł"; the filter drops empty parts, so no stray comma is spoken. The asterisk sits inside the
  // old price's line and needs both that price and the flag. Every item but the first has a rule
  // on its left, which puts lines between items and none at the edge.
  return (
    <PressableOpacity
      accessibilityLabel={[title, period, price, oldPrice && `wcześniej ${oldPrice}`]
        .filter(Boolean)
        .join(', ')}
      accessibilityState={{ selected }}
      onPress={() => handleSelect(data)}
      pressedOpacity={0.9}
      style={[styles.item, !first && styles.ruled, first && styles.first, last && styles.last]}
    >
      <TextSemiBold style={styles.title}>{title}</TextSemiBold>
      <View style={styles.choice}>
        <Icon
          name={selected ? 'radio-button-on' : 'radio-button-off'}
          size={20}
          color={theme.accent}
        />
        <View style={styles.prices}>
          {oldPrice !== '' && (
            <Text style={styles.small}>
              <Text style={styles.struck}>{oldPrice}</Text>
              {isAsteriskOldPrice === true && ' *'}
            </Text>
          )}
          <TextBlack maxFontSizeMultiplier={1.1} style={styles.price}>
            {price}
          </TextBlack>
          {monthlyPrice !== '' && <Text style={styles.monthly}>{monthlyPrice} / mies.</Text>}
        </View>
      </View>
    </PressableOpacity>
  );
});

/**
 * Items share the row's width equally through flex: 1, and prices may shrink so that long amounts
 * wrap beside the icon. The gift badge's margin of -6 cuts into the period's bottom padding of 14,
 * leaving 8 between them. The price is 18 and its multiplier is capped at 1.1, so large system
 * fonts bring it to 19.8 at most.
 */
const useStyles = makeStyles((theme) => ({
  grid: { paddingBottom: 32 },
  discount: { paddingVertical: 12, paddingHorizontal: 25 },
  discountText: { fontSize: 20, textAlign: 'center', color: '#fff' },
  heading: {
    marginTop: 28,
    marginBottom: 12,
    marginHorizontal: 16,
    fontSize: 26,
    textAlign: 'center',
    color: theme.colorPrimary,
  },
  card: {
    ...flatCard(theme),
    marginHorizontal: 12,
    marginVertical: 8,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.06)',
  },
  period: { paddingVertical: 14, fontSize: 20, textAlign: 'center', color: theme.colorPrimary },
  gift: {
    alignSelf: 'center',
    marginTop: -6,
    marginBottom: 12,
    paddingVertical: 3,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: '#0a7d3c',
  },
  giftText: { fontSize: 15, color: '#fff' },
  row: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: theme.borderColorLight },
  item: { flex: 1, gap: 10, paddingVertical: 12, paddingHorizontal: 6 },
  ruled: { borderLeftWidth: 1, borderLeftColor: theme.borderColorLight },
  first: { borderBottomLeftRadius: 16 },
  last: { borderBottomRightRadius: 16 },
  title: { fontSize: 15, textAlign: 'center', color: theme.colorPrimary },
  choice: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  prices: { flexShrink: 1 },
  small: { fontSize: 13, color: theme.colorSecondary },
  struck: { textDecorationLine: 'line-through' },
  price: { fontSize: 18, color: theme.colorPrimary },
  monthly: { fontSize: 11, color: theme.colorSecondary },
  description: {
    marginTop: 8,
    marginHorizontal: 20,
    fontSize: 12,
    lineHeight: 17,
    color: theme.colorSecondary,
  },
}));
