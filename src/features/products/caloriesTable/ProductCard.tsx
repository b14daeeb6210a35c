/*
 * Shows one product's energy and nutrients for an amount in grams that the user picks from chips.
 * `ProductCard` owns the amount, `preparedVariants` turns the product's portions into chips, and
 * `Nutritions` multiplies the values per gram by the amount. Pressing a chip sets the amount, and
 * all figures are worked out again from it on that render. Nothing is stored or sent.
 */
import { useState } from 'react';
import { Image, ScrollView, View } from 'react-native';
import { IconButton } from '@/components/IconButton';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { images } from '@/core/images';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { Product, ProductVariant } from '../records';
import { NutritionsColors, NutritionsColorsOnDark, weightInfoIDs } from '../tables';

type Props = { product: Product; handleClose: () => void };

/** What a product holds, for 100 g or one of its portions. */
export function ProductCard({ product, handleClose }: Props) {
  const styles = useStyles();
  // Grams, not the index of a chip. The start value matches the '100 g' chip, which
  // `preparedVariants` puts first, so a chip is chosen from the beginning. It lasts as long as the
  // card is mounted; the owner resets it by giving the card another key.
  const [amount, setAmount] = useState(100);
  const { id, img, value, type, per_gram, variants } = product;
  return (
    <View style={styles.card}>
      <View style={styles.cover}>
        <Picture
          uri={(type as string) === 'user_meal' ? null : img}
          placeholder="meal_placeholder"
          isWhole
          style={styles.picture}
        />
        <TextSemiBold accessibilityRole="header" numberOfLines={2} style={styles.name}>
          {value}
        </TextSemiBold>
        <IconButton
          icon="close-circle"
          label="Zamknij produkt"
          size={42}
          iconSize={42}
          color="#000"
          action={handleClose}
          style={styles.close}
        />
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <Nutritions per_gram={per_gram} amount={amount} />
        {weightInfoIDs.includes(Number(id)) && (
          <Text style={styles.reminder}>
            Pamiętaj, że ten produkt należy zważyć przed obraniem!
          </Text>
        )}
        {variants.length > 1 && (
          <View accessibilityRole="radiogroup" style={styles.chips}>
            {preparedVariants(variants).map(({ label, grams }, index) => {
              // The choice is derived from the amount, so there is no second state to keep in step
              // with it.
              const isChosen = grams === amount;
              return (
                <PressableOpacity
                  key={index}
                  accessibilityRole="radio"
                  accessibilityLabel={label}
                  accessibilityState={{ checked: isChosen }}
                  onPress={() => setAmount(grams)}
                  style={[styles.chip, isChosen && styles.chosen]}
                >
                  <Text style={[styles.chipText, isChosen && styles.chosenText]}>{label}</Text>
                </PressableOpacity>
              );
            })}
          </View>
        )}
      </ScrollView>
    </View>
  );
}

/**
 * Drops just the brackets and keeps the words inside: 'sztuka (duża)' becomes 'sztuka duża', which
 * is both the chip's text and its accessibility label.
 */
const removeParenthesis = (text: string) => text.replace(/[()]/g, '');

/**
 * Puts 100 g first, then the product's own portions. The variant with id 0 is left out, and so is
 * one of exactly 100 g, which would repeat the first chip. `Number` lets an id that comes as text
 * match as well. With variants of 1 g (id 0) and 120 g (id 1), the chips are 100 g and 120 g.
 */
const preparedVariants = (variants: readonly ProductVariant[]) => [
  { label: '100 g', grams: 100 },
  ...variants
    .filter(({ id, value }) => Number(id) !== 0 && value !== 100)
    .map(({ label, value }) => ({ label: removeParenthesis(label), grams: value })),
];

/**
 * The order here is the order of the rows. `as const` keeps the keys literal, so that they can
 * index both `per_gram` and the colour tables.
 */
const macros = [
  { key: 'proteins', label: 'Białko' },
  { key: 'fats', label: 'Tłuszcze' },
  { key: 'carbohydrates', label: 'Węglowodany' },
] as const;

/** Halves go up, also those that the arithmetic has left a crumb below. */
const fixed = (value: number, digits: number) =>
  (Math.round(Number((value * 10 ** digits).toFixed(6))) / 10 ** digits).toFixed(digits);

/** How much the phone's letters may grow, so that a nutrient's figures have room beside its name. */
const LARGEST = 1.1;

/**
 * Works out each figure from the unrounded value and rounds it with `fixed` just for display.
 * There 1.005 with two digits first becomes 100.49999999999999; `toFixed(6)` brings it back to
 * 100.5, which rounds up to give 1.01.
 */
function Nutritions({ per_gram, amount }: { per_gram: Product['per_gram']; amount: number }) {
  const styles = useStyles();
  const theme = useTheme();
  // The darker or lighter set applies to the percentages alone, as they are text on the theme's
  // background; the bars keep `NutritionsColors` in both modes.
  const textColors = theme.mode === 'dark' ? NutritionsColorsOnDark : NutritionsColors;
  // For 120 g of a product with 0.01 g proteins, 0.003 g fats and 0.235 g carbohydrates per gram,
  // this gives 1.2, 0.36 and 28.2, so the total below is 29.76 g.
  const of = (key: keyof Product['per_gram']) => per_gram[key] * amount;
  const total = of('proteins') + of('fats') + of('carbohydrates');
  return (
    <View style={styles.nutritions}>
      <View accessible style={styles.energy}>
        <Image source={images.icns_kcal} tintColor={theme.colorPrimary} style={styles.kcal} />
        <View>
          <Text style={styles.unit}>
            <TextBlack style={styles.calories}>{fixed(of('calories'), 2)}</TextBlack> kcal
          </Text>
          <Text style={styles.small}>{`w ${amount} g produktu`}</Text>
        </View>
      </View>
      {macros.map(({ key, label }) => {
        // Share of the three nutrients' weight, not of the energy: 28.2 of 29.76 g gives 94.8%.
        // The amount cancels out, so picking another portion leaves the shares alone. A product
        // without nutrients has a total of 0; NaN then prints as '--', and `share || 0` gives the
        // bar a valid width of 0%.
        const share = total > 0 ? (100 * of(key)) / total : NaN;
        return (
          <View key={key} accessible style={styles.macro}>
            <Text maxFontSizeMultiplier={LARGEST} style={styles.macroLabel}>
              {label}
            </Text>
            <TextSemiBold maxFontSizeMultiplier={LARGEST} style={styles.grams}>
              {`${fixed(of(key), 2)} g`}
            </TextSemiBold>
            <Text
              maxFontSizeMultiplier={LARGEST}
              style={[styles.share, { color: textColors[key] }]}
            >
              {`${Number.isNaN(share) ? '--' : fixed(share, 1)}%`}
            </Text>
            <View style={styles.track}>
              <View
                style={{
                  width: `${share || 0}%`,
                  height: 8,
                  backgroundColor: NutritionsColors[key],
                }}
              />
            </View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The cover and the chips are white in both themes, so the text on them has fixed colours; taking
 * it from the theme could make it unreadable in dark mode. `overflow: 'hidden'` on the track gives
 * the square-cornered bar inside it rounded ends.
 */
const useStyles = makeStyles((theme) => ({
  card: { flex: 1 },
  cover: {
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    backgroundColor: '#fff',
  },
  picture: { width: '100%', height: 150, borderRadius: 10 },
  name: { marginTop: 10, fontSize: 18, lineHeight: 23, textAlign: 'center', color: '#000' },
  close: { position: 'absolute', top: 6, right: 6 },
  content: { gap: 18, padding: 16, paddingBottom: 32 },
  nutritions: { gap: 12 },
  energy: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  kcal: { width: 34, height: 34 },
  calories: { fontSize: 30 },
  unit: { fontSize: 16, color: theme.colorPrimary },
  small: { fontSize: 14, color: theme.colorSecondary },
  macro: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  macroLabel: { flex: 1, fontSize: 16, color: theme.colorPrimary },
  grams: { fontSize: 16, color: theme.colorPrimary },
  share: { width: 52, fontSize: 14, textAlign: 'right' },
  track: {
    width: 60,
    height: 8,
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: theme.borderColorLight,
  },
  reminder: { fontSize: 13, textAlign: 'center', color: theme.colorSecondary },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 22,
    backgroundColor: '#fff',
  },
  chosen: { borderColor: '#0057ba', backgroundColor: '#0057ba' },
  chipText: { fontSize: 15, color: '#000' },
  chosenText: { color: '#fff' },
}));
