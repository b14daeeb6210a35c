/*
 * Draws a small captioned button that asks for a refresh and shows a spinner while one is under
 * way. It keeps no state: the caller must turn `refreshing` on and off, and until it is off again
 * the button takes no press.
 */
import { ActivityIndicator } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { Icon } from './Icon';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';

/**
 * `onRefresh` is called without arguments, so the press event doesn't reach it, and its result is
 * not used.
 */
type Props = { refreshing: boolean; onRefresh: () => unknown };

/** Stands in for pull-to-refresh where one can't pull. */
export function RefreshButton({ refreshing, onRefresh }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity
      accessibilityLabel="Odśwież"
      accessibilityState={{ disabled: refreshing, busy: refreshing }}
      disabled={refreshing}
      onPress={() => onRefresh()}
      style={styles.button}
    >
      {refreshing ? (
        <ActivityIndicator size={14} color={theme.colorThird} />
      ) : (
        <Icon name="refresh" size={14} color={theme.colorThird} />
      )}
      <Text style={styles.label}>Odśwież</Text>
    </PressableOpacity>
  );
}

/**
 * Spinner and icon are both 14 in size, so the caption keeps its place when one replaces the
 * other.
 */
const useStyles = makeStyles((theme) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 6,
    height: 44,
    paddingHorizontal: 16,
  },
  label: { fontSize: 13, color: theme.colorThird },
}));
