import { StyleSheet } from 'react-native';
import type { Animated } from 'react-native';
import { Picture } from '@/components/Picture';
import { ScrollLinked } from '@/components/scrollLinked/ScrollLinked';

type Props = { img?: string; height: number; scrollY: Animated.Value };

/** The meal's picture, fixed behind the page. */
export function Cover({ img, height, scrollY }: Props) {
  return (
    <ScrollLinked
      scrollY={scrollY}
      // Pulled down, the page would bare what is beneath the picture, so that grows along.
      scale={{ at: [-height / 2, 0], is: [2, 1] }}
      style={[styles.cover, { height }]}
    >
      <Picture uri={img} placeholder="meal_placeholder" style={styles.picture} />
    </ScrollLinked>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, left: 0, right: 0 },
  picture: { width: '100%', height: '100%' },
});
