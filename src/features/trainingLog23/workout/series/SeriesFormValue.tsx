/*
 * Draws a controlled number field with a button on each side for a smaller or a larger number. The
 * text lives with the parent: typing goes straight out through onChange, while a button first has
 * stepText work out the next text from the current one and then sends it the same way. Nothing is
 * validated here; the parent passes a fault in as error, which colours the frame and becomes the
 * screen reader's hint.
 */
import { View } from 'react-native';
import { announce } from '@/components/announce';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextInput } from '@/components/TextInput';
import { withComma } from '@/core/numbers/decimals';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { stepText } from './seriesDraft';

type Props = {
  /** What a screen reader calls the field. */
  label: string;
  value: string;
  onChange: (text: string) => void;
  error?: string;
  disabled?: boolean;
  maxLength?: number;
  /** What one press of minus or plus changes. */
  step?: number;
  /**
   * Called at each press of a button, even when the step itself is then refused.
   */
  onStep: () => void;
  onFocus: () => void;
};

/** A number between a minus and a plus button, for sweaty hands. */
export function SeriesFormValue({
  label,
  value,
  onChange,
  error,
  disabled = false,
  maxLength = 6,
  step = 1,
  onStep,
  onFocus,
}: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const stepper = (direction: 'down' | 'up') => (
    <PressableOpacity
      accessibilityLabel={`${label}: ${direction === 'up' ? 'więcej' : 'mniej'}`}
      accessibilityState={{ disabled }}
      disabled={disabled}
      onPress={() => {
        // With a step of 2.5, "60" goes up to "62.5". A text that is no number becomes "1" in
        // either direction, and undefined means the result would be too long.
        const stepped = stepText(value, direction, step, maxLength);
        onStep();
        if (stepped === undefined) return;
        onChange(stepped);
        // The press changes a field that the screen reader isn't on, so the new number has to be
        // spoken from here.
        announce(withComma(Number(stepped)));
      }}
      style={styles.button}
    >
      <Icon name={direction === 'up' ? 'add' : 'remove'} size={22} color={theme.colorPrimary} />
    </PressableOpacity>
  );
  return (
    <View style={[styles.row, disabled && styles.disabled, Boolean(error) && styles.wrong]}>
      {stepper('down')}
      <TextInput
        accessibilityLabel={label}
        accessibilityHint={error}
        aria-invalid={Boolean(error)}
        autoComplete="off"
        editable={!disabled}
        inputMode="decimal"
        maxFontSizeMultiplier={1.2}
        maxLength={maxLength}
        placeholder="..."
        placeholderTextColor={theme.inputPlaceholder}
        selectTextOnFocus
        value={disabled ? '' : value}
        onChangeText={onChange}
        onFocus={onFocus}
        style={styles.input}
      />
      {stepper('up')}
    </View>
  );
}

/**
 * The frame is 48 high with a border of 1 above and below, which leaves the 46 that the buttons
 * and the input take.
 */
const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 10,
    backgroundColor: theme.bgLight,
  },
  disabled: { opacity: 0.4 },
  wrong: { borderColor: '#e00735' },
  button: { width: 44, height: 46, alignItems: 'center', justifyContent: 'center' },
  input: {
    flex: 1,
    minWidth: 0,
    height: 46,
    padding: 0,
    fontSize: 20,
    textAlign: 'center',
    color: theme.inputColor,
  },
}));
