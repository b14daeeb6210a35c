/*
 * Draws the form for one set from the `target` that its parent works out, and hands the entered
 * set back through `onSave`. What is typed lives in a local draft, tagged with the suggestion it
 * began from, so that a new target replaces it. On each render the draft is read into either a set
 * that can be saved or the errors of its fields. The heading of the value column changes the type
 * of the draft, while the switch beside the save button changes a setting in the store and leaves
 * the draft alone.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { announce } from '@/components/announce';
import { Icon } from '@/components/Icon';
import { PopupMenu } from '@/components/PopupMenu';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Pulse } from '@/components/Pulse';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useAnnouncedChanges } from '@/components/useAnnouncedChanges';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { tl23UpdateSettings } from '../../actions/tl23UpdateSettings';
import type { Tl23LiveSeries, Tl23SeriesType } from '../../records';
import { tl23Settings } from '../../selectors';
import { getBreakDurationByReps, seriesValueType } from '../../seriesTables';
import { readDraft, toDraft, type SeriesDraft } from './seriesDraft';
import { SeriesFormValue } from './SeriesFormValue';
import type { SeriesTarget } from './seriesTarget';

type Props = {
  /** Its name, for screen readers. */
  exercise?: string;
  /**
   * Its `index` counts from 0. A change of mode, index or suggested values throws away what was
   * typed.
   */
  target: SeriesTarget;
  /**
   * Grows with each beat meant for the form, and is 0 while a row is the one that beats.
   */
  beats: number;
  /**
   * Called only with a set that `readDraft` accepted; storing it and moving on to the next target
   * are up to the parent.
   */
  onSave: (entered: Pick<Tl23LiveSeries, 'reps' | 'value' | 'type'>) => void;
  onCancelEdit: () => void;
  /**
   * Reaches both value fields, together with `onFocus`, through `fieldProps`.
   */
  onStep: () => void;
  onFocus: () => void;
};

/**
 * "fill" and "edit" both write to a row that is already in the list, "add" appends one. Only
 * "edit" changes the buttons below.
 */
const modeWords = {
  add: 'Dodaj serię',
  fill: 'Uzupełnij serię',
  edit: 'Edytujesz serię',
} as const;

/** Enters one set. What was typed goes as soon as the form has another one to suggest. */
export function SeriesForm({
  exercise,
  target,
  beats,
  onSave,
  onCancelEdit,
  ...fieldProps
}: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const { weightUnits, weightStep } = useAppSelector(tl23Settings);
  const { mode, index, suggested } = target;
  const suggestion = toDraft(suggested, weightUnits);
  // Compared as text, since `suggestion` may be a new object on each render. Mode and index belong
  // to it, so that set 3 starts afresh after set 2 even when both suggest the same values.
  const suggestionKey = JSON.stringify([mode, index, suggestion]);
  // A fresh suggestion shows no errors until something is checked.
  const suggestedState = { draft: suggestion, of: suggestionKey, checked: false };
  const [{ draft, of, checked }, setState] = useState(suggestedState);
  // Set while rendering, so React renders again at once and the old draft never appears under the
  // new title. The condition stops the loop: after the update `of` equals the key.
  if (of !== suggestionKey) setState(suggestedState);

  // Builds on the draft of this render, so two calls in one event would lose the first one's
  // fields; pass them together. `of` is kept, or the next render would discard the edit.
  const change = (fields: Partial<SeriesDraft>, checks = checked) =>
    setState({ draft: { ...draft, ...fields }, of, checked: checks });
  // The field that a type disables gets its value here: "time" counts as 1 repetition, "none" has
  // no value. Going from 8 repetitions to "time" and back leaves 1, not 8.
  const setType = (type: Tl23SeriesType) =>
    change(
      { type, ...(type === 'time' && { reps: '1' }), ...(type === 'none' && { value: '' }) },
      true,
    );
  // Read on each render, but the errors are passed to the fields only once `checked` is true.
  const { errors = {}, series } = readDraft(draft, suggested, weightUnits);
  const lp = index + 1;
  // Without a valid set nothing is saved: the draft stays as typed and its errors are switched on.
  const save = () => {
    if (series) return onSave(series);
    announce(`Nie zapisano serii ${lp}`); // the fields say what is wrong, but only once
    change({}, true);
  };

  // Index 1 in mode "fill" gives "Uzupełnij serię nr 2".
  const title = `${modeWords[mode]} nr ${lp}`;
  useAnnouncedChanges(title);
  // The value steps by `weightStep` for weights and by 1 for the other types.
  return (
    <Pulse beats={beats} style={styles.form}>
      <TextSemiBold style={styles.title}>{title}</TextSemiBold>
      <View style={styles.columns}>
        <View style={styles.column}>
          <View style={styles.heading}>
            <Text maxFontSizeMultiplier={1.3} style={styles.headingText}>
              Powtórzenia
            </Text>
          </View>
          <SeriesFormValue
            label="Powtórzenia"
            maxLength={2}
            value={draft.reps}
            onChange={(reps) => change({ reps })}
            error={checked ? errors.reps : undefined}
            disabled={draft.type === 'time'}
            {...fieldProps}
          />
        </View>
        <View style={styles.column}>
          <SeriesFormHeaderValue type={draft.type} units={weightUnits} onChange={setType} />
          <SeriesFormValue
            label={seriesValueType[draft.type]}
            value={draft.value}
            onChange={(value) => change({ value })}
            error={checked ? errors.value : undefined}
            disabled={draft.type === 'none'}
            step={draft.type === 'weight' ? weightStep : 1}
            {...fieldProps}
          />
        </View>
      </View>
      <View style={styles.controls}>
        <PressableOpacity
          accessibilityLabel={mode === 'edit' ? `Zapisz serię ${lp}` : `Dodaj serię ${lp}`}
          accessibilityHint={exercise}
          onPress={save}
          style={[styles.save, mode === 'edit' && styles.saveEdited]}
        >
          <View style={styles.badge}>
            <TextSemiBold maxFontSizeMultiplier={1.1} style={styles.badgeText}>
              {lp}
            </TextSemiBold>
          </View>
          <TextSemiBold style={styles.saveText}>
            {mode === 'edit' ? 'Zapisz' : 'Dodaj serię'}
          </TextSemiBold>
        </PressableOpacity>
        {mode === 'edit' && (
          <TextButton
            label="Anuluj"
            isThin
            color={theme.colorPrimary}
            fontSize={15}
            onPress={onCancelEdit}
            style={styles.cancel}
          />
        )}
        <View style={styles.gap} />
        <SeriesFormStopwatch reps={draft.reps} />
      </View>
    </Pulse>
  );
}

type HeaderProps = {
  type: Tl23SeriesType;
  /**
   * Shown only when the type is "weight".
   */
  units: string;
  onChange: (type: Tl23SeriesType) => void;
};

function SeriesFormHeaderValue({ type, units, onChange }: HeaderProps) {
  const styles = useStyles();
  const theme = useTheme();
  const label = seriesValueType[type] + (type === 'weight' ? ` (${units})` : '');
  // The keys of `seriesValueType` decide which types the menu offers and in what order.
  const types = Object.keys(seriesValueType) as Tl23SeriesType[];
  return (
    <PopupMenu
      label={`Rodzaj wartości: ${label}`}
      items={types.map((each) => ({
        label: seriesValueType[each],
        checked: each === type,
        // Choosing the type that is already checked calls this too, which turns on the errors in
        // the form.
        onPress: () => onChange(each),
      }))}
      style={styles.heading}
    >
      <Text maxFontSizeMultiplier={1.3} style={styles.headingText}>
        {label}
      </Text>
      <Icon name="chevron-down" size={14} color={theme.colorPrimary} />
    </PopupMenu>
  );
}

/** Whether a rest begins by itself after each set, and how long it would be. */
function SeriesFormStopwatch({ reps }: { reps: string }) {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const { autoBreak } = useAppSelector(tl23Settings);
  // The draft holds text: "8" becomes 8, while text without leading digits gives NaN, which fails
  // the test below just as 0 does, so no rest is shown.
  const count = parseInt(reps, 10);
  const rest = count > 0 ? ` (${getBreakDurationByReps(count).placeholder})` : '';
  const color = autoBreak ? theme.colorPrimary : theme.inputPlaceholder;
  // The switch has no state of its own and follows the setting in the store. A rejected update is
  // swallowed, so the press can't end in an unhandled rejection.
  return (
    <PressableOpacity
      role="switch"
      accessibilityLabel={`Przerwa po serii${rest}`}
      accessibilityState={{ checked: autoBreak }}
      onPress={() => dispatch(tl23UpdateSettings({ autoBreak: !autoBreak })).catch(() => undefined)}
      style={styles.stopwatch}
    >
      <Icon name="stopwatch" size={20} color={color} />
      <Text style={{ fontSize: 14, color }}>{(autoBreak ? 'wł.' : 'wył.') + rest}</Text>
      <View style={[styles.track, autoBreak && styles.trackOn]}>
        <View style={styles.knob} />
      </View>
    </PressableOpacity>
  );
}

/**
 * The knob is moved by `alignItems` alone: inside its padding the track is 32 wide, so the knob of
 * 18 travels 14, and the inner height of 18 fits it exactly. Change these sizes together.
 */
const useStyles = makeStyles((theme) => ({
  form: { marginTop: 8 },
  title: { fontSize: 15, color: theme.colorPrimary },
  columns: { flexDirection: 'row', gap: 12 },
  column: { flex: 1 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 36 },
  headingText: { fontSize: 14, color: theme.colorPrimary },
  controls: {
    flexDirection: 'row',
    flexWrap: 'wrap', // for large letters
    alignItems: 'center',
    gap: 8,
    marginTop: 12,
    paddingTop: 10,
    borderTopWidth: 1,
    borderColor: theme.borderColorLight,
  },
  save: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 44,
    paddingLeft: 8,
    paddingRight: 18,
    borderRadius: 22,
    backgroundColor: '#0057ba',
  },
  saveEdited: { backgroundColor: '#dc8b19' },
  badge: {
    minWidth: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: '#fff',
  },
  badgeText: { color: '#000' },
  saveText: { fontSize: 16, color: '#fff' },
  cancel: { paddingHorizontal: 8 },
  gap: { flex: 1 },
  track: {
    width: 36,
    height: 22,
    padding: 2,
    alignItems: 'flex-start',
    borderRadius: 11,
    backgroundColor: '#767577',
  },
  trackOn: { alignItems: 'flex-end', backgroundColor: '#0057ba' },
  knob: { width: 18, height: 18, borderRadius: 9, backgroundColor: '#fff' },
  stopwatch: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
}));
