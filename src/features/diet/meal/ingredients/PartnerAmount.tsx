/*
 * Adds two lines to an ingredient's row: the partner's measure and amount in the partner's colour,
 * then the total for both. The figures come ready from getCommonIngredients and are only formatted
 * here.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { toHundredths } from '@/core/numbers/decimals';
import { partnerColor } from '../partnerColor';
import type { CommonIngredient } from './getCommonIngredients';

/** What the partner gets of an ingredient, and what both get together. */
export function PartnerAmount({ ingredient }: { ingredient: CommonIngredient }) {
  const styles = useStyles();
  const theme = useTheme();
  // Where both have the product, the units are those of the user's own ingredient. For a product
  // that the partner doesn't get, partnerVariant is undefined and partnerAmount 0, so the line
  // shows "-" and 0, and the total equals the user's own amount.
  const { partnerVariant, partnerAmount, commonAmount, units } = ingredient;
  return (
    <>
      <View style={styles.partner}>
        <Icon name="person-add" size={14} color={partnerColor(theme.mode)} label="Partner" />
        <Text style={styles.amount}>
          {partnerVariant || '-'} ({toHundredths(partnerAmount)} {units})
        </Text>
      </View>
      <TextSemiBold style={styles.total}>
        razem {toHundredths(commonAmount)} {units}
      </TextSemiBold>
    </>
  );
}

const useStyles = makeStyles((theme) => ({
  partner: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  amount: { flex: 1, fontSize: 15, lineHeight: 20, color: partnerColor(theme.mode) },
  total: { fontSize: 15, lineHeight: 20, color: theme.colorPrimary },
}));
