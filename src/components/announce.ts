/** Android and browsers say by themselves what appears in a live region. */
export const announce = (_text: string): void => undefined;
