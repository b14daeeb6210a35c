/*
 * Draws a pressable row with a box and a label. It keeps no state: the parent passes `selected`
 * and must change it in answer to `onSelect`, or the box stays as it was.
 */
import { Pressable } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';

type Props = { label: string; selected: boolean; onSelect: () => void };

/** One of several reasons to tick. */
export function Checkbox({ label, selected, onSelect }: Props) {
  const styles = useStyles();
  return (
    <Pressable role="checkbox" aria-checked={selected} onPress={onSelect} style={styles.row}>
      <Icon
        name={selected ? 'checkbox-outline' : 'square-outline'}
        size={30}
        color={selected ? styles.selectedLabel.color : styles.label.color}
      />
      <Text style={[styles.label, selected && styles.selectedLabel]}>{label}</Text>
    </Pressable>
  );
}

/**
 * `selectedLabel` follows `label` in the style array, so it replaces just the colour; the icon
 * reads its colour from the same two entries.
 */
const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 50,
    marginHorizontal: 25,
  },
  label: { flex: 1, fontSize: 16, color: theme.inputPlaceholder },
  selectedLabel: { color: theme.colorPrimary },
}));
