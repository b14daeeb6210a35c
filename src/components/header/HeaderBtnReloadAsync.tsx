import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { HeaderBtnReload } from './HeaderBtnReload';
import { useOnePressAtATime } from '../useOnePressAtATime';

type Props = {
  /** Starts a reload and returns its promise. */
  handlePress: () => unknown;
  /** The screen is loading for another reason. */
  isLoading?: boolean;
};

/** A reload button that turns into a spinner while loading is under way. */
export function HeaderBtnReloadAsync({ handlePress, isLoading = false }: Props) {
  const theme = useTheme();
  const { press, pending } = useOnePressAtATime(handlePress);
  if (!pending && !isLoading) return <HeaderBtnReload handlePress={press} />;
  return (
    <View style={styles.place}>
      <ActivityIndicator accessibilityLabel="Ładowanie" color={theme.colorPrimary} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
