import { useEffect, useRef } from 'react';
import type { InputBasicHandle } from '@/components/InputBasic';
import { isFieldFocused } from '@/platform/isFieldFocused';

/** Until then the screen has slid in, and the keyboard can follow smoothly. */
const SLID_IN_MS = 600;

/**
 * A handle for the field that takes the focus shortly after the screen has opened and is ready, unless
 * one has it.
 */
export function useFocusOnOpen<Field extends { focus: () => void } = InputBasicHandle>({
  isReady = true,
  delay = SLID_IN_MS,
} = {}) {
  const field = useRef<Field>(null);
  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(() => {
      if (!isFieldFocused()) field.current?.focus();
    }, delay);
    return () => clearTimeout(timer);
  }, [isReady, delay]);
  return field;
}
