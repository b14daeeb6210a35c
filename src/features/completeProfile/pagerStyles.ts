/*
 * Clips what overflows the pager's frame; pages aside stay unstyled.
 */
import type { ViewStyle } from 'react-native';

export const pagerStyles: Record<'frame' | 'pageAside', ViewStyle> = {
  frame: { overflow: 'hidden' },
  pageAside: {},
};
