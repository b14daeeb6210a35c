import { fieldsSchema } from './fieldsSchema';

const options = {
  gender: fieldsSchema.userGender._values,
  goal: fieldsSchema.userGoal._values,
  activity: fieldsSchema.userActivity._values,
};

/** A profile value in words, "" when there are none for it; levels come as numbers or as texts. */
export const getFieldLabel = (field: keyof typeof options, value: string | number): string =>
  options[field].find((option) => option.value === String(value))?.label ?? '';
