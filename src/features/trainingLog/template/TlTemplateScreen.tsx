import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Keyboard, Pressable, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';
import * as v from 'valibot';
import { BottomSheet, type BottomSheetHandle } from '@/components/BottomSheet';
import { HeaderBtn } from '@/components/header/HeaderBtn';
import { Icon, type IconName } from '@/components/Icon';
import { InputBasic } from '@/components/InputBasic';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { removeItemInArray } from '@/core/lists/removeItemInArray';
import { replace } from '@/core/navigation/navigate';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useHeader } from '@/core/navigation/useHeader';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import type { RootState } from '@/core/store/rootReducer';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { uuidv4 } from '@/core/uuidv4';
import { getCategoryByID } from '@/features/exercisesAtlas/atlas';
import { showAlert } from '@/platform/showAlert';
import { Tl_saveTemplate } from '../actions';
import { getTemplate } from '../selectors';
import { validators } from '../validators';
import { AddExercises } from './AddExercises';
import { storedExercises, templateMoveExercise, type TlPlanExercise } from './planExercises';

const LONGEST_TITLE = 24;

/** Makes an own plan, or changes one; saved, it begins as a workout. */
export default function TlTemplateScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const close = useCloseScreen();
  const { id = '' } = useRouteParams('TrainingLogTemplate') ?? {};
  const [key] = useState(uuidv4);
  // Read once: changes of the log leave the form alone.
  const [template] = useState(() => getTemplate(store.getState(), id));
  const [title, setTitle] = useState(template?.title ?? '');
  const [exercises, setExercises] = useState(() => storedExercises(template?.exercises));
  const [isTouched, setIsTouched] = useState(template !== undefined);
  const error = v.safeParse(validators.templateTitle, title).issues?.[0].message;

  const { press: save, pending: isSaving } = useOnePressAtATime(async () => {
    setIsTouched(true);
    if (error) return;
    if (exercises.length === 0) {
      showAlert('', 'Musisz dodać minimum jedno ćwiczenie aby zapisać plan', [{ text: 'Ok' }], {
        cancelable: true,
      });
      return;
    }
    const sent = { title, id, exercises: exercises.map((exercise) => String(exercise.id)) };
    const templateID = await dispatch(Tl_saveTemplate(sent, key));
    // Who has gone back meanwhile wants no workout now.
    if (templateID !== undefined && navigation.isFocused()) {
      replace('TrainingLogWorkout', { templateID });
    } else {
      close();
    }
  });
  useHeader({
    headerRight: () => <HeaderBtn label="Zapisz plan" pending={isSaving} handlePress={save} />,
  });

  return (
    <View
      // What is changed while the plan is on its way would be lost.
      style={[styles.screen, { paddingBottom: insets.bottom }, isSaving && styles.untouchable]}
    >
      <InputBasic
        label="Nazwa planu"
        value={title}
        onChange={setTitle}
        // A longer title that the log holds may stand.
        maxLength={Math.max(LONGEST_TITLE, title.length)}
        error={error}
        touched={isTouched}
      />
      <Hint />
      <View style={styles.list}>
        {exercises.length > 0 ? (
          <SelectedList exercises={exercises} onChange={setExercises} />
        ) : (
          <NoExercises />
        )}
        <AddExercises exercises={exercises} onChange={setExercises} />
      </View>
    </View>
  );
}

function Hint() {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.hint}>
      <Icon name="information-circle" size={20} color={theme.accent} />
      <Text style={styles.hintText}>
        {
          "Podaj krótką i intuicyjną nazwę planu, np. 'Plan A', 'Trening w poniedziałki' lub kategorie ćwiczeń, które planujesz wykonać."
        }
      </Text>
    </View>
  );
}

function NoExercises() {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <Pressable accessible={false} onPress={() => Keyboard.dismiss()} style={styles.empty}>
      <Text style={styles.emptyText}>{'Dodaj ćwiczenia do tego\nplanu treningowego'}</Text>
      <Icon name="trending-down" size={80} color={theme.borderColorLight} />
    </Pressable>
  );
}

type SelectedListProps = {
  exercises: readonly TlPlanExercise[];
  onChange: (exercises: TlPlanExercise[]) => void;
};

/** The plan's exercises in their order, with a heading wherever the category changes. */
function SelectedList({ exercises, onChange }: SelectedListProps) {
  const styles = useStyles();
  const theme = useTheme();
  const menu = useRef<BottomSheetHandle>(null);
  const [position, setPosition] = useState(0);
  const closeMenu = () => void menu.current?.close();

  /** The menu follows the exercise, and closes when it can go no further. */
  const move = (to: number) => {
    onChange(templateMoveExercise(exercises, position, to));
    setPosition(to);
    if (to <= 0 || to >= exercises.length) closeMenu();
  };
  const remove = () => {
    onChange(removeItemInArray(exercises, position));
    closeMenu();
  };

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.exercises}>
        {exercises.map(({ key, title, image, categoryID }, index) => {
          const category = categoryID && getCategoryByID(categoryID)?.name;
          const isNewCategory = categoryID !== exercises[index - 1]?.categoryID;
          return (
            <View key={key}>
              {Boolean(category) && isNewCategory && (
                <TextSemiBold accessibilityRole="header" style={styles.category}>
                  {category}
                </TextSemiBold>
              )}
              <View style={styles.row}>
                <Picture uri={image} placeholder="navExercisesAtlas" style={styles.picture} />
                <Text style={styles.title}>{title}</Text>
                <PressableOpacity
                  accessibilityLabel={`Opcje: ${title ?? 'ćwiczenie'}`}
                  onPress={() => {
                    setPosition(index);
                    menu.current?.open();
                  }}
                  style={styles.more}
                >
                  <Icon name="ellipsis-vertical" size={18} color={theme.colorPrimary} />
                </PressableOpacity>
              </View>
            </View>
          );
        })}
      </ScrollView>
      <BottomSheet ref={menu} label={`Opcje: ${exercises[position]?.title ?? 'ćwiczenie'}`}>
        <MenuRow icon="caret-up" label="Przesuń w górę" onPress={() => move(position - 1)} />
        <MenuRow icon="caret-down" label="Przesuń w dół" onPress={() => move(position + 1)} />
        <MenuRow icon="close-circle" label="Usuń ćwiczenie z planu" onPress={remove} removes />
      </BottomSheet>
    </>
  );
}

type MenuRowProps = { icon: IconName; label: string; onPress: () => void; removes?: boolean };

function MenuRow({ icon, label, onPress, removes = false }: MenuRowProps) {
  const styles = useStyles();
  const theme = useTheme();
  const color = removes ? theme.danger : theme.colorPrimary;
  return (
    <PressableOpacity onPress={onPress} style={[styles.menuRow, !removes && styles.ruled]}>
      <Icon name={icon} size={24} color={color} />
      <TextSemiBold style={[styles.menuLabel, { color }]}>{label}</TextSemiBold>
      {!removes && <Icon name="chevron-forward" size={18} color={theme.colorThird} />}
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, paddingTop: 8, backgroundColor: theme.bg },
  untouchable: { pointerEvents: 'none' },
  hint: { flexDirection: 'row', gap: 8, paddingHorizontal: 25, paddingBottom: 12 },
  hintText: { flex: 1, fontSize: 13, lineHeight: 18, color: theme.colorSecondary },
  list: { flex: 1 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  emptyText: { fontSize: 20, lineHeight: 27, textAlign: 'center', color: theme.colorSecondary },
  exercises: { paddingHorizontal: 16, paddingBottom: 120 },
  category: { marginTop: 16, fontSize: 14, color: theme.inputPlaceholder },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  picture: { width: 60, aspectRatio: 1.25, borderRadius: 6 },
  title: { flex: 1, minWidth: 0, fontSize: 16, lineHeight: 21, color: theme.colorPrimary },
  more: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 20,
  },
  menuRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    height: 60,
    marginHorizontal: 20,
  },
  ruled: { borderBottomWidth: 1, borderBottomColor: theme.borderColorLight },
  menuLabel: { flex: 1, fontSize: 16 },
}));
