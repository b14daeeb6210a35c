/*
 * Lets the user tick exercises in a full-screen modal, by category or by name, and hands the
 * chosen ids to the caller. The search text, the open category and the ticked ids form one state
 * object, which both lists read and change, so a tick made in the search is also there in the
 * category. The parent owns `show`. Leaving by the picker's own buttons starts a timer that clears
 * the choice after the fade, while the system's back only calls `handleClose` and starts none.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CancellableSearch } from '@/components/CancellableSearch';
import { FullScreenModal } from '@/components/FullScreenModal';
import { Icon } from '@/components/Icon';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { outOfReach } from '@/components/outOfReach';
import { useSecondTapIgnoredAfter } from '@/components/overlay/useSecondTapIgnored';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getGender } from '@/features/account/selectors';
import { categoriesObj, exercisesIds } from '@/features/exercisesAtlas/atlas';
import { filterByCategory, filterByQuery } from '../exerciseSearch';
import { Badge, Categories, Exercises } from './pickerLists';

type Props = {
  show: boolean;
  handleClose: () => void;
  /** Gets the chosen ids in the order of choosing. */
  addExercises: (ids: number[]) => void;
};

/** The atlas names an exercise once for each of its categories. */
const idsOf = {
  male: [...new Set(exercisesIds.male)],
  female: [...new Set(exercisesIds.female)],
};

const CLEARING_MS = 300;
/**
 * Below every real index, as the code tests with `> NO_CATEGORY`. A category with the id 0
 * therefore counts as an open one, which a plain truth test would miss.
 */
const NO_CATEGORY = -1;
/**
 * One shared object, put back at every clearing. The updates of the choice copy it and its
 * `selected` array, so it stays empty.
 */
const NOTHING_CHOSEN = { query: '', categoryId: NO_CATEGORY, selected: [] as number[] };

/**
 * Chooses exercises of the atlas, by category or by name. The system's back leaves the choice as it
 * is for the next opening; the picker's own buttons clear it.
 */
export function ExercisePicker({ show, handleClose, addExercises }: Props) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const gender = useAppSelector(getGender);
  const [choice, setChoice] = useState(NOTHING_CHOSEN);
  const { query, categoryId, selected } = choice;
  useSecondTapIgnoredAfter(categoryId);
  // The handle also serves as a flag: while it is set, a clearing is still due.
  const clearing = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Runs from the timer or from the effect below, whichever comes first. The handle must be
  // forgotten here: if it stayed set after the timer had fired, the effect would take it for a
  // clearing still due, and would wipe a choice that the system's back had kept.
  const clear = () => {
    clearTimeout(clearing.current);
    clearing.current = undefined;
    setChoice(NOTHING_CHOSEN);
  };
  // Opened again before that, it is cleared at once, and not under the user's fingers.
  useEffect(() => {
    // Cancelled and opened again 100 ms later, the picker is cleared at that moment, and the timer
    // due at 300 ms is stopped.
    if (show && clearing.current) clear();
  }, [show]);
  // The timer is also stopped on unmounting, so that it can't set the state of a picker that is
  // gone.
  useEffect(() => () => clearTimeout(clearing.current), []);

  // For the picker's own ways out: "Anuluj", "Dodaj" and the header's arrow in the list of
  // categories. The modal gets `handleClose` itself as `onClose`, which is what keeps the choice
  // on the system's back.
  const close = () => {
    handleClose();
    clearing.current = setTimeout(clear, CLEARING_MS); // once it has faded out
  };
  // Works on the previous state, so two quick taps both count. The array keeps the order of
  // choosing: with [5, 9], a tap on 5 gives [9], and another one gives [9, 5].
  const toggleSelected = (id: number) =>
    setChoice((before) => ({
      ...before,
      selected: before.selected.includes(id)
        ? before.selected.filter((one) => one !== id)
        : [...before.selected, id],
    }));
  const setCategory = (id: number) => setChoice((before) => ({ ...before, categoryId: id }));

  // One letter still shows the categories; the second one brings the results.
  const isSearching = query.length >= 2; // the results cover what was open, and leave it as it was

  // The category view stays mounted under the results and is only made transparent and
  // unreachable. Removing it would lose the scroll position that the user comes back to after the
  // search.
  return (
    <FullScreenModal isOpen={show} onClose={handleClose} label="Wybór ćwiczeń">
      <AboveKeyboard bottomInset={insets.bottom}>
        <View style={[styles.search, { paddingTop: insets.top + 10 }]}>
          <CancellableSearch
            value={query}
            onChange={(text) => setChoice({ ...choice, query: text })}
            maxLength={32}
            placeholder="Nazwa ćwiczenia..."
          />
        </View>
        <View style={styles.body}>
          <View
            {...(isSearching && outOfReach)}
            style={[styles.body, isSearching && styles.covered]}
          >
            <Header
              categoryId={categoryId}
              goBack={() => (categoryId > NO_CATEGORY ? setCategory(NO_CATEGORY) : close())}
            />
            {categoryId > NO_CATEGORY ? (
              <Exercises
                ids={filterByCategory(idsOf[gender], categoryId)}
                choice={categoryId}
                selected={selected}
                toggleSelected={toggleSelected}
              />
            ) : (
              <Categories gender={gender} selected={selected} setCategory={setCategory} />
            )}
          </View>
          {isSearching && (
            <View style={StyleSheet.absoluteFill}>
              <Exercises
                ids={filterByQuery(idsOf[gender], query)}
                choice={query}
                selected={selected}
                toggleSelected={toggleSelected}
              />
            </View>
          )}
        </View>
        <View style={[styles.footer, { paddingBottom: insets.bottom + 12 }]}>
          <PressableOpacity
            accessibilityLabel="Anuluj"
            onPress={close}
            style={[styles.button, styles.cancel]}
          >
            <TextSemiBold style={styles.cancelText}>Anuluj</TextSemiBold>
          </PressableOpacity>
          <PressableOpacity
            accessibilityLabel={selected.length ? `Dodaj, wybrane: ${selected.length}` : 'Dodaj'}
            onPress={() => {
              // The ids are handed over before the closing starts. The clearing comes later and
              // puts in a new state object, so the array given to the caller isn't emptied. With
              // nothing ticked the caller gets an empty array.
              addExercises(selected);
              close();
            }}
            style={[styles.button, styles.add]}
          >
            <TextSemiBold style={styles.addText}>Dodaj</TextSemiBold>
            {selected.length > 0 && <Badge amount={selected.length} />}
          </PressableOpacity>
        </View>
      </AboveKeyboard>
    </FullScreenModal>
  );
}

/**
 * One button with two meanings: inside a category it returns to the list of categories and keeps
 * the ticks, and in that list it leaves the picker and clears the choice.
 */
function Header({ categoryId, goBack }: { categoryId: number; goBack: () => void }) {
  const styles = useStyles();
  const theme = useTheme();
  // A category that the atlas lacks gets the general caption "Nazwa kategorii".
  const title =
    categoryId > NO_CATEGORY
      ? (categoriesObj[categoryId]?.title ?? 'Nazwa kategorii')
      : 'Wybierz kategorię';
  return (
    <PressableOpacity
      accessibilityLabel={`Wstecz, ${title}`}
      onPress={goBack}
      style={styles.header}
    >
      <Icon name="chevron-back" size={24} color={theme.colorPrimary} />
      <TextSemiBold style={styles.headerText}>{title}</TextSemiBold>
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  search: { paddingBottom: 12 },
  body: { flex: 1 },
  covered: { opacity: 0 }, // it keeps its place in the list
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 52,
    paddingHorizontal: 12,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  headerText: { fontSize: 18, color: theme.colorPrimary },
  footer: {
    flexDirection: 'row',
    gap: 10,
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
  },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 52,
    borderRadius: 26,
  },
  cancel: { borderWidth: 1, borderColor: theme.inputBorder },
  cancelText: { fontSize: 16, color: theme.colorPrimary },
  add: { backgroundColor: theme.actionPrimary },
  addText: { fontSize: 16, color: '#fff' },
}));
