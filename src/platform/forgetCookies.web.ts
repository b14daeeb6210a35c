/** The page may not touch the service's cookies, and sends it none. */
export const forgetCookies = (): void => undefined;
