import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { outOfReach } from '@/components/outOfReach';
import { AboveTabBar } from '@/components/screen/AboveTabBar';

/** Around each tab's screens: a browser draws the tabs behind too, and its Tab key would find them. */
export function TabScene({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  return (
    <View {...(!isFocused && outOfReach)} style={styles.scene}>
      <AboveTabBar value>{children}</AboveTabBar>
    </View>
  );
}

const styles = StyleSheet.create({ scene: { flex: 1 } });
