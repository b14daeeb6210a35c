import { useRef } from 'react';
import type { SliderProps } from './Slider';

/** The browser's own. Its keys move it step by step, each a move of its own. */
export function Slider({
  value,
  max,
  step,
  label,
  valueText,
  color,
  onStart,
  onChange,
  onEnd,
}: SliderProps) {
  const isHeld = useRef(false);

  const letGo = (reached: number) => {
    if (!isHeld.current) return;
    isHeld.current = false;
    onEnd?.(reached);
  };

  return (
    <input
      type="range"
      min={0}
      max={max}
      step={step}
      value={value}
      aria-label={label}
      aria-valuetext={valueText}
      onPointerDown={() => {
        isHeld.current = true;
        onStart?.();
      }}
      onChange={({ currentTarget }) => {
        const reached = Number(currentTarget.value);
        if (!isHeld.current) onStart?.();
        onChange?.(reached);
        if (!isHeld.current) onEnd?.(reached);
      }}
      onPointerUp={({ currentTarget }) => letGo(Number(currentTarget.value))}
      onPointerCancel={({ currentTarget }) => letGo(Number(currentTarget.value))}
      style={{ flex: 1, minWidth: 0, height: 40, margin: 0, accentColor: color }}
    />
  );
}
