import { useEffect, useRef, useState } from 'react';
import {
  ScrollView,
  View,
  type AccessibilityActionEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';

export type Column = {
  /** What a screen reader calls the column. */
  label: string;
  /** What can be chosen, in order. */
  texts: string[];
  /** Which text stands in the middle. */
  index: number;
  choose: (index: number) => void;
};

const ROW_HEIGHT = 40;
const ROWS_BESIDE = 2;

/** One column of a wheel: it rolls on by itself and stops with a text in the middle. */
export function WheelColumn({ label, texts, index, choose }: Column) {
  const styles = useStyles();
  const scroll = useRef<ScrollView>(null);
  const [stops, setStops] = useState(0);

  const turnTo = (row: number, animated: boolean) =>
    scroll.current?.scrollTo({ y: row * ROW_HEIGHT, animated });

  // Also after a stop on a text that was not taken over: the wheel turns back to the chosen one.
  useEffect(() => {
    turnTo(index, true);
  }, [index, stops]);

  const stop = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const row = Math.round(nativeEvent.contentOffset.y / ROW_HEIGHT);
    if (row === index || !(row in texts)) return;
    choose(row);
    setStops((before) => before + 1);
  };

  /** An iPhone tells of no momentum where the finger lets go right on a row. */
  const letGo = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, targetContentOffset } = event.nativeEvent;
    if (contentOffset.y === targetContentOffset?.y) stop(event);
  };

  const step = ({ nativeEvent }: AccessibilityActionEvent) => {
    const row = index + (nativeEvent.actionName === 'increment' ? 1 : -1);
    if (row in texts) choose(row);
  };

  return (
    <View
      accessible
      accessibilityRole="adjustable" // an iPhone takes `role="slider"` for a text
      aria-label={label}
      aria-valuetext={texts[index]}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={step}
      style={styles.column}
    >
      <ScrollView
        ref={scroll}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW_HEIGHT}
        decelerationRate="fast"
        onContentSizeChange={() => turnTo(index, false)}
        onScrollEndDrag={letGo}
        onMomentumScrollEnd={stop}
        contentContainerStyle={styles.rows}
      >
        {texts.map((text, row) => (
          <Text
            key={text}
            allowFontScaling={false} // the wheel stops by the rows' height
            style={[styles.text, row === index && styles.chosenText]}
          >
            {text}
          </Text>
        ))}
      </ScrollView>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  column: { flexGrow: 1, height: (2 * ROWS_BESIDE + 1) * ROW_HEIGHT },
  rows: { paddingVertical: ROWS_BESIDE * ROW_HEIGHT },
  text: {
    height: ROW_HEIGHT,
    lineHeight: ROW_HEIGHT,
    fontSize: 20,
    textAlign: 'center',
    color: theme.colorThird,
    opacity: 0.6,
  },
  chosenText: { fontSize: 22, color: theme.colorPrimary, opacity: 1 },
}));
