import type { RefObject } from 'react';
import type { View } from 'react-native';

/** A phone has no mouse: see useWheelOver.web.ts. */
export function useWheelOver(
  _areaRef: RefObject<View | null>,
  _onTurn: (turned: number) => void,
): void {}
