import { ActivityIndicator } from 'react-native';
import type { AppForm } from '@/core/forms/useAppForm';
import { makeStyles } from '@/core/theme/makeStyles';
import { Icon } from '../Icon';
import { PressableOpacity } from '../PressableOpacity';
import { useOnePressAtATime } from '../useOnePressAtATime';

type Props = {
  form: Pick<AppForm<never>, 'submit' | 'submitting' | 'tried' | 'valid'>;
  label: string;
  size: number;
  /** What a press does; it sends the form unless something comes first. */
  onPress?: () => unknown;
};

/** Stands beside the field of a letter or a comment, and sends it. */
export function SendButton({ form, label, size, onPress = form.submit }: Props) {
  const styles = useStyles();
  const { press } = useOnePressAtATime(onPress);
  const rests = form.submitting || (form.tried && !form.valid);
  return (
    <PressableOpacity
      accessibilityLabel={label}
      accessibilityState={{ disabled: rests, busy: form.submitting }}
      disabled={rests}
      hitSlop={4}
      onPress={press}
      style={[
        styles.button,
        { width: size, height: size, borderRadius: size * 0.3 },
        rests && styles.resting,
      ]}
    >
      {form.submitting ? (
        <ActivityIndicator color="#fff" />
      ) : (
        <Icon name="send" size={22} color="#fff" />
      )}
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  button: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#0089FF' },
  resting: { backgroundColor: theme.inputBorder },
}));
