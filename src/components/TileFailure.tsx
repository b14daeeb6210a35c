import { ActivityIndicator, StyleSheet } from 'react-native';
import { Icon } from './Icon';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';
import { useOnePressAtATime } from './useOnePressAtATime';

type Props = {
  handleAction: () => unknown;
  color: string;
  text?: string;
};

/** `LoadingError` for a small place: the whole of it asks again. */
export function TileFailure({
  handleAction,
  color,
  text = 'Nie udało się wczytać danych.',
}: Props) {
  const { press, pending } = useOnePressAtATime(handleAction);
  return (
    <PressableOpacity
      accessibilityLabel={`${text} Spróbuj ponownie`}
      accessibilityState={{ disabled: pending, busy: pending }}
      disabled={pending}
      onPress={press}
      style={styles.place}
    >
      {pending ? (
        <ActivityIndicator size={30} color={color} />
      ) : (
        <Icon name="reload" size={30} color={color} />
      )}
      <Text style={[styles.text, { color }]}>{text}</Text>
      <Text style={[styles.text, styles.action, { color }]}>Spróbuj ponownie</Text>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 6 },
  text: { fontSize: 14, textAlign: 'center' },
  action: { fontWeight: 'bold' },
});
