/*
 * Shows a bottom sheet in which the reps, value and units of one series are typed and saved. A
 * parent drives it through the ref: `init` copies the chosen series into local state, and edits
 * stay there until a valid save hands them to `updateSeries` from WorkoutSeriesContext. After a
 * save, buttons cover the form and ask `selectSeries` for the next series or exercise. The form
 * comes back only when `init` is called again, so moving on depends on that call following
 * `selectSeries`.
 */
import { use, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Keyboard, View, type TextInput } from 'react-native';
import * as v from 'valibot';
import { BottomSheet, type BottomSheetHandle } from '@/components/BottomSheet';
import { FramedInput } from '@/components/forms/FramedInput';
import { Icon, type IconName } from '@/components/Icon';
import { IconButton } from '@/components/IconButton';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { ignoreSecondTap } from '@/platform/secondTap';
import type { TlUnits } from '../records';
import { validators } from '../validators';
import { nextUnits, WorkoutSeriesContext } from './workoutValues';

/**
 * The whole state of the form: which series is edited and what is typed for it. Both indices count
 * from zero and are shown plus one, so exerciseIndex 0 reads "Ćwiczenie 1".
 */
type Selection = {
  exerciseIndex: number;
  seriesIndex: number;
  /**
   * When true, the button for the next exercise is left out after a save, so `exerciseIndex + 1`
   * isn't asked for past the end.
   */
  lastExercise: boolean;
  image?: string;
  /**
   * Text as the field holds it, not a number; it is validated and saved in this form.
   */
  reps: string;
  value: string;
  units: TlUnits;
};

export type SeriesSheet = {
  /** Opens the sheet on a series, or fills it anew while it is open. */
  init: (selection: Selection) => void;
};

/**
 * Fills the state until the first `init`, so that the fields have strings to show and the value's
 * validator has units to work with.
 */
const nothing: Selection = {
  exerciseIndex: 0,
  seriesIndex: 0,
  lastExercise: true,
  reps: '',
  value: '',
  units: 'kg',
};

/** Before the keyboard comes, the sheet has to stand still. */
const FOCUS_DELAY_MS = 200;

/**
 * Types one series after another: the sheet goes on to the next one without closing, and the keyboard
 * stays.
 */
export function UpdateSeries({ ref }: { ref: Ref<SeriesSheet> }) {
  const styles = useStyles();
  const theme = useTheme();
  // The `!` is for the type checker only: if the context were null here, the destructuring would
  // throw while drawing.
  const { selectSeries, updateSeries } = use(WorkoutSeriesContext)!;
  const sheet = useRef<BottomSheetHandle>(null);
  const repsField = useRef<TextInput>(null);
  // A ref and not state, because `init` must read the current answer at once and nothing drawn
  // depends on it.
  const isOpen = useRef(false);
  const [typed, setTyped] = useState(nothing);
  /** A fresh form shows nothing as wrong. */
  const [isChecked, setIsChecked] = useState(false);
  // Swaps the form for the buttons. The form stays mounted below them, hidden from screen readers,
  // so its field can still take the focus.
  const [isSaved, setIsSaved] = useState(false);
  const { exerciseIndex, seriesIndex, lastExercise, image, reps, value, units } = typed;

  // Without a dependency list the handle is made anew after each render. That does no harm, as
  // `init` touches only refs and state setters, which stay the same.
  useImperativeHandle(ref, () => ({
    init: (selection) => {
      // Replaces all fields together, so anything typed but not saved for the former series is
      // dropped.
      setTyped(selection);
      setIsChecked(false);
      setIsSaved(false);
      // While the user goes from series to series the sheet is already open, and only its contents
      // change.
      if (!isOpen.current) sheet.current?.open();
      isOpen.current = true;
    },
  }));

  // Worked out on each render, even while no error is shown yet. The value's rule depends on the
  // units, so switching units alone can turn the same value right or wrong.
  const isRight = {
    reps: v.safeParse(validators.seriesReps, reps).success,
    value: v.safeParse(validators.seriesValue(units), value).success,
  };
  // Merges the edit into the state of the current render: `change({ reps: '12' })` keeps value,
  // units and both indices. The first edit also turns checking on for both fields, so typing reps
  // can mark a value that isn't filled in yet.
  const change = (fields: Partial<Selection>) => {
    setTyped({ ...typed, ...fields });
    setIsChecked(true);
  };
  // Checking is turned on before the test, so pressing save on an untouched form marks what is
  // wrong instead of doing nothing visible. A failed save leaves the sheet and the typed text as
  // they are.
  const save = () => {
    setIsChecked(true);
    if (!isRight.reps || !isRight.value) return;
    ignoreSecondTap(); // other buttons take this one's place
    updateSeries(exerciseIndex, seriesIndex, { reps, value, units });
    setIsSaved(true);
  };
  // Takes the same arguments as `selectSeries`, so the two can't drift apart. From series index 2
  // of exercise 0, the next series is asked for as (0, 3) and the next exercise as (1, 0, true).
  // The series index isn't compared with the number of series here; one past the last is left to
  // `selectSeries`.
  const goTo = (...target: Parameters<typeof selectSeries>) => {
    ignoreSecondTap();
    repsField.current?.focus(); // first, or the keyboard would go and come
    selectSeries(...target);
  };

  return (
    <BottomSheet
      ref={sheet}
      label="Seria"
      onOpened={() => setTimeout(() => repsField.current?.focus(), FOCUS_DELAY_MS)}
      onClosed={() => {
        // Without this reset, the next `init` would fill the sheet but not open it.
        isOpen.current = false;
        Keyboard.dismiss();
      }}
    >
      <View style={styles.exercise}>
        <TextSemiBold style={styles.exerciseText}>Ćwiczenie {exerciseIndex + 1}</TextSemiBold>
        {image !== undefined && (
          <Picture uri={image} placeholder="navExercisesAtlas" style={styles.picture} />
        )}
      </View>
      <View>
        <View aria-hidden={isSaved} style={styles.form}>
          <View style={styles.disc}>
            <TextSemiBold maxFontSizeMultiplier={1.2} style={styles.discText}>
              {seriesIndex + 1}
            </TextSemiBold>
          </View>
          <FramedInput
            ref={repsField}
            label="L. powtórzeń"
            value={reps}
            onChange={(text) => change({ reps: text })}
            isWrong={isChecked && !isRight.reps}
            maxLength={3}
            style={[styles.field, styles.labelled]}
          />
          <Text style={styles.times}>×</Text>
          <FramedInput
            label="Wartość"
            isLabelHidden
            decimals
            value={value}
            onChange={(text) => change({ value: text })}
            isWrong={isChecked && !isRight.value}
            maxLength={5}
            style={styles.field}
          />
          <PressableOpacity
            accessibilityLabel={`Jednostka: ${units}`}
            onPress={() => change({ units: nextUnits(units) })}
            style={styles.units}
          >
            <Text maxFontSizeMultiplier={1.2} style={styles.unitsText}>
              {units}
            </Text>
            <Icon name="caret-down" size={12} color={theme.inputPlaceholder} />
          </PressableOpacity>
          <PressableOpacity accessibilityLabel="Zapisz serię" onPress={save} style={styles.save}>
            <Icon name="checkmark-done" size={24} color="#fff" />
          </PressableOpacity>
        </View>
        {isSaved && (
          <View style={[styles.form, styles.controls]}>
            <Control
              label="Następna seria"
              icon="play-forward"
              color="#0057ba"
              onPress={() => goTo(exerciseIndex, seriesIndex + 1)}
            />
            {!lastExercise && (
              <Control
                label="Następne ćwiczenie"
                icon="play-skip-forward"
                color="#0a7fae"
                onPress={() => goTo(exerciseIndex + 1, 0, true)}
              />
            )}
            <IconButton
              icon="close-outline"
              label="Zakończ wpisywanie"
              size={32}
              iconSize={32}
              hitSlop={6}
              action={() => void sheet.current?.close()}
            />
          </View>
        )}
      </View>
    </BottomSheet>
  );
}

type ControlProps = { label: string; icon: IconName; color: string; onPress: () => void };

/**
 * One of the coloured buttons that appear after a save. The colour comes last in the style array,
 * so it would win over a background set in the shared style.
 */
function Control({ label, icon, color, onPress }: ControlProps) {
  const styles = useStyles();
  return (
    <PressableOpacity onPress={onPress} style={[styles.control, { backgroundColor: color }]}>
      <TextSemiBold maxFontSizeMultiplier={1.2} style={styles.controlLabel}>
        {label}
      </TextSemiBold>
      <Icon name={icon} size={16} color="#fff" />
    </PressableOpacity>
  );
}

/**
 * `controls` is laid over `form` by its absolute position and takes the same 84 height from
 * `form`, so the sheet doesn't jump when a series is saved. In the reps field `labelled` follows
 * `field` and replaces flex 1 by 1.4, which gives it 1.4 shares of the free width to the value's
 * 1.
 */
const useStyles = makeStyles((theme) => ({
  exercise: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 54,
    paddingHorizontal: 16,
  },
  exerciseText: { fontSize: 15, color: theme.colorSecondary },
  picture: { height: 54, aspectRatio: 1.25, borderRadius: 8 },
  form: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 84,
    paddingHorizontal: 16,
  },
  disc: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: theme.mode === 'light' ? '#000' : theme.bgLightSecond,
  },
  discText: { fontSize: 14, color: '#fff' },
  field: { flex: 1, width: undefined },
  labelled: { flex: 1.4 }, // else small phones cut the label
  times: { fontSize: 16, color: theme.colorPrimary },
  units: { flexDirection: 'row', alignItems: 'center', gap: 4, minWidth: 48, height: 44 },
  unitsText: { fontSize: 16, color: theme.inputPlaceholder },
  save: {
    width: 56,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: '#0057ba',
  },
  controls: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    justifyContent: 'space-between',
    backgroundColor: theme.bgLight,
  },
  control: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 22,
  },
  controlLabel: { flexShrink: 1, fontSize: 14, color: '#fff' },
}));
