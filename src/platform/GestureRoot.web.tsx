import type { ReactNode } from 'react';
import { View } from 'react-native';

/** A browser notices gestures by itself. */
export function GestureRoot({ children }: { children: ReactNode }) {
  return <View style={{ flex: 1 }}>{children}</View>;
}
