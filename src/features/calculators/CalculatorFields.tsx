/*
 * Draws the form shared by both calculators, plus a picker for choices that need room for an
 * explanation. Everything hangs on the one `form` object: the gender and sheet fields read their
 * value and error through `useField`, while the number inputs are handed the form and a field
 * name. A press writes into the form, and the new value comes back through the same hook. The
 * form's values are texts, so a choice counts as made when its `value` equals the stored text.
 * These components keep no copy of what was entered.
 */
import { useRef, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { BottomSheet, type BottomSheetHandle } from '@/components/BottomSheet';
import { ErrorText } from '@/components/ErrorText';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { NumberInput } from '@/components/forms/NumberInput';
import { OptionRow } from '@/components/forms/OptionRow';
import { Icon, type IconName } from '@/components/Icon';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { PillButton } from '@/components/PillButton';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import { useField } from '@/core/forms/useField';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { fieldValues } from './bodyFormulas';
import type { CalculatorForm } from './useCalculatorForm';

/**
 * This has to be the form made by `useCalculatorForm`, as the buttons below call the `clear` and
 * `takeProfile` that it adds.
 */
type FormProps = { form: CalculatorForm };

/** What both calculators ask, and around it their buttons; `children` asks the rest. */
export function CalculatorFields({ form, children }: FormProps & { children?: ReactNode }) {
  // The two buttons differ in more than the values they set: `clear` empties the fields and runs
  // no check itself, while `takeProfile` puts the profile's values back and checks them at once.
  const styles = useStyles();
  return (
    <FormScroll
      style={styles.screen}
      contentContainerStyle={styles.content}
      footer={<SubmitButton form={form} label="Pokaż wynik" />}
    >
      <View style={styles.ctrls}>
        <Ctrl icon="close" label="Wyczyść" onPress={form.clear} />
        <Ctrl icon="archive-outline" label="Wczytaj moje dane" onPress={form.takeProfile} />
      </View>
      <Gender form={form} />
      <NumberInput form={form} name="weight" label="Aktualna masa ciała" units="kg" />
      <NumberInput form={form} name="height" label="Twój wzrost" units="cm" />
      {children}
    </FormScroll>
  );
}

/**
 * Gives both buttons one look. `form.clear` and `form.takeProfile` can be handed over bare because
 * they are arrow functions that don't rely on `this`.
 */
function Ctrl({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) {
  const styles = useStyles();
  return (
    <PillButton
      label={label}
      icon={icon}
      iconSize={16}
      iconFirst
      isThin
      height={36}
      fontSize={14}
      hitSlop={5}
      onPress={onPress}
      style={styles.ctrl}
    />
  );
}

/**
 * The choices come from `fieldValues.gender`, the same list the `gender` validator picks from, so
 * whatever can be tapped here also passes the check.
 */
function Gender({ form }: FormProps) {
  const styles = useStyles();
  // After clearing, or when the profile holds something that is none of the choices, `value`
  // equals no option and each radio stays off.
  const { value, onChange, error } = useField(form, 'gender');
  return (
    <View style={styles.field}>
      <View
        role="radiogroup"
        aria-label="Płeć"
        style={[styles.genders, error !== undefined && styles.failed]}
      >
        {fieldValues.gender.map((option) => (
          <PressableOpacity
            key={option.value}
            role="radio"
            accessibilityLabel={option.label}
            accessibilityState={{ checked: option.value === value }}
            onPress={() => onChange(option.value)}
            style={styles.gender}
          >
            <Radio isOn={option.value === value} />
            <Text style={styles.genderLabel}>{option.label}</Text>
          </PressableOpacity>
        ))}
      </View>
      {error !== undefined && <ErrorText text={error} style={styles.error} />}
    </View>
  );
}

/**
 * Only a picture: the role, the checked state and the press belong to the row around it, which is
 * why both the gender field and the sheet can use it.
 */
function Radio({ isOn }: { isOn: boolean }) {
  // Just the empty circle depends on the theme's mode; the filled one has the same colour in both.
  const emptyColor = useTheme().mode === 'light' ? '#c9d3dc' : '#63698e';
  return (
    <Icon
      name={isOn ? 'radio-button-on' : 'radio-button-off'}
      size={26}
      color={isOn ? '#ef0049' : emptyColor}
    />
  );
}

/**
 * `name` has to be a field the form was built with, and `options` have to be the ones its
 * validator accepts; the types check neither. The array is `readonly` so that the `as const` lists
 * in `fieldValues` fit.
 */
type SelectProps = FormProps & {
  name: string;
  label: string;
  placeholder: string;
  options: readonly { value: string; label: string; des?: string }[];
};

/** A field whose value is chosen on a sheet, where the choices have room to explain themselves. */
export function Select({ form, name, label, placeholder, options }: SelectProps) {
  const styles = useStyles();
  const theme = useTheme();
  // The sheet is opened and closed through this ref, not through state. The ref is null until the
  // sheet is mounted, hence the `?.` at each call.
  const sheet = useRef<BottomSheetHandle>(null);
  const { value, onChange, error } = useField(form, name);
  // Undefined while the value is empty or unknown. With "lose_weight" among the goals the row
  // shows a small label above "schudnąć"; with "" it shows a large label above the placeholder,
  // and the accessibility label follows the same rule.
  const choice = options.find((option) => option.value === value);
  return (
    <View style={styles.field}>
      <PressableOpacity
        accessibilityLabel={`${label}, ${choice?.label ?? placeholder}`}
        onPress={() => sheet.current?.open()}
        style={[styles.select, error !== undefined && styles.failed]}
      >
        <View style={styles.selectTexts}>
          <Text style={choice ? styles.smallLabel : styles.largeLabel}>{label}</Text>
          <Text style={choice ? styles.choice : styles.placeholder}>
            {choice?.label ?? placeholder}
          </Text>
        </View>
        <View style={styles.chevron}>
          <Icon name="chevron-down" size={20} color={theme.inputPlaceholder} />
        </View>
      </PressableOpacity>
      {error !== undefined && <ErrorText text={error} style={styles.error} />}
      <BottomSheet ref={sheet} label={label} height={350} scrolls>
        <TextButton
          label="Gotowe"
          onPress={() => void sheet.current?.close()}
          style={styles.done}
        />
        <ScrollView role="radiogroup" aria-label={label}>
          {options.map((option) => (
            <OptionRow
              key={option.value}
              role="radio"
              aria-checked={option === choice}
              label={option.label}
              info={option.des}
              isOn={option === choice}
              onPress={() => {
                // The value is in the form as soon as an option is tapped, so "Gotowe" confirms
                // nothing and merely closes the sheet.
                onChange(option.value);
                // `void` drops what `close` returns: the handler doesn't wait for the sheet.
                void sheet.current?.close();
              }}
            >
              <Radio isOn={option === choice} />
            </OptionRow>
          ))}
        </ScrollView>
      </BottomSheet>
    </View>
  );
}

/**
 * `failed` sets a colour and no width, so it shows only on styles that already draw a bottom
 * border, as `genders` and `select` do. It has to stand after them in the style array to override
 * their colour.
 */
const useStyles = makeStyles((theme) => ({
  screen: { backgroundColor: theme.bg },
  content: { paddingBottom: 20 },
  ctrls: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 25,
    paddingVertical: 20,
  },
  ctrl: { gap: 6, paddingHorizontal: 14 },
  field: { paddingHorizontal: 25, paddingBottom: 10 },
  failed: { borderBottomColor: '#e00735' },
  error: {
    paddingVertical: 5,
    paddingHorizontal: 15,
    fontSize: 12,
    lineHeight: 16,
    color: theme.danger,
  },
  genders: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: theme.inputBorder,
  },
  gender: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, height: 60 },
  genderLabel: { fontSize: 17, color: theme.colorPrimary },
  select: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    borderBottomWidth: 1,
    borderBottomColor: theme.inputBorder,
  },
  selectTexts: { flex: 1, paddingVertical: 8, paddingHorizontal: 15 },
  smallLabel: { fontSize: 13, color: theme.inputPlaceholder },
  largeLabel: { fontSize: 16, color: theme.inputPlaceholder },
  choice: { marginTop: 2, fontSize: 15, color: theme.inputColor },
  placeholder: { marginTop: 2, fontSize: 13, color: theme.inputPlaceholder },
  chevron: {
    paddingVertical: 5,
    paddingHorizontal: 15,
    borderLeftWidth: 1,
    borderLeftColor: theme.inputBorder,
  },
  done: { alignSelf: 'flex-end', minHeight: 40, paddingHorizontal: 25 },
}));
