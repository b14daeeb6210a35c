/*
 * Draws one pressable row of a diary day: the slot's name, the energy logged there and a plus sign
 * in a circle. The whole row is the button, so the circle handles no press of its own. The energy
 * is formatted once and serves both the visible text and the accessibility label, which therefore
 * can't disagree.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { toHundredths } from '@/core/numbers/decimals';

type Props = {
  name: string;
  /** kcal logged there so far. */
  energy: number;
  onPress: () => void;
};

export function DiarySlot({ name, energy, onPress }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  // The rounding hides floating-point noise in a sum: 0.1 + 0.2 gives 0.30000000000000004 and
  // reads "0.3 kcal". Zero is still written out, in the paler placeholder colour.
  const logged = `${toHundredths(energy)} kcal`;
  return (
    <PressableOpacity
      accessibilityLabel={`${name}, ${logged}`}
      onPress={onPress}
      style={styles.slot}
    >
      <TextSemiBold style={styles.name}>{name}</TextSemiBold>
      <Text style={[styles.energy, energy === 0 && styles.nothing]}>{logged}</Text>
      <View style={styles.circle}>
        <Icon name="add" size={20} color={theme.colorPrimary} />
      </View>
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  slot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
  },
  name: { flex: 1, fontSize: 16, color: theme.colorPrimary },
  energy: { fontSize: 16, color: theme.colorPrimary },
  nothing: { color: theme.inputPlaceholder },
  circle: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 16,
  },
}));
