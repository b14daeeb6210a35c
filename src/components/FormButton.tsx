import { ActivityIndicator } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { Icon, type IconName } from './Icon';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';

type Props = {
  label: string;
  btnAction: () => unknown;
  disabled?: boolean;
  /** The action is under way: a spinner stands in place of the caption. */
  pending?: boolean;
  /** Stands behind the caption. */
  icon?: IconName;
  color?: string;
};

export function FormButton({
  label,
  btnAction,
  disabled = false,
  pending = false,
  icon,
  color,
}: Props) {
  const styles = useStyles();
  const greyed = disabled && !pending;
  const textColor = greyed ? styles.greyedLabel.color : styles.label.color;
  return (
    <PressableOpacity
      accessibilityLabel={label}
      accessibilityState={{ disabled: disabled || pending, busy: pending }}
      disabled={disabled || pending}
      onPress={() => btnAction()}
      pressedOpacity={0.8}
      style={[styles.button, color && { backgroundColor: color }, greyed && styles.greyedButton]}
    >
      {pending ? (
        <ActivityIndicator color="#fff" />
      ) : (
        <>
          <Text style={[styles.label, { color: textColor }]}>{label}</Text>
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
