/*
 * Draws one row of the ingredient list: picture, name, amount and, where allowed, a button to
 * exchange the product. The same row serves a plain ingredient and one merged with the partner's,
 * and the presence of `commonAmount` decides whether the partner's lines appear. The row changes
 * nothing itself: a press goes up through `onExchange` to the list, which knows the ingredient.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TintedImage } from '@/components/TintedImage';
import { toHundredths } from '@/core/numbers/decimals';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { IngredientPicture } from '@/components/IngredientPicture';
import type { PlanMealIngredient, PlanMode } from '../records';
import type { CommonIngredient } from './getCommonIngredients';
import { partnerColor } from './partnerColor';

type Props = {
  /** With the partner's amounts while they are shown. */
  ingredient: PlanMealIngredient | CommonIngredient;
  /**
   * The last row has no line under it.
   */
  last: boolean;
  mode: PlanMode;
  onExchange: () => void;
};

export function Ingredient({ ingredient, last, mode, onExchange }: Props) {
  const styles = useStyles();
  // `amount` may be text such as '12,5' or 'szczypta', so the own amount is printed as it came,
  // without rounding.
  const { label, variant, amount, units, img, can_be_replaced, replaced } = ingredient;
  // The `in` check also narrows the type, so `PartnerAmount` gets a merged ingredient. An
  // ingredient may be marked as replaceable in the partner's meal too, hence the check of the mode
  // beside the flag.
  return (
    <View style={[styles.ingredient, !last && styles.ruled]}>
      <IngredientPicture img={img} size={50} />
      <View style={styles.texts}>
        <TextSemiBold style={styles.label}>{label}</TextSemiBold>
        <Text style={styles.amount}>
          {variant || '-'} ({amount} {units})
        </Text>
        {'commonAmount' in ingredient && <PartnerAmount ingredient={ingredient} />}
      </View>
      {can_be_replaced && mode === 'own' && (
        <ExchangeBtn name={label} replaced={replaced} onPress={onExchange} />
      )}
    </View>
  );
}

/** What the partner gets of an ingredient, and what both get together. */
function PartnerAmount({ ingredient }: { ingredient: CommonIngredient }) {
  const styles = useStyles();
  const theme = useTheme();
  // One unit stands behind both the partner's amount and the total. These two are computed numbers
  // and pass through `toHundredths`: 0.1 + 0.2 is 0.30000000000000004 in floating point and should
  // read 0.3.
  const { partnerVariant, partnerAmount, commonAmount, units } = ingredient;
  return (
    <>
      <View style={styles.partner}>
        <Icon name="person-add" size={14} color={partnerColor(theme.mode)} label="Partner" />
        <Text style={styles.partnerAmount}>
          {partnerVariant || '-'} ({toHundredths(partnerAmount)} {units})
        </Text>
      </View>
      <TextSemiBold style={styles.total}>
        razem {toHundredths(commonAmount)} {units}
      </TextSemiBold>
    </>
  );
}

type ExchangeBtnProps = {
  /** The ingredient. */
  name: string;
  /** It has been exchanged before. */
  replaced?: boolean;
  onPress: () => void;
};

function ExchangeBtn({ name, replaced = false, onPress }: ExchangeBtnProps) {
  const styles = useStyles();
  const theme = useTheme();
  const grey = theme.mode === 'light' ? '#5F6E86' : theme.colorSecondary;
  // An earlier exchange is visible only by colour, so the label says it in words. The tests find
  // the button by this exact name.
  return (
    <PressableOpacity
      accessibilityLabel={`Wymień: ${name}${replaced ? ', wymieniony' : ''}`}
      onPress={onPress}
      style={styles.touchArea}
    >
      <View style={[styles.button, replaced && styles.replaced]}>
        <TintedImage image="navExchangeMeals" size={20} color={replaced ? '#fff' : grey} />
      </View>
    </PressableOpacity>
  );
}

/**
 * The square of 32 sits in a touch area of 44, which leaves (44 - 32) / 2 = 6 free on each side.
 * The right margin of -6 takes that back, so the three numbers have to change together.
 */
const useStyles = makeStyles((theme) => ({
  ingredient: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  ruled: { borderBottomWidth: 1, borderBottomColor: theme.borderColorLight },
  texts: { flex: 1, gap: 2 },
  label: { fontSize: 16, lineHeight: 21, color: theme.colorPrimary },
  amount: { fontSize: 15, lineHeight: 20, color: theme.colorSecondary },
  partner: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  partnerAmount: { flex: 1, fontSize: 15, lineHeight: 20, color: partnerColor(theme.mode) },
  total: { fontSize: 15, lineHeight: 20, color: theme.colorPrimary },
  touchArea: {
    width: 44,
    height: 44,
    marginRight: -6, // the square ends where the texts around do
    alignItems: 'center',
    justifyContent: 'center',
  },
  button: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: theme.mode === 'light' ? '#f0f2f5' : theme.bgLight,
  },
  replaced: { backgroundColor: theme.actionPrimary },
}));
