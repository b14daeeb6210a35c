/*
 * Gives the stopwatch's buttons one look and guards each press against a double tap.
 */
import type { IconName } from '@/components/Icon';
import { PillButton } from '@/components/PillButton';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { ignoreSecondTap } from '@/platform/secondTap';

type Props = {
  label: string;
  icon?: IconName;
  onPress: () => void;
  /** What one mostly wants here. */
  main?: boolean;
};

/** Each press puts other buttons in the place of these. */
export function StopwatchButton({ label, icon, onPress, main = false }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  // Without `main` the colour is undefined, which leaves the choice to PillButton.
  return (
    <PillButton
      label={label}
      icon={icon}
      iconSize={20}
      iconFirst
      color={main ? theme.actionPrimary : undefined}
      height={44}
      fontSize={16}
      onPress={() => {
        // Comes before `onPress`, which may swap the buttons: the second tap of a double press
        // could otherwise hit the one that has just appeared in the same place, such as "Stop"
        // right after "Start".
        ignoreSecondTap();
        onPress();
      }}
      style={[styles.button, main && styles.main]}
    />
  );
}

const useStyles = makeStyles((theme) => ({
  main: { borderWidth: 1, borderColor: theme.actionPrimary },
  button: { gap: 6, paddingHorizontal: 18 },
}));
