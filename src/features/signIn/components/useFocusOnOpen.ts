import { useEffect, useRef } from 'react';
import type { InputBasicHandle } from '@/components/InputBasic';
import { isFieldFocused } from '@/platform/isFieldFocused';

/** Until then the screen has slid in, and the keyboard can follow smoothly. */
const FOCUS_DELAY_MS = 600;

/**
 * A handle for the field that takes the focus shortly after the screen has opened and is ready, unless
 * one has it.
 */
export function useFocusOnOpen(isReady = true) {
  const field = useRef<InputBasicHandle>(null);
  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(() => {
      if (!isFieldFocused()) field.current?.focus();
    }, FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isReady]);
  return field;
}
