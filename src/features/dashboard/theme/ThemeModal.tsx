/*
 * Draws a dialog in which the user picks the light or the dark look, each option with a small
 * preview in its own colours. The parent decides through `show` whether it is open, and both the
 * card's own closing and the checkmark button report back through `handleClose`. A tap on an
 * option goes straight to the display mode provider, so the button has nothing left to confirm.
 * The options also store the current mode under the key that ThemeWidget reads before asking.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { ModalCard } from '@/components/ModalCard';
import { PressableOpacity } from '@/components/PressableOpacity';
import { RoundButton } from '@/components/RoundButton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useDisplayMode } from '@/core/theme/DisplayModeProvider';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { styledDark, styledLight, type StyledTheme } from '@/core/theme/styledTheme';
import { keyValueStore } from '@/platform/keyValueStore';

export type ThemeModalProps = { show: boolean; handleClose: () => void };

export function ThemeModal({ show, handleClose }: ThemeModalProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <ModalCard
      isOpen={show}
      onClose={handleClose}
      label="Wybierz tryb wyświetlania"
      closeButton={
        <RoundButton
          icon="checkmark"
          label="Gotowe"
          size={56}
          iconSize={30}
          face={theme.actionPrimary}
          action={handleClose}
        />
      }
    >
      <View style={styles.content}>
        <TextSemiBold style={styles.title}>Wybierz tryb wyświetlania</TextSemiBold>
        <ModeBtns />
        <Text style={styles.note}>
          Możesz w każdej chwili zmienić tryb wyświetlania w zakładce &quot;więcej&quot;.
        </Text>
      </View>
    </ModalCard>
  );
}

/**
 * `mode` is the value handed to the provider and compared with its current one; `name` is both the
 * visible text and the accessibility label.
 */
const modes = [
  { mode: 'light', name: 'Jasny', colors: styledLight },
  { mode: 'dark', name: 'Ciemny', colors: styledDark },
];

function ModeBtns() {
  const styles = useStyles();
  const { themeMode, styledTheme, setDisplayThemeMode } = useDisplayMode();
  // A failed change is swallowed here, so the press causes no unhandled rejection and the radio
  // buttons go on showing the provider's mode.
  const choose = (mode: string) => setDisplayThemeMode(mode).catch(() => undefined);

  // Whoever has seen the question isn't asked again, also without an answer.
  useEffect(() => {
    // Runs when the options first mount, with whatever mode is on, and again after each change.
    // ThemeWidget skips its question as soon as this key holds text, so dropping the first write
    // would bring the question back for those who close the dialog without choosing.
    keyValueStore.setText('@themeMode', themeMode).catch(() => undefined);
  }, [themeMode]);

  return (
    <View role="radiogroup" style={styles.modes}>
      {modes.map(({ mode, name, colors }) => {
        // If the provider's mode is neither 'light' nor 'dark', no option is checked.
        const isCurrent = mode === themeMode;
        return (
          <PressableOpacity
            key={mode}
            accessibilityRole="radio"
            accessibilityLabel={name}
            accessibilityState={{ checked: isCurrent }}
            onPress={() => choose(mode)}
            style={[styles.mode, isCurrent && { borderColor: styledTheme.accent }]}
          >
            <View style={styles.modeName}>
              <Icon
                name={isCurrent ? 'radio-button-on' : 'radio-button-off'}
                size={20}
                color={styledTheme.colorPrimary}
              />
              <TextSemiBold style={styles.modeText}>{name}</TextSemiBold>
            </View>
            <Miniature colors={colors} />
          </PressableOpacity>
        );
      })}
    </View>
  );
}

/** The mode's own colours, whichever is on. */
const Miniature = ({ colors }: { colors: StyledTheme }) => (
  <View style={{ gap: 6, padding: 10, borderRadius: 8, backgroundColor: colors.bgLight }}>
    {(['100%', '70%', '85%'] as const).map((width) => (
      <View
        key={width}
        style={{ width, height: 8, borderRadius: 4, backgroundColor: colors.borderColorLight }}
      />
    ))}
  </View>
);

/**
 * An option has its 2 point border also when it isn't chosen; choosing replaces just the colour,
 * so nothing shifts.
 */
const useStyles = makeStyles((theme) => ({
  content: { alignItems: 'center', gap: 16, padding: 20 },
  title: { fontSize: 18, textAlign: 'center', color: theme.colorPrimary },
  modes: { flexDirection: 'row', alignSelf: 'stretch', gap: 12 },
  mode: {
    flex: 1,
    gap: 12,
    padding: 12,
    borderWidth: 2,
    borderColor: theme.borderColorLight,
    borderRadius: 16,
  },
  modeName: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  modeText: { fontSize: 16, color: theme.colorPrimary },
  note: { fontSize: 14, textAlign: 'center', color: theme.colorSecondary },
}));
