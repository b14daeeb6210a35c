/*
 * Shows one form for a note's text and day, both for writing a new note and for changing one found
 * in the log by the route's id. The store supplies the starting values, the form holds the edits,
 * and the header button submits them as a dispatched save. Removal goes its own way after a
 * question, and both ways end by closing the screen. While either runs, the header button shows as
 * pending and the removal button is disabled.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import * as v from 'valibot';
import type { BottomSheetHandle } from '@/components/BottomSheet';
import { DateSheet } from '@/components/dateWheel/DateSheet';
import { FormTextArea } from '@/components/forms/FormTextArea';
import { HeaderBtn } from '@/components/header/HeaderBtn';
import { Icon } from '@/components/Icon';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { formatDay } from '@/core/dates/formatDay';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { useAppForm, type AppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { tl23RemoveNote, tl23SaveNote } from '../actions/templatesAndNotes';
import { tl23GetAll } from '../actions/tl23GetAll';
import { tl23ItemsObjs } from '../selectors';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { useUpToDate } from '@/core/loading/useUpToDate';
import { useHeader } from '@/core/navigation/useHeader';

type Values = { body: string; day: string };

/** Writes a note into the log, or changes the one that the route names. */
export default function NoteScreen() {
  const styles = useStyles();
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  // Undefined for a new note, which also hides the button for removal.
  const id = useRouteParams('TrainingLog23Note')?.id;
  useUpToDate(tl23GetAll);
  const entry = useAppSelector((state) => tl23ItemsObjs(state)[String(id)]);
  // An entry of another type under this id is treated as not found, so its fields never fill the
  // form.
  const note = entry?.type === 'note' ? entry : undefined;
  const today = useCurrentDay(); // whoever writes past midnight sees the new day

  // The day starts as the note's own, or as today for a new note and for one whose date is empty.
  // The value of follows is false only while the route names a note that the log doesn't hold,
  // when the defaults are empty text and today rather than the note's own.
  const form = useAppForm<Values>({
    defaultValues: { body: note?.body ?? '', day: note?.date || today },
    follows: id === undefined || note !== undefined,
    rules: v.object({}),
    // A new note goes out with id null, and empty text as null rather than ''. The key that the
    // form hands over travels on to the action unchanged.
    onSubmit: ({ body, day }, key) =>
      dispatch(tl23SaveNote({ id: note?.id ?? null, body: body || null, date: day }, key)),
    onSaved: close,
  });
  // The screen closes only once the promise of the removal is fulfilled; a rejected one leaves it
  // open.
  const { press: remove, pending: isRemoving } = useOnePressAtATime(
    () => dispatch(tl23RemoveNote(id)).then(close),
    'Czy na pewno chcesz usunąć tę notatkę?',
    { no: 'Nie!' },
  );
  useHeader({
    headerRight: () => (
      <HeaderBtn
        label="Zapisz zmiany"
        pending={form.submitting || isRemoving}
        handlePress={form.submit}
      />
    ),
  });

  return (
    <View style={[styles.screen, { paddingBottom: insets.bottom }]}>
      <AboveKeyboard>
        <View style={styles.top}>
          <NoteDate form={form} />
          {id !== undefined && (
            <PressableOpacity
              accessibilityLabel="usuń notatkę"
              disabled={form.submitting || isRemoving}
              onPress={remove}
              style={styles.button}
            >
              <Icon name="trash" size={18} color={theme.danger} />
              <Text style={styles.removeText}>usuń notatkę</Text>
            </PressableOpacity>
          )}
        </View>
        <FormTextArea
          form={form}
          name="body"
          label="Treść notatki"
          placeholder="Treść notatki..."
          maxLength={255}
          style={styles.input}
        />
      </AboveKeyboard>
    </View>
  );
}

/**
 * Ties the form's day to a button and a sheet: a press opens the sheet through its ref, the chosen
 * day goes to the field's onChange, and the field's new value comes back as the text on the
 * button.
 */
function NoteDate({ form }: { form: AppForm<Values> }) {
  const styles = useStyles();
  const theme = useTheme();
  const sheet = useRef<BottomSheetHandle>(null);
  const { value: day, onChange, disabled } = useField(form, 'day');
  // The same text is drawn and read out by screen readers, so the two can't drift apart.
  const shown = formatDay(day, 'yyyy-MM-dd, EEE');
  return (
    <>
      <PressableOpacity
        accessibilityLabel={`Data: ${shown}`}
        disabled={disabled}
        onPress={() => sheet.current?.open()}
        style={styles.button}
      >
        <Icon name="calendar" size={20} color={theme.colorPrimary} />
        <TextSemiBold style={styles.date}>{shown}</TextSemiBold>
      </PressableOpacity>
      <DateSheet ref={sheet} day={day} onChange={onChange} />
    </>
  );
}

/**
 * The button style serves both the date and the removal, which gives the two the same least height
 * in the top row.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  top: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: theme.borderColorLight,
  },
  button: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 52 },
  date: { fontSize: 16, color: theme.colorPrimary },
  removeText: { fontSize: 15, color: theme.danger },
  input: {
    flex: 1,
    marginBottom: 24,
    padding: 16,
    fontSize: 17,
    lineHeight: 24,
  },
}));
