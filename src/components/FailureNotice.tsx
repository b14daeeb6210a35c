import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Icon } from './Icon';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';
import { useOnePressAtATime } from './useOnePressAtATime';

type Props = {
  text: string;
  color: string;
  backgroundColor: string;
  actionLabel: string;
  handleAction: () => unknown;
};

/** What the two error views share: they cover their parent and offer a way on. */
export function FailureNotice({ text, color, backgroundColor, actionLabel, handleAction }: Props) {
  const { press, pending } = useOnePressAtATime(handleAction);
  return (
    <View style={[StyleSheet.absoluteFill, styles.cover, { backgroundColor }]}>
      <Icon name="alert" size={80} color={color} />
      <Text accessibilityRole="alert" style={[styles.text, { color }]}>
        {text}
      </Text>
      <PressableOpacity
        accessibilityLabel={actionLabel}
        accessibilityState={{ disabled: pending, busy: pending }}
        disabled={pending}
        hitSlop={4}
        onPress={press}
        style={styles.button}
      >
        <Text style={styles.buttonText}>{actionLabel}</Text>
        {pending ? (
          <ActivityIndicator size={18} color="#000" />
        ) : (
          <Icon name="reload" size={18} color="#000" />
        )}
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 25 },
  text: { marginTop: 20, fontSize: 18, textAlign: 'center' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 40,
    marginTop: 30,
    paddingHorizontal: 20,
    borderRadius: 20,
    backgroundColor: '#e9eff4',
  },
  buttonText: { fontSize: 18, color: '#000' },
});
