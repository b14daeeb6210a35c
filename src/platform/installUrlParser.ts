import { setupURLPolyfill } from 'react-native-url-polyfill';

/** The phones' script engine has no complete `URL` and `URLSearchParams`. */
export const installUrlParser = (): void => setupURLPolyfill();
