/*
 * One titled section presents a single workout of an exercise: its day, an optional chart, the
 * sets, and buttons to share them or open the workout. The data comes from one history entry,
 * while the chart gets the full history and the index of the record within it. Sharing passes the
 * entry's data on to exerciseSeriesNotify, and the other button redirects by the workout's id.
 * Nothing is loaded or stored here.
 */
import { View } from 'react-native';
import { DateChart } from '@/components/charts/DateChart';
import { Icon, type IconName } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { parseDate } from '@/core/dates/day';
import { fullDay } from '@/core/dates/formatDay';
import { redirectToWorkoutPreview } from '@/core/navigation/redirects';
import type { RecordId } from '@/core/RecordId';
import { makeStyles } from '@/core/theme/makeStyles';
import { exercisesObj } from '@/features/exercisesAtlas/atlas';
import type { RecordKind, Tl23HistoryEntry } from '../exerciseStats';
import { Series } from '../series/Series';
import { exerciseSeriesNotify } from '../share/shareCards';

/**
 * bestIndex counts in the full history, undated entries included, and not among the points that
 * end up on the chart.
 */
type Chart = { kind: RecordKind; history: Tl23HistoryEntry[]; bestIndex: number };

type Props = {
  title: string;
  exerciseId: RecordId;
  /** The exercise in one workout. */
  entry: Tl23HistoryEntry;
  /** How the record of the workout was reached. */
  chart?: Chart;
};

/** One workout that says something about the exercise: its sets, a card to share, the way to it. */
export function WorkoutSection({ title, exerciseId, entry, chart }: Props) {
  const styles = useStyles();
  const { workoutId, workoutDate: date, series } = entry;
  // A card needs sets to show and an exercise known to the atlas. A workout that was planned but
  // not done therefore has no share button, though it can still be opened.
  const canShare = series.length > 0 && exercisesObj[exerciseId] !== undefined;
  const share = () =>
    exerciseSeriesNotify({ title, componentProps: { date, series, exerciseId, workoutId } });
  return (
    <View style={styles.section}>
      <View style={styles.padded}>
        <TextBlack accessibilityRole="header" style={styles.title}>
          {title}
        </TextBlack>
        <Text style={styles.date}>{fullDay(date)}</Text>
      </View>
      {chart && <SeriesChart title={title} {...chart} />}
      <View style={styles.padded}>
        <Series series={series} exerciseId={exerciseId} workoutId={workoutId} />
        <View style={styles.controls}>
          {canShare && <Control icon="share-social" label="Udostępnij" onPress={share} />}
          <View style={styles.gap} />
          <Control
            iconAfter="chevron-forward"
            label="Zobacz trening"
            onPress={() => redirectToWorkoutPreview(workoutId!)}
          />
        </View>
      </View>
    </View>
  );
}

/** The best of each workout, with the record in red. */
function SeriesChart({ title, kind, history, bestIndex }: Chart & { title: string }) {
  // Entries without a readable date have no place on a time axis, and leaving them out shifts the
  // positions. With one undated entry in front, a record at index 1 becomes point 0, so it is
  // looked up again by identity, which works because filter keeps the same objects. If the record
  // itself is undated the result is -1, which matches no point.
  const dated = history.filter(({ workoutDate }) => parseDate(workoutDate));
  return (
    <DateChart
      area
      months
      height={140}
      label={`${title}: przebieg`}
      marked={dated.indexOf(history[bestIndex]!)}
      points={dated.map((entry) => ({ date: entry.workoutDate, value: entry[kind] }))}
    />
  );
}

/**
 * The two icons differ only in their side of the label: icon stands before it and iconAfter behind
 * it.
 */
type ControlProps = { icon?: IconName; iconAfter?: IconName; label: string; onPress: () => void };

function Control({ icon, iconAfter, label, onPress }: ControlProps) {
  const styles = useStyles();
  // The colour is taken from the label's style, so text and icons change together.
  const { color } = styles.controlLabel;
  return (
    <PressableOpacity accessibilityLabel={label} onPress={onPress} style={styles.control}>
      {icon && <Icon name={icon} size={18} color={color} />}
      <TextSemiBold maxFontSizeMultiplier={1.3} style={styles.controlLabel}>
        {label}
      </TextSemiBold>
      {iconAfter && <Icon name={iconAfter} size={18} color={color} />}
    </PressableOpacity>
  );
}

/**
 * gap takes up the free width between the controls, which keeps the link to the workout at the
 * right edge even when there is no share button.
 */
const useStyles = makeStyles((theme) => ({
  section: { paddingTop: 24, gap: 8 },
  padded: { paddingHorizontal: 16 },
  title: { fontSize: 22, color: theme.colorPrimary },
  date: { marginTop: 2, fontSize: 14, color: theme.colorSecondary },
  controls: { flexDirection: 'row', marginTop: 4 },
  gap: { flex: 1 },
  control: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
  controlLabel: { fontSize: 15, color: theme.accent },
}));
