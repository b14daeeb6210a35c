import { use, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { animationDriver } from './animationDriver';
import { OuterOverlay } from './OuterOverlay';
import { closeFromInside, takeTurn, type Overlay } from './overlayTurns';
import { useSecondTapIgnored } from './useSecondTapIgnored';

type Options = {
  isOpen: boolean;
  onClose: () => void;
  /** How long it takes to come and to go; with 0 it does so at once. */
  duration: number;
};

/** Lets an overlay come and go: `progress` runs from 0 (away) to 1 (open) and back. */
export function useOverlay({ isOpen, onClose, duration }: Options) {
  const outer = use(OuterOverlay);
  const [overlay] = useState<Overlay>(() => ({ outer }));
  const [progress] = useState(() => new Animated.Value(0));
  const [stage, setStage] = useState<'absent' | 'arriving' | 'arrived'>('absent');
  const onScreen = stage !== 'absent';
  useSecondTapIgnored(isOpen); // on its way out it is still there to be pressed

  const askToClose = useEffectEvent(() => {
    if (isOpen) onClose();
  });

  // Its turn ends when it is gone from the screen, not when it is told to close.
  const needsTurn = isOpen || onScreen;
  useEffect(() => {
    if (!needsTurn) return;
    return takeTurn({
      overlay,
      show: () => setStage('arriving'),
      askToClose: () => askToClose(),
    });
  }, [needsTurn, overlay]);

  useEffect(() => {
    if (!onScreen) return;
    const motion = Animated.timing(progress, {
      toValue: isOpen ? 1 : 0,
      duration,
      easing: Easing.out(Easing.cubic),
      // Without a duration there is nothing to drive, and the end comes at once.
      ...(duration === 0 ? { useNativeDriver: false } : animationDriver),
    });
    const start = () =>
      motion.start(({ finished }) => {
        if (finished) setStage(isOpen ? 'arrived' : 'absent');
      });
    const callOff = isOpen ? start() : closeFromInside(overlay, start);
    return () => {
      callOff?.();
      motion.stop();
    };
  }, [onScreen, isOpen, duration, progress, overlay]);

  return { overlay, progress, onScreen, atRest: isOpen && stage === 'arrived' };
}
