/*
 * Renders a row that names the current display mode and asks for the other one when pressed. Mode
 * and setter come from useDisplayMode, so icon and label change once the provider reports the new
 * mode.
 */
import { Pressable } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { useDisplayMode } from '@/core/theme/DisplayModeProvider';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';

/** Switches between the light and the dark display mode. */
export function ThemeSettings() {
  const styles = useStyles();
  const { themeMode, styledTheme, setDisplayThemeMode } = useDisplayMode();
  const isLight = themeMode === 'light';
  // Hands the promise of the switch to the hook, with a failure turned into undefined: a rejected
  // change raises no error here.
  const { press } = useOnePressAtATime(() =>
    setDisplayThemeMode(isLight ? 'dark' : 'light').catch(() => undefined),
  );

  return (
    <Pressable style={styles.button} accessibilityRole="button" onPress={press}>
      <Icon name={isLight ? 'sunny' : 'moon'} size={24} color={styledTheme.colorPrimary} />
      <Text style={styles.mode}>{isLight ? 'Tryb jasny' : 'Tryb ciemny'}</Text>
      <Text style={styles.change}>Zmień</Text>
    </Pressable>
  );
}

const useStyles = makeStyles((theme) => ({
  button: {
    ...flatCard(theme),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 60,
    marginVertical: 15,
    paddingHorizontal: 15,
  },
  mode: { flex: 1, color: theme.colorPrimary, fontSize: 16 },
  change: { color: theme.colorSecondary, fontSize: 14 },
}));
