/*
 * Shows the nutrients named in NutritionsLabels as rows with grams, a percentage and a small bar.
 * The grams are summed first, because the percentage and the bar's width both rest on that sum.
 */
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { NutritionsColors, NutritionsLabels } from '@/features/dietLog/tables';
import type { Nutritions } from '../../records';

/**
 * The order of the keys is the order of the rows. A key added to the table also counts in the sum
 * and needs a colour in NutritionsColors. The cast is there because Object.keys is typed as
 * string[].
 */
const NUTRIENTS = Object.keys(NutritionsLabels) as (keyof typeof NutritionsLabels)[];

/** The three macronutrients in grams, each with its share of them all. */
export function Macronutrients({ nutritions = {} }: { nutritions?: Nutritions }) {
  const styles = useStyles();
  // Shares are by weight, not by energy; a missing nutrient counts as 0 g.
  const sum = NUTRIENTS.reduce((grams, nutrient) => grams + (nutritions[nutrient] ?? 0), 0);
  return (
    <View>
      {NUTRIENTS.map((nutrient, index) => {
        const grams = nutritions[nutrient] ?? 0;
        // A sum of 0 gives a share of 0 here, where the division would give NaN. With 20 g out of
        // 80 g the share is 25, shown as "25.0%", and fills 15 of the bar's 60 px.
        const share = sum && (grams / sum) * 100;
        const color = NutritionsColors[nutrient];
        return (
          <View key={nutrient} style={[styles.row, index > 0 && styles.ruled]}>
            <Text style={styles.label}>{NutritionsLabels[nutrient]}</Text>
            <Text style={styles.grams}>{grams} g</Text>
            <TextSemiBold style={[styles.share, { color }]}>{share.toFixed(1)}%</TextSemiBold>
            <View style={styles.bar}>
              <View style={[styles.filled, { width: `${share}%`, backgroundColor: color }]} />
            </View>
          </View>
        );
      })}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  ruled: { borderTopWidth: 1, borderTopColor: theme.borderColorLight },
  label: { flex: 1, fontSize: 16, color: theme.colorPrimary },
  grams: { fontSize: 16, color: theme.colorSecondary },
  share: { minWidth: 64, paddingLeft: 8, fontSize: 15, textAlign: 'right' },
  bar: {
    overflow: 'hidden',
    width: 60,
    height: 8,
    marginLeft: 12,
    borderRadius: 4,
    backgroundColor: theme.borderColorLight,
  },
  filled: { height: 8, borderRadius: 4 },
}));
