/*
 * Edits the title and the exercises of a training plan in one form. An `id` in the route means a
 * stored plan, taken from the store; without one the form starts empty. `Exercises` passes the
 * same list and the same `onChange` to the visible list and to the picker, so additions, moves and
 * removals all end up in the form's `exercises` field. Nothing is sent until the header button
 * runs `save`, which submits the form and, on success, puts the workout screen in place of this
 * one.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo, useRef, useState } from 'react';
import { Keyboard, Pressable, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import * as v from 'valibot';
import { BottomSheet, type BottomSheetHandle } from '@/components/BottomSheet';
import { FormInput } from '@/components/forms/FormInput';
import { HeaderBtn } from '@/components/header/HeaderBtn';
import { Icon, type IconName } from '@/components/Icon';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { RoundButton } from '@/components/RoundButton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useAppForm, type AppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { removeItemInArray } from '@/core/lists/removeItemInArray';
import { replace } from '@/core/navigation/navigate';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useHeader } from '@/core/navigation/useHeader';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import type { RecordId } from '@/core/RecordId';
import { useUpToDate } from '@/core/loading/useUpToDate';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getCategoryByID } from '@/features/exercisesAtlas/atlas';
import { showAlert } from '@/platform/showAlert';
import { Tl_getAll, Tl_saveTemplate } from '../actions';
import { getTemplate } from '../selectors';
import { validators } from '../validators';
import { AddExercises } from './AddExercises';
import { storedExercises, templateMoveExercise, type TlPlanExercise } from './planExercises';

/**
 * Limits typing in the field; whether a title is accepted is up to `validators.templateTitle`. A
 * new plan gets 24 characters, while a stored title of 30 raises the limit to 30, so that it fits.
 */
const LONGEST_TITLE = 24;

/**
 * The form holds full entries, with titles, pictures and keys for the list; only the ids are sent.
 */
type Values = { title: string; exercises: TlPlanExercise[] };

/** Makes an own plan, or changes one; saved, it begins as a workout. */
export default function TlTemplateScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const close = useCloseScreen();
  // An empty `id` stands for a new plan, here and in what is passed to `Tl_saveTemplate`.
  const { id = '' } = useRouteParams('TrainingLogTemplate') ?? {};
  useUpToDate(Tl_getAll);
  // Undefined for a plan that isn't in the store, which can also be the case for a stored one
  // until the log has loaded.
  const template = useAppSelector((state) => getTemplate(state, id));
  // Worked out again only when the template itself changes, so the form gets the same list on
  // every other render.
  const stored = useMemo(() => storedExercises(template?.exercises), [template]);
  // `follows` is false only while a plan with an `id` is missing from the store. The rules cover
  // just the title; that the plan has exercises is checked in `save`.
  const form = useAppForm<Values, RecordId | undefined>({
    defaultValues: { title: template?.title ?? '', exercises: stored },
    follows: id === '' || template !== undefined,
    rules: v.object({ title: validators.templateTitle }),
    // Order and repeats are kept, as they are part of the plan: entries 7, 9, 7 are sent as "7",
    // "9", "7". The `key` given by the form goes on to the action unchanged.
    onSubmit: ({ title, exercises }, key) => {
      const ids = exercises.map((exercise) => String(exercise.id));
      return dispatch(Tl_saveTemplate({ title, id, exercises: ids }, key));
    },
    // The answer may come after the user has moved to another screen. The workout opens only if
    // this one is still in front, as `replace` would otherwise act on what the user is looking at
    // now. It replaces the form, so going back from the workout doesn't lead to it.
    onSaved: (templateID) => {
      if (templateID !== undefined && navigation.isFocused()) {
        replace('TrainingLogWorkout', { templateID });
      } else {
        close();
      }
    },
  });
  // The alert appears only when the title passes and the list is empty. A wrong title goes on to
  // `form.submit()` even without exercises, so the title is dealt with first.
  const save = async () => {
    // The values are read after the check has finished, not taken from the render in which the
    // button was pressed.
    if (!(await form.check()) || form.getValues().exercises.length > 0) return form.submit();
    showAlert('', 'Musisz dodać minimum jedno ćwiczenie aby zapisać plan', [{ text: 'Ok' }], {
      cancelable: true,
    });
  };
  useHeader({
    headerRight: () => (
      <HeaderBtn label="Zapisz plan" pending={form.submitting} handlePress={save} />
    ),
  });

  // While the form is being sent, `untouchable` keeps touches from everything inside this view.
  // The save button is in the header, outside it, and gets `pending` instead.
  return (
    <View
      // What is being sent takes no changes.
      style={[
        styles.screen,
        { paddingBottom: insets.bottom },
        form.submitting && styles.untouchable,
      ]}
    >
      <FormInput
        form={form}
        name="title"
        label="Nazwa planu"
        // A stored title may be longer than what one may type.
        maxLength={Math.max(LONGEST_TITLE, template?.title.length ?? 0)}
      />
      <Hint />
      <Exercises form={form} />
    </View>
  );
}

/**
 * `AddExercises` stands outside the condition on purpose: it holds the state of the open picker.
 * Inside the branches it would be mounted anew when the first exercise replaces `NoExercises`, and
 * the picker would close after one press.
 */
function Exercises({ form }: { form: AppForm<Values> }) {
  const styles = useStyles();
  const { value: exercises, onChange } = useField(form, 'exercises');
  return (
    <View style={styles.list}>
      {exercises.length > 0 ? (
        <SelectedList exercises={exercises} onChange={onChange} />
      ) : (
        <NoExercises />
      )}
      <AddExercises exercises={exercises} onChange={onChange} />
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

/**
 * A tap on the empty area puts the keyboard away. `accessible={false}` keeps screen readers from
 * treating the whole area as a button.
 */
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
  const menu = useRef<BottomSheetHandle>(null);
  // The index of the exercise the menu acts on. One menu serves all rows, so a row sets this
  // before opening it; the initial 0 matters only until then.
  const [position, setPosition] = useState(0);
  const closeMenu = () => void menu.current?.close();

  /** The menu follows the exercise, and closes when it can go no further. */
  const move = (to: number) => {
    // The move is made on the rendered list and goes to the form as a new one.
    onChange(templateMoveExercise(exercises, position, to));
    // Without this, a second press would move the neighbour that took the old place. Moving up
    // from index 2 sets 1, so the next press takes the same exercise to 0, and there the menu
    // closes.
    setPosition(to);
    if (to <= 0 || to >= exercises.length) closeMenu();
  };
  // `position` is left as it was and may now point past the end, when the last exercise was
  // removed. The next row to open the menu sets it again.
  const remove = () => {
    onChange(removeItemInArray(exercises, position));
    closeMenu();
  };

  // Because `position` may fall outside the list after a move or a removal, the menu's label reads
  // the title with `?.` and falls back to a general word.
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.exercises}>
        {exercises.map(({ key, title, image, categoryID }, index) => {
          // Without a category this may be undefined or 0, hence the `Boolean` below: React Native
          // doesn't allow a bare 0 outside a `Text`.
          const category = categoryID && getCategoryByID(categoryID)?.name;
          // Compared only with the entry before, so a category may have several headings:
          // categories 3, 3, 5, 3 get them at indexes 0, 2 and 3. The first entry is compared with
          // undefined and gets a heading if it has a category.
          const isNewCategory = categoryID !== exercises[index - 1]?.categoryID;
          // Keyed by the entry's own `key`, since an exercise may be in the plan more than once.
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
                <RoundButton
                  icon="ellipsis-vertical"
                  label={`Opcje: ${title ?? 'ćwiczenie'}`}
                  action={() => {
                    setPosition(index);
                    menu.current?.open();
                  }}
                  size={40}
                  iconSize={18}
                />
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

/**
 * `removes` marks the destructive row: it takes the danger colour and has neither the chevron nor
 * the line below, being the last in the menu.
 */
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

/**
 * `list` and `empty` both fill the free height, which centres the prompt of an empty plan. The
 * bottom padding of `exercises` lets the last rows scroll well clear of the lower edge of the
 * list.
 */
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
