/*
 * Draws a checkbox with a short label. It holds no state: the caller passes isOn and flips it in
 * onPress.
 */
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { partnerColor } from '../partnerColor';

type Props = { isOn: boolean; onPress: () => void };

/** Shows and hides the partner's amounts. */
export function PartnerToggle({ isOn, onPress }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  // One colour serves both box and text. When ticked it is the colour of the partner's lines in
  // the list, which ties the two together; the spoken label gives in full what the text shortens.
  const color = isOn ? partnerColor(theme.mode) : theme.colorSecondary;
  return (
    <PressableOpacity
      accessibilityRole="checkbox"
      accessibilityLabel="Składniki partnera"
      accessibilityState={{ checked: isOn }}
      onPress={onPress}
      style={styles.toggle}
    >
      <Icon name={isOn ? 'checkbox-outline' : 'square-outline'} size={22} color={color} />
      <Text style={[styles.label, { color }]}>skł. partnera</Text>
    </PressableOpacity>
  );
}

const useStyles = makeStyles(() => ({
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
  label: { fontSize: 16 },
}));
