import type { KeyboardTypeOptions } from 'react-native';
import type { GenericSchema } from 'valibot';

export type FieldKind =
  /** A list of options; choosing one saves it. */
  | 'radio'
  /** A date wheel. */
  | 'date'
  /** A large number with its unit. */
  | 'input'
  /** One line of text. */
  | 'inputBasic';

/** An option's value is a text, also where the profile holds a number. */
export type FieldOption = { value: string; label: string; des?: string };

/** One value of the profile: how it is asked for, checked and sent. */
export type ProfileFieldDescriptor<ApiField extends string = string> = {
  /** The value's name in the request. */
  api_field: ApiField;
  title: string;
  field: FieldKind;
  placeholder?: string;
  keyboardType?: KeyboardTypeOptions;
  units?: string;
  _values?: FieldOption[];
  validationSchema: GenericSchema<string> | GenericSchema<Date>;
};
