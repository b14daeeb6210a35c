import { useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { animationDriver } from '@/components/overlay/animationDriver';

/** From where on a touch is a swipe, in points. */
const SLOP = 5;
/** So far up, in points, or so fast, in points a millisecond, the swipe counts. */
const DISTANCE = 20;
const SPEED = 0.2;

/** Lets a view follow the finger upwards: `offset` is how far. */
export function useSwipeUp(onSwipe: () => void) {
  const [isHeld, setIsHeld] = useState(false);
  const [{ offset, panHandlers }] = useState(() => {
    const offset = new Animated.Value(0);
    const letGo = () => {
      setIsHeld(false);
      Animated.spring(offset, { toValue: 0, ...animationDriver }).start();
    };
    const { panHandlers } = PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy < -SLOP && -dy > Math.abs(dx),
      onPanResponderGrant: () => setIsHeld(true),
      onPanResponderMove: (_, { dy }) => offset.setValue(Math.min(0, dy)),
      onPanResponderRelease: (_, { dy, vy }) =>
        dy < -DISTANCE || vy < -SPEED ? onSwipe() : letGo(),
      onPanResponderTerminate: letGo,
    });
    return { offset, panHandlers };
  });
  return { offset, panHandlers, isHeld };
}
