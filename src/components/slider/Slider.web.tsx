/*
 * Wraps a range input and turns its events into a start, moves and an end. A drag from 3 to 5 may
 * give `onStart`, `onChange(4)`, `onChange(5)`, then `onEnd(5)`.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import type { SliderProps } from './Slider';

/** The browser's own. It tells of every move, and of the end as a "change" or by the keyboard. */
export function Slider({
  label,
  value,
  min = 0,
  max,
  step = 1,
  onChange,
  onStart,
  onEnd,
  valueText = String(value),
  disabled = false,
  color,
  style,
}: SliderProps) {
  const theme = useTheme();
  // A ref, because it must outlast the renders that `onChange` causes during a drag without
  // causing any itself.
  const isMoving = useRef(false);
  const move = (moved: number) => {
    if (!isMoving.current) onStart?.();
    isMoving.current = true;
    onChange?.(moved);
  };
  return (
    <View style={[{ height: 44, justifyContent: 'center' }, style]}>
      <input
        type="range"
        aria-label={label}
        aria-valuetext={valueText}
        disabled={disabled}
        value={value}
        min={min}
        max={max}
        step={step}
        onChange={(event) => move(event.target.valueAsNumber)}
        ref={(input) => {
          if (!input) return;
          // The ref callback is new at each render, so React removes the old listener and adds one
          // that calls the current `onEnd`.
          const end = () => {
            isMoving.current = false;
            onEnd?.(input.valueAsNumber);
          };
          input.addEventListener('change', end); // React's `onChange` is the "input" event
          return () => input.removeEventListener('change', end);
        }}
        style={{ width: '100%', height: 44, margin: 0, accentColor: color ?? theme.accent }}
      />
    </View>
  );
}
