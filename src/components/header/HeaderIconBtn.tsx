import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { useTheme } from '@/core/theme/useTheme';
import { HeaderSpinner } from './HeaderSpinner';

type Props = {
  icon: IconName;
  /** What a screen reader says. */
  label: string;
  /** While the promise it returns is on its way, a spinner stands in place of the icon. */
  handlePress: () => unknown;
  /** Asked before the action runs. */
  question?: string;
  /** The icon stays while the action runs: for what is done at once, such as a heart. */
  spins?: boolean;
  color?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
};

/** What the header's icon buttons share. */
export function HeaderIconBtn({
  icon,
  label,
  handlePress,
  question,
  spins = true,
  color,
  size = 24,
  style,
}: Props) {
  const theme = useTheme();
  const { press, pending, resting } = useOnePressAtATime(handlePress, question);
  const rests = resting || pending;
  if (pending && spins) return <HeaderSpinner />;
  return (
    <PressableOpacity
      accessibilityLabel={label}
      accessibilityState={{ disabled: rests, busy: pending }}
      disabled={rests}
      hitSlop={2}
      onPress={press}
      style={[styles.button, style]}
    >
      <Icon name={icon} size={size} color={color ?? theme.colorPrimary} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
