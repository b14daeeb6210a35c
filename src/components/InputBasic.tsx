/*
 * Draws a controlled text field in a row, with an optional prefix, unit and reveal button, and an
 * error beneath. The text belongs to the parent: a key goes out through onChange and comes back as
 * value, and whether value is empty decides the label's size and place. The field's own state is
 * just whether a secret is revealed. The visible label is a separate layer that lets touches
 * through and is hidden from screen readers, which get the same words from the input's
 * accessibility label.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { View, type KeyboardTypeOptions, type TextInput as NativeTextInput } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { ErrorText } from './ErrorText';
import { Icon } from './Icon';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';
import { TextInput } from './TextInput';

/**
 * Colours the line under a failed field in every theme; the message below it uses the theme's
 * danger colour instead.
 */
const ERROR_COLOR = '#e00735';

/** The browser and Android call the kinds of autofill by other names than iOS. */
const autoCompleteNames = {
  none: undefined,
  username: 'username',
  password: 'current-password',
  newPassword: 'new-password',
  givenName: 'given-name',
  oneTimeCode: 'one-time-code',
} as const;

/**
 * All that a parent can do through the ref; the native input itself stays inside.
 */
export type InputBasicHandle = { focus: () => void };

type Props = {
  ref?: Ref<InputBasicHandle>;
  label: string;
  /**
   * The whole text, owned by the parent. If onChange doesn't lead to a new value here, what was
   * typed doesn't stay.
   */
  value: string;
  onChange: (text: string) => void;
  onBlur?: () => void;
  /** The keyboard's return key was pressed. */
  onReturn?: () => unknown;
  /**
   * Undefined means the entry has no error. A message given before the field is touched is held
   * back, so a parent may validate from the start.
   */
  error?: string;
  /** The error may be shown. */
  touched?: boolean;
  /**
   * Blocks editing and gives the text the placeholder's colour; a secret can still be revealed.
   */
  disabled?: boolean;
  placeholder?: string;
  /** Secret entry. */
  secure?: boolean;
  /** Secret entry has a button that shows and hides the text; without it the text is hidden. */
  revealable?: boolean;
  keyboardType?: KeyboardTypeOptions;
  /** Shows "+48" before the field; the prefix is no part of the value. */
  phonePoland?: boolean;
  /** Stands behind the field: "min". */
  units?: string;
  /**
   * Centres the text, the label and the error together.
   */
  center?: boolean;
  autoFocus?: boolean;
  /** The first key replaces what is there: for amounts, which are seldom mended. */
  selectTextOnFocus?: boolean;
  /**
   * Counts characters of the value alone, not the prefix or the unit; 64 unless given.
   */
  maxLength?: number;
  /**
   * Limited to the keys of autoCompleteNames, so a new kind needs its entry there first. From one
   * name the field sets both textContentType and autoComplete.
   */
  textContentType?: keyof typeof autoCompleteNames;
  passwordRules?: string;
  autoCorrect?: boolean;
  /** The size of the label above a text. */
  smallLabelSize?: number;
  /**
   * Replaces the theme's colour for the line, but yields to the error colour, which comes later in
   * the style list.
   */
  lineColor?: string;
};

/** A text field whose label stands in it like a placeholder and moves up once there is text. */
export function InputBasic({
  ref,
  label,
  value,
  onChange,
  onBlur,
  onReturn,
  error,
  touched = false,
  disabled = false,
  placeholder,
  secure = false,
  revealable = true,
  keyboardType = 'default',
  phonePoland = false,
  units,
  center = false,
  autoFocus = false,
  selectTextOnFocus = false,
  maxLength = 64,
  textContentType = 'none',
  passwordRules = '',
  autoCorrect = true,
  smallLabelSize = 13,
  lineColor,
}: Props) {
  const styles = useStyles();
  // A ref of its own, because the caller's ref receives the small handle and not the input.
  const input = useRef<NativeTextInput>(null);
  // Counts only while both secure and revealable hold; if revealable is withdrawn, the text is
  // hidden again whatever this says.
  const [revealed, setRevealed] = useState(false);
  // The handle is made once, yet it reads input.current at each call, so the empty dependency list
  // can't leave it with an old input. A call with no input mounted does nothing.
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus() }), []);

  // Taken from value at each render, so text set by the parent moves the label just as typing
  // does: "Anna" gives the small label on top, and clearing it brings back the large one in the
  // middle.
  const filled = value.length > 0;
  // Drives both the red line and the message, so they appear and go together. The check for
  // undefined also lets TypeScript pass error on as a string.
  const failed = touched && error !== undefined;
  return (
    <View style={styles.container}>
      <View
        style={[
          styles.row,
          lineColor !== undefined && { borderBottomColor: lineColor },
          failed && styles.failedRow,
        ]}
      >
        {phonePoland && (
          <View style={styles.prefix}>
            <Text style={styles.prefixText}>+48</Text>
          </View>
        )}
        <View style={styles.field}>
          <TextInput
            ref={input}
            accessibilityLabel={units ? `${label}, ${units}` : label}
            value={value}
            onChangeText={onChange}
            onBlur={onBlur}
            onSubmitEditing={onReturn && (() => onReturn())}
            editable={!disabled}
            placeholder={placeholder}
            secureTextEntry={secure && !(revealable && revealed)}
            autoCapitalize={secure ? 'none' : 'sentences'}
            keyboardType={keyboardType}
            autoFocus={autoFocus}
            selectTextOnFocus={selectTextOnFocus}
            maxLength={maxLength}
            textContentType={textContentType}
            autoComplete={autoCompleteNames[textContentType]}
            passwordRules={passwordRules}
            autoCorrect={autoCorrect}
            style={[
              styles.input,
              filled && styles.filledInput,
              center && styles.centered,
              disabled && styles.disabledInput,
            ]}
          />
          {/* Drawn last, so that a browser's autofill colour can't hide it. */}
          <View
            aria-hidden
            style={[styles.labelBox, !filled && styles.emptyLabelBox, styles.passTouches]}
          >
            <Text
              numberOfLines={1}
              maxFontSizeMultiplier={filled ? 1.2 : 1.3} // it would run into the text, or out of the field
              style={[
                styles.label,
                filled && { fontSize: smallLabelSize },
                center && styles.centered,
              ]}
            >
              {label}
            </Text>
          </View>
        </View>
        {units !== undefined && (
          <View aria-hidden style={styles.units}>
            <Text style={styles.prefixText}>{units}</Text>
          </View>
        )}
        {secure && revealable && (
          <PressableOpacity
            accessibilityLabel={revealed ? 'Ukryj znaki' : 'Pokaż znaki'}
            onPress={() => setRevealed(!revealed)}
            style={styles.toggle}
          >
            <Icon name={revealed ? 'eye-off-outline' : 'eye-outline'} size={24} color="#c3c7db" />
          </PressableOpacity>
        )}
      </View>
      {failed && <ErrorText text={error} style={[styles.error, center && styles.centered]} />}
    </View>
  );
}

/**
 * The heights depend on each other. An empty input is 60 high; a filled one is 45 with a top
 * margin of 15, again 60, so the row doesn't jump at the first key. The empty label box is 60 as
 * well, which centres the label on the input. Change one and the others must follow.
 */
const useStyles = makeStyles((theme) => ({
  container: { paddingHorizontal: 25, paddingBottom: 10 },
  row: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: theme.inputBorder },
  failedRow: { borderBottomColor: ERROR_COLOR },
  prefix: {
    alignSelf: 'center',
    paddingVertical: 5,
    paddingHorizontal: 15,
    borderRightWidth: 1,
    borderRightColor: theme.inputBorder,
  },
  units: {
    alignSelf: 'center',
    paddingVertical: 5,
    paddingHorizontal: 15,
    borderLeftWidth: 1,
    borderLeftColor: theme.inputBorder,
  },
  prefixText: { fontSize: 14, color: theme.inputUnits },
  field: { flex: 1 },
  input: {
    height: 60,
    paddingVertical: 0,
    paddingHorizontal: 15,
    fontSize: 15,
    textAlign: 'left',
    color: theme.inputColor,
    backgroundColor: 'transparent',
  },
  filledInput: { height: 45, marginTop: 15 },
  disabledInput: { color: theme.inputPlaceholder },
  labelBox: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingVertical: 8,
    paddingHorizontal: 15,
  },
  emptyLabelBox: { height: 60, justifyContent: 'center' },
  passTouches: { pointerEvents: 'none' },
  label: { fontSize: 16, color: theme.inputPlaceholder },
  centered: { textAlign: 'center' },
  toggle: { justifyContent: 'center', paddingHorizontal: 15 },
  error: {
    paddingVertical: 5,
    paddingHorizontal: 15,
    fontSize: 12,
    lineHeight: 16,
    color: theme.danger,
  },
}));
