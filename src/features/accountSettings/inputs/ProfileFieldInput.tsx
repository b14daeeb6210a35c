/*
 * Picks the control for one profile value by the descriptor's kind and ties it to the form's
 * single field `value`. Dates and typed texts only write to the form, and the button of
 * ProfileFieldForm submits them later; an option writes and submits in one tap. The value is a
 * Date for the kind 'date' and a string for the others. ProfileFieldForm sets it up that way, and
 * the casts here rely on it.
 */
import { startOfToday } from 'date-fns/startOfToday';
import { subYears } from 'date-fns/subYears';
import { View } from 'react-native';
import { DateWheel } from '@/components/dateWheel/DateWheel';
import { FormRadio } from '@/components/forms/FormRadio';
import { resting } from '@/components/forms/resting';
import type { AppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { Error } from './Error';
import type { ProfileFieldDescriptor } from './ProfileFieldDescriptor';
import { ProfileNumberInput } from './ProfileNumberInput';
import { ProfileTextInput } from './ProfileTextInput';

/** Birthdays. */
const earliest = subYears(startOfToday(), 99);
/**
 * Both bounds are worked out once, when the module loads: on 2026-06-05 they become 1927-06-05 and
 * 2019-06-05.
 */
const latest = subYears(startOfToday(), 7);

type Props = {
  field: ProfileFieldDescriptor;
  form: AppForm<{ value: string | Date }>;
};

/** The input that the kind of the value calls for. */
export function ProfileFieldInput({ field, form }: Props) {
  const { value, onChange, error, touched, disabled } = useField(form, 'value');

  if (field.field === 'date') {
    return (
      <View style={disabled && resting}>
        <DateWheel value={value as Date} earliest={earliest} latest={latest} onChange={onChange} />
        <Error show={touched && error !== undefined} text={error} />
      </View>
    );
  }

  if (field.field === 'radio') {
    // The submit follows the change without a redraw in between, so the form has to send the
    // option just written, not the one last drawn.
    const choose = (option: string) => {
      onChange(option);
      void form.submit();
    };
    return (
      <View role="radiogroup" aria-label={field.title}>
        {field._values?.map((option) => (
          <FormRadio
            key={option.value}
            label={option.label}
            labelInfo={option.des}
            value={option.value}
            selected={value as string}
            onSelect={choose}
          />
        ))}
        <Error show={error !== undefined} text={error} />
      </View>
    );
  }

  const text = {
    name: field.title,
    value: value as string,
    onChange,
    placeholder: field.placeholder,
    keyboardType: field.keyboardType,
    error,
    disabled,
  };
  // 'inputBasic' is what remains here, so a new kind without a branch of its own would be drawn as
  // plain text.
  return field.field === 'input' ? (
    <ProfileNumberInput {...text} units={field.units} />
  ) : (
    <ProfileTextInput {...text} />
  );
}
