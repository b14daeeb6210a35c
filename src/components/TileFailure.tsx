/*
 * Fills its place with a reload icon, the failure text and a call to try again, all within one
 * pressable that runs `handleAction`. A spinner, when there is one, replaces the icon alone, so
 * the words stay readable.
 */
import { StyleSheet } from 'react-native';
import { BusyPressable } from './BusyPressable';
import { Icon } from './Icon';
import { Text } from './Text';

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
  // The label joins both texts, so they are heard as one button. Icon and spinner share the size
  // 30, which keeps the texts from shifting at the swap.
  return (
    <BusyPressable
      accessibilityLabel={`${text} Spróbuj ponownie`}
      action={handleAction}
      spinnerSize={30}
      spinnerColor={color}
      style={styles.place}
    >
      {(spinner) => (
        <>
          {spinner ?? <Icon name="reload" size={30} color={color} />}
          <Text style={[styles.text, { color }]}>{text}</Text>
          <Text style={[styles.text, styles.action, { color }]}>Spróbuj ponownie</Text>
        </>
      )}
    </BusyPressable>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 6 },
  text: { fontSize: 14, textAlign: 'center' },
  action: { fontWeight: 'bold' },
});
