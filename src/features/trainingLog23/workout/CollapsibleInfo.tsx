/*
 * Shows a text cut to three lines and, only if it is longer than that, a button that unfolds and
 * folds it. The text is laid out twice: an invisible copy gives the whole height, the visible one
 * gives the folded height, and the two together decide whether the button is needed.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { outOfReach } from '@/components/outOfReach';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import { makeStyles } from '@/core/theme/makeStyles';

/** A text of which three lines show until somebody wants to read on. */
export function CollapsibleInfo({ children }: { children: string }) {
  const styles = useStyles();
  const [isExpanded, setIsExpanded] = useState(false);
  // Compares heights, since browsers don't tell how many lines a text has.
  const [wholeHeight, setWholeHeight] = useState(0);
  const [foldedHeight, setFoldedHeight] = useState(0);
  // False until the folded text has been measured. The spare 1 absorbs rounding: five lines of 21
  // give 105 against 63 and count as long, 63.5 against 63 does not.
  const isLong = foldedHeight > 0 && wholeHeight > foldedHeight + 1;
  return (
    <View>
      <Text
        {...outOfReach}
        onLayout={({ nativeEvent }) => setWholeHeight(nativeEvent.layout.height)}
        style={[styles.text, styles.measured]}
      >
        {children}
      </Text>
      <Text
        numberOfLines={isExpanded ? undefined : 3}
        onLayout={({ nativeEvent }) => {
          // Once unfolded, the text would report its whole height here, and the button to fold it
          // again would vanish.
          if (!isExpanded) setFoldedHeight(nativeEvent.layout.height);
        }}
        style={styles.text}
      >
        {children}
      </Text>
      {isLong && (
        <TextButton
          label={isExpanded ? 'zwiń' : 'zobacz więcej'}
          icon={isExpanded ? 'chevron-up' : 'chevron-down'}
          iconSize={16}
          isThin
          fontSize={14}
          accessibilityState={{ expanded: isExpanded }}
          hitSlop={8}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.toggle}
        />
      )}
    </View>
  );
}

/**
 * `measured` is absolute so that the copy adds no height, and spans left to right so that it wraps
 * like the visible text.
 */
const useStyles = makeStyles((theme) => ({
  text: { fontSize: 15, lineHeight: 21, color: theme.colorSecondary },
  measured: { position: 'absolute', left: 0, right: 0, opacity: 0 },
  toggle: { gap: 4, minHeight: 32 },
}));
