/*
 * A controlled number field with a button on each side of the change, one less and one more. The
 * parent owns the text; typing passes it up unchanged, while the buttons read the number in it,
 * step by one and pass up the new text. Steps are also announced, since focus stays on the button
 * and not on the changed field.
 */
import { View } from 'react-native';
import { announce } from '@/components/announce';
import { Icon, type IconName } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextInput } from '@/components/TextInput';
import { toHundredths, withComma } from '@/core/numbers/decimals';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

type Props = {
  /** What a screen reader calls it. */
  label: string;
  /**
   * Kept as text, so that unfinished input such as '2,' survives while typing.
   */
  value: string;
  onChange: (text: string) => void;
  units: string;
  /**
   * Blocks typing and both buttons.
   */
  disabled?: boolean;
};

/** The number that the text begins with. */
const numberIn = (text: string): number | null => {
  // `parseFloat` needs a dot and ignores what follows the number: '2,5' gives 2.5 and '3 szt'
  // gives 3. Empty text gives NaN, which becomes null below.
  const value = Number.parseFloat(text.replace(',', '.'));
  return Number.isFinite(value) ? value : null;
};

/** An amount to type, or to change by one. */
export function AmountField({ label, value, onChange, units, disabled }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const number = numberIn(value);

  const stepTo = (text: string) => {
    onChange(text);
    announce(withComma(Number(text)));
  };
  // Never goes below zero: 2.5 becomes 1.5, while 1 and 0.5 both become 0. A field without a
  // number stays empty. `toHundredths` is there because 1.1 - 1 in floating point is
  // 0.10000000000000009.
  const decrease = () =>
    stepTo(number === null ? '' : String(number > 1 ? toHundredths(number - 1) : 0));
  // A field without a number starts at 1.
  const increase = () => stepTo(number === null ? '1' : String(toHundredths(number + 1)));
  // The name includes the field's label, as in "Więcej: Ilość", because the icon alone tells a
  // screen reader nothing.
  const button = (icon: IconName, name: string, onPress: () => void) => (
    <PressableOpacity
      accessibilityLabel={`${name}: ${label}`}
      disabled={disabled}
      onPress={onPress}
      style={styles.button}
    >
      <Icon name={icon} size={26} color={theme.colorPrimary} />
    </PressableOpacity>
  );
  return (
    <View style={styles.row}>
      <View style={styles.field}>
        <TextInput
          accessibilityLabel={`${label}, ${units}`}
          value={value}
          onChangeText={onChange}
          editable={!disabled}
          keyboardType="decimal-pad"
          autoComplete="off"
          selectTextOnFocus
          placeholder="..."
          placeholderTextColor={theme.inputPlaceholder}
          style={styles.input}
        />
        <Text numberOfLines={1} style={styles.units}>
          {units}
        </Text>
      </View>
      {button('remove', 'Mniej', decrease)}
      {button('add', 'Więcej', increase)}
    </View>
  );
}

/**
 * The field and the buttons share the height of 54, so they line up in the row.
 */
const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', gap: 8, marginHorizontal: 20 },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 54,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 12,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingLeft: 40, // as much as the unit takes: the number stands in the middle
    fontSize: 20,
    textAlign: 'center',
    color: theme.inputColor,
  },
  units: { width: 40, fontSize: 15, color: theme.colorSecondary },
  button: {
    width: 54,
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 12,
  },
}));
