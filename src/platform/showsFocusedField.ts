/** The system scrolls a field that is entered above the keyboard. */
export const showsFocusedField = true;
