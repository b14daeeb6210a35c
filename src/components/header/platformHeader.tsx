import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** The system draws a whole header by itself. */
export const platformHeader = (): NativeStackNavigationOptions => ({ headerShadowVisible: true });

/** The system's arrow and its back key already leave a nested stack from its first screen. */
export const customBackButton = (_handleBack: () => void): NativeStackNavigationOptions =>
  platformHeader();
