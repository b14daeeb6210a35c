/*
 * Shows the ingredient about to give way, with a larger picture and name than the options have,
 * above a bottom border that sets it apart from what follows.
 */
import { View } from 'react-native';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { IngredientPicture } from '../../meal/ingredients/IngredientPicture';
import type { PlanMealIngredient } from '../../records';
import { Amount } from './Amount';

/** The ingredient that is being exchanged. */
export function Selected({ ingredient = {} }: { ingredient?: Partial<PlanMealIngredient> }) {
  const styles = useStyles();
  // Any field may be undefined here. The default {} lets the component render before an ingredient
  // is known, but it stands in for undefined only: null would make this line throw.
  const { img, label, variant, amount, units } = ingredient;
  return (
    <View style={styles.selected}>
      <IngredientPicture img={img} size={60} />
      <View style={styles.texts}>
        <TextSemiBold style={styles.label}>{label}</TextSemiBold>
        <Amount variant={variant} amount={amount} units={units} />
      </View>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  selected: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  texts: { flex: 1, gap: 2 },
  label: { fontSize: 18, lineHeight: 24, color: theme.colorPrimary },
}));
