import { StyleSheet, View } from 'react-native';
import { BusyPressable } from './BusyPressable';
import { Icon } from './Icon';
import { Text } from './Text';

type Props = {
  text: string;
  color: string;
  backgroundColor: string;
  actionLabel: string;
  handleAction: () => unknown;
};

/** What the two error views share: they cover their parent and offer a way on. */
export function FailureNotice({ text, color, backgroundColor, actionLabel, handleAction }: Props) {
  return (
    <View style={[StyleSheet.absoluteFill, styles.cover, { backgroundColor }]}>
      <Icon name="alert" size={80} color={color} />
      <Text accessibilityRole="alert" style={[styles.text, { color }]}>
        {text}
      </Text>
      <BusyPressable
        accessibilityLabel={actionLabel}
        action={handleAction}
        hitSlop={4}
        spinnerSize={18}
        spinnerColor="#000"
        style={styles.button}
      >
        {(spinner) => (
          <>
            <Text style={styles.buttonText}>{actionLabel}</Text>
            {spinner ?? <Icon name="reload" size={18} color="#000" />}
          </>
        )}
      </BusyPressable>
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
