import { StyleSheet, View } from 'react-native';
import type { AboveKeyboardProps } from './AboveKeyboard';

/** A browser moves the field in use into sight by itself. */
export function AboveKeyboard({ children, style }: AboveKeyboardProps) {
  return <View style={[styles.place, style]}>{children}</View>;
}

const styles = StyleSheet.create({ place: { flex: 1 } });
