/*
 * Follows the browser's reduced-motion setting: React reads the media query's current answer and
 * draws again when that changes.
 */
import { useSyncExternalStore } from 'react';
import type * as phone from './useLessMotion';

const wish = matchMedia('(prefers-reduced-motion: reduce)');

const subscribe = (listener: () => void) => {
  wish.addEventListener('change', listener);
  return () => wish.removeEventListener('change', listener);
};

export const useLessMotion: typeof phone.useLessMotion = () =>
  useSyncExternalStore(subscribe, () => wish.matches);
