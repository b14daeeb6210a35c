/*
 * Draws the workout as a scrolling list: for each exercise a header, then a table that sets each
 * series of last time beside the current one. The exercises come in as props and aren't changed
 * here; presses call functions from WorkoutSeriesContext. Those calls carry positions, not ids, so
 * the order of `exercises` has to match the data behind the context. The top of each exercise is
 * noted at layout, which lets a parent scroll to one through the ref.
 */
import { use, useImperativeHandle, useRef, type Ref } from 'react';
import { ScrollView, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import { TextSemiBold } from '@/components/TextSemiBold';
import { navigate } from '@/core/navigation/navigate';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { ignoreSecondTap } from '@/platform/secondTap';
import type { TlLiveExercise, TlLiveSeries, TlTemplate, TlUnits } from '../records';
import { notesOf, WorkoutSeriesContext } from './workoutValues';

/**
 * The index is the zero-based place in `exercises`, not the number shown in the header.
 */
export type ExercisesHandle = { scrollToExercise: (index: number) => void };

type Props = {
  ref: Ref<ExercisesHandle>;
  exercises: readonly TlLiveExercise[];
  /**
   * Used only to work out the notes; the exercises themselves come from `exercises`.
   */
  template: TlTemplate | undefined;
  title: string;
  /**
   * Only 'plan' makes a difference here: it puts a link to the training plan above the exercises,
   * and `title` is used for that link alone.
   */
  type: string;
};

/** The workout's exercises, each with what was done last time and now. */
export function WorkoutExercises({ ref, exercises, template, title, type }: Props) {
  const styles = useStyles();
  const page = useRef<ScrollView>(null);
  // Distances from the top of the scrolled content, by exercise index. A ref, because noting a
  // layout must not cause another render.
  const tops = useRef<number[]>([]);
  useImperativeHandle(ref, () => ({
    // Needs the exercise to have been laid out, since its top is known only from then on. Before
    // the list is mounted the call does nothing.
    scrollToExercise: (index) => page.current?.scrollTo({ y: tops.current[index], animated: true }),
  }));
  // Matched to the exercises by index below, so the notes have to come in the same order and with
  // a place for each exercise.
  const notes = notesOf(exercises, template);
  return (
    <ScrollView ref={page} contentContainerStyle={styles.list}>
      {type === 'plan' && <CurrentPlanPreview title={title} />}
      {exercises.map((exercise, index) => (
        <View
          key={index}
          onLayout={({ nativeEvent }) => {
            // Called again whenever the layout changes. Adding a series to one exercise pushes the
            // later ones down, and their tops are corrected here. The views have to stay direct
            // children of the scrolled content, or `y` would be measured from another parent.
            tops.current[index] = nativeEvent.layout.y;
          }}
          style={styles.exercise}
        >
          <ExerciseHeader data={exercise} number={index + 1} note={notes[index]} />
          <Series series={exercise.series} exerciseIndex={index} />
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * Opens the plan by the workout's title, passed as `routineName`; no id goes along.
 */
function CurrentPlanPreview({ title }: { title: string }) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity
      onPress={() => navigate('TrainingPlan', { routineName: title })}
      style={styles.plan}
    >
      <TextSemiBold style={styles.planLabel}>Podgląd Twojego planu treningowego</TextSemiBold>
      <Icon name="chevron-forward" size={20} color={theme.colorPrimary} />
    </PressableOpacity>
  );
}

type HeaderProps = { data: TlLiveExercise; number: number; note?: string };

/**
 * The whole header is one button to the preview of the exercise, which is given its title and id.
 * Without a title it is disabled. For screen readers the number, title and note are joined and
 * empty parts left out: number 2 without a note reads as "2, " and the title. The number starts at
 * 1, so the filter never drops it as a zero.
 */
function ExerciseHeader({ data: { id, title, image }, number, note }: HeaderProps) {
  const styles = useStyles();
  return (
    <PressableOpacity
      accessibilityLabel={[number, title, note].filter(Boolean).join(', ')}
      disabled={!title}
      onPress={() => navigate('ExercisePreviewModal', { title, id })}
      style={styles.header}
    >
      <View style={styles.number}>
        <TextSemiBold maxFontSizeMultiplier={1.2} style={styles.numberText}>
          {number}
        </TextSemiBold>
      </View>
      <View style={styles.texts}>
        <TextSemiBold style={styles.title}>{title}</TextSemiBold>
        {Boolean(note) && <Text style={styles.note}>{note}</Text>}
      </View>
      {image !== undefined && (
        <View>
          <Picture uri={image} placeholder="navExercisesAtlas" style={styles.picture} />
          <View style={styles.info}>
            <Icon name="information-circle" size={20} color="#0057ba" />
          </View>
        </View>
      )}
    </PressableOpacity>
  );
}

type SeriesProps = { series: readonly TlLiveSeries[]; exerciseIndex: number };

/**
 * A heading band, one row for each series and a last row that adds a series. The band and the rows
 * share the styles `first`, `previous` and `current`, which keeps the columns in line. The index
 * can serve as the key because the rows hold no state of their own that could end up with another
 * series after a removal.
 */
function Series({ series, exerciseIndex }: SeriesProps) {
  const styles = useStyles();
  // As in SeriesRow, the context must not be null here, or the destructuring throws.
  const { addSeries } = use(WorkoutSeriesContext)!;
  return (
    <View>
      <View style={styles.band}>
        <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={[styles.bandText, styles.first]}>
          Seria
        </Text>
        <Text
          numberOfLines={1}
          maxFontSizeMultiplier={1.2}
          style={[styles.bandText, styles.previous]}
        >
          Poprzedni trening
        </Text>
        <Text
          numberOfLines={1}
          maxFontSizeMultiplier={1.2}
          style={[styles.bandText, styles.current]}
        >
          W tym treningu
        </Text>
      </View>
      {series.map((set, index) => (
        <SeriesRow key={index} set={set} index={index} exerciseIndex={exerciseIndex} />
      ))}
      <PressableOpacity onPress={() => addSeries(exerciseIndex)} style={styles.row}>
        <View style={styles.first}>
          <View style={[styles.disc, styles.addDisc]}>
            <Icon name="add" size={18} color="#fff" />
          </View>
        </View>
        <Text style={styles.addLabel}>Dodaj serię</Text>
      </PressableOpacity>
    </View>
  );
}

type RowProps = { set: TlLiveSeries; index: number; exerciseIndex: number };

/**
 * Shows one series in two halves. Pressing last time's result calls `duplicateSeries`, while
 * pressing the current one, or the button that stands in for it, calls `selectSeries`.
 */
function SeriesRow({ set, index, exerciseIndex }: RowProps) {
  const styles = useStyles();
  const theme = useTheme();
  const { selectSeries, duplicateSeries, removeSeries } = use(WorkoutSeriesContext)!;
  // The three fields with a `p` belong to the column of the previous training, the others to this
  // one. Empty `reps` alone marks a series as not filled in yet; `value` isn't looked at for that.
  const { reps, value, units, pReps, pValue, pUnits } = set;
  const number = index + 1;
  // Shared by the fill button and the finished result, so a saved series is opened for changes in
  // the same way as an empty one.
  const select = () => selectSeries(exerciseIndex, index);
  return (
    <View style={styles.row}>
      <View style={styles.first}>
        <View style={styles.disc}>
          <TextSemiBold maxFontSizeMultiplier={1.2} style={styles.discText}>
            {number}
          </TextSemiBold>
        </View>
      </View>
      <View style={styles.previous}>
        <SeriesRowResult
          previous
          label={`Seria ${number}, jak poprzednio`}
          reps={pReps}
          value={pValue}
          units={pUnits}
          handlePress={() => duplicateSeries(exerciseIndex, index)}
        />
      </View>
      <View style={styles.current}>
        {reps === '' ? (
          <TextButton
            label="Uzupełnij"
            spoken={`Uzupełnij serię ${number}`}
            icon="pencil"
            iconSize={14}
            iconFirst
            isThin
            fontSize={14}
            onPress={select}
            style={styles.fill}
          />
        ) : (
          <SeriesRowResult
            label={`Seria ${number}`}
            reps={reps}
            value={value}
            units={units}
            handlePress={select}
          />
        )}
      </View>
      <PressableOpacity
        accessibilityLabel={`Usuń serię ${number}`}
        hitSlop={8}
        onPress={() => {
          ignoreSecondTap(); // the next series moves up under the finger
          // The index is a position, so the same index sent twice would remove two different
          // series.
          removeSeries(exerciseIndex, index);
        }}
        style={styles.remove}
      >
        <Icon name="close" size={14} color={theme.colorSecondary} />
      </PressableOpacity>
    </View>
  );
}

type ResultProps = {
  /**
   * Only spoken, never drawn; the result follows it after a colon.
   */
  label: string;
  reps: string;
  value: string;
  units: TlUnits;
  /**
   * Changes nothing but the text style, to a smaller and differently coloured one.
   */
  previous?: boolean;
  handlePress: () => void;
};

/** "10 × 62.5 kg" */
function SeriesRowResult({ label, reps, value, units, previous, handlePress }: ResultProps) {
  const styles = useStyles();
  // Then both numbers are drawn as "--", the button is disabled and "brak" is spoken. This happens
  // in the previous column only, as SeriesRow shows the fill button when the current reps are
  // empty.
  const isEmpty = reps === '';
  const text = previous ? styles.previousText : styles.currentText;
  // With "62.5" and "kg" this gives "62.5 kg". Units of "-" leave the amount empty, whatever
  // `value` holds, and only the reps and the "×" remain.
  const amount = units === '-' ? '' : `${value} ${units}`;
  return (
    <PressableOpacity
      accessibilityLabel={isEmpty ? 'brak' : `${label}: ${reps} × ${amount}`}
      disabled={isEmpty}
      onPress={handlePress}
      style={styles.result}
    >
      <Text style={[text, styles.reps]}>{isEmpty ? '--' : reps}</Text>
      <Text style={text}>×</Text>
      <Text numberOfLines={1} style={[text, styles.value]}>
        {isEmpty ? '--' : amount}
      </Text>
    </PressableOpacity>
  );
}

/**
 * In `list` the bottom padding of 200 overrides the 16 of `paddingVertical`, which leaves room to
 * scroll the last exercise further up. In the table, `first` takes 40 and `previous` 120, and
 * `current` gets the rest. The remove button is 22 high and its `hitSlop` adds 8 on each side, 38
 * in all; that fits in the row's minimum of 40, so the touch areas of neighbouring rows don't
 * overlap.
 */
const useStyles = makeStyles((theme) => ({
  list: { gap: 20, paddingVertical: 16, paddingBottom: 200 },
  plan: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 12,
  },
  planLabel: { flexShrink: 1, fontSize: 15, color: theme.colorPrimary },
  exercise: { paddingHorizontal: 16 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, paddingBottom: 8 },
  number: {
    minWidth: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 6,
  },
  numberText: { fontSize: 14, color: theme.colorPrimary },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontSize: 17, lineHeight: 22, color: theme.colorPrimary },
  note: { fontSize: 13, lineHeight: 17, color: theme.accent },
  picture: { width: 70, aspectRatio: 1.25, borderRadius: 8, backgroundColor: '#edf1f5' },
  info: { position: 'absolute', top: -6, right: -6, borderRadius: 10, backgroundColor: '#fff' },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 28,
    paddingRight: 20,
    borderRadius: 6,
    backgroundColor: theme.mode === 'light' ? '#edf1f5' : theme.bgLight,
  },
  bandText: { fontSize: 12, color: theme.colorSecondary },
  first: { width: 40, paddingLeft: 6 },
  previous: { width: 120 },
  current: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 40 },
  disc: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: theme.mode === 'light' ? '#000' : theme.bgLightSecond,
  },
  discText: { fontSize: 13, color: '#fff' },
  addDisc: { backgroundColor: '#a8adc9' },
  addLabel: { fontSize: 14, color: theme.inputPlaceholder },
  result: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 40 },
  currentText: { fontSize: 14, color: theme.colorPrimary },
  previousText: { fontSize: 12, color: theme.inputPlaceholder },
  reps: { minWidth: 25, textAlign: 'right' },
  value: { minWidth: 55 },
  fill: { minHeight: 40 },
  remove: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: theme.mode === 'light' ? '#edf1f5' : theme.bgLightSecond,
  },
}));
