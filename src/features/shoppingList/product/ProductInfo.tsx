/*
 * Shows a product's title, a line of details and its picture side by side. It takes everything
 * from the product it is given and keeps no state.
 */
import { View } from 'react-native';
import { Heading } from '@/components/Heading';
import { IngredientPicture } from '@/components/IngredientPicture';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { toNumber } from '../list/sections';
import type { ShoppingProduct } from '../records';

type Props = { product: ShoppingProduct; withAmount?: boolean };

/** What a product's modals are about. */
export function ProductInfo({ product, withAmount = false }: Props) {
  const styles = useStyles();
  const { title, amount, units, weight_label, img } = product;
  // Parts that are false, empty or null drop out before joining, so no stray comma remains. With
  // the amount it reads '1.5 l, 2 kartony', without it '2 kartony'; if nothing is left, the line
  // is not drawn.
  const line = [withAmount && `${toNumber(amount)} ${units}`, weight_label].filter(Boolean);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Heading size={20} numberOfLines={3} style={styles.title}>
          {title}
        </Heading>
        {line.length > 0 && <Text style={styles.amount}>{line.join(', ')}</Text>}
      </View>
      <IngredientPicture img={img || null} size={64} />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, marginHorizontal: 20 },
  texts: { flex: 1, gap: 4 },
  title: { lineHeight: 26 },
  amount: { fontSize: 15, color: theme.colorSecondary },
}));
