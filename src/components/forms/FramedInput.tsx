/*
 * Draws a small framed field for a number, with its label set into the top border. The text
 * belongs to the parent: it comes in as `value` and each edit leaves through `onChange`. Whether
 * it is wrong is decided outside too, and `isWrong` only colours the frame and tells assistive
 * technology.
 */
import type { Ref } from 'react';
import {
  View,
  type StyleProp,
  type TextInput as NativeTextInput,
  type ViewStyle,
} from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { Text } from '../Text';
import { TextInput } from '../TextInput';

type Props = {
  ref?: Ref<NativeTextInput>;
  label: string;
  /** Only a screen reader gets the label. */
  isLabelHidden?: boolean;
  value: string;
  /**
   * Gets the text as it stands. `decimals` only picks the keyboard, so pasted letters can arrive
   * here and the parent has to parse.
   */
  onChange: (text: string) => void;
  /** The keyboard's return key. */
  onSubmit?: () => void;
  isWrong?: boolean;
  maxLength: number;
  placeholder?: string;
  /** Takes a comma or a point. */
  decimals?: boolean;
  /**
   * Applied last, so it can override the frame's size and even the red border.
   */
  style?: StyleProp<ViewStyle>;
};

/** A short number in a frame that bears its label; the frame turns red when the number is wrong. */
export function FramedInput({
  ref,
  label,
  isLabelHidden = false,
  value,
  onChange,
  onSubmit,
  isWrong = false,
  maxLength,
  placeholder,
  decimals = false,
  style,
}: Props) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={[styles.field, isWrong && styles.wrong, style]}>
      <TextInput
        ref={ref}
        accessibilityLabel={label}
        aria-invalid={isWrong}
        autoComplete="off"
        inputMode={decimals ? 'decimal' : 'numeric'}
        maxFontSizeMultiplier={1.3}
        maxLength={maxLength}
        placeholder={placeholder}
        placeholderTextColor={theme.inputPlaceholder}
        selectTextOnFocus
        value={value}
        onChangeText={onChange}
        onSubmitEditing={onSubmit}
        style={styles.input}
      />
      {!isLabelHidden && (
        <View aria-hidden style={styles.labelBox}>
          <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.label}>
            {label}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * The sizes depend on each other. A height of 44 less two borders of 1 leaves 42 for the input.
 * The label is 16 high and starts 9 above the inner edge, so its middle lies on the top border,
 * and its background hides the line behind the letters. Its box takes no presses, so they reach
 * the input below.
 */
const useStyles = makeStyles((theme) => ({
  field: {
    flexShrink: 1, // on small phones three of them have less room
    width: 72,
    height: 44,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 8,
  },
  wrong: { borderColor: '#e00735' },
  input: {
    height: 42,
    padding: 0,
    fontSize: 18,
    textAlign: 'center',
    color: theme.inputColor,
  },
  labelBox: {
    position: 'absolute',
    top: -9,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  label: {
    paddingHorizontal: 4,
    fontSize: 12,
    lineHeight: 16,
    color: theme.inputPlaceholder,
    backgroundColor: theme.bgLight,
  },
}));
