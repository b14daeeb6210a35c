/*
 * Shows a product's picture, or a basket icon on a plain tile when there is none.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Picture } from '@/components/Picture';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

type Props = {
  /** The picture's address; the service has none for some products. */
  img: unknown;
  /**
   * Side of the square; the basket takes half of it, 24 in a tile of 48.
   */
  size: number;
};

export function IngredientPicture({ img, size }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  // Both branches share this style, so a missing picture leaves the same space.
  const style = [styles.picture, { width: size, height: size }];
  // Narrows the unknown value: null, undefined or a number gets the basket.
  return typeof img === 'string' ? (
    <Picture uri={img} placeholder="meal_placeholder" style={style} />
  ) : (
    <View style={[style, styles.empty]}>
      <Icon name="basket-outline" size={size / 2} color={theme.inputUnits} />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  picture: { borderRadius: 8 },
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.borderColorLightSecond,
  },
}));
