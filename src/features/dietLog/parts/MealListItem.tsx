/*
 * Draws one diary entry as a row with picture, title, amount and energy; a press opens the screen
 * for changing it. `amountOf` and `open` both treat meals apart from products, since the two are
 * measured and edited differently. The row keeps no state: what it shows comes from `data` and
 * `last`.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { navigate } from '@/core/navigation/navigate';
import { makeStyles } from '@/core/theme/makeStyles';
import type { DietLogItem } from '../records';
import { isMeal } from '../selectors';

type Props = {
  data: DietLogItem;
  /** The last row of its list has no line below. */
  last?: boolean;
};

/**
 * Gives the amount as text, for the row and for its accessibility label alike.
 */
function amountOf(entry: DietLogItem): string {
  const { value, variant_id, variant_label } = entry;
  // A product without a positive variant id is measured in grams: 50 becomes '50 g'. Meals are
  // excepted, because their amount counts portions whatever the id.
  if (variant_id <= 0 && !isMeal(entry)) return `${value} g`;
  // Two portions read '2 × porcja'; without a label only the number is left.
  return variant_label ? `${value} × ${variant_label}` : String(value);
}

/** Opens the screen that changes the entry or removes it. */
function open(entry: DietLogItem): void {
  // An entry of a type that neither branch knows opens nothing when pressed.
  const { type, key, date, meal_lp } = entry;
  // A meal travels whole, as a shallow copy, so the screen's parameters are not the object from
  // the store itself.
  if (isMeal(entry)) navigate('DietLogMeal', { meal: { ...entry }, allowRemove: true });
  else if (type === 'ingredient' || type === 'product' || type === 'user_product') {
    // A product is passed by its key, date and slot only, not with its contents.
    navigate('DietLogProduct', { key, date, meal_lp, allowRemove: true });
  }
}

/** One entry of the diary. `memo`, so that a list draws only the rows anew whose entries changed. */
export const MealListItem = memo(function MealListItem({ data, last = false }: Props) {
  const styles = useStyles();
  const { type, title, img, calories } = data;
  const amount = amountOf(data);
  // Three cases: a `user_meal` passes null and so gets the placeholder of `Picture`, an entry with
  // an image shows it, and any other without one gets a plain coloured box.
  const picture = type === 'user_meal' ? null : (img ?? '');
  return (
    <PressableOpacity
      accessibilityLabel={`${title}, ${amount}, ${calories} kcal`}
      onPress={() => open(data)}
      style={[styles.row, !last && styles.ruled]}
    >
      {picture === '' ? (
        <View style={[styles.picture, styles.noPicture]} />
      ) : (
        <Picture uri={picture} placeholder="meal_placeholder" style={styles.picture} />
      )}
      <View style={styles.texts}>
        <TextSemiBold numberOfLines={1} style={styles.title}>
          {title}
        </TextSemiBold>
        <View style={styles.details}>
          <Text numberOfLines={1} style={styles.amount}>
            {amount}
          </Text>
          <Text style={styles.energy}>
            {' • '}
            <TextSemiBold style={styles.figure}>{calories} kcal</TextSemiBold>
          </Text>
        </View>
      </View>
      <View style={styles.circle}>
        <Icon name="ellipsis-vertical" size={19} color={styles.amount.color} />
      </View>
    </PressableOpacity>
  );
});

/**
 * `noPicture` adds only a colour to `picture`, so rows with and without an image line up.
 */
const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60, paddingVertical: 8 },
  ruled: { borderBottomWidth: 1, borderBottomColor: theme.borderColorLight },
  picture: { width: 40, height: 26, borderRadius: 8 },
  noPicture: { backgroundColor: theme.borderColorLightSecond },
  texts: { flex: 1 },
  title: { fontSize: 16, lineHeight: 21, color: theme.colorPrimary },
  details: { flexDirection: 'row' },
  // The name of a unit may be long; the energy is never cut.
  amount: { flexShrink: 1, fontSize: 14, lineHeight: 19, color: theme.inputPlaceholder },
  energy: { flexShrink: 0, fontSize: 14, lineHeight: 19, color: theme.inputPlaceholder },
  figure: { color: theme.colorPrimary },
  circle: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 20,
  },
}));
