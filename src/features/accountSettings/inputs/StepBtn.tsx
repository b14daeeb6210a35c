import { ActivityIndicator } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';

type Props = {
  label: string;
  btnAction: () => unknown;
  disabled?: boolean;
  /** The action is under way: a spinner stands in place of the label. */
  pending?: boolean;
};

/** The one way on from a form. */
export function StepBtn({ label, btnAction, disabled = false, pending = false }: Props) {
  const styles = useStyles();
  const greyed = disabled && !pending;
  const color = greyed ? styles.greyedLabel.color : styles.label.color;
  return (
    <PressableOpacity
      accessibilityLabel={label}
      aria-busy={pending}
      disabled={disabled || pending}
      onPress={() => btnAction()}
      pressedOpacity={0.8}
      style={[styles.button, greyed && styles.greyedButton]}
    >
      {pending ? (
        <ActivityIndicator color="#fff" />
      ) : (
        <>
          <Text style={[styles.label, { color }]}>{label}</Text>
          <Icon name="chevron-forward" size={20} color={color} />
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
    height: 54,
    marginHorizontal: 25,
    marginVertical: 20,
    borderRadius: 27,
    backgroundColor: theme.formBtnBgPrimary,
  },
  greyedButton: { backgroundColor: theme.formBtnBgPending },
  label: { fontSize: 18, fontWeight: '600', color: theme.formBtnTextPrimary },
  greyedLabel: { color: theme.formBtnTextPending },
}));
