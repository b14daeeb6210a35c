import { ActivityIndicator } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';

type Props = {
  label: string;
  btnAction: () => unknown;
  disabled?: boolean;
  /** The action is under way: a spinner stands in place of the caption. */
  pending?: boolean;
};

export function FormButton({ label, btnAction, disabled = false, pending = false }: Props) {
  const styles = useStyles();
  const greyed = disabled && !pending;
  return (
    <PressableOpacity
      accessibilityLabel={label}
      accessibilityState={{ disabled: disabled || pending, busy: pending }}
      disabled={disabled || pending}
      onPress={() => btnAction()}
      pressedOpacity={0.8}
      style={[styles.button, greyed && styles.greyedButton]}
    >
      {pending ? (
        <ActivityIndicator color="#fff" />
      ) : (
        <Text style={[styles.label, greyed && styles.greyedLabel]}>{label}</Text>
      )}
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 60,
    borderRadius: 30,
    marginHorizontal: 25,
    marginVertical: 10,
    paddingHorizontal: 20,
    backgroundColor: theme.formBtnBgPrimary,
  },
  greyedButton: { backgroundColor: theme.formBtnBgPending },
  label: { bottom: 0.5, fontSize: 20, fontWeight: '600', color: theme.formBtnTextPrimary },
  greyedLabel: { color: theme.formBtnTextPending },
}));
