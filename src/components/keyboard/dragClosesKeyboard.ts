/** For a scrolling view: a drag of its content closes the keyboard. */
export const dragClosesKeyboard = { keyboardDismissMode: 'on-drag' } as const;
