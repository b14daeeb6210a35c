import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';

/** What is wrong with the value above. */
export function Error({ show, text }: { show: boolean; text?: string }) {
  if (!show) return null;
  return (
    <Text accessibilityLiveRegion="polite" style={styles.text}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: 5, fontSize: 12, lineHeight: 16, textAlign: 'center', color: '#e00735' },
});
