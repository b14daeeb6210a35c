import { ActivityIndicator, StyleSheet } from 'react-native';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';

type Props = {
  label?: string;
  bg?: string;
  handlePress: () => unknown;
  /** The action is under way: a spinner stands in place of the label. */
  pending?: boolean;
};

/** The header's main action, such as "Opublikuj". */
export function HeaderBtn({ label = '', bg = '#67cc0d', handlePress, pending = false }: Props) {
  return (
    <PressableOpacity
      accessibilityLabel={label}
      accessibilityState={{ disabled: pending, busy: pending }}
      disabled={pending}
      hitSlop={5}
      onPress={() => handlePress()}
      pressedOpacity={0.9}
      style={[styles.pill, { backgroundColor: bg }]}
    >
      {pending ? <ActivityIndicator color="#fff" /> : <Text style={styles.label}>{label}</Text>}
    </PressableOpacity>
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
