import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, View } from 'react-native';

type Props = {
  isOpen: boolean;
  children: ReactNode;
};

const DURATION_MS = 250;

/**
 * A body that folds up under its heading; the heading is the caller's, a button with
 * `aria-expanded`. The content is built at the first opening and then kept. While it is folded
 * nothing in it can be reached, which the ready-made panels leave open to the Tab key.
 */
export function Collapsible({ isOpen, children }: Props) {
  const [progress] = useState(() => new Animated.Value(isOpen ? 1 : 0));
  const [height, setHeight] = useState<number>();
  const [last, setLast] = useState({ isOpen, isMoving: false, isBuilt: isOpen });
  if (isOpen !== last.isOpen) setLast({ isOpen, isMoving: true, isBuilt: true });
  const { isMoving, isBuilt } = last;

  const waitsForHeight = isOpen && height === undefined;
  useEffect(() => {
    if (!isMoving || waitsForHeight) return;
    const motion = Animated.timing(progress, {
      toValue: isOpen ? 1 : 0,
      duration: DURATION_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false, // phones can't lay out beside the script thread
    });
    motion.start(({ finished }) => {
      if (finished) setLast({ isOpen, isMoving: false, isBuilt: true });
    });
    return () => motion.stop();
  }, [isOpen, isMoving, waitsForHeight, progress]);

  const movingHeight = progress.interpolate({ inputRange: [0, 1], outputRange: [0, height ?? 0] });
  return (
    <Animated.View style={isMoving && { height: movingHeight, overflow: 'hidden' }}>
      {isBuilt && (
        <View
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height || height)}
          style={[
            !isOpen && !isMoving && { display: 'none' },
            // Phones give the content no more height than its box has, so it mustn't stand in it.
            isMoving && { position: 'absolute', top: 0, left: 0, right: 0 },
            // A button that moves away under the finger would lose its press.
            isMoving && !waitsForHeight && { pointerEvents: 'none' },
          ]}
        >
          {children}
        </View>
      )}
    </Animated.View>
  );
}
