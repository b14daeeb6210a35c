/*
 * Draws one option of a single choice list. Every row gets the list's chosen value and compares it
 * with its own, so selecting one row unselects the others without any shared state here.
 */
import { Pressable, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';

type Props = {
  label: string;
  labelInfo?: string;
  value: string;
  /** The chosen value of the list. */
  selected: string;
  /**
   * Gets the row's own value, also when that row is already chosen; whatever it returns is
   * ignored.
   */
  onSelect: (value: string) => unknown;
};

export function FormRadio({ label, labelInfo, value, selected, onSelect }: Props) {
  const styles = useStyles();
  // A strict comparison of strings: a level has to arrive as "2", since the number 2 would match
  // no row.
  const isSelected = value === selected;
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={() => onSelect(value)}
      style={styles.row}
    >
      <View style={styles.texts}>
        <Text style={[styles.label, isSelected && styles.selectedText]}>{label}</Text>
        {labelInfo && (
          <Text style={[styles.info, isSelected && styles.selectedText]}>{labelInfo}</Text>
        )}
      </View>
      <Icon
        name={isSelected ? 'radio-button-on' : 'radio-button-off'}
        size={30}
        color={isSelected ? '#16bbfb' : styles.emptyCircle.color}
      />
    </Pressable>
  );
}

/**
 * `emptyCircle` is not applied as a style; it only carries the theme's colour to the icon.
 */
const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    minHeight: 60,
    marginHorizontal: 25,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  texts: { flex: 1 },
  label: { fontSize: 18, color: '#63698e' },
  info: { marginTop: 2, fontSize: 11, lineHeight: 15, color: '#63698e' },
  selectedText: { color: theme.colorPrimary },
  emptyCircle: { color: theme.mode === 'light' ? '#E9EFF4' : '#63698e' },
}));
