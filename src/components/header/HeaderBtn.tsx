import { ActivityIndicator, StyleSheet } from 'react-native';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';

type Props = {
  label?: string;
  bg?: string;
  /** While the promise it returns is on its way, a spinner stands in place of the label. */
  handlePress: () => unknown;
  /** The same action is under way by another road. */
  pending?: boolean;
};

/** The header's main action, such as "Opublikuj". */
export function HeaderBtn({ label = '', bg = '#67cc0d', handlePress, pending = false }: Props) {
  const action = useOnePressAtATime(handlePress);
  const isBusy = pending || action.pending;
  const rests = isBusy || action.resting;
  return (
    <PressableOpacity
      accessibilityLabel={label}
      accessibilityState={{ disabled: rests, busy: isBusy }}
      disabled={rests}
      hitSlop={5}
      onPress={action.press}
      pressedOpacity={0.9}
      style={[styles.pill, { backgroundColor: bg }]}
    >
      {isBusy ? <ActivityIndicator color="#fff" /> : <Text style={styles.label}>{label}</Text>}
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
