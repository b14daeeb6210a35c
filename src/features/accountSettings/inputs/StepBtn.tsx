import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { FormButton } from '@/components/FormButton';

/** The one way on from a form. */
export const StepBtn = (props: ComponentProps<typeof FormButton>) => (
  <View style={{ paddingVertical: 10 }}>
    <FormButton {...props} icon="chevron-forward" />
  </View>
);
