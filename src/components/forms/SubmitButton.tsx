import type { ComponentProps } from 'react';
import type { AppForm } from '@/core/forms/useAppForm';
import { FormButton } from '../FormButton';

type Props = Omit<ComponentProps<typeof FormButton>, 'btnAction'> & {
  form: Pick<AppForm<never>, 'submit' | 'submitting' | 'valid'>;
};

/** Sends a form. It rests while a field is wrong, unless `disabled` says otherwise. */
export const SubmitButton = ({ form, disabled, pending, ...button }: Props) => (
  <FormButton
    {...button}
    btnAction={form.submit}
    disabled={disabled ?? !form.valid}
    pending={pending || form.submitting}
  />
);
