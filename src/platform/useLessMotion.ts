import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let isWanted = false;
const listeners = new Set<() => void>();

function note(answer: boolean): void {
  isWanted = answer;
  listeners.forEach((listener) => listener());
}
AccessibilityInfo.isReduceMotionEnabled().then(note, () => undefined);
AccessibilityInfo.addEventListener('reduceMotionChanged', note);

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** The user has asked the phone for less motion: nothing moves on and on, and no film begins by itself. */
export const useLessMotion = (): boolean => useSyncExternalStore(subscribe, () => isWanted);
