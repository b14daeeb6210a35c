/*
 * Draws the end of a recipe: its energy, the table of macronutrients, the stars and the tiles of
 * the day's meals. `General` splits the meal among these parts and keeps no state of its own.
 * Figures that the plan leaves out become 0 on the way, so an empty meal still draws a full table.
 * A chosen tile goes back through `changeMeal` to the page, which then hands down another meal.
 */
import { Image, View } from 'react-native';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { images } from '@/core/images';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import {
  NutritionsColors,
  NutritionsColorsOnDark,
  NutritionsLabels,
} from '@/features/products/tables';
import { SectionTitle } from '../parts/SectionTitle';
import type { Nutritions, PlanMeal, PlanMode } from '../records';
import { OtherMeals } from './OtherMeals';
import { Rating } from './Rating';

type Props = {
  /**
   * Partial, because the page passes an empty record when the plan does not have the meal.
   */
  meal: Partial<PlanMeal>;
  mode: PlanMode;
  /**
   * Needs the mode beside the id, since an own meal and the partner's can share one id.
   */
  changeMeal: (id: string, mode: PlanMode) => void;
};

/** What the meal is made of in figures, the user's rating, and the way to the day's other meals. */
export function General({ meal, mode, changeMeal }: Props) {
  const styles = useStyles();
  const { meal_id, nutritions } = meal;
  return (
    <View style={styles.section}>
      <SectionTitle>Ogólne</SectionTitle>
      <Energy energy={nutritions?.energy} ratio={nutritions?.energyRatio} />
      <Macronutrients nutritions={nutritions} />
      {/* A recipe's rating that is still on its way must not touch the stars of the next one. */}
      {mode === 'own' && meal_id !== undefined && <Rating key={meal_id} mealID={meal_id} />}
      <OtherMeals meal={meal} mode={mode} changeMeal={changeMeal} />
    </View>
  );
}

/** kcal, and their share of the daily need in per cent. */
function Energy({ energy = 0, ratio = 0 }: { energy?: number; ratio?: number }) {
  const styles = useStyles();
  return (
    <View style={styles.energyRow}>
      <Image source={images.icns_kcal} style={styles.flame} />
      <View style={styles.texts}>
        <TextBlack style={styles.energy}>
          {energy} <Text style={styles.unit}>kcal</Text>
        </TextBlack>
        <Text style={styles.ratio}>{ratio}% dziennego zapotrzebowania</Text>
      </View>
    </View>
  );
}

/** How much the phone's letters may grow, so that a nutrient's figures have room beside its name. */
const LARGEST = 1.1;

/**
 * The keys of the label table decide which rows there are and in what order. A key added there
 * also enters the sum and so changes every share.
 */
const NUTRIENTS = Object.keys(NutritionsLabels) as (keyof typeof NutritionsLabels)[];

/** The three macronutrients in grams, each with its share of them all. */
function Macronutrients({ nutritions = {} }: { nutritions?: Nutritions }) {
  const styles = useStyles();
  // Only the figures change colour on a dark background. The bars keep `NutritionsColors` in both
  // modes.
  const textColors = useTheme().mode === 'dark' ? NutritionsColorsOnDark : NutritionsColors;
  const sum = NUTRIENTS.reduce((grams, nutrient) => grams + (nutritions[nutrient] ?? 0), 0);
  return (
    <View>
      {NUTRIENTS.map((nutrient, index) => {
        const grams = nutritions[nutrient] ?? 0;
        // With a sum of 0 the share is 0, where the division would give NaN and an invalid width.
        // For 10 g of 30 g it is 33.33…, shown as 33.3% and drawn as 20 of the bar's 60. Shares
        // are rounded one by one, so three equal ones read 33.3% and add up to 99.9%.
        const share = sum && (grams / sum) * 100;
        return (
          <View key={nutrient} style={[styles.row, index > 0 && styles.ruled]}>
            <Text maxFontSizeMultiplier={LARGEST} style={styles.label}>
              {NutritionsLabels[nutrient]}
            </Text>
            <Text maxFontSizeMultiplier={LARGEST} style={styles.grams}>
              {grams} g
            </Text>
            <TextSemiBold
              maxFontSizeMultiplier={LARGEST}
              style={[styles.share, { color: textColors[nutrient] }]}
            >
              {share.toFixed(1)}%
            </TextSemiBold>
            <View style={styles.bar}>
              <View
                style={[
                  styles.filled,
                  { width: `${share}%`, backgroundColor: NutritionsColors[nutrient] },
                ]}
              />
            </View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The label takes the free width, while the share's minimum of 64 and the bar's fixed 60 keep the
 * columns in line from row to row. `overflow: 'hidden'` cuts a narrow filling to the bar's round
 * ends.
 */
const useStyles = makeStyles((theme) => ({
  section: { gap: 16, paddingTop: 28, paddingHorizontal: 16 },
  energyRow: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  flame: { width: 44, height: 44 },
  texts: { flexShrink: 1 },
  energy: { fontSize: 32, lineHeight: 38, color: theme.colorPrimary },
  unit: { fontSize: 18 },
  ratio: { fontSize: 15, lineHeight: 20, color: theme.colorThird },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  ruled: { borderTopWidth: 1, borderTopColor: theme.borderColorLight },
  label: { flex: 1, fontSize: 16, color: theme.colorPrimary },
  grams: { fontSize: 16, color: theme.colorSecondary },
  share: { minWidth: 64, paddingLeft: 8, fontSize: 15, textAlign: 'right' },
  bar: {
    overflow: 'hidden',
    width: 60,
    height: 8,
    marginLeft: 8,
    borderRadius: 4,
    backgroundColor: theme.borderColorLight,
  },
  filled: { height: 8, borderRadius: 4 },
}));
