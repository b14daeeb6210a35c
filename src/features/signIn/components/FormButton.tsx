import type { ComponentProps } from 'react';
import { FormButton as SharedButton } from '@/components/FormButton';

/** The account stack's submit button: its caption stays white while the button is greyed out. */
export const FormButton = (props: ComponentProps<typeof SharedButton>) => (
  <SharedButton {...props} greyedColor="#fff" />
);
