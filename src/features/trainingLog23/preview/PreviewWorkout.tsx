/*
 * Shows a workout from the log for reading: day, title and totals first, then warm-up, exercises,
 * cardio and stretching. PreviewWorkout hands each part its share of the workout, and a part that
 * has nothing planned draws nothing. The totals arrive ready-made in the workout's stats.
 * NumberedExercises works out the number and place of each exercise and calls back for its
 * content, which joins the plan with the sets done.
 */
import { View } from 'react-native';
import { HeaderIconBtn } from '@/components/header/HeaderIconBtn';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { formatDay, fullDay } from '@/core/dates/formatDay';
import { push } from '@/core/navigation/navigate';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { exercisesObj } from '@/features/exercisesAtlas/atlas';
import type { Tl23WorkoutWithStats } from '../exerciseStats';
import { NumberedExercises, type ExercisePlace } from '../parts/NumberedExercises';
import { amountPerSide, PlannedExercise } from '../parts/PlannedExercise';
import type { Tl23Block, Tl23ExerciseItem } from '../records';
import { Series } from '../series/Series';
import { TitleBadge } from '@/components/TitleBadge';
import type { RecordId } from '@/core/RecordId';
import { WeightValue } from '../series/WeightValue';

/**
 * The stats have to be attached beforehand, as addStatsToWorkouts does, since Info reads them
 * without a fallback.
 */
type Props = { workout: Tl23WorkoutWithStats };

/**
 * Notes of groups are switched off in this view. A workout without items loses the heading of its
 * main part as well.
 */
export function PreviewWorkout({ workout }: Props) {
  const styles = useStyles();
  const { warmUp, warmUpDone, stretching, stretchingDone, items } = workout;
  return (
    <View style={styles.content}>
      <Info workout={workout} />
      <Block
        title="Rozgrzewka"
        done="wykonana"
        skipped="pominięta"
        block={warmUp}
        isDone={warmUpDone}
      />
      {items.length > 0 && (
        <>
          <TextSemiBold style={styles.section}>Trening właściwy</TextSemiBold>
          <NumberedExercises items={items} withGroupNotes={false}>
            {(data, place) => <Exercise data={data} workoutId={workout.id} {...place} />}
          </NumberedExercises>
        </>
      )}
      <Cardio workout={workout} />
      <Block
        title="Rozciąganie"
        done="wykonane"
        skipped="pominięte"
        block={stretching}
        isDone={stretchingDone}
      />
    </View>
  );
}

function Info({ workout: { date, title, stats, duration } }: Props) {
  // Asks for the number of the week; an empty answer leaves the week out of the line below.
  const week = formatDay(date, 'I');
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.info}>
      <View style={styles.line}>
        <Icon name="calendar" size={18} color={theme.colorSecondary} />
        <Text style={styles.date}>{fullDay(date)}</Text>
        {week !== '' && <Text style={styles.week}>Tydzień {week}</Text>}
      </View>
      <View style={styles.line}>
        <TitleBadge title={title} />
        <TextSemiBold numberOfLines={1} style={styles.title}>
          {title}
        </TextSemiBold>
      </View>
      <View style={styles.totals}>
        <Total label="Wykonane ćwiczenia">{`${stats.totalDone}/${stats.total}`}</Total>
        <Total label="Podniesione ciężary">
          <WeightValue value={stats.totalWeight} withUnits />
        </Total>
        <Total label="Liczba powtórzeń">{stats.totalReps}</Total>
        <Total label="Czas trwania">{duration}</Total>
      </View>
    </View>
  );
}

/**
 * Being accessible as a whole, the box is one stop for screen readers, which read label and value
 * together. The value may be plain text or an element such as WeightValue.
 */
function Total({ label, children }: { label: string; children: React.ReactNode }) {
  const styles = useStyles();
  return (
    <View accessible style={styles.total}>
      <Text style={styles.totalLabel}>{label}</Text>
      <TextSemiBold style={styles.totalValue}>{children}</TextSemiBold>
    </View>
  );
}

type BlockProps = {
  title: string;
  /**
   * The caller supplies these words because Polish endings follow the title: "Rozgrzewka wykonana"
   * but "Rozciąganie wykonane".
   */
  done: string;
  skipped: string;
  block?: Tl23Block | null;
  /**
   * Anything but true counts as skipped, so a workout that says nothing about the block reads as
   * skipped too.
   */
  isDone?: boolean | null;
};

function Block({ title, done, skipped, block, isDone }: BlockProps) {
  const styles = useStyles();
  // Covers a missing block, a missing list and an empty list alike, and hides title and status
  // with them.
  if (!block?.items?.length) return null;
  return (
    <View>
      <TextSemiBold style={styles.section}>{title}</TextSemiBold>
      {block.items.map(({ exerciseId, seriesNote }, index) => (
        <PlannedExercise key={index} exerciseId={exerciseId} amount={seriesNote} />
      ))}
      <Status isDone={isDone === true}>{`${title} ${isDone === true ? done : skipped}`}</Status>
    </View>
  );
}

/**
 * Sets the planned minutes against those done. With cardio 20 and cardioDone 15 the heading reads
 * "Cardio - 20 min." and the status "Cardio wykonane - 15 min": any time above zero counts as
 * done, even below the plan.
 */
function Cardio({ workout: { cardio, cardioDone } }: Props) {
  const styles = useStyles();
  const planned = Number(cardio);
  // The negated comparison also catches NaN, which a missing value turns into; planned <= 0 would
  // be false for NaN and let it through.
  if (!(planned > 0)) return null;
  const isDone = Number(cardioDone) > 0;
  return (
    <View>
      <TextSemiBold style={styles.section}>{`Cardio - ${planned} min.`}</TextSemiBold>
      <Status isDone={isDone}>
        {isDone ? `Cardio wykonane - ${Number(cardioDone)} min` : 'Cardio pominięte'}
      </Status>
    </View>
  );
}

/**
 * Takes one ready string, so callers build it with a template. Icon and background follow isDone
 * alone.
 */
function Status({ isDone, children }: { isDone: boolean; children: string }) {
  const styles = useStyles();
  return (
    <View style={[styles.status, isDone && styles.statusDone]}>
      <Icon name={isDone ? 'checkmark' : 'close'} size={18} color="#fff" />
      <TextSemiBold style={styles.statusText}>{children}</TextSemiBold>
    </View>
  );
}

type ExerciseProps = ExercisePlace & { data: Tl23ExerciseItem; workoutId: RecordId | null };

function Exercise({ data, lp, isLast, workoutId }: ExerciseProps) {
  const styles = useStyles();
  const { exerciseId, seriesNote, seriesPerSide, series, clientNote } = data;
  // PlannedExercise alone would draw nothing for an exercise that the atlas lacks, yet its sets,
  // note and history button would still stand there without a name. So the whole row is left out,
  // while its number stays taken and the list may go from 1 to 3.
  if (!exercisesObj[exerciseId]) return null;
  return (
    <View style={[styles.exercise, !isLast && styles.ruled]}>
      <View style={styles.line}>
        <View style={styles.planned}>
          <PlannedExercise
            exerciseId={exerciseId}
            lp={lp}
            amount={amountPerSide(seriesNote, seriesPerSide)}
          />
        </View>
        <HeaderIconBtn
          icon="bar-chart"
          label="Historia ćwiczenia"
          handlePress={() => push('TrainingLog23ExercisePreview', { id: exerciseId })}
        />
      </View>
      <Series series={series} exerciseId={exerciseId} workoutId={workoutId} />
      {Boolean(clientNote) && <ClientNote body={clientNote!} />}
    </View>
  );
}

/**
 * Called only for a note with text, so it needs no check of its own.
 */
function ClientNote({ body }: { body: string }) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.note}>
      <Icon name="chatbox" size={18} color={theme.colorSecondary} />
      <Text style={styles.noteText}>{body}</Text>
    </View>
  );
}

/**
 * A basis of 45% puts two totals on a line with room for the gap between them, and flexGrow
 * stretches them over the rest. A minWidth of 0 lets a long title or note shrink to its row
 * instead of pushing past the edge.
 */
const useStyles = makeStyles((theme) => ({
  content: { padding: 16 },
  info: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  date: { flex: 1, fontSize: 15, color: theme.colorPrimary },
  week: { fontSize: 14, color: theme.colorSecondary },
  title: { flex: 1, minWidth: 0, fontSize: 20, color: theme.colorPrimary },
  totals: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  total: {
    flexGrow: 1,
    flexBasis: '45%',
    gap: 2,
    padding: 12,
    borderRadius: 10,
    backgroundColor: theme.mode === 'light' ? '#f2f5f8' : theme.bgLight,
  },
  totalLabel: { fontSize: 13, color: theme.colorSecondary },
  totalValue: { fontSize: 18, color: theme.colorPrimary },
  section: { marginTop: 24, marginBottom: 4, fontSize: 19, color: theme.colorPrimary },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    marginTop: 8,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: '#717b87',
  },
  statusDone: { backgroundColor: '#67cc0d' },
  statusText: { fontSize: 14, color: '#fff' },
  exercise: { paddingVertical: 12, gap: 8 },
  ruled: { borderBottomWidth: 1, borderColor: theme.borderColorLight },
  planned: { flex: 1 },
  note: { flexDirection: 'row', gap: 8 },
  noteText: { flex: 1, minWidth: 0, fontSize: 15, color: theme.colorPrimary },
}));
