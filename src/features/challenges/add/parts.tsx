/*
 * Draws the two controls that both challenge screens end with: the choice of a duration and the
 * start button. Neither keeps state; the first reads and writes the field it is given, and the
 * second reflects the state of the form and calls its `submit`. The choices come from the
 * `durations` table, so the screens need no list of their own.
 */
import { View } from 'react-native';
import { PillButton } from '@/components/PillButton';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { durations } from '../tables';

type RangeBtnsProps = {
  /** What `useField` gives. */
  field: { value: number; onChange: (days: number) => void; disabled: boolean };
};

/** How long the challenge will last. */
export function RangeBtns({ field }: RangeBtnsProps) {
  const styles = useStyles();
  return (
    <View role="radiogroup" aria-label="Czas trwania" style={styles.ranges}>
      {durations.map(({ label, value }) => {
        // If the field holds a number that isn't in `durations`, no button is checked. Both
        // screens start from 7.
        const isChosen = value === field.value;
        return (
          <PressableOpacity
            key={value}
            role="radio"
            accessibilityLabel={label}
            accessibilityState={{ checked: isChosen, disabled: field.disabled }}
            disabled={field.disabled}
            onPress={() => field.onChange(value)}
            style={[styles.range, isChosen && styles.chosenRange]}
          >
            <Text style={[styles.rangeText, isChosen && styles.chosenRangeText]}>{label}</Text>
          </PressableOpacity>
        );
      })}
    </View>
  );
}

type StartBtnProps = {
  /**
   * Asks for just the members the button uses, so forms with different values fit without a type
   * parameter.
   */
  form: { submit: () => Promise<void>; submitting: boolean; valid: boolean };
  bg: string;
  /**
   * Needed where `bg` changes with the theme: the custom screen passes `colorPrimary` as the
   * ground and the theme's background as the text.
   */
  textColor?: string;
  /** The list of challenges is still on its way. */
  pending?: boolean;
};

/**
 * Busy and invalid are kept apart: a running submission or a list still loading makes the button
 * pending, while an invalid form disables it and fades it to 0.2.
 */
export function StartBtn({ form, bg, textColor = '#fff', pending = false }: StartBtnProps) {
  const styles = useStyles();
  return (
    <PillButton
      label="Zaczynam!"
      color={bg}
      textColor={textColor}
      height={60}
      fontSize={20}
      onPress={form.submit}
      pending={form.submitting || pending}
      disabled={!form.valid}
      style={[styles.start, !form.valid && styles.resting]}
    />
  );
}

/**
 * A chosen duration swaps the two colours: `colorPrimary` moves from the text to the ground and
 * the theme's background becomes the text. These styles come later in the style arrays, so they
 * win. The radius of 22 is half of the minimum height of 44, which gives round ends; a change to
 * one calls for the other.
 */
const useStyles = makeStyles((theme) => {
  const isLight = theme.mode === 'light';
  return {
    ranges: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      gap: 8,
      paddingVertical: 12,
      paddingHorizontal: 16,
    },
    range: {
      minHeight: 44,
      justifyContent: 'center',
      paddingHorizontal: 18,
      borderRadius: 22,
      backgroundColor: isLight ? '#eef0f4' : theme.bgLight,
    },
    chosenRange: { backgroundColor: theme.colorPrimary },
    rangeText: { fontSize: 16, color: theme.colorPrimary },
    chosenRangeText: { color: theme.bg },
    start: { marginVertical: 10, marginHorizontal: 25 },
    resting: { opacity: 0.2 },
  };
});
