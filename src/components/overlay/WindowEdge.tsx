import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  /** Asked for by VoiceOver's escape gesture: an iPhone has no back button that would do it. */
  onEscape: () => void;
  children: ReactNode;
};

/** A press inside a window never reaches what the window was opened from; phones see to that. */
export const WindowEdge = ({ onEscape, children }: Props) => (
  <View collapsable={false} onAccessibilityEscape={onEscape} style={styles.edge}>
    {children}
  </View>
);

const styles = StyleSheet.create({ edge: { flex: 1 } });
