import { TextInput } from 'react-native';

/** Whether some text field has the focus: somebody types, or is about to. */
export const isFieldFocused = (): boolean => Boolean(TextInput.State.currentlyFocusedInput());
