/*
 * Lays a centred icon, a message and one button over the whole parent, all in the colours and
 * words the caller passes. The message has the alert role, so a screen reader can announce it.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from './Icon';
import { PillButton } from './PillButton';
import { Text } from './Text';

type Props = {
  text: string;
  color: string;
  backgroundColor: string;
  actionLabel: string;
  /**
   * Handed to the button as its press handler; the return type lets it be async.
   */
  handleAction: () => unknown;
};

/** What the two error views share: they cover their parent and offer a way on. */
export function FailureNotice({ text, color, backgroundColor, actionLabel, handleAction }: Props) {
  // Absolute filling takes the notice out of the layout, so siblings don't move when it appears.
  return (
    <View style={[StyleSheet.absoluteFill, styles.cover, { backgroundColor }]}>
      <Icon name="alert" size={80} color={color} />
      <Text accessibilityRole="alert" style={[styles.text, { color }]}>
        {text}
      </Text>
      <PillButton
        label={actionLabel}
        icon="reload"
        iconSize={18}
        isThin
        keepsCaption
        color="#e9eff4"
        textColor="#000"
        height={40}
        hitSlop={4}
        onPress={handleAction}
        spinnerSize={18}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 25 },
  text: { marginTop: 20, fontSize: 18, textAlign: 'center' },
  button: { gap: 10, marginTop: 30 },
});
