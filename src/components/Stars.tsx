import { StyleSheet, View } from 'react-native';
import { Icon } from './Icon';
import { PressableOpacity } from './PressableOpacity';

type Props = {
  /** What a screen reader calls the row. */
  label: string;
  /** 0 where there is none yet. */
  rate: number;
  onRate: (rate: number) => unknown;
  disabled: boolean;
  /** One star's. */
  size?: number;
};

const RATES = [1, 2, 3, 4, 5];

/** Five stars to rate something by. */
export function Stars({ label, rate, onRate, disabled, size = 32 }: Props) {
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={label} style={styles.row}>
      {RATES.map((value) => (
        <PressableOpacity
          key={value}
          accessibilityRole="radio"
          accessibilityLabel={`Oceń na ${value}`}
          accessibilityState={{ checked: value === rate, disabled }}
          disabled={disabled}
          onPress={() => onRate(value)}
          pressedOpacity={1}
          style={[styles.star, { width: size + 12 }]}
        >
          <Icon name="star" size={size} color={value <= rate ? '#ecb10d' : '#d2d6db'} />
        </PressableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  star: { alignItems: 'center', justifyContent: 'center', height: 44 },
});
