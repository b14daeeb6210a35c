import type { RefObject } from 'react';
import type { View } from 'react-native';

/** A phone has no mouse: see useWheel.web.ts. */
export function useWheel(
  _areaRef: RefObject<View | null>,
  _onTurn: (turned: number, at: { x: number; y: number }) => void,
): void {}
