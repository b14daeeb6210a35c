import { View } from 'react-native';
import { Picture } from '@/components/Picture';
import { makeStyles } from '@/core/theme/makeStyles';

type Props = {
  /** The picture's address; the service has none for some products. */
  img: unknown;
  size: number;
};

export function IngredientPicture({ img, size }: Props) {
  const styles = useStyles();
  const style = [styles.picture, { width: size, height: size }];
  return typeof img === 'string' ? (
    <Picture uri={img} placeholder="meal_placeholder" style={style} />
  ) : (
    <View style={style} />
  );
}

const useStyles = makeStyles((theme) => ({
  picture: { borderRadius: 8, backgroundColor: theme.borderColorLightSecond },
}));
