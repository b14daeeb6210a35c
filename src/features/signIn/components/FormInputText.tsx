import type { ComponentProps } from 'react';
import { InputBasic } from '@/components/InputBasic';

/** The text field of the two screens that ask for a code from an SMS. */
export const FormInputText = (props: ComponentProps<typeof InputBasic>) => (
  <InputBasic
    maxLength={24}
    revealable={false}
    smallLabelSize={11}
    lineColor="#E9EFF4"
    {...props}
  />
);
