import type { ComponentProps } from 'react';
import { FormButton } from '@/components/FormButton';

/** The one way on from a form. */
export const StepBtn = (props: ComponentProps<typeof FormButton>) => (
  <FormButton {...props} icon="chevron-forward" style={{ marginVertical: 20 }} />
);
