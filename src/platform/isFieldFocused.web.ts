/**
 * Goes by the page's active element; without one the answer is false.
 */
export const isFieldFocused = (): boolean =>
  document.activeElement?.matches('input, textarea') ?? false;
