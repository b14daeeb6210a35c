type Speaking = { ariaNotify?: (text: string) => void };

/** Browsers that can't yet are silent. */
export const announce = (text: string): void => (document as Speaking).ariaNotify?.(text);

export const announceResult = announce;
