/*
 * Lists what a recipe needs: a heading with the servings at its far end, then a line per
 * ingredient with the weight picked out before the name.
 */
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { SectionTitle } from '../../parts/SectionTitle';
import type { DayMeal } from '../../records';

type Props = {
  ingredients?: DayMeal['ingredients'];
  /** For how many people, in the service's words. */
  servings?: DayMeal['servings'];
};

/**
 * All whitespace is taken out of the weight, so "100 g" becomes "100g" and stays in one piece when
 * the line wraps. An ingredient without a weight falls back to an empty text, which keeps
 * `replace` from failing on undefined. Rows are keyed by index, so the same name may occur twice.
 */
export function Ingredients({ ingredients = [], servings }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <SectionTitle>Składniki</SectionTitle>
        <Text style={styles.servings}>{servings}</Text>
      </View>
      {ingredients.map(({ name, weight = '' }, index) => (
        <Text key={index} style={styles.ingredient}>
          <TextSemiBold style={styles.weight}>{weight.replace(/\s/g, '')}</TextSemiBold> {name}
        </Text>
      ))}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  section: { gap: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  servings: { fontSize: 16, color: theme.colorThird },
  weight: { color: theme.colorPrimary },
  ingredient: { fontSize: 16, lineHeight: 22, color: theme.colorSecondary },
}));
