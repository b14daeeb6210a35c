import { StyleSheet, View } from 'react-native';

const DOT = 6;
const CURRENT_DOT = 60;

type Props = {
  count: number;
  /** The page the slider stands on; between two pages a fraction. */
  position: number;
};

/** One dot for each page; a dot grows as its page moves in. */
export function SliderDots({ count, position }: Props) {
  return (
    <View aria-hidden style={styles.row}>
      {Array.from({ length: count }, (_, page) => {
        const nearness = Math.max(0, 1 - Math.abs(position - page));
        const width = DOT + (CURRENT_DOT - DOT) * nearness;
        return <View key={page} testID="slider-dot" style={[styles.dot, { width }]} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  dot: { height: DOT, borderRadius: DOT / 2, margin: 5, backgroundColor: '#63698e' },
});
