import { StyleSheet } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useTheme } from '@/core/theme/useTheme';

type Props = {
  /** What a screen reader says before the number, such as "Ulubione artykuły". */
  label: string;
  amount?: number;
  handlePress: () => void;
};

/** Leads to what the user has marked, and tells how much it is. */
export function HeaderBtnFavorites({ label, amount = 0, handlePress }: Props) {
  const { colorPrimary } = useTheme();
  return (
    <PressableOpacity
      accessibilityLabel={`${label}, ${amount}`}
      onPress={handlePress}
      pressedOpacity={0.9}
      style={styles.button}
    >
      <TextSemiBold style={{ fontSize: 12, color: colorPrimary }}>{amount}</TextSemiBold>
      <Icon name="heart" size={24} color={colorPrimary} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 5, height: 44, padding: 8 },
});
