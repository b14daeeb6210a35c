import { StyleSheet } from 'react-native';
import { BusyPressable } from '@/components/BusyPressable';
import { Text } from '@/components/Text';

type Props = {
  label?: string;
  bg?: string;
  /** While the promise it returns is on its way, a spinner stands in place of the label. */
  handlePress: () => unknown;
  /** The same action is under way by another road. */
  pending?: boolean;
};

/** The header's main action, such as "Opublikuj". */
export function HeaderBtn({ label = '', bg = '#67cc0d', handlePress, pending }: Props) {
  return (
    <BusyPressable
      accessibilityLabel={label}
      action={handlePress}
      pending={pending}
      hitSlop={5}
      pressedOpacity={0.9}
      spinnerColor="#fff"
      style={[styles.pill, { backgroundColor: bg }]}
    >
      <Text maxFontSizeMultiplier={1.2} style={styles.label}>
        {label}
      </Text>
    </BusyPressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: 17,
  },
  label: { fontWeight: 'bold', color: '#fff' },
});
