/** A browser scrolls by itself when a field is entered, and would close the keyboard again. */
export const dragClosesKeyboard = {};
