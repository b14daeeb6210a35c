/*
 * Draws a row of four figures for one day: a ring with the energy, then a box for each of three
 * nutrients. Two selectors supply what was eaten and what the targets are, and the parts below get
 * both as props without reading the store themselves. Colours depend on the theme, as the shades
 * used on a light background give way to another table on a dark one.
 */
import { View } from 'react-native';
import { Ring } from '@/components/charts/Ring';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getMacroFromDate, getStatsByDate, type DayNutritionStats } from '../selectors';
import { NutritionsColors, NutritionsColorsOnDark } from '@/features/products/tables';

/** The day's energy and nutrients, beside what they should be. */
export function DayStats({ date }: { date: string }) {
  const styles = useStyles();
  // Sums and targets come from separate selectors, so a change of either redraws the row, and a
  // day without entries can still show its targets.
  const stats = useAppSelector((state) => getStatsByDate(state, date));
  // The keys differ between the two: targets have `protein` and `carbohydrate`, the sums
  // `proteins` and `carbohydrates`. This is why each target is passed by hand and not looked up
  // with `macro`.
  const target = useAppSelector((state) => getMacroFromDate(state, date));
  return (
    <View style={styles.stats}>
      <Chart stats={stats} target={target.energy} />
      <Param macro="proteins" stats={stats} target={target.protein} />
      <Param macro="fats" stats={stats} target={target.fats} />
      <Param macro="carbohydrates" stats={stats} target={target.carbohydrate} />
    </View>
  );
}

/** How much the phone's letters may grow: four figures share the width. */
const LARGEST = 1.2;

/**
 * Here `target` is in kcal, while in `ParamProps` it is in grams.
 */
type ChartProps = { stats: DayNutritionStats; target: number };

/** The ring shows how the day's grams divide among the three nutrients. */
function Chart({ stats, target }: ChartProps) {
  const styles = useStyles();
  const theme = useTheme();
  // `total` is the energy in the middle, while the other three are grams and size the arcs. 30, 20
  // and 50 g thus fill 30, 20 and 50 percent of the ring, which need not match the percentages in
  // the boxes.
  const { total, proteins, fats, carbohydrates } = stats;
  const parts = [
    { value: proteins, color: NutritionsColors.proteins },
    { value: fats, color: NutritionsColors.fats },
    { value: carbohydrates, color: NutritionsColors.carbohydrates },
  ];
  // The colour of a day without energy, for the ring. With `total` at 0 the ring gets no parts at
  // all, and the figure in the middle is paled through `styles.nothing`.
  const nothing = theme.mode === 'light' ? '#E9EFF4' : theme.borderColorLight;
  return (
    <Ring
      size={100}
      thickness={12}
      parts={total > 0 ? parts : []}
      emptyColor={total > 0 ? '#d1dee6' : nothing}
    >
      <TextBlack
        maxFontSizeMultiplier={LARGEST}
        style={[styles.total, total === 0 && styles.nothing]}
      >
        {total}
      </TextBlack>
      <Text maxFontSizeMultiplier={LARGEST} style={styles.target}>
        /{target} kcal
      </Text>
    </Ring>
  );
}

/**
 * Text colours for the light theme: `color` for the label and the grams, `targetColor` for the
 * goal below. The keys must match those of the colour tables and of the day's sums, as `Param`
 * looks up all of them with the same `macro`.
 */
const macros = {
  proteins: { label: 'Białko', color: '#2ca395', targetColor: '#0f7065' },
  fats: { label: 'Tłuszcze', color: '#4737bf', targetColor: '#2d1f8f' },
  carbohydrates: { label: 'Węglowod.', color: '#0faed4', targetColor: '#0885a3' },
};

/**
 * The type of `macro` follows the table above, so a nutrient without a label and colours can't be
 * asked for.
 */
type ParamProps = { macro: keyof typeof macros; stats: DayNutritionStats; target: number };

/**
 * The percentage is rounded for each nutrient alone, so the three may not add up to 100: three
 * shares of 33.3 show as 33 each. The outer view is `accessible`, which makes a screen reader take
 * share, name, grams and goal as one item.
 */
function Param({ macro, stats, target }: ParamProps) {
  const styles = useStyles();
  const isDark = useTheme().mode === 'dark';
  // Splitting off `label` leaves `color` and `targetColor` in `colors`.
  const { label, ...colors } = macros[macro];
  // On dark, this one colour serves all the texts of the box and the goal. On light, the share
  // takes the colour of the border instead, and the goal its `targetColor`.
  const color = isDark ? NutritionsColorsOnDark[macro] : colors.color;
  return (
    <View accessible style={styles.param}>
      <View style={[styles.box, { borderColor: NutritionsColors[macro] }]}>
        <TextSemiBold
          maxFontSizeMultiplier={LARGEST}
          style={[styles.share, { color: isDark ? color : NutritionsColors[macro] }]}
        >
          ~{Math.round(stats.p[macro])}%
        </TextSemiBold>
        <Text numberOfLines={1} maxFontSizeMultiplier={LARGEST} style={[styles.label, { color }]}>
          {label}
        </Text>
        <TextSemiBold maxFontSizeMultiplier={LARGEST} style={[styles.grams, { color }]}>
          {stats[macro]} g
        </TextSemiBold>
      </View>
      <Text
        maxFontSizeMultiplier={LARGEST}
        style={[styles.goal, { color: isDark ? color : colors.targetColor }]}
      >
        / {target} g
      </Text>
    </View>
  );
}

/**
 * `param` has `flex: 1`, so the three boxes divide equally what the ring leaves of the width.
 */
const useStyles = makeStyles((theme) => ({
  stats: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingTop: 4,
    paddingHorizontal: 10,
  },
  total: { fontSize: 22, lineHeight: 26, color: theme.colorPrimary },
  nothing: { color: theme.mode === 'light' ? '#E9EFF4' : theme.colorThird },
  target: {
    fontSize: 12,
    lineHeight: 15,
    color: theme.mode === 'light' ? '#5f6e86' : theme.colorSecondary,
  },
  param: { flex: 1, alignItems: 'stretch', gap: 4 },
  box: {
    alignItems: 'center',
    gap: 2,
    paddingVertical: 8,
    borderWidth: 1,
    borderStyle: 'dotted',
    borderRadius: 10,
  },
  share: { fontSize: 16, lineHeight: 20 },
  label: { fontSize: 13, lineHeight: 17 },
  grams: { fontSize: 14, lineHeight: 18 },
  goal: { fontSize: 13, lineHeight: 17, textAlign: 'center' },
}));
