import { StyleSheet } from 'react-native';
import { ErrorText } from '@/components/ErrorText';

/** What is wrong with the value above. */
export function Error({ show, text }: { show: boolean; text?: string }) {
  return show && text ? <ErrorText text={text} style={styles.text} /> : null;
}

const styles = StyleSheet.create({
  text: { marginTop: 5, fontSize: 12, lineHeight: 16, textAlign: 'center', color: '#e00735' },
});
