/*
 * Draws a pressable caption with a closing icon, or a spinner while its action runs. The caller
 * owns the pending state.
 */
import { ActivityIndicator } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

type Props = {
  label: string;
  onPress: () => unknown;
  /** The action is under way: a spinner stands in place of the caption. */
  pending: boolean;
  /**
   * Left out, it follows pending. InvitationReceived passes it separately, so that this action is
   * also locked, without a spinner, while the other answer is being sent.
   */
  disabled?: boolean;
};

/** The way out of a standing: a plain text under its card. */
export function TextAction({ label, onPress, pending, disabled = pending }: Props) {
  const styles = useStyles();
  const theme = useTheme();

  // The label is set for screen readers explicitly, since the caption is gone while the spinner
  // shows. The arrow around onPress keeps the press event from reaching the caller's function.
  return (
    <PressableOpacity
      accessibilityLabel={label}
      accessibilityState={{ disabled, busy: pending }}
      disabled={disabled}
      onPress={() => onPress()}
      style={styles.action}
    >
      {pending ? (
        <ActivityIndicator color={theme.accent} />
      ) : (
        <>
          <Text style={styles.label}>{label}</Text>
          <Icon name="close-circle" size={18} color={theme.colorThird} />
        </>
      )}
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minWidth: 44,
    minHeight: 44,
    marginTop: 10,
    paddingHorizontal: 16,
  },
  label: { fontSize: 16, color: theme.colorThird },
}));
