import type { AppForm } from '@/core/forms/useAppForm';
import { makeStyles } from '@/core/theme/makeStyles';
import { BusyPressable } from '../BusyPressable';
import { Icon } from '../Icon';

type Props = {
  form: Pick<AppForm<never>, 'submit' | 'submitting' | 'tried' | 'valid'>;
  label: string;
  size: number;
  /** What a press does; it sends the form unless something comes first. */
  onPress?: () => unknown;
};

/** Stands beside the field of a letter or a comment, and sends it. */
export function SendButton({ form, label, size, onPress }: Props) {
  const styles = useStyles();
  const isWrong = form.tried && !form.valid;
  return (
    <BusyPressable
      accessibilityLabel={label}
      action={onPress ?? form.submit}
      pending={form.submitting}
      disabled={isWrong}
      hitSlop={4}
      spinnerColor="#fff"
      style={[
        styles.button,
        { width: size, height: size, borderRadius: size * 0.3 },
        (form.submitting || isWrong) && styles.resting,
      ]}
    >
      <Icon name="send" size={22} color="#fff" />
    </BusyPressable>
  );
}

const useStyles = makeStyles((theme) => ({
  button: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#0089FF' },
  resting: { backgroundColor: theme.inputBorder },
}));
