import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';

/** Stands in place of a header button while what it started is under way. */
export function HeaderSpinner() {
  const theme = useTheme();
  return (
    <View style={styles.place}>
      <ActivityIndicator accessibilityLabel="Ładowanie" color={theme.colorPrimary} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
