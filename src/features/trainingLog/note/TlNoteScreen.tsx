/*
 * One form holds the body and the date, and both the date row and the text area work on it through
 * the `form` prop. The route's `noteID` decides between a new note and an existing one, whose
 * content is read from the store for the form's defaults. The header button submits the form,
 * which dispatches the save, and the screen closes once the note is saved.
 */
import { useRef } from 'react';
import { View, type TextInput as NativeTextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import * as v from 'valibot';
import type { BottomSheetHandle } from '@/components/BottomSheet';
import { DateSheet } from '@/components/dateWheel/DateSheet';
import { FormTextArea } from '@/components/forms/FormTextArea';
import { HeaderBtn } from '@/components/header/HeaderBtn';
import { Icon } from '@/components/Icon';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { useFocusOnOpen } from '@/components/keyboard/useFocusOnOpen';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { useAppForm, type AppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { useUpToDate } from '@/core/loading/useUpToDate';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useHeader } from '@/core/navigation/useHeader';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { Tl_getAll, Tl_saveNote } from '../actions';
import { getNoteByID } from '../selectors';
import { validators } from '../validators';

/**
 * The note's id stays out of the form, since nobody edits it here; it is added on submit.
 */
type Values = { body: string; date: string };

/** Writes a note of a day into the log, or changes the one that the route names. */
export default function TlNoteScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  // The route may be opened without params. A missing `noteID` becomes "", the id that stands for
  // a new record in requests.
  const { noteID = '' } = useRouteParams('TrainingLogNote') ?? {};
  useUpToDate(Tl_getAll);
  // Undefined as long as the store holds no note with this id.
  const note = useAppSelector((state) => getNoteByID(state, noteID));
  const today = useCurrentDay();
  // `follows` is true at once for a new note, but for note 7 only when the store has it; until
  // then the empty body and today's date are mere fallbacks. The date uses `||`, so an empty text
  // gives way to today as well.
  const form = useAppForm<Values>({
    defaultValues: { body: note?.body ?? '', date: note?.date || today },
    follows: noteID === '' || note !== undefined,
    rules: v.object({ body: validators.noteBody }),
    // The id comes from the route and not from `note`, so a change goes to the record that was
    // asked for. The form's `key` is handed on with the values.
    onSubmit: (values, key) => dispatch(Tl_saveNote({ ...values, id: noteID }, key)),
    onSaved: close,
  });
  useHeader({
    headerRight: () => (
      <HeaderBtn label="Zapisz zmiany" pending={form.submitting} handlePress={form.submit} />
    ),
  });

  return (
    <View style={[styles.screen, { paddingBottom: insets.bottom }]}>
      <AboveKeyboard>
        <NoteDate form={form} />
        <NoteBody form={form} />
      </AboveKeyboard>
    </View>
  );
}

/**
 * The visible label is laid over the field and hidden from screen readers, because `FormTextArea`
 * already gets the same words as its `label`. It stands after the field so that it is painted on
 * top of the border.
 */
function NoteBody({ form }: { form: AppForm<Values> }) {
  const styles = useStyles();
  const input = useFocusOnOpen<NativeTextInput>({ delay: 300 });
  return (
    <View style={styles.box}>
      <FormTextArea
        ref={input}
        form={form}
        name="body"
        label="Treść notatki"
        placeholder="..."
        style={styles.input}
      />
      <View aria-hidden style={styles.labelBox}>
        <Text style={styles.label}>Treść notatki</Text>
      </View>
    </View>
  );
}

/**
 * The row shows the date and opens the sheet through its ref; the picked day goes to the form by
 * `onChange`, and the row then shows the new value.
 */
function NoteDate({ form }: { form: AppForm<Values> }) {
  const styles = useStyles();
  const theme = useTheme();
  const sheet = useRef<BottomSheetHandle>(null);
  const { value: date, onChange, disabled } = useField(form, 'date');
  return (
    <>
      <PressableOpacity
        accessibilityLabel={`Data: ${date}`}
        disabled={disabled}
        onPress={() => sheet.current?.open()}
        style={styles.date}
      >
        <Icon name="calendar" size={20} color={theme.colorPrimary} />
        <Text style={styles.dateText}>{date}</Text>
      </PressableOpacity>
      <DateSheet ref={sheet} day={date} onChange={onChange} />
    </>
  );
}

/**
 * `top: -11` is half of the label's line height of 22, which centres it on the field's upper
 * border, and its `theme.bg` background covers the line behind the words. With `pointerEvents:
 * 'none'` a tap on the label reaches the field.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  date: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 52,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
    backgroundColor: theme.bgLight,
  },
  dateText: { fontSize: 15, color: theme.colorPrimary },
  box: { flex: 1, margin: 15, marginTop: 30 },
  input: {
    flex: 1,
    padding: 16,
    borderWidth: 1,
    borderColor: theme.mode === 'light' ? '#a8adc9' : theme.borderColorLight,
    borderRadius: 8,
    fontSize: 18,
    lineHeight: 25,
  },
  labelBox: { position: 'absolute', top: -11, left: 13, pointerEvents: 'none' },
  label: {
    paddingHorizontal: 6,
    fontSize: 16,
    lineHeight: 22,
    color: theme.inputPlaceholder,
    backgroundColor: theme.bg,
  },
}));
