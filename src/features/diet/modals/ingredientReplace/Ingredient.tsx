/*
 * Draws one product of the exchange list with a button to choose it, and beneath that an optional
 * comment and a badge for the default product. The row keeps no state: a press passes its own id
 * to the replace function, which the rows share.
 */
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { IngredientPicture } from '../../meal/ingredients/IngredientPicture';
import type { IngredientExchangeOption } from '../../records';
import { ChooseBtn } from '../proposals/ChooseBtn';
import { DefaultBadge } from '../proposals/DefaultBadge';
import { Amount } from './Amount';

type Props = {
  ingredient: IngredientExchangeOption;
  /** Its place in the list. */
  index: number;
  /**
   * Takes the id of the product to put in, not of the one that gives way.
   */
  replace: (id: number) => void;
};

/** A product to choose. */
export function Ingredient({ ingredient, index, replace }: Props) {
  const styles = useStyles();
  // An empty comment counts as a missing one: both yield null, so no blank line and no extra gap
  // appear.
  const { id, img, label, variant, amount, units, comment } = ingredient;
  return (
    <View style={[styles.ingredient, index > 0 && styles.ruled]}>
      <View style={styles.main}>
        <IngredientPicture img={img} size={40} />
        <View style={styles.texts}>
          <TextSemiBold style={styles.label}>{label}</TextSemiBold>
          <Amount variant={variant} amount={amount} units={units} />
        </View>
        <ChooseBtn name={label} onPress={() => replace(id)} />
      </View>
      {comment ? <Text style={styles.comment}>{comment}</Text> : null}
      {ingredient.default && <DefaultBadge>Składnik domyślny</DefaultBadge>}
    </View>
  );
}

/**
 * The rule is a top border used from index 1 on, so it separates rows without a line above the
 * first: three rows get two rules.
 */
const useStyles = makeStyles((theme) => ({
  ingredient: { gap: 6, paddingVertical: 10 },
  ruled: { borderTopWidth: 1, borderTopColor: theme.borderColorLight },
  main: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  label: { fontSize: 16, lineHeight: 21, color: theme.colorPrimary },
  comment: { fontSize: 14, lineHeight: 19, color: theme.colorSecondary },
}));
