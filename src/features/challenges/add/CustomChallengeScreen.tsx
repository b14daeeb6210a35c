/*
 * Builds a challenge from a title, a colour and a number of days, and previews it as the user
 * edits. The parts of the screen share one form object: each reads its own field through
 * `useField`, and the preview reads all three, so no value is copied into local state. On submit
 * the values are mapped to a challenge of the type `custom` and handed to the same form hook that
 * the category screen uses. The start button sits in the footer of the scroll view, apart from the
 * fields.
 */
import * as v from 'valibot';
import { View } from 'react-native';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { Icon } from '@/components/Icon';
import { InputBasic } from '@/components/InputBasic';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { patterns } from '@/core/forms/rules';
import type { FormOf } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { customColors, daysToLabel } from '../tables';
import { RangeBtns, StartBtn } from './parts';
import { useChallengeForm } from './useChallengeForm';

/**
 * The names are the form's field names, so the strings given to `useField` have to match them.
 */
type Values = { title: string; color: string; days: number };

/**
 * Limits both the typing in the input and the check in the rules. The error text spells the number
 * out, so it has to change along with this one.
 */
const MAX_TITLE = 32;

/**
 * Only the title is checked, because it is the only free text; the colour and the days start from
 * a valid default and change by a press on a fixed choice.
 */
const rules = v.object({
  title: v.pipe(
    v.string(),
    v.maxLength(MAX_TITLE, 'Nazwa wyzwania może mieć maksymalnie 32 znaki.'),
    v.regex(patterns.title, 'Nazwa wyzwania zawiera niedozwolone znaki'),
    v.nonEmpty('Proszę podać nazwę wyzwania.'),
  ),
});

/** A challenge that the user names and colours. */
export default function CustomChallengeScreen() {
  const styles = useStyles();
  const theme = useTheme();
  // The first colour is chosen from the start, so the colour group opens with one swatch checked.
  // The title starts empty, which `nonEmpty` rejects.
  const form = useChallengeForm<Values>({
    defaultValues: { title: '', color: customColors[0], days: 7 },
    rules,
    // With the title "Bieg", the second colour and 7 days this gives `challenge_days: 7`,
    // `custom_title: 'Bieg'` and `custom_color: '#f45051'`, if the table has the order of
    // `colorNames` below.
    challengeOf: ({ title, color, days }) => ({
      challenge_type: 'custom',
      challenge_days: days,
      custom_title: title,
      custom_icn: 0,
      custom_color: color,
    }),
  });

  return (
    <FormScroll
      style={styles.screen}
      footer={<StartBtn form={form} bg={theme.colorPrimary} textColor={theme.bg} />}
    >
      <TitleField form={form} />
      <ColorChoice form={form} />
      <DaysChoice form={form} />
      <Preview form={form} />
    </FormScroll>
  );
}

/**
 * The parts take the whole form and not a value, so each can look up the field it needs.
 */
type PartProps = { form: FormOf<Values> };

function TitleField({ form }: PartProps) {
  // `disabled` comes from the field, so the form decides when typing is off, as it does for the
  // colours and the days.
  const { value, onChange, error, disabled } = useField(form, 'title');
  return (
    <InputBasic
      label="Nazwa wyzwania"
      value={value}
      onChange={onChange}
      error={error}
      touched
      disabled={disabled}
      maxLength={MAX_TITLE}
      autoFocus
    />
  );
}

/**
 * A component of its own, since `useField` is a hook and has to run during the render of a
 * component.
 */
const DaysChoice = ({ form }: PartProps) => <RangeBtns field={useField(form, 'days')} />;

/** How the challenge will show among the others. */
function Preview({ form }: PartProps) {
  const styles = useStyles();
  // An empty title shows the sample name in its place, so the preview card keeps its heading
  // before anything is typed. The sample is never written to the form.
  const { value: title } = useField(form, 'title');
  const { value: color } = useField(form, 'color');
  const { value: days } = useField(form, 'days');
  return (
    <View style={[styles.preview, { backgroundColor: color }]}>
      <TextSemiBold style={styles.previewTitle}>{title || 'Nazwa wyzwania'}</TextSemiBold>
      <Text style={styles.previewText}>{`Przez ${daysToLabel(days)}`}</Text>
    </View>
  );
}

/**
 * Spoken names for the swatches, which show no text of their own. The keys follow the members of
 * `customColors`, so where those are literal types, a colour added there without a name here fails
 * to compile.
 */
const colorNames: Record<(typeof customColors)[number], string> = {
  '#0057ba': 'granatowy',
  '#f45051': 'czerwony',
  '#4abf42': 'zielony',
  '#ffc107': 'żółty',
  '#f9931e': 'pomarańczowy',
  '#557ef4': 'niebieski',
  '#62cbc9': 'turkusowy',
};

function ColorChoice({ form }: PartProps) {
  const styles = useStyles();
  const { value, onChange, disabled } = useField(form, 'color');
  return (
    <View role="radiogroup" aria-label="Kolor wyróżniający" style={styles.colors}>
      <Text style={styles.colorsLabel}>Kolor wyróżniający</Text>
      <View style={styles.swatches}>
        {customColors.map((color) => {
          // The stored value is the colour string itself, so the match is exact, letter case
          // included. A chosen swatch gets a border in its own colour and looks like a full disc
          // of 40 points; the others keep a ring of 4 points around a centre of 32.
          const isChosen = color === value;
          return (
            <PressableOpacity
              key={color}
              role="radio"
              accessibilityLabel={colorNames[color]}
              accessibilityState={{ checked: isChosen, disabled }}
              disabled={disabled}
              hitSlop={2}
              onPress={() => onChange(color)}
              style={[
                styles.swatch,
                { backgroundColor: color },
                isChosen && { borderColor: color },
              ]}
            >
              {isChosen && <Icon name="checkmark-outline" size={24} color="#fff" />}
            </PressableOpacity>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The swatch sizes fit exactly at 360 points: 360 less 2 × 36 of padding, plus 2 × 11 won back by
 * the negative margin, leaves 310, and 7 × 40 plus 6 gaps of 5 is 310 too. A larger swatch or gap,
 * or an eighth colour, would wrap onto a second line there.
 */
const useStyles = makeStyles((theme) => ({
  screen: { backgroundColor: theme.bg },
  colors: { paddingHorizontal: 36, paddingBottom: 8 },
  colorsLabel: { marginBottom: 8, fontSize: 13, color: theme.inputPlaceholder },
  // All seven stand in one row on a phone 360 points wide.
  swatches: { flexDirection: 'row', flexWrap: 'wrap', gap: 5, marginHorizontal: -11 },
  swatch: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 4,
    borderColor: theme.mode === 'light' ? '#ffffffcc' : theme.bgLight,
    borderRadius: 20,
  },
  preview: {
    gap: 4,
    marginVertical: 8,
    marginHorizontal: 16,
    paddingVertical: 28,
    paddingHorizontal: 16,
    borderRadius: 16,
  },
  previewTitle: { fontSize: 30, lineHeight: 36, textAlign: 'center', color: '#fff' },
  previewText: { fontSize: 18, textAlign: 'center', color: '#fff' },
}));
