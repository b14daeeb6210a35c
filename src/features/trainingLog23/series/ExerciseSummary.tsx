/*
 * Lays out an exercise's category and title on the left and its picture on the right, with text
 * colours from the theme unless the caller gives one for the title.
 */
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { ExercisePicture } from '@/features/exercisesAtlas/ExercisePicture';
import type { KeyedExercise } from '@/features/exercisesAtlas/records';

/**
 * `color` replaces the theme's colour for the title only; the category line keeps its own.
 */
type Props = { exercise: KeyedExercise; withCategory?: boolean; color?: string };

/** An exercise's name, with its picture where the atlas has one. */
export function ExerciseSummary({ exercise, withCategory = true, color }: Props) {
  const styles = useStyles();
  const { title, categoryTitle, image } = exercise;
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        {withCategory && <Text style={styles.category}>{categoryTitle}</Text>}
        <TextSemiBold style={[styles.title, color !== undefined && { color }]}>
          {title}
        </TextSemiBold>
      </View>
      <ExercisePicture image={image} height={56} />
    </View>
  );
}

/**
 * `flex: 1` with `minWidth: 0` lets the texts shrink, so a long title wraps instead of pushing the
 * picture out of the row.
 */
const useStyles = makeStyles((theme) => ({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  category: { fontSize: 12, opacity: 0.6, color: theme.colorPrimary },
  title: { fontSize: 16, color: theme.colorPrimary },
}));
