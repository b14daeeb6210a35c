/** From the emulator that is the computer on which it runs. */
const DEVELOPMENT = 'http://10.0.2.2:4100';

/** Where the REST service answers. A phone's release must be told when it is built, else it is "". */
export const serviceOrigin = process.env.EXPO_PUBLIC_SERVICE_ORIGIN || (__DEV__ ? DEVELOPMENT : '');
