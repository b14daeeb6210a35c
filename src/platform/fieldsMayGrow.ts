import { Platform } from 'react-native';

/**
 * Fields of several lines may grow and name their return key. On Android 13 they jump when they grow,
 * and a return key of their own closes the keyboard.
 */
export const fieldsMayGrow = !(Platform.OS === 'android' && Platform.Version === 33);
