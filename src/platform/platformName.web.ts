/** To the service and to every feature the browser build is an Android phone. */
export const platformName: 'android' | 'ios' = 'android';
