/*
 * Lays out one row of the ingredient list: picture, name, measure with amount, and the exchange
 * button where it applies. The row takes a plain ingredient or one joined with the partner's
 * amounts, and adds the partner's lines for the latter.
 */
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { IngredientPicture } from '../../parts/IngredientPicture';
import type { PlanMealIngredient, PlanMode } from '../../records';
import { ExchangeBtn } from './ExchangeBtn';
import type { CommonIngredient } from './getCommonIngredients';
import { PartnerAmount } from './PartnerAmount';

type Props = {
  /** With the partner's amounts while they are shown. */
  ingredient: PlanMealIngredient | CommonIngredient;
  /**
   * The last row gets no line beneath it.
   */
  last: boolean;
  mode: PlanMode;
  onExchange: () => void;
};

export function Ingredient({ ingredient, last, mode, onExchange }: Props) {
  const styles = useStyles();
  // A product that only the partner gets comes from getCommonIngredients with variant null, amount
  // 0 and can_be_replaced false. Its own line then reads "- (0 g)" for units of "g", and it has no
  // exchange button.
  const { label, variant, amount, units, img, can_be_replaced, replaced } = ingredient;
  return (
    <View style={[styles.ingredient, !last && styles.ruled]}>
      <IngredientPicture img={img} size={50} />
      <View style={styles.texts}>
        <TextSemiBold style={styles.label}>{label}</TextSemiBold>
        <Text style={styles.amount}>
          {variant || '-'} ({amount} {units})
        </Text>
        {'commonAmount' in ingredient && <PartnerAmount ingredient={ingredient} />}
      </View>
      {can_be_replaced && mode === 'own' && (
        <ExchangeBtn name={label} replaced={replaced} onPress={onExchange} />
      )}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  ingredient: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  ruled: { borderBottomWidth: 1, borderBottomColor: theme.borderColorLight },
  texts: { flex: 1, gap: 2 },
  label: { fontSize: 16, lineHeight: 21, color: theme.colorPrimary },
  amount: { fontSize: 15, lineHeight: 20, color: theme.colorSecondary },
}));
