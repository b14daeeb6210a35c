import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { View } from 'react-native';

type Props = {
  label?: string;
  value: string;
  /** Stands in grey in place of an empty value. */
  hint?: string;
  lines?: 1 | 2;
  /** The value can't be changed any more; a press says why. */
  locked?: boolean;
  /** A line separates the row from the next one. */
  separated?: boolean;
  onPress: () => void;
};

/** One value of the account and the way to change it. */
export function SettingsRow({
  label,
  value,
  hint,
  lines = 1,
  locked = false,
  separated = true,
  onPress,
}: Props) {
  const styles = useStyles();
  const showsHint = value === '' && hint !== undefined;
  return (
    <PressableOpacity onPress={onPress} style={[styles.row, separated && styles.separated]}>
      <View style={styles.texts}>
        {label && <Text style={styles.label}>{label}</Text>}
        <Text
          numberOfLines={lines}
          style={[styles.value, locked && styles.lockedValue, showsHint && styles.hint]}
        >
          {showsHint ? hint : value}
        </Text>
      </View>
      {!locked && <Icon name="chevron-forward" size={18} color={styles.chevron.color} />}
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 60,
    marginHorizontal: 25,
    paddingVertical: 10,
  },
  separated: { borderBottomWidth: 1, borderBottomColor: theme.borderColorLight },
  texts: { flex: 1, gap: 2 },
  label: { fontSize: 16, color: theme.colorPrimary },
  value: { fontSize: 16, color: '#0089ff' },
  lockedValue: { color: theme.colorPrimary },
  hint: { fontStyle: 'italic', color: theme.inputPlaceholder },
  chevron: { color: theme.inputPlaceholder },
}));
