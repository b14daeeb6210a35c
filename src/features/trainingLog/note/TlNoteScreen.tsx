import { useRef, useState } from 'react';
import { View, type TextInput as NativeTextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';
import * as v from 'valibot';
import type { BottomSheetHandle } from '@/components/BottomSheet';
import { DateSheet } from '@/components/dateWheel/DateSheet';
import { HeaderBtn } from '@/components/header/HeaderBtn';
import { Icon } from '@/components/Icon';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { useFocusOnOpen } from '@/components/keyboard/useFocusOnOpen';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextInput } from '@/components/TextInput';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { today } from '@/core/dates/day';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useHeader } from '@/core/navigation/useHeader';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import type { RootState } from '@/core/store/rootReducer';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { uuidv4 } from '@/core/uuidv4';
import { Tl_saveNote } from '../actions';
import { getNoteByID } from '../selectors';
import { validators } from '../validators';

/** Writes a note of a day into the log, or changes the one that the route names. */
export default function TlNoteScreen() {
  const styles = useStyles();
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const { noteID = '' } = useRouteParams('TrainingLogNote') ?? {};
  const [key] = useState(uuidv4);
  // Read once: a reload of the log must not take away what is being written.
  const [note] = useState(() => getNoteByID(store.getState(), noteID));
  const [body, setBody] = useState(note?.body ?? '');
  const [date, setDate] = useState(() => note?.date ?? today());
  const [isChecked, setIsChecked] = useState(false);
  const isWrong = isChecked && !v.is(validators.noteBody, body);

  const field = useFocusOnOpen<NativeTextInput>({ delay: 300 });

  const { press: save, pending: isSending } = useOnePressAtATime(async () => {
    setIsChecked(true);
    if (!v.is(validators.noteBody, body)) return;
    await dispatch(Tl_saveNote({ body, date, id: noteID }, key));
    close();
  });
  useHeader({
    headerRight: () => <HeaderBtn label="Zapisz zmiany" pending={isSending} handlePress={save} />,
  });

  return (
    <View style={[styles.screen, { paddingBottom: insets.bottom }]}>
      <AboveKeyboard>
        <NoteDate date={date} handleUpdate={setDate} disabled={isSending} />
        <View style={[styles.box, isWrong && styles.wrong]}>
          <TextInput
            ref={field}
            accessibilityLabel="Treść notatki"
            aria-invalid={isWrong}
            value={body}
            onChangeText={(text) => {
              setBody(text);
              setIsChecked(true);
            }}
            // What is changed while the note is on its way would be lost.
            editable={!isSending}
            placeholder="..."
            placeholderTextColor={theme.inputPlaceholder}
            maxLength={8192}
            multiline
            style={styles.input}
          />
          <View aria-hidden style={styles.labelBox}>
            <Text style={styles.label}>Treść notatki</Text>
          </View>
        </View>
      </AboveKeyboard>
    </View>
  );
}

type NoteDateProps = { date: string; handleUpdate: (date: string) => void; disabled: boolean };

function NoteDate({ date, handleUpdate, disabled }: NoteDateProps) {
  const styles = useStyles();
  const theme = useTheme();
  const sheet = useRef<BottomSheetHandle>(null);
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
      <DateSheet ref={sheet} day={date} onChange={handleUpdate} />
    </>
  );
}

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
  box: {
    flex: 1,
    margin: 15,
    marginTop: 30,
    borderWidth: 1,
    borderColor: theme.mode === 'light' ? '#a8adc9' : theme.borderColorLight,
    borderRadius: 8,
  },
  wrong: { borderColor: '#e00735' },
  input: {
    flex: 1,
    padding: 16,
    fontSize: 18,
    lineHeight: 25,
    textAlignVertical: 'top',
    color: theme.colorPrimary,
  },
  labelBox: { position: 'absolute', top: -12, left: 12, pointerEvents: 'none' },
  label: {
    paddingHorizontal: 6,
    fontSize: 16,
    lineHeight: 22,
    color: theme.inputPlaceholder,
    backgroundColor: theme.bg,
  },
}));
