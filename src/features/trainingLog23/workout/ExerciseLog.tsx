/*
 * Draws the card of one exercise in the workout's log, from the plan down to the user's note. Its
 * parts find the exercise in the shared form by `fieldKey` and read it through `useWorkout`; the
 * note writes its changes back the same way. Working on a card stores its key as
 * `highlightedFieldKey`, and the overlay of each card compares that key with its own, so lighting
 * up one card fades out the one before.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Keyboard, StyleSheet, View } from 'react-native';
import { askToRemove } from '@/components/alerts/askToRemove';
import { HeaderIconBtn } from '@/components/header/HeaderIconBtn';
import { Icon } from '@/components/Icon';
import { animationDriver } from '@/components/overlay/animationDriver';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextInput } from '@/components/TextInput';
import { push } from '@/core/navigation/navigate';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { exercisesObj } from '@/features/exercisesAtlas/atlas';
import { showsFocusedField } from '@/platform/showsFocusedField';
import { amountPerSide, PlannedExercise } from '../parts/PlannedExercise';
import { Series } from './series/Series';
import { exerciseAt, useWorkout, useWorkoutForm } from './workoutForm';

type Props = {
  /** The exercise's path in the workout's form. */
  fieldKey: string;
  lp: string;
  color?: string;
};

/** The card of one exercise: what is planned, its sets and the user's note. */
export function ExerciseLog({
  scrollToCard,
  fieldKey,
  lp,
  color,
}: Props & { scrollToCard: (card: View | null) => void }) {
  const styles = useStyles();
  const form = useWorkoutForm();
  const card = useRef<View>(null);
  // Undefined when the atlas lacks the exercise. The header is then left out, but the sets and the
  // note are still rendered.
  const title = useWorkout(
    (workout) => exercisesObj[exerciseAt(workout, fieldKey).exerciseId]?.title,
  );
  // The workout has a single highlighted key, so setting it here also takes the highlight from
  // another card.
  const handleHighlight = () => form.set({ highlightedFieldKey: fieldKey });
  // Highlights the card and hands its view to the parent, which does the scrolling. The ref is
  // read at the time of the call, because it is null until the card is mounted. The note calls
  // this on focus only when `showsFocusedField` is false; otherwise it just highlights.
  const scrollToExercise = () => {
    handleHighlight();
    scrollToCard(card.current);
  };
  return (
    <View ref={card} style={styles.card}>
      <HighlightedOverlay fieldKey={fieldKey} />
      <Info fieldKey={fieldKey} lp={lp} color={color} />
      <Series
        exercise={title}
        fieldKey={fieldKey}
        handleHighlight={handleHighlight}
        scrollToExercise={scrollToExercise}
      />
      <Note fieldKey={fieldKey} onFocus={showsFocusedField ? handleHighlight : scrollToExercise} />
    </View>
  );
}

/** Marks the exercise that the user works on. */
function HighlightedOverlay({ fieldKey }: { fieldKey: string }) {
  const styles = useStyles();
  const isHighlighted = useWorkout((workout) => workout.highlightedFieldKey === fieldKey);
  // Starts at the final value, so a card that is highlighted from the start does not fade in.
  // Keeping it in state gives one Animated.Value for the card's whole life; a new one in each
  // render would cut off a running fade.
  const [opacity] = useState(() => new Animated.Value(isHighlighted ? 1 : 0));
  // If the highlight moves on before the 250 ms are over, the new timing takes over from the
  // opacity reached so far.
  useEffect(() => {
    const toValue = isHighlighted ? 1 : 0;
    Animated.timing(opacity, { toValue, duration: 250, ...animationDriver }).start();
  }, [isHighlighted, opacity]);
  // Rendered before the card's contents, and so lies beneath them.
  return <Animated.View style={[StyleSheet.absoluteFill, styles.highlight, { opacity }]} />;
}

function Info({ fieldKey, lp, color }: Props) {
  const styles = useStyles();
  const exerciseId = useWorkout((workout) => exerciseAt(workout, fieldKey).exerciseId);
  const seriesNote = useWorkout((workout) => exerciseAt(workout, fieldKey).seriesNote);
  const seriesPerSide = useWorkout((workout) => exerciseAt(workout, fieldKey).seriesPerSide);
  const note = useWorkout((workout) => exerciseAt(workout, fieldKey).note);
  // Without an atlas entry there is no title for the history button's label. The check stands
  // after the hooks, since React needs the same hooks in each render.
  if (!exercisesObj[exerciseId]) return null;
  return (
    <View style={styles.header}>
      <View role="heading" aria-level={3} style={styles.exercise}>
        <PlannedExercise
          isHeading
          exerciseId={exerciseId}
          lp={lp}
          color={color}
          amount={amountPerSide(seriesNote, seriesPerSide)}
          note={note}
        />
      </View>
      <HeaderIconBtn
        icon="bar-chart"
        label={`Historia ćwiczenia: ${exercisesObj[exerciseId].title}`}
        handlePress={() => push('TrainingLog23ExercisePreview', { id: exerciseId })}
      />
    </View>
  );
}

/**
 * The pause between leaving the note and trimming it.
 */
const TRIM_DELAY_MS = 300;

/**
 * Edits the exercise's `clientNote`. Each change goes to the form at once and untrimmed: the field
 * shows the form's value, so trimming while the user types would swallow the space before the next
 * word.
 */
function Note({ fieldKey, onFocus }: { fieldKey: string; onFocus: () => void }) {
  const styles = useStyles();
  const theme = useTheme();
  const form = useWorkoutForm();
  const note = useWorkout((workout) => exerciseAt(workout, fieldKey).clientNote);
  const [isInUse, setIsInUse] = useState(false);
  // A ref, so that the timer's id survives re-renders and a later focus can still cancel it.
  const trimming = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A note of nothing but spaces counts as empty: the icon stays grey and there is no button to
  // remove it.
  const isFilled = Boolean(note?.trim());
  const setNote = (clientNote: string | null) => form.setExercise(fieldKey, { clientNote });

  const trimLater = () => {
    trimming.current = setTimeout(() => {
      // Read when the timer fires, since the `note` of the render that started it may be out of
      // date.
      const typed = exerciseAt(form.get(), fieldKey).clientNote;
      const trimmed = typed?.trim();
      // A missing note stays missing, and a text that needs no trimming is not written again. '
      // heavy ' becomes 'heavy', and a note of spaces becomes ''.
      if (typeof trimmed === 'string' && trimmed !== typed) setNote(trimmed);
    }, TRIM_DELAY_MS);
  };
  const remove = async () => {
    Keyboard.dismiss();
    // Null stands for a removed note, and the field shows it as ''. Without consent the note stays
    // as it was.
    if (await askToRemove('Czy usunąć tę notatkę?', { no: 'Nie!' })) setNote(null);
  };

  return (
    <View style={styles.note}>
      <View style={styles.noteIcon}>
        <Icon name="chatbox" size={20} color={isFilled ? theme.colorPrimary : '#a8adc9'} />
      </View>
      <View style={styles.noteField}>
        <TextInput
          accessibilityLabel="Notatka do ćwiczenia"
          multiline
          maxLength={255}
          placeholder="Dodaj notatkę do ćwiczenia..."
          placeholderTextColor={theme.inputPlaceholder}
          value={note ?? ''}
          onChangeText={setNote}
          onFocus={() => {
            // Coming back within the delay cancels the trim, which would otherwise change the text
            // under the cursor.
            clearTimeout(trimming.current);
            setIsInUse(true);
            onFocus();
          }}
          onBlur={() => {
            setIsInUse(false);
            trimLater();
          }}
          style={[styles.noteInput, isInUse && styles.noteInUse]}
        />
        {isInUse && (
          <PressableOpacity
            accessibilityLabel="Ok"
            hitSlop={8}
            onPress={() => Keyboard.dismiss()}
            style={styles.ok}
          >
            <Text style={styles.okText}>Ok</Text>
            <Icon name="checkmark" size={16} color="#fff" />
          </PressableOpacity>
        )}
      </View>
      {isFilled && <HeaderIconBtn icon="trash-outline" label="Usuń notatkę" handlePress={remove} />}
    </View>
  );
}

/**
 * `noteInUse` keeps 40 free at the bottom of the field for the Ok button, which is 30 high and
 * stands 6 above the edge.
 */
const useStyles = makeStyles((theme) => ({
  card: { ...flatCard(theme), marginVertical: 8, padding: 10, borderRadius: 12 },
  highlight: {
    borderRadius: 11,
    backgroundColor: theme.mode === 'light' ? '#eaf3ff' : '#1b2845',
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  exercise: { flex: 1 },
  note: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, marginTop: 12 },
  noteIcon: { paddingTop: 10 },
  noteField: { flex: 1 },
  noteInput: {
    minHeight: 40,
    padding: 10,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 8,
    fontSize: 15,
    textAlignVertical: 'top',
    color: theme.inputColor,
    backgroundColor: theme.bgLight,
  },
  noteInUse: { minHeight: 84, paddingBottom: 40 },
  ok: {
    position: 'absolute',
    right: 6,
    bottom: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 30,
    paddingHorizontal: 12,
    borderRadius: 15,
    backgroundColor: '#0057ba',
  },
  okText: { fontSize: 14, color: '#fff' },
}));
