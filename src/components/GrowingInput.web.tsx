/*
 * Fits the browser's text area to its text between the two bounds, before the browser paints. The
 * effect runs again when the value or a bound changes.
 */
import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { TextInput as NativeTextInput } from 'react-native';
import type { GrowingInputProps } from './GrowingInput';
import { TextInput } from './TextInput';

/** A browser's field keeps its height whatever is typed, so it is measured with every change. */
export function GrowingInput({ ref, leastHeight, mostHeight, ...props }: GrowingInputProps) {
  const field = useRef<NativeTextInput>(null);
  useImperativeHandle(ref, () => field.current!);
  useLayoutEffect(() => {
    const element = field.current as unknown as HTMLTextAreaElement;
    // scrollHeight is never less than the field's own height, so without this collapse it could
    // grow but not shrink.
    element.style.height = '0px';
    const borders = element.offsetHeight - element.clientHeight;
    // Text of 70 with borders of 2 asks for 72; a mostHeight of 60 cuts that to 60.
    const height = Math.max(element.scrollHeight + borders, leastHeight);
    element.style.height = `${Math.min(height, mostHeight)}px`;
  }, [props.value, leastHeight, mostHeight]);
  return <TextInput {...props} ref={field} multiline />;
}
