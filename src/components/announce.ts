import { AccessibilityInfo } from 'react-native';

/** Lets a screen reader say what has happened without a word on screen. A text waits for its turn. */
export const announce = (text: string): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** The same about what closes a screen. An iPhone says it to the end, where the next screen would cut it off. */
export const announceResult = (text: string): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true, priority: 'high' });
