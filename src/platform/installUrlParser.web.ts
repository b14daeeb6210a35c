/** A browser has `URL` and `URLSearchParams`. */
export const installUrlParser = (): void => undefined;
