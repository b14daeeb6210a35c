import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import type { IconName } from './Icon';
import { PillButton } from './PillButton';

type Props = {
  label: string;
  onPress: () => void;
  icon?: IconName;
  color?: string;
  /** Its place. */
  style?: StyleProp<ViewStyle>;
};

/** Lies over the lower end of a list, mostly to add to it. */
export const FloatingButton = ({ icon = 'add', color = '#0057ba', style, ...button }: Props) => (
  <PillButton
    {...button}
    icon={icon}
    iconSize={22}
    color={color}
    height={50}
    fontSize={16}
    style={[styles.button, style]}
  />
);

const styles = StyleSheet.create({ button: { boxShadow: '0px 2px 8px #00000040' } });
