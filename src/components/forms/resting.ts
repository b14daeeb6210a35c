import type { ViewStyle } from 'react-native';

/** How fields look while their form is sent, and how those without `disabled` rest. */
export const resting: ViewStyle = { opacity: 0.5, pointerEvents: 'none' };
