/*
 * Draws two columns with a line between them, one from `my_amount` and one from `partner_amount`,
 * both in the product's own unit. It keeps no state, and `ProductModal` shows it for lists that
 * have `partnership` set.
 */
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { toNumber } from '../list/sections';
import type { ShoppingProduct } from '../records';

/** How much of a product is for the user and how much for the partner. */
export function Shares({ product }: { product: ShoppingProduct }) {
  const styles = useStyles();
  const { units, my_amount, partner_amount } = product;
  // The amounts may be text, null or missing, so they pass through `toNumber` before they are
  // shown.
  const share = (label: string, amount: ShoppingProduct['my_amount']) => (
    <View style={styles.share}>
      <Text style={styles.label}>{label}</Text>
      <TextSemiBold style={styles.amount}>{`${toNumber(amount)} ${units}`}</TextSemiBold>
    </View>
  );
  return (
    <View style={styles.shares}>
      {share('W Twojej diecie', my_amount)}
      <View style={styles.divider} />
      {share('W diecie partnera', partner_amount)}
    </View>
  );
}

/**
 * Equal `flex` keeps the line in the middle however long the amounts are. The divider needs no
 * height, since a row stretches its children by default.
 */
const useStyles = makeStyles((theme) => ({
  shares: { flexDirection: 'row', alignSelf: 'stretch', marginHorizontal: 20 },
  share: { flex: 1, alignItems: 'center', gap: 2 },
  label: { fontSize: 13, color: theme.colorSecondary },
  amount: { fontSize: 17, color: theme.colorPrimary },
  divider: { width: 1, backgroundColor: theme.borderColorLight },
}));
