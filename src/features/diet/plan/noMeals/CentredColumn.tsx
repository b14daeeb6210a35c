import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The place of a short notice in the middle of an empty day. */
export function CentredColumn({ children }: { children: ReactNode }) {
  return <View style={styles.column}>{children}</View>;
}

const styles = StyleSheet.create({
  column: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingVertical: 32,
    paddingHorizontal: 25,
  },
});
