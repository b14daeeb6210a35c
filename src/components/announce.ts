import { AccessibilityInfo } from 'react-native';

/** Lets a screen reader say what has happened without a word on screen. A text waits for its turn. */
export const announce = (text: string): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** The same for what closes a screen: the name of the next one would cut an iPhone's reader short. */
export const announceResult = (text: string): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true, priority: 'high' });
