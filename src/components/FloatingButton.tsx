import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Icon, type IconName } from './Icon';
import { PressableOpacity } from './PressableOpacity';
import { TextSemiBold } from './TextSemiBold';

type Props = {
  label: string;
  onPress: () => void;
  icon?: IconName;
  color?: string;
  /** Its place. */
  style?: StyleProp<ViewStyle>;
};

/** Lies over the lower end of a list, mostly to add to it. */
export const FloatingButton = ({
  label,
  onPress,
  icon = 'add',
  color = '#0057ba',
  style,
}: Props) => (
  <PressableOpacity
    accessibilityLabel={label}
    onPress={onPress}
    style={[styles.button, { backgroundColor: color }, style]}
  >
    <TextSemiBold style={styles.label}>{label}</TextSemiBold>
    <Icon name={icon} size={22} color="#fff" />
  </PressableOpacity>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 50,
    paddingHorizontal: 20,
    borderRadius: 25,
    boxShadow: '0px 2px 8px #00000040',
  },
  label: { fontSize: 16, color: '#fff' },
});
