/*
 * Draws one row for a planned exercise: its number or a dot, its title with the planned sets and a
 * note, and its picture. The caller gives the id and the texts, while title and picture come from
 * the atlas. The whole row is one button that opens the exercise's description. Callers whose
 * plans may count per side prepare the text of the sets with amountPerSide.
 */
import { View } from 'react-native';
import { headingRole } from '@/components/headingRole';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { navigate } from '@/core/navigation/navigate';
import type { RecordId } from '@/core/RecordId';
import { makeStyles } from '@/core/theme/makeStyles';
import { ExercisePicture } from '@/features/exercisesAtlas/ExercisePicture';
import { exercisesObj } from '@/features/exercisesAtlas/atlas';

type Props = {
  exerciseId: RecordId;
  /** Its number in the workout; without one a dot stands in its place. */
  lp?: string;
  /**
   * Fills the badge in place of the theme's background, so it shows only together with lp.
   */
  color?: string;
  /** The planned sets, in words. */
  amount?: string | null;
  /**
   * Null, undefined and empty text all leave the line out, as they do for the amount.
   */
  note?: string | null;
  /** Screen readers call it a heading, since the exercise's sets follow. */
  isHeading?: boolean;
};

/** "3 x 12 - na stronę" when the planned sets are meant per side. */
export const amountPerSide = (amount?: string | null, perSide?: number | null): string | null =>
  amount ? amount + (perSide === 1 ? ' - na stronę' : '') : null;

/** An exercise as a plan names it; a press shows how it is done. Nothing for one that the atlas lacks. */
export function PlannedExercise({ exerciseId, lp, color, amount, note, isHeading }: Props) {
  // The hook has to stay above the early return: React needs the same hooks on each render, even
  // when the id changes to one that the atlas lacks.
  const styles = useStyles();
  const exercise = exercisesObj[exerciseId];
  if (!exercise) return null;
  const { title, image } = exercise;
  // Missing parts are dropped from the label before joining, so lp "3" and amount "3 x 12" without
  // a note read as "3, title, 3 x 12" with no stray commas.
  return (
    <PressableOpacity
      accessibilityLabel={[lp, title, amount, note].filter(Boolean).join(', ')}
      accessibilityHint="Pokazuje opis ćwiczenia"
      {...(isHeading && headingRole)}
      onPress={() => navigate('ExercisePreviewModal', { title, id: exerciseId })}
      style={styles.row}
    >
      {lp ? (
        <View style={[styles.badge, color !== undefined && { backgroundColor: color }]}>
          <TextSemiBold maxFontSizeMultiplier={1.3} style={styles.lp}>
            {lp}
          </TextSemiBold>
        </View>
      ) : (
        <View style={styles.dot} />
      )}
      <View style={styles.texts}>
        <TextSemiBold maxFontSizeMultiplier={1.1} style={styles.title}>
          {title}
        </TextSemiBold>
        {Boolean(amount) && <Text style={styles.amount}>{amount}</Text>}
        {Boolean(note) && <Text style={styles.note}>{note}</Text>}
      </View>
      <View>
        <ExercisePicture image={image} height={56} />
        <View style={styles.info}>
          <Icon name="information-circle" size={18} color="#0057ba" />
        </View>
      </View>
    </PressableOpacity>
  );
}

/**
 * The number is white in both themes, so a colour passed in for the badge has to contrast with
 * white. The info icon stands on a white disc that reaches 4 points past the picture's corner.
 */
const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 56, paddingVertical: 6 },
  badge: {
    minWidth: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 6,
    backgroundColor: theme.mode === 'light' ? '#000' : theme.bgLightSecond,
  },
  lp: { fontSize: 14, color: '#fff' },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: theme.colorThird },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontSize: 16, color: theme.colorPrimary },
  amount: { fontSize: 14, color: theme.colorSecondary },
  note: { fontSize: 13, color: theme.colorSecondary },
  info: { position: 'absolute', top: -4, right: -4, borderRadius: 9, backgroundColor: '#fff' },
}));
