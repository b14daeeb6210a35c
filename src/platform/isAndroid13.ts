import { Platform } from 'react-native';

/** Its fields of several lines jump when they grow, and close the keyboard on a return key of their own. */
export const isAndroid13 = Platform.OS === 'android' && Platform.Version === 33;
