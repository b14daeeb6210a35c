/*
 * Draws one meal that can be chosen: picture, title and button in a row, and below them the names
 * of its ingredients. It holds no state; whether the meal is the default and what a choice does
 * are both settled by the parent.
 */
import { View } from 'react-native';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import type { PlanMealReplacementOption } from '../../records';
import { ChooseBtn } from '../proposals/ChooseBtn';
import { DefaultBadge } from '../proposals/DefaultBadge';

type Props = {
  meal: PlanMealReplacementOption;
  /** The plan itself had this meal here. */
  isDefault: boolean;
  /**
   * Carries no id, so the caller must bind it to the meal drawn here.
   */
  onChoose: () => void;
};

/** A meal to choose. */
export function MealProposal({ meal, isDefault, onChoose }: Props) {
  const styles = useStyles();
  // An option may come without ingredients. Missing and empty lists are treated alike and draw no
  // heading; with Papryka and Cukinia the line ends in "Papryka, Cukinia".
  const { title, img, ingredients = [] } = meal;
  return (
    <View style={styles.meal}>
      <View style={styles.main}>
        <Picture uri={img} placeholder="meal_placeholder" style={styles.picture} />
        <View style={styles.texts}>
          <TextSemiBold style={styles.title}>{title}</TextSemiBold>
          {isDefault && <DefaultBadge>Posiłek domyślny</DefaultBadge>}
        </View>
        <ChooseBtn name={title} onPress={onChoose} />
      </View>
      {ingredients.length > 0 && (
        <Text style={styles.ingredients}>
          <TextSemiBold>Składniki w posiłku:</TextSemiBold>{' '}
          {ingredients.map(({ label }) => label).join(', ')}
        </Text>
      )}
    </View>
  );
}

/**
 * The height of the picture follows from its width: 100 / 1.5 is about 67.
 */
const useStyles = makeStyles((theme) => ({
  meal: { gap: 8, paddingVertical: 12 },
  main: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 100, aspectRatio: 1.5, borderRadius: 8, backgroundColor: '#d3d5e0' },
  texts: { flex: 1, gap: 6 },
  title: { fontSize: 15, lineHeight: 20, color: theme.colorPrimary },
  ingredients: { fontSize: 13, lineHeight: 18, color: theme.colorSecondary },
}));
