import type { Ref } from 'react';
import type { TextInput as NativeTextInput, TextInputProps } from 'react-native';
import { TextInput } from './TextInput';

export type GrowingInputProps = Omit<TextInputProps, 'multiline'> & {
  ref?: Ref<NativeTextInput>;
  leastHeight: number;
  /** A longer text scrolls inside. */
  mostHeight: number;
};

/** A field for several lines that is as high as its text asks. */
export function GrowingInput({ leastHeight, mostHeight, style, ...props }: GrowingInputProps) {
  return (
    <TextInput
      {...props}
      multiline
      textAlignVertical="top"
      style={[style, { minHeight: leastHeight, maxHeight: mostHeight }]}
    />
  );
}
