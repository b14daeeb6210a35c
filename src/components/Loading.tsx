import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';

type Props = {
  /** Covers its parent instead of taking a place in the layout. */
  absolute?: boolean;
  color?: string;
  /** Stands beneath the spinner. */
  children?: ReactNode;
};

export function Loading({ absolute = false, color, children }: Props) {
  const theme = useTheme();
  return (
    <View style={[styles.place, absolute && StyleSheet.absoluteFill]}>
      <ActivityIndicator
        accessibilityLabel="Ładowanie"
        size="large"
        color={color ?? theme.accent}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
