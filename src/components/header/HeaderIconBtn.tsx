import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { useTheme } from '@/core/theme/useTheme';

type Props = {
  icon: IconName;
  /** What a screen reader says. */
  label: string;
  handlePress: () => unknown;
  color?: string;
  size?: number;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** What the header's icon buttons share. */
export function HeaderIconBtn({
  icon,
  label,
  handlePress,
  color,
  size = 24,
  disabled = false,
  style,
}: Props) {
  const theme = useTheme();
  return (
    <PressableOpacity
      accessibilityLabel={label}
      accessibilityState={{ disabled }}
      disabled={disabled}
      hitSlop={2}
      onPress={() => handlePress()}
      style={[styles.button, style]}
    >
      <Icon name={icon} size={size} color={color ?? theme.colorPrimary} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
