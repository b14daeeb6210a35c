import NativeSlider from '@react-native-community/slider';
import { StyleSheet } from 'react-native';

export type SliderProps = {
  /** From 0 to `max`. */
  value: number;
  max: number;
  step: number;
  /** What a screen reader says: what is set here, and how far it stands. */
  label: string;
  valueText?: string;
  color: string;
  trackColor: string;
  /** A finger takes it. A tap on the track counts as a move to that point. */
  onStart?: () => void;
  /** Each new place while it is moved. */
  onChange?: (value: number) => void;
  /** It was let go. */
  onEnd?: (value: number) => void;
};

/** A value that is set by pulling; it fills the width that its parent has. */
export function Slider({
  value,
  max,
  step,
  label,
  valueText,
  color,
  trackColor,
  onStart,
  onChange,
  onEnd,
}: SliderProps) {
  return (
    <NativeSlider
      value={value}
      minimumValue={0}
      maximumValue={max}
      step={step}
      tapToSeek
      accessibilityLabel={label}
      accessibilityValue={valueText ? { text: valueText } : undefined}
      minimumTrackTintColor={color}
      maximumTrackTintColor={trackColor}
      thumbTintColor={color}
      onSlidingStart={onStart}
      onValueChange={onChange}
      onSlidingComplete={onEnd}
      style={styles.slider}
    />
  );
}

const styles = StyleSheet.create({ slider: { flex: 1, minHeight: 40 } });
