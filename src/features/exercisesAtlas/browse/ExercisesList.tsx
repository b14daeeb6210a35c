/*
 * Draws a list of exercises that `CategoryScreen` and `FavoritesScreen` share. The height of a row
 * is worked out from the window's width and used twice, for the row's style and for the list's
 * `getItemLayout`, so both must stay equal or scrolling lands in the wrong place. The first render
 * gives an empty screen, the deferred one the list. Each row finds out for itself whether it is
 * marked.
 */
import { memo, useDeferredValue } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { List } from '@/components/List';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import type { ShortListedExercise } from '../records';
import { checkFavorite } from '../selectors';

/**
 * Both count in the height of a row as well as in the styles, so change them here and not in
 * `useStyles`.
 */
const MARGIN = 16;
const GAP = 12;

/** Exercises with their pictures; the marked ones carry a heart. */
export function ExercisesList({ items }: { items: readonly ShortListedExercise[] }) {
  const styles = useStyles();
  // For a width of 390: 390 - 32 = 358, 37% of it rounds to 132, and with both gaps a row is 156
  // high. The row at index 3 then starts at 468.
  const { width } = useWindowDimensions();
  // Known beforehand, so that a long list needs no measuring.
  const height = Math.round((width - 2 * MARGIN) * 0.37) + 2 * GAP;
  // The screen opens at once, and its rows are drawn bit by bit.
  const hasOpened = useDeferredValue(true, false);
  // Has to stay below the hooks, which must run in the same order on both renders.
  if (!hasOpened) return <View style={styles.screen} />;
  return (
    <List
      data={items}
      // One exercise may stand here for two categories.
      keyExtractor={({ id, categoryID }) => `${categoryID} ${id}`}
      getItemLayout={(_, index) => ({ index, offset: height * index, length: height })}
      initialNumToRender={6}
      maxToRenderPerBatch={3}
      updateCellsBatchingPeriod={30}
      windowSize={5}
      renderItem={({ item }) => (
        <ExerciseListItem id={item.id} title={item.title} image={item.image} height={height} />
      )}
      style={styles.screen}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * With plain values as props, `memo` spares the rows already drawn when the list renders again.
 */
const ExerciseListItem = memo(function ExerciseListItem({
  id,
  title,
  image,
  height,
}: Pick<ShortListedExercise, 'id' | 'title' | 'image'> & { height: number }) {
  const styles = useStyles();
  // Read here and not passed down, so that a changed mark needn't redraw the whole list.
  const isFavorite = useAppSelector((state) => checkFavorite(state, id));
  return (
    <PressableOpacity
      accessibilityLabel={isFavorite ? `${title}, ulubione` : title}
      onPress={() => navigate('ExercisePreviewModal', { title, id })}
      style={[styles.row, { height }]}
    >
      <View style={styles.pictureFrame}>
        <Picture uri={image} style={styles.picture} />
        {isFavorite && (
          <View style={styles.badge}>
            <Icon name="heart" size={16} color="#e30e0e" />
          </View>
        )}
      </View>
      <TextSemiBold numberOfLines={4} maxFontSizeMultiplier={1.4} style={styles.title}>
        {title}
      </TextSemiBold>
    </PressableOpacity>
  );
});

/**
 * `content` has no top padding because the offsets given to the list start at 0. A row's fixed
 * height includes its padding, which leaves the picture about 132 high and 165 wide in the example
 * above.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { paddingHorizontal: MARGIN, paddingBottom: 24 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingVertical: GAP,
    borderBottomWidth: 0.5,
    borderBottomColor: theme.borderColorLight,
  },
  pictureFrame: { height: '100%', aspectRatio: 1.25 },
  picture: { flex: 1, borderRadius: 12, backgroundColor: '#e9eff4' },
  badge: {
    position: 'absolute',
    left: 8,
    bottom: 8,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: '#fff',
  },
  title: { flex: 1, minWidth: 0, fontSize: 16, lineHeight: 21, color: theme.colorPrimary },
}));
