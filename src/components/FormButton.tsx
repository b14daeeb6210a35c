import { ActivityIndicator } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { Icon, type IconName } from './Icon';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';
import { useOnePressAtATime } from './useOnePressAtATime';

type Props = {
  label: string;
  /** While the promise it returns is on its way, a spinner stands in place of the caption. */
  btnAction: () => unknown;
  /** Asked before the action runs, such as "Czy na pewno chcesz usunąć ten wpis?". */
  question?: string;
  disabled?: boolean;
  /** The same action is under way by another road, such as a form sent from the keyboard. */
  pending?: boolean;
  /** Stands behind the caption. */
  icon?: IconName;
  color?: string;
  /** A lower button that ends where the fields above it end. */
  isInline?: boolean;
};

export function FormButton({
  label,
  btnAction,
  question,
  disabled = false,
  pending = false,
  icon,
  color,
  isInline = false,
}: Props) {
  const styles = useStyles();
  const action = useOnePressAtATime(btnAction, question);
  const isBusy = pending || action.pending;
  const rests = disabled || action.resting;
  const greyed = rests && !isBusy;
  const textColor = greyed ? styles.greyedLabel.color : styles.label.color;
  return (
    <PressableOpacity
      accessibilityLabel={label}
      accessibilityState={{ disabled: rests || isBusy, busy: isBusy }}
      disabled={rests || isBusy}
      onPress={action.press}
      pressedOpacity={0.8}
      style={[
        styles.button,
        isInline && styles.inline,
        color && { backgroundColor: color },
        greyed && styles.greyedButton,
      ]}
    >
      {isBusy ? (
        <ActivityIndicator color="#fff" />
      ) : (
        <>
          <Text style={[styles.label, isInline && styles.inlineLabel, { color: textColor }]}>
            {label}
          </Text>
          {icon && <Icon name={icon} size={20} color={textColor} />}
        </>
      )}
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    minHeight: 60,
    borderRadius: 30,
    marginHorizontal: 25,
    marginVertical: 10,
    paddingVertical: 8,
    paddingHorizontal: 20,
    backgroundColor: theme.formBtnBgPrimary,
  },
  inline: { minHeight: 52, marginHorizontal: 16, marginVertical: 0 },
  inlineLabel: { fontSize: 16 },
  greyedButton: { backgroundColor: theme.formBtnBgPending },
  label: {
    flexShrink: 1,
    bottom: 0.5,
    fontSize: 20,
    fontWeight: '600',
    textAlign: 'center',
    color: theme.formBtnTextPrimary,
  },
  greyedLabel: { color: theme.formBtnTextPending },
}));
