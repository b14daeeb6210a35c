import { startOfToday } from 'date-fns/startOfToday';
import { subYears } from 'date-fns/subYears';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import * as v from 'valibot';
import type { GenericSchema } from 'valibot';
import { Loading } from '@/components/Loading';
import { parseDate, toDay } from '@/core/dates/day';
import { useAppForm } from '@/core/forms/useAppForm';
import { makeStyles } from '@/core/theme/makeStyles';
import { Header } from './Header';
import type { FieldKind, ProfileFieldDescriptor } from './ProfileFieldDescriptor';
import { ProfileFieldInput } from './ProfileFieldInput';
import { StepBtn } from './StepBtn';

export type FieldValue = string | Date;

type Props = {
  field: ProfileFieldDescriptor;
  /** As the profile holds it by now. */
  initialValue?: string | number;
  /** Stands above the input. */
  notice?: ReactNode;
  saveLabel: string;
  save: (value: string) => Promise<unknown>;
  onSaved?: () => void;
};

/** The date wheel always shows a day, so the form holds one from the start. */
const startValue = (kind: FieldKind, initialValue: string | number): FieldValue =>
  kind === 'date'
    ? (parseDate(String(initialValue)) ?? subYears(startOfToday(), 18))
    : String(initialValue);

/** Asks for one value of the profile and saves it: a typed one by the button, an option at once. */
export function ProfileFieldForm({
  field,
  initialValue = '',
  notice,
  saveLabel,
  save,
  onSaved,
}: Props) {
  const styles = useStyles();
  const form = useAppForm<{ value: FieldValue }>({
    defaultValues: { value: startValue(field.field, initialValue) },
    rules: v.object({ value: field.validationSchema as GenericSchema<FieldValue> }),
    onSubmit: ({ value }) => save(formatValue(field.field, value)),
    onSaved,
    of: field.api_field,
  });

  return (
    <View style={styles.form}>
      <Header title={field.title} />
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.field}>
        {notice}
        <ProfileFieldInput field={field} form={form} />
      </ScrollView>
      {field.field !== 'radio' ? (
        <StepBtn
          label={saveLabel}
          btnAction={form.submit}
          disabled={!form.valid}
          pending={form.submitting}
        />
      ) : (
        form.submitting && (
          <View style={styles.saving}>
            <Loading />
          </View>
        )
      )}
    </View>
  );
}

/** A form's value as the service takes it: dates as the local day, all else as typed. */
const formatValue = (kind: FieldKind, value: string | Date): string =>
  kind === 'date' ? toDay(value as Date) : (value as string);

const useStyles = makeStyles(() => ({
  // No higher than the screen, and no higher than needed: the button stays close to the value.
  form: { flexShrink: 1 },
  field: { flexGrow: 0, flexShrink: 1 },
  saving: { height: 60 },
}));
