/*
 * Puts a browser range input behind the shared slider props and turns its events into `onStart`,
 * `onChange` and `onEnd`. A drag has one start and one end around its many changes, while a change
 * without a pointer brings its own. `isHeld` tells the two apart.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import type { SliderProps } from './Slider';

/** The browser's own. Its keys move it step by step, each a move of its own. */
export function Slider({
  label,
  value,
  max,
  step = 1,
  onChange,
  onStart,
  onEnd,
  valueText = String(value),
  color,
  style,
}: SliderProps) {
  const theme = useTheme();
  // A ref, so that the next event sees it at once, without a render between.
  const isHeld = useRef(false);

  const letGo = (reached: number) => {
    // Whichever of pointer up and cancel comes first ends the drag; another finds nothing held, so
    // `onEnd` isn't called twice.
    if (!isHeld.current) return;
    isHeld.current = false;
    onEnd?.(reached);
  };

  return (
    <View style={[{ height: 44, justifyContent: 'center' }, style]}>
      <input
        type="range"
        aria-label={label}
        aria-valuetext={valueText}
        value={value}
        min={0}
        max={max}
        step={step}
        onPointerDown={() => {
          isHeld.current = true;
          onStart?.();
        }}
        onChange={({ currentTarget }) => {
          const reached = currentTarget.valueAsNumber;
          // An arrow key that moves 5 to 6 gives `onStart()`, `onChange(6)`, `onEnd(6)`.
          if (!isHeld.current) onStart?.();
          onChange?.(reached);
          if (!isHeld.current) onEnd?.(reached);
        }}
        onPointerUp={({ currentTarget }) => letGo(currentTarget.valueAsNumber)}
        onPointerCancel={({ currentTarget }) => letGo(currentTarget.valueAsNumber)}
        style={{ width: '100%', height: 44, margin: 0, accentColor: color ?? theme.accent }}
      />
    </View>
  );
}
