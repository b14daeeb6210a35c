import { Platform } from 'react-native';

/** The phone system as the service and the theme know it. */
export const platformName: 'android' | 'ios' = Platform.OS === 'ios' ? 'ios' : 'android';
