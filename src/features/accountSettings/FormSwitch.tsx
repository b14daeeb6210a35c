/*
 * Draws a label and a switch in one pressable row. The row keeps no state: both ways of pressing
 * report the wanted value, and the switch moves once the parent passes it back. For screen readers
 * the row itself is not an element, so they meet one labelled switch instead of two controls.
 */
import { Pressable, Switch } from 'react-native';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';

type Props = {
  label: string;
  value: boolean;
  /**
   * Gets the new value, not the current one: pressing the label while `value` is false passes
   * true.
   */
  onSelect: (value: boolean) => void;
};

/** A browser's switch takes the knob's colour when on apart. */
const browserColors = { activeThumbColor: '#fff' };

/** A row that switches something on or off wherever it is pressed. */
export function FormSwitch({ label, value, onSelect }: Props) {
  const styles = useStyles();
  return (
    <Pressable
      accessible={false}
      focusable={false}
      onPress={() => onSelect(!value)}
      style={styles.row}
    >
      <Text style={[styles.label, value && styles.labelOn]}>{label}</Text>
      <Switch
        accessibilityLabel={label}
        value={value}
        onValueChange={onSelect}
        trackColor={{ true: '#16bbfb', false: '#767577' }}
        thumbColor="#fff"
        {...browserColors}
      />
    </Pressable>
  );
}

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
  label: { flex: 1, fontSize: 18, color: '#63698e' },
  labelOn: { color: theme.colorPrimary },
}));
