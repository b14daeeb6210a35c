/*
 * Draws the outline of a post: a row for its author, a row of three short lines and a square for
 * its picture. It takes no props and holds no state, so several can stand together.
 */
import { StyleSheet, View } from 'react-native';
import { Skeleton } from '@/components/Skeleton';

/** A post that still loads. */
export function PostPlaceholder() {
  // A screen reader meets one element with one label, not each block by itself.
  return (
    <View accessible accessibilityRole="progressbar" accessibilityLabel="Ładowanie">
      <View style={styles.row}>
        <Skeleton style={styles.avatar} />
        <Skeleton style={[styles.bar, { width: 120 }]} />
        <View style={styles.gap} />
        <Skeleton style={[styles.bar, { width: 80 }]} />
        <Skeleton style={[styles.bar, { width: 24 }]} />
      </View>
      <View style={styles.row}>
        <Skeleton style={[styles.line, { width: 154 }]} />
        <Skeleton style={[styles.line, { width: 40 }]} />
        <Skeleton style={[styles.line, { width: 80 }]} />
      </View>
      <Skeleton style={styles.square} />
    </View>
  );
}

/**
 * The gap takes all the free width and so pushes the last two bars to the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  avatar: { width: 32, height: 32, borderRadius: 16 },
  gap: { flex: 1 },
  bar: { height: 12, borderRadius: 4 },
  line: { height: 16, borderRadius: 4 },
  square: { width: '100%', aspectRatio: 1, marginTop: 4 },
});
