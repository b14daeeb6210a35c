/*
 * Draws one finished training from the `data` it is handed and keeps no state of its own. The
 * title stays put above the scroll view, while the figures and the exercises scroll together
 * beneath it. The figures are reckoned from `exercisesList` at each render, whereas the rows first
 * pass through the atlas, which adds a title and a picture to the id and series of the log. So the
 * figures can count an exercise that has no row below.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { Heading } from '@/components/Heading';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TintedImage } from '@/components/TintedImage';
import { TitleBadge } from '@/components/TitleBadge';
import type { ImageKey } from '@/core/images';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getExercisesFromIDs } from '@/features/exercisesAtlas/atlas';
import type { TlExercise, TlSeries, TlTraining } from '../records';
import { doneExercises, totalRepsInTraining, totalWeightInTraining } from '../series';

/** A training of the log: its figures, and each exercise with its series. */
export function TrainingContent({ data }: { data: TlTraining }) {
  const styles = useStyles();
  const { title, duration, exercisesList } = data;
  // The first figure sets the exercises with at least one series against the length of the whole
  // list: of three exercises, one with an empty `series`, it shows "2/3". `duration` is printed as
  // the text that the record holds.
  return (
    <>
      <View style={styles.header}>
        <TitleBadge title={title} />
        <Heading size={20} numberOfLines={1} style={styles.title}>
          {title}
        </Heading>
      </View>
      <ScrollView style={styles.scroll}>
        <View style={styles.stats}>
          <Stat label="Wykonane ćwiczenia">
            {doneExercises(exercisesList)}/{exercisesList.length}
          </Stat>
          <Stat label="Liczba powtórzeń" icon="workout_icn_reps">
            {totalRepsInTraining(exercisesList)}
          </Stat>
          <Stat label="Podniesiony ciężar" icon="workout_icn_weight">
            {totalWeightInTraining(exercisesList)} <Text style={styles.unit}>kg</Text>
          </Stat>
          <Stat label="Czas trwania" icon="workout_icn_duration">
            {duration}
          </Stat>
        </View>
        <Exercises exercisesList={exercisesList} />
      </ScrollView>
    </>
  );
}

/**
 * `children` is a node and not a text, so that the weight can carry its "kg" in a smaller nested
 * `Text`.
 */
type StatProps = { label: string; icon?: ImageKey; children: ReactNode };

/**
 * Takes half of the row's width, so the four figures wrap into two rows of two. Without an `icon`
 * the value stands alone in its line.
 */
function Stat({ label, icon, children }: StatProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.stat}>
      <View style={styles.statValue}>
        {icon && <TintedImage image={icon} size={20} color={theme.inputPlaceholder} />}
        <TextBlack style={styles.statText}>{children}</TextBlack>
      </View>
      <Text style={styles.statLabel}>{label}</Text>
    </View>
  );
}

/** Only those that the atlas knows, each with its own series. */
function Exercises({ exercisesList }: { exercisesList: readonly TlExercise[] }) {
  // Ids are looked up one at a time, so that each result can take the series from the same entry.
  // A single lookup of the whole list would lose that pairing as soon as one id was unknown.
  const known = exercisesList.flatMap(({ id, series }) =>
    getExercisesFromIDs([id]).map((exercise) => ({ ...exercise, series })),
  );
  // Numbers count the rows shown: if the second of three exercises is unknown, the others get 1
  // and 2. The position is also the key, because nothing keeps an id from standing twice in a
  // training. `number` follows the spread so that no field of the atlas can replace it.
  return known.map((exercise, index) => <Exercise key={index} {...exercise} number={index + 1} />);
}

/**
 * `title` and `image` come from the atlas, `series` from the training, and `number` starts at 1.
 */
type ExerciseProps = {
  title: string;
  image: string;
  series: readonly TlSeries[];
  number: number;
};

/**
 * An exercise with no series keeps its row, with a muted title and nothing below. The unit "-"
 * means a series without a value, stored as 0, so the value is left out there and no "0 -"
 * appears. The dividing line is skipped for the first series: three series have two lines.
 */
function Exercise({ title, image, series, number }: ExerciseProps) {
  const styles = useStyles();
  return (
    <View style={styles.exercise}>
      <View style={styles.exerciseTop}>
        <View style={styles.number}>
          <Text style={styles.numberText}>{number}</Text>
        </View>
        <TextSemiBold style={[styles.exerciseTitle, series.length === 0 && styles.muted]}>
          {title}
        </TextSemiBold>
        <Picture uri={image} placeholder="navExercisesAtlas" style={styles.picture} />
      </View>
      {series.map(({ reps, value, units }, index) => (
        <View key={index} style={[styles.series, index > 0 && styles.ruled]}>
          <View style={styles.disc}>
            <Text maxFontSizeMultiplier={1.2} style={styles.discText}>
              {index + 1}
            </Text>
          </View>
          <Text style={[styles.seriesText, styles.reps]}>{reps}</Text>
          <Text style={styles.seriesText}>×</Text>
          <Text style={styles.seriesText}>{units !== '-' && `${value} ${units}`}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The series are indented by 32, the number box of 22 plus the gap of 10, which puts them under
 * the exercise's title. `reps` has a fixed width and is aligned right, so the "×" signs form a
 * column. `minWidth: 0` beside `flex: 1` lets a long title shrink instead of pushing its
 * neighbours out.
 */
const useStyles = makeStyles((theme) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  title: { flex: 1, minWidth: 0 },
  scroll: { flex: 1 },
  stats: { flexDirection: 'row', flexWrap: 'wrap' },
  stat: {
    width: '50%',
    alignItems: 'center',
    gap: 2,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  statValue: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  statText: { fontSize: 18, color: theme.colorPrimary },
  unit: { fontSize: 13 },
  statLabel: { fontSize: 12, color: theme.inputPlaceholder },
  exercise: { paddingHorizontal: 16, paddingTop: 14 },
  exerciseTop: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 36 },
  number: {
    minWidth: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 5,
  },
  numberText: { fontSize: 12, color: theme.colorPrimary },
  exerciseTitle: { flex: 1, minWidth: 0, fontSize: 15, lineHeight: 19, color: theme.colorPrimary },
  muted: { color: theme.mode === 'light' ? '#576f82' : theme.colorThird },
  picture: { width: 38, aspectRatio: 1.25, borderRadius: 4 },
  series: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 32, marginLeft: 32 },
  ruled: { borderTopWidth: 1, borderTopColor: theme.borderColorLightSecond },
  disc: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: theme.mode === 'light' ? '#000' : theme.bgLightSecond,
  },
  discText: { fontSize: 11, color: '#fff' },
  seriesText: { fontSize: 14, color: theme.colorPrimary },
  reps: { width: 36, textAlign: 'right' },
}));
