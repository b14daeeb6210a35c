import NativeSlider from '@react-native-community/slider';
import type { StyleProp, ViewStyle } from 'react-native';
import { withoutCrumbs } from '@/core/numbers/decimals';
import { useTheme } from '@/core/theme/useTheme';

export type SliderProps = {
  /** What a screen reader calls it. */
  label: string;
  value: number;
  max: number;
  step?: number;
  /** Follows the thumb. A tap on the track moves it there. */
  onChange?: (value: number) => void;
  onStart?: () => void;
  /** The thumb was let go. */
  onEnd?: (value: number) => void;
  /** How a screen reader says the value: "30 g". */
  valueText?: string;
  color?: string;
  trackColor?: string;
  style?: StyleProp<ViewStyle>;
};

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
  trackColor,
  style,
}: SliderProps) {
  const theme = useTheme();
  return (
    <NativeSlider
      tapToSeek
      accessibilityLabel={label}
      accessibilityValue={{ text: valueText }}
      value={value}
      minimumValue={0}
      maximumValue={max}
      step={step}
      // The phone counts with half the digits: 0.3 comes as 0.30000001192092896.
      onValueChange={(moved) => onChange?.(withoutCrumbs(moved))}
      onSlidingStart={onStart}
      onSlidingComplete={(chosen) => onEnd?.(withoutCrumbs(chosen))}
      minimumTrackTintColor={color ?? theme.accent}
      thumbTintColor={color ?? theme.accent}
      maximumTrackTintColor={trackColor ?? theme.inputBorder}
      style={[{ height: 44 }, style]}
    />
  );
}
