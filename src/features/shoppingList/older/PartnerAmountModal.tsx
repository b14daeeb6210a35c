/*
 * Shows a product's picture, title, total amount and, through `Shares`, its division. It only
 * displays and sends nothing itself; the parent owns both the open flag and the product.
 */
import { View } from 'react-native';
import { Heading } from '@/components/Heading';
import { IngredientPicture } from '@/components/IngredientPicture';
import { ModalCard } from '@/components/ModalCard';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { toNumber } from '../list/sections';
import { Shares } from '../product/Shares';
import { useLastKnown } from '@/core/loading/useLastKnown';
import type { ShoppingProduct } from '../records';

type Props = { isOpen: boolean; onClose: () => void; product?: ShoppingProduct };

/** How a product of a shared diet list divides between the two. */
export function PartnerAmountModal({ isOpen, onClose, product }: Props) {
  const styles = useStyles();
  // `product` decides below whether the card is open, while the contents read `shown`. Both may be
  // undefined, hence the guards and the fallback label.
  const shown = useLastKnown(product);
  // The card needs the flag and a product, so it also closes when the product disappears from the
  // list while `isOpen` is still true. An empty weight label leaves out its part along with the
  // dot: with '2 kartony', '1.50' and 'l' the line reads "2 kartony  •  1.5 l", without the label
  // just "1.5 l".
  return (
    <ModalCard
      isOpen={isOpen && product !== undefined}
      onClose={onClose}
      label={shown?.title ?? 'Produkt'}
    >
      {shown && (
        <View style={styles.body}>
          <IngredientPicture img={shown.img || null} size={shown.img ? 180 : 60} />
          <Heading size={20} numberOfLines={3} style={styles.title}>
            {shown.title}
          </Heading>
          <Text style={styles.total}>
            {Boolean(shown.weight_label) && `${shown.weight_label}  •  `}
            <TextSemiBold>{`${toNumber(shown.amount)} ${shown.units}`}</TextSemiBold>
          </Text>
          <Shares product={shown} />
        </View>
      )}
    </ModalCard>
  );
}

/**
 * `overflow: 'hidden'` on `total` keeps the background inside the rounded corners.
 */
const useStyles = makeStyles((theme) => ({
  body: { alignItems: 'center', gap: 14, paddingVertical: 24 },
  title: {
    marginHorizontal: 20,
    lineHeight: 26,
    textAlign: 'center',
  },
  total: {
    marginBottom: 10,
    paddingVertical: 5,
    paddingHorizontal: 16,
    overflow: 'hidden',
    borderRadius: 15,
    fontSize: 15,
    color: theme.colorPrimary,
    backgroundColor: theme.borderColorLightSecond,
  },
}));
