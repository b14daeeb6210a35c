/** A browser measures it in any case, and would draw scroll bars. */
export const cutting = { overflow: 'hidden' } as const;
