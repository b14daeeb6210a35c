/** The browser build is served by the service itself unless it is told another one. */
export const serviceOrigin = process.env.EXPO_PUBLIC_SERVICE_ORIGIN || window.location.origin;
