/**
 * On iOS a field that is entered isn't scrolled above the keyboard by the system.
 */
export const showsFocusedField = false;
