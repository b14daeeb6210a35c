/*
 * Lets the user give a length of time by pressing a preset or typing its parts. The form is made
 * by useTimeForm in the component around the sheet and passed into TimeEntry, which draws one
 * field for each requested part. A preset only fills those fields and submits, so typed and chosen
 * times go through the same rules and reach onTime as numbers in the same way.
 */
import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';
import * as v from 'valibot';
import { FormDivider } from '@/components/FormDivider';
import { FramedInput } from '@/components/forms/FramedInput';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { plainNumber } from '@/core/forms/rules';
import { useAppForm, type AppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { makeStyles } from '@/core/theme/makeStyles';

type Parts = 'hours' | 'minutes' | 'seconds';
type TimeValues = Record<Parts, string>;
export type TimeForm = AppForm<TimeValues>;

/** A wrong field is only framed in red. */
const upTo = (most: number) =>
  v.pipe(v.string(), plainNumber.isWhole(''), plainNumber.isBetween(0, most, ''));
/**
 * The limits hold for presets as well: "12:59:59" is the longest time that passes, and "13" hours
 * are refused. Hours are checked even where a sheet doesn't show them.
 */
const rules = v.object({ hours: upTo(12), minutes: upTo(59), seconds: upTo(59) });

/** For the component around the sheet, so that closing keeps what was typed. An empty field is 0. */
export const useTimeForm = (
  of: 'rest' | 'workout',
  defaults: Partial<TimeValues>,
  onTime: (time: Record<Parts, number>) => void,
): TimeForm =>
  useAppForm<TimeValues>({
    of,
    defaultValues: { hours: '', minutes: '', seconds: '', ...defaults },
    follows: false,
    rules,
    // Number('') is 0, so an untouched field counts as nothing: "", "45" and "" arrive as 0, 45
    // and 0. A leading zero is dropped too, "05" becoming 5.
    onSubmit: ({ hours, minutes, seconds }) =>
      onTime({ hours: Number(hours), minutes: Number(minutes), seconds: Number(seconds) }),
  });

type Props = {
  form: TimeForm;
  /**
   * Sets which fields are shown and in what order; the pieces of a preset are matched to them by
   * position.
   */
  parts: readonly Parts[];
  /** Such as "01:30", with the same parts. A press fills the fields and submits them. */
  presets: readonly string[];
  /** Between the presets and the fields. */
  caption: string;
  /** The button that submits the fields. */
  children: ReactNode;
};

/** A length of time, from a list or typed. */
export function TimeEntry({ form, parts, presets, caption, children }: Props) {
  const styles = useStyles();
  const choose = (preset: string) => {
    const values = preset.split(':');
    // With minutes and seconds as the parts, "01:30" puts "01" into the minutes and "30" into the
    // seconds. A preset with fewer pieces than parts would set a field to undefined. A part that
    // isn't listed keeps the value it had.
    parts.forEach((part, index) => form.setValue(part, values[index]!));
    // Comes after the loop, so that the whole preset is submitted and not a mix with the earlier
    // values.
    void form.submit();
  };
  return (
    <View>
      <View style={styles.presets}>
        {presets.map((preset) => (
          <PressableOpacity key={preset} onPress={() => choose(preset)} style={styles.preset}>
            <TextSemiBold style={styles.presetText}>{preset}</TextSemiBold>
          </PressableOpacity>
        ))}
      </View>
      <FormDivider text={caption} />
      <View style={styles.fields}>
        {parts.map((part, index) => (
          <Fragment key={part}>
            {index > 0 && <TextSemiBold style={styles.colon}>:</TextSemiBold>}
            <TimeField form={form} part={part} />
          </Fragment>
        ))}
        {children}
      </View>
    </View>
  );
}

const labels = { hours: 'godziny', minutes: 'minuty', seconds: 'sekundy' };

function TimeField({ form, part }: { form: TimeForm; part: Parts }) {
  // The form may hold an error for a field before the user has been in it; the red frame waits
  // until the field is touched.
  const { value, onChange, error, touched } = useField(form, part);
  return (
    <FramedInput
      label={labels[part]}
      value={value}
      onChange={onChange}
      onSubmit={() => void form.submit()}
      isWrong={touched && error !== undefined}
      maxLength={2}
      placeholder="00"
    />
  );
}

const useStyles = makeStyles((theme) => ({
  presets: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16 },
  preset: {
    flexGrow: 1,
    flexBasis: '30%',
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 8,
  },
  presetText: { fontSize: 16, fontVariant: ['tabular-nums'], color: theme.colorPrimary },
  fields: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
  },
  colon: { fontSize: 18, color: theme.colorPrimary },
}));
