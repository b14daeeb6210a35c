import { memo } from 'react';
import { FlatList, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import type { ShortListedExercise } from '../records';
import { checkFavorite } from '../selectors';

/** Exercises with their pictures; the marked ones carry a heart. */
export function ExercisesList({ items }: { items: readonly ShortListedExercise[] }) {
  const styles = useStyles();
  return (
    <FlatList
      data={items}
      // One exercise may stand here for two categories.
      keyExtractor={({ id, categoryID }) => `${categoryID} ${id}`}
      initialNumToRender={6}
      windowSize={7}
      renderItem={({ item }) => (
        <ExerciseListItem id={item.id} title={item.title} image={item.image} />
      )}
      style={styles.screen}
      contentContainerStyle={styles.content}
    />
  );
}

const ExerciseListItem = memo(function ExerciseListItem({
  id,
  title,
  image,
}: Pick<ShortListedExercise, 'id' | 'title' | 'image'>) {
  const styles = useStyles();
  const isFavorite = useAppSelector((state) => checkFavorite(state, id));
  return (
    <PressableOpacity
      accessibilityLabel={isFavorite ? `${title}, ulubione` : title}
      onPress={() => navigate('ExercisePreviewModal', { title, id })}
      style={styles.row}
    >
      <View style={styles.pictureFrame}>
        <Picture uri={image} placeholder="promo_training_male_placeholder" style={styles.picture} />
        {isFavorite && (
          <View style={styles.badge}>
            <Icon name="heart" size={16} color="#e30e0e" />
          </View>
        )}
      </View>
      <TextSemiBold style={styles.title}>{title}</TextSemiBold>
    </PressableOpacity>
  );
});

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { paddingHorizontal: 16, paddingBottom: 24 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingVertical: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: theme.borderColorLight,
  },
  pictureFrame: { width: '46%' },
  picture: { width: '100%', aspectRatio: 1.25, borderRadius: 12, backgroundColor: '#e9eff4' },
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
  title: { flex: 1, fontSize: 16, lineHeight: 21, color: theme.colorPrimary },
}));
