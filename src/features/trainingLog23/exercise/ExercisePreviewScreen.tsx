/*
 * The screen takes an exercise id from the route and shows a link to the exercise's description
 * above its history. The statistics come ready from a selector over the log: the last history
 * entry becomes the first section, and each record points by index at the entry that set it. Both
 * kinds are drawn by WorkoutSection, and records may add a chart of the whole history. The
 * description depends on the atlas and the history on the log, so either can appear without the
 * other.
 */
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/Loaded';
import { PressableOpacity } from '@/components/PressableOpacity';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { push } from '@/core/navigation/navigate';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import type { RecordId } from '@/core/RecordId';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { exercisesObj } from '@/features/exercisesAtlas/atlas';
import { tl23GetAll, tl23Part } from '../actions/tl23GetAll';
import { EmptyListInfo } from '../parts/EmptyListInfo';
import { tl23ExercisesObjs } from '../selectors';
import { ExerciseSummary } from '../series/ExerciseSummary';
import { WorkoutSection } from './WorkoutSection';

/** What the log knows of one exercise: the last time, and each record with the workout that set it. */
export default function ExercisePreviewScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  // Without route params the id is undefined and the screen stays blank. The check is for
  // undefined alone, so an id of 0 would still count.
  const id = useRouteParams('TrainingLog23ExercisePreview')?.id;
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={[styles.content, { paddingBottom: insets.bottom + 24 }]}
    >
      {id !== undefined && (
        <>
          <Info exerciseId={id} />
          <History exerciseId={id} />
        </>
      )}
    </ScrollView>
  );
}

/** Leads to the exercise's description. */
function Info({ exerciseId }: { exerciseId: RecordId }) {
  const styles = useStyles();
  const exercise = exercisesObj[exerciseId];
  // An exercise outside the atlas has no title or description to open, but its logged workouts are
  // still listed below.
  if (!exercise) return null;
  const { title } = exercise;
  return (
    <PressableOpacity
      accessibilityLabel={`${title}, opis ćwiczenia`}
      onPress={() => push('ExercisePreviewModal', { title, id: exerciseId })}
      style={styles.info}
    >
      <ExerciseSummary exercise={exercise} />
      <View style={styles.infoBadge}>
        <Icon name="information-circle" size={20} color={styles.infoIcon.color} />
      </View>
    </PressableOpacity>
  );
}

/**
 * The order here is the order on the screen. Each kind names a field of the statistics, and those
 * with a chart also name the value read from every history entry, so a new kind has to exist in
 * both places.
 */
const records = [
  { kind: 'maxRm1', title: 'Ciężar maksymalny (1RM)', hasChart: true },
  { kind: 'maxWeight', title: 'Najwyższe obciążenie', hasChart: true },
  { kind: 'maxReps', title: 'Najwięcej powtórzeń', hasChart: true },
  { kind: 'maxDuration', title: 'Najdłuższy czas', hasChart: false },
] as const;

const NEVER_DONE = 'Tu pojawi się Twój ostatni trening z tym ćwiczeniem oraz Twoje rekordy.';

function History({ exerciseId }: { exerciseId: RecordId }) {
  const log = useLoadedPart(tl23Part, tl23GetAll); // a workout goes on after a restart without it
  const stats = useAppSelector(tl23ExercisesObjs)[exerciseId];
  // History runs from the oldest workout to the newest, with undated ones first, so the last entry
  // is the latest.
  const latest = stats?.history.at(-1);
  // Only the empty case goes through Loaded: the log must have arrived before it can be said that
  // the exercise was never done. Workouts already in the store are shown whatever the state of the
  // load.
  if (!latest) {
    return (
      <Loaded of={log}>
        <EmptyListInfo text={NEVER_DONE} />
      </Loaded>
    );
  }
  return (
    <>
      <WorkoutSection title="Ostatni trening" entry={latest} exerciseId={exerciseId} />
      {records.map(({ kind, title, hasChart }) => {
        // A latest entry exists only if stats does, but TypeScript doesn't carry that over from
        // the check above, hence the assertions.
        const record = stats![kind];
        // The index counts in this very history array, so it must not be filtered or sorted before
        // the lookup. With workouts of 1 and 4 January and the record set on the first, it is 0. A
        // kind without a record gives no section.
        const entry = record && stats!.history[record.historyIndex];
        return (
          entry && (
            <WorkoutSection
              key={kind}
              title={title}
              entry={entry}
              exerciseId={exerciseId}
              chart={
                hasChart
                  ? { kind, history: stats!.history, bestIndex: record.historyIndex }
                  : undefined
              }
            />
          )
        );
      })}
    </>
  );
}

/**
 * infoIcon is not the style of any view; Info reads its colour and passes it to the icon.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { flexGrow: 1 },
  info: {
    flexDirection: 'row',
    padding: 16,
    borderBottomWidth: 1,
    borderColor: theme.borderColorLight,
  },
  infoBadge: {
    position: 'absolute',
    top: 6,
    right: 6,
    borderRadius: 12,
    padding: 2,
    backgroundColor: theme.bg,
  },
  infoIcon: { color: theme.accent },
}));
