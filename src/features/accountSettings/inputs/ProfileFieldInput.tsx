import { View } from 'react-native';
import type { AppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { DateInput } from './DateInput';
import { Error } from './Error';
import { FormRadio } from './FormRadio';
import { FormInputText as NumberInput } from './number/FormInputText';
import type { ProfileFieldDescriptor } from './ProfileFieldDescriptor';
import { FormInputText as TextInput } from './text/FormInputText';

type Props = {
  field: ProfileFieldDescriptor;
  form: AppForm<{ value: string | Date }>;
};

/** The input that the kind of the value calls for. */
export function ProfileFieldInput({ field, form }: Props) {
  const { value, onChange, error, touched } = useField(form, 'value');

  if (field.field === 'date') {
    return <DateInput value={value as Date} onChange={onChange} error={error} touched={touched} />;
  }

  if (field.field === 'radio') {
    const choose = (option: string) => {
      if (form.submitting) return;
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
  };
  return field.field === 'input' ? (
    <NumberInput {...text} units={field.units} />
  ) : (
    <TextInput {...text} />
  );
}
