import { ActivityIndicator } from 'react-native';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';

type Props = {
  label: string;
  btnAction: () => unknown;
  disabled?: boolean;
  /** The action is under way: a spinner stands in place of the caption. */
  pending?: boolean;
};

/** The account stack's submit button; unlike the shared one it keeps its caption white. */
export function FormButton({ label, btnAction, disabled = false, pending = false }: Props) {
  const styles = useStyles();
  return (
    <PressableOpacity
      accessibilityLabel={label}
      accessibilityState={{ disabled: disabled || pending, busy: pending }}
      disabled={disabled || pending}
      onPress={() => btnAction()}
      pressedOpacity={0.8}
      style={[styles.button, disabled && !pending && styles.greyedButton]}
    >
      {pending ? <ActivityIndicator color="#fff" /> : <Text style={styles.label}>{label}</Text>}
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 60,
    marginHorizontal: 25,
    marginVertical: 10,
    borderRadius: 30,
    backgroundColor: theme.formBtnBgPrimary,
  },
  greyedButton: { backgroundColor: theme.formBtnBgPending },
  label: { fontSize: 20, fontWeight: '600', color: '#fff' },
}));
