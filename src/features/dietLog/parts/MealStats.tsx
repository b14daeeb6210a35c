/*
 * Sums up one meal slot in a bar of four columns: the energy, then a figure and a small bar for
 * each nutrient. The figures come ready from `getStatsMeal`, while `useLoadedDiary` tells whether
 * they mean anything yet. Labels and colours are looked up by the same nutrient keys that the
 * figures use, so the tables and the stats must agree on them.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getStatsMeal } from '../selectors';
import { useLoadedDiary } from '../useLoadedDiary';
import { NutritionsColors, NutritionsLabels } from '@/features/products/tables';

/**
 * `Object.entries` types its keys as plain strings; the cast brings back the nutrient keys that
 * index `stats` and the colours. The order of the table is the order of the columns.
 */
const nutrients = Object.entries(NutritionsLabels) as [keyof typeof NutritionsLabels, string][];

/** How much the phone's letters may grow here: four figures share the width. */
const LARGEST = 1.1;

/** What a slot holds so far, at the foot of the screen; the bars show shares of its energy. */
export function MealStats({ date, lp }: { date: string; lp: number }) {
  const styles = useStyles();
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  // `total` is the energy, `stats[key]` the grams of a nutrient and `stats.p[key]` its share in
  // percent. A share above 100 is cut to 100 when the bar is drawn, so 104 fills the track
  // exactly.
  const stats = useAppSelector((state) => getStatsMeal(state, date, lp));
  // Until the diary is known, dashes stand for the figures and the bars stay at zero width; a 0
  // would wrongly claim that the slot is empty.
  const { isKnown } = useLoadedDiary();
  return (
    <View style={[styles.bar, { paddingBottom: insets.bottom + 10 }]}>
      <View accessible style={[styles.column, styles.energy]}>
        <Text numberOfLines={1} maxFontSizeMultiplier={LARGEST} style={styles.label}>
          W tym posiłku
        </Text>
        <View style={styles.figures}>
          <Icon name="flame" size={16} color={theme.colorPrimary} />
          <Text numberOfLines={1} maxFontSizeMultiplier={LARGEST} style={styles.unit}>
            <TextSemiBold style={styles.figure}>{isKnown ? stats.total : '–'}</TextSemiBold> kcal
          </Text>
        </View>
      </View>
      {nutrients.map(([key, label]) => (
        <View key={key} accessible style={styles.column}>
          <View style={styles.track}>
            <View
              style={{
                height: '100%',
                width: `${isKnown ? Math.min(100, stats.p[key]) : 0}%`,
                backgroundColor: NutritionsColors[key],
              }}
            />
          </View>
          <Text numberOfLines={1} maxFontSizeMultiplier={LARGEST} style={styles.label}>
            {label}
          </Text>
          <Text numberOfLines={1} maxFontSizeMultiplier={LARGEST} style={styles.unit}>
            <TextSemiBold style={styles.figure}>{isKnown ? stats[key] : '–'}</TextSemiBold> g
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * `track` must stretch, as `column` centres its children and an empty bar would otherwise have no
 * width. `flex-end` in `bar` aligns the energy, which has no track, with the lower lines of the
 * nutrients.
 */
const useStyles = makeStyles((theme) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 6,
    paddingTop: 10,
    paddingHorizontal: 8,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
    backgroundColor: theme.bgLight,
  },
  column: { flex: 1, alignItems: 'center' },
  energy: { alignItems: 'flex-start' },
  track: {
    alignSelf: 'stretch',
    height: 4,
    overflow: 'hidden',
    marginBottom: 4,
    borderRadius: 2,
    backgroundColor: theme.mode === 'light' ? 'whitesmoke' : theme.borderColorLight,
  },
  label: { fontSize: 12, lineHeight: 16, color: theme.inputPlaceholder },
  figures: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  figure: { fontSize: 16, color: theme.colorPrimary },
  unit: { fontSize: 12, lineHeight: 20, color: theme.inputPlaceholder },
}));
