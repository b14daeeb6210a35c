import type { ViewStyle } from 'react-native';

/** For fields that take no `disabled`, while their form is sent: dimmed, and out of reach of a finger. */
export const resting: ViewStyle = { opacity: 0.5, pointerEvents: 'none' };
