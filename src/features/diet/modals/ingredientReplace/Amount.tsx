import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import type { PlanMealIngredient } from '../../records';

type Props = { of: Pick<PlanMealIngredient, 'variant' | 'amount' | 'units'> };

/** How much of a product, in a household measure and in its unit. */
export function Amount({ of: { variant, amount, units } }: Props) {
  const styles = useStyles();
  return (
    <Text style={styles.amount}>
      {variant || '-'} | {amount} {units}
    </Text>
  );
}

const useStyles = makeStyles((theme) => ({
  amount: { fontSize: 15, lineHeight: 20, color: theme.colorSecondary },
}));
