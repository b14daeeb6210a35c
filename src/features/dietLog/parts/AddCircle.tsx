import { ActivityIndicator } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

type Props = {
  /** What is added. */
  name: string;
  onPress: () => unknown;
  adding?: boolean;
  /** It was added from here before; it can be added again. */
  added?: boolean;
};

/** Puts something into the diary with one press. */
export function AddCircle({ name, onPress, adding = false, added = false }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity
      accessibilityLabel={`${added ? 'Dodano, dodaj ponownie' : 'Dodaj'}: ${name}`}
      accessibilityState={{ disabled: adding, busy: adding }}
      disabled={adding}
      hitSlop={6}
      onPress={() => onPress()}
      style={styles.circle}
    >
      {adding ? (
        <ActivityIndicator color="#999999" />
      ) : (
        <Icon
          name={added ? 'checkmark' : 'add'}
          size={19}
          color={added ? theme.accent : theme.inputPlaceholder}
        />
      )}
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  circle: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 20,
  },
}));
