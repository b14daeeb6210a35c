import { AccessibilityInfo } from 'react-native';

/** Lets a screen reader say what has happened without a word on screen. A text waits for its turn. */
export const announce = (text: string): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
