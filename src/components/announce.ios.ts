import { AccessibilityInfo } from 'react-native';

/** iOS knows no live regions. A text waits for its turn: a form can show several at once. */
export const announce = (text: string): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
