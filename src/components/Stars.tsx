import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { Icon } from './Icon';
import { PressableOpacity } from './PressableOpacity';
import { useState, useRef } from 'react';
import { useOnePressAtATime } from './useOnePressAtATime';

type Props = {
  /** What a screen reader calls the row. */
  label: string;
  /** 0 where there is none yet. */
  rate: number;
  /** While the promise it returns is on its way, the row shows the new rate, dimmed. */
  onRate: (rate: number) => unknown;
  disabled?: boolean;
  /** One star's. */
  size?: number;
};

const RATES = [1, 2, 3, 4, 5];

/** Five stars to rate something by. */
export function Stars({ label, rate, onRate, disabled = false, size = 32 }: Props) {
  const [chosen, setChosen] = useState(0);
  const pressed = useRef(0); // the state would be a press behind
  const { press, pending } = useOnePressAtATime(() => onRate(pressed.current));
  const choose = (value: number) => {
    pressed.current = value;
    setChosen(value);
    void press();
  };
  const shown = pending ? chosen : rate;
  // As pale as on white, five empty stars would shine on a dark ground.
  const emptyColor = useTheme().mode === 'light' ? '#d2d6db' : '#5a6072';
  const rests = disabled || pending;
  return (
    <View
      accessibilityRole="radiogroup"
      accessibilityLabel={label}
      style={[styles.row, pending && styles.pending]}
    >
      {RATES.map((value) => (
        <PressableOpacity
          key={value}
          accessibilityRole="radio"
          accessibilityLabel={`Oceń na ${value}`}
          accessibilityState={{ checked: value === shown, disabled: rests, busy: pending }}
          disabled={rests}
          onPress={() => choose(value)}
          pressedOpacity={1}
          style={[styles.star, { width: size + 12 }]}
        >
          <Icon name="star" size={size} color={value <= shown ? '#ecb10d' : emptyColor} />
        </PressableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  pending: { opacity: 0.5 },
  star: { alignItems: 'center', justifyContent: 'center', height: 44 },
});
