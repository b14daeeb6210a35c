/*
 * Draws one product that can be chosen: picture, name, amount and button, then a comment and a
 * default badge where the option has them. It stores nothing and knows nothing of saving, since
 * the parent decides what a choice does.
 */
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { IngredientPicture } from '../../parts/IngredientPicture';
import type { IngredientExchangeOption } from '../../records';
import { ChooseBtn } from '../proposals/ChooseBtn';
import { DefaultBadge } from '../proposals/DefaultBadge';
import { Amount } from './Amount';

/**
 * onChoose takes no id, so the caller must bind it to this same option.
 */
type Props = { ingredient: IngredientExchangeOption; onChoose: () => void };

/** A product to choose. */
export function IngredientProposal({ ingredient, onChoose }: Props) {
  const styles = useStyles();
  // The amount is not unpacked here because Amount takes the whole option and picks its three
  // fields. With no variant, 50 and "g" it reads "- | 50 g".
  const { img, label, comment } = ingredient;
  return (
    <View style={styles.ingredient}>
      <View style={styles.main}>
        <IngredientPicture img={img} size={40} />
        <View style={styles.texts}>
          <TextSemiBold style={styles.label}>{label}</TextSemiBold>
          <Amount of={ingredient} />
        </View>
        <ChooseBtn name={label} onPress={onChoose} />
      </View>
      {comment ? <Text style={styles.comment}>{comment}</Text> : null}
      {ingredient.default && <DefaultBadge>Składnik domyślny</DefaultBadge>}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  ingredient: { gap: 6, paddingVertical: 10 },
  main: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  label: { fontSize: 16, lineHeight: 21, color: theme.colorPrimary },
  comment: { fontSize: 14, lineHeight: 19, color: theme.colorSecondary },
}));
