import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { animationDriver } from '@/components/overlay/animationDriver';
import { Drift } from './Drift';

const WATER = '#16bbfb';
/** From the crests to the baseline. */
const CREST = 24;
/** Free above the water of a full tile. */
const HEADROOM = 20;

type Props = {
  width: number;
  height: number;
  /** How full it is, from 0 to 1. */
  level: number;
};

/** Water with a moving surface, which rises and falls to its level like on a spring. */
export function Wave({ width, height, level }: Props) {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const rise = Animated.spring(shown, { toValue: level, friction: 4, ...animationDriver });
    rise.start();
    return () => rise.stop();
  }, [shown, level]);
  const translateY = shown.interpolate({
    inputRange: [0, 1],
    outputRange: [height, HEADROOM],
  });

  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.place]}>
      <Animated.View style={{ transform: [{ translateY }] }}>
        <Crests width={width} seconds={7} opacity={0.4} backwards />
        <Crests width={width} seconds={4} opacity={1} />
        <View style={[styles.body, { width, height: height + 100 }]} />
      </Animated.View>
    </View>
  );
}

type CrestsProps = { width: number; seconds: number; opacity: number; backwards?: boolean };

function Crests({ width, seconds, opacity, backwards }: CrestsProps) {
  const half = width / 2;
  const reach = CREST / 2;
  // One wave and one trough in each width.
  const swell = `q${half / 2} ${-reach} ${half} 0t${half} 0`;
  return (
    <View style={[styles.crests, { opacity }]}>
      <Drift width={width} seconds={seconds} backwards={backwards}>
        <Svg width={2 * width} height={CREST}>
          <Path d={`M0 ${reach}${swell}${swell}V${CREST}H0z`} fill={WATER} />
        </Svg>
      </Drift>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { overflow: 'hidden', pointerEvents: 'none' },
  crests: { position: 'absolute', top: -CREST + 1, left: 0 },
  body: { backgroundColor: WATER },
});
