import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { BottomSheetHandle } from '@/components/BottomSheet';
import { DateSheet } from '@/components/dateWheel/DateSheet';
import { HeaderBtn } from '@/components/header/HeaderBtn';
import { Icon } from '@/components/Icon';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextInput } from '@/components/TextInput';
import { TextSemiBold } from '@/components/TextSemiBold';
import { inTurn } from '@/core/api/inTurn';
import { today } from '@/core/dates/day';
import { formatDay } from '@/core/dates/formatDay';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { tl23RemoveNote, tl23SaveNote } from '../actions/templatesAndNotes';
import { tl23ItemsObjs } from '../selectors';
import { BusyPressable } from '@/components/BusyPressable';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { useHeader } from '@/core/navigation/useHeader';
import { uuidv4 } from '@/core/uuidv4';

/** Writes a note into the log, or changes the one that the route names. */
export default function NoteScreen() {
  const styles = useStyles();
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  const { body, setBody, day, setDay, save, isSaving, remove } = useNote();
  const currentDay = useCurrentDay(); // here, so that whoever writes past midnight sees the new day

  useHeader({
    headerRight: () => <HeaderBtn label="Zapisz zmiany" pending={isSaving} handlePress={save} />,
  });

  return (
    <View style={[styles.screen, { paddingBottom: insets.bottom }]}>
      <AboveKeyboard>
        <View style={styles.top}>
          <NoteDate day={day ?? currentDay} onChange={setDay} disabled={isSaving} />
          {remove && (
            <BusyPressable
              accessibilityLabel="usuń notatkę"
              action={remove}
              question="Czy na pewno chcesz usunąć tę notatkę?"
              answers={{ no: 'Nie!' }}
              style={styles.button}
            >
              <Icon name="trash" size={18} color={theme.danger} />
              <Text style={styles.removeText}>usuń notatkę</Text>
            </BusyPressable>
          )}
        </View>
        <TextInput
          accessibilityLabel="Treść notatki"
          value={body ?? ''}
          onChangeText={setBody}
          // What is changed while the note is on its way would be lost.
          editable={!isSaving}
          placeholder="Treść notatki..."
          placeholderTextColor={theme.inputPlaceholder}
          maxLength={255}
          multiline
          style={styles.input}
        />
      </AboveKeyboard>
    </View>
  );
}

function useNote() {
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const routeId = useRouteParams('TrainingLog23Note')?.id;
  const stored = useAppSelector((state) => tl23ItemsObjs(state)[String(routeId)]);
  // Filled once: a reload of the log must not take away what is being written.
  const [note] = useState(stored?.type === 'note' ? stored : undefined);
  const [body, setBody] = useState(note?.body ?? null);
  const [day, setDay] = useState(note?.date ?? null);

  const [key] = useState(uuidv4);
  const isRemoved = useRef(false);
  const { press: save, pending: isSaving } = useOnePressAtATime(async () => {
    await inTurn('workout log note', async () => {
      // Else the service would take it for a new one.
      if (isRemoved.current) return;
      const id = note?.id ?? null;
      const type = id === null ? undefined : 'note';
      await dispatch(tl23SaveNote({ id, type, body, date: day ?? today() }, key));
    });
    close();
  });

  const remove = async () => {
    await inTurn('workout log note', async () => {
      await dispatch(tl23RemoveNote(routeId));
      isRemoved.current = true;
    });
    close();
  };

  return {
    body,
    setBody,
    day,
    setDay,
    save,
    isSaving,
    remove: routeId === undefined ? undefined : remove,
  };
}

type NoteDateProps = { day: string; onChange: (day: string) => void; disabled: boolean };

function NoteDate({ day, onChange, disabled }: NoteDateProps) {
  const styles = useStyles();
  const theme = useTheme();
  const sheet = useRef<BottomSheetHandle>(null);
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
    textAlignVertical: 'top',
    color: theme.inputColor,
  },
}));
