import { memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CancellableSearch } from '@/components/CancellableSearch';
import { FullScreenModal } from '@/components/FullScreenModal';
import { Icon } from '@/components/Icon';
import { List } from '@/components/List';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { dragClosesKeyboard } from '@/components/keyboard/dragClosesKeyboard';
import { outOfReach } from '@/components/outOfReach';
import { useSecondTapIgnoredAfter } from '@/components/overlay/useSecondTapIgnored';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useBackToTop } from '@/components/useBackToTop';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { ExercisePicture } from '@/features/exercisesAtlas/ExercisePicture';
import { getGender } from '@/features/account/selectors';
import {
  categories,
  categoriesObj,
  exercisesIds,
  exercisesObj,
} from '@/features/exercisesAtlas/atlas';
import { filterByCategory, filterByQuery } from '../exerciseSearch';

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
const NO_CATEGORY = -1;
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
  const clearing = useRef<ReturnType<typeof setTimeout>>(undefined);

  const clear = () => {
    clearTimeout(clearing.current);
    clearing.current = undefined;
    setChoice(NOTHING_CHOSEN);
  };
  // Opened again before it was cleared: then at once, and not under the user's fingers.
  useEffect(() => {
    if (show && clearing.current) clear();
  }, [show]);
  useEffect(() => () => clearTimeout(clearing.current), []);

  const close = () => {
    handleClose();
    clearing.current = setTimeout(clear, CLEARING_MS); // once it has faded out
  };
  const toggleSelected = (id: number) =>
    setChoice((before) => ({
      ...before,
      selected: before.selected.includes(id)
        ? before.selected.filter((one) => one !== id)
        : [...before.selected, id],
    }));
  const setCategory = (id: number) => setChoice((before) => ({ ...before, categoryId: id }));

  const isSearching = query.length >= 2; // the results cover what was open, and leave it as it was

  return (
    <FullScreenModal isOpen={show} onClose={handleClose} label="Wybór ćwiczeń">
      <AboveKeyboard>
        <View style={[styles.search, { paddingTop: insets.top + 10 }]}>
          <CancellableSearch
            value={query}
            onChange={(text) => setChoice({ ...choice, query: text })}
            maxLength={32}
            placeholder="Nazwa ćwiczenia..."
          />
        </View>
        <View style={styles.body}>
          <View {...(isSearching && outOfReach)} style={styles.body}>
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
            <View style={[StyleSheet.absoluteFill, styles.results]}>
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

function Header({ categoryId, goBack }: { categoryId: number; goBack: () => void }) {
  const styles = useStyles();
  const theme = useTheme();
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

type CategoriesProps = {
  gender: 'male' | 'female';
  selected: readonly number[];
  setCategory: (id: number) => void;
};

function Categories({ gender, selected, setCategory }: CategoriesProps) {
  const styles = useStyles();
  const theme = useTheme();
  const amountIn = (categoryId: number) =>
    selected.filter((id) => exercisesObj[id]?.categoryId === categoryId).length;
  return (
    <List
      data={categories[gender]}
      keyExtractor={({ id }) => String(id)}
      keyboardShouldPersistTaps="handled"
      {...dragClosesKeyboard}
      initialNumToRender={16}
      renderItem={({ item: { id, title } }) => {
        const amount = amountIn(id);
        return (
          <PressableOpacity
            accessibilityLabel={amount ? `${title}, wybrane: ${amount}` : title}
            onPress={() => setCategory(id)}
            style={styles.row}
          >
            <Text style={styles.title}>{title}</Text>
            {amount > 0 && <Badge amount={amount} />}
            <Icon name="chevron-forward" size={18} color={theme.colorSecondary} />
          </PressableOpacity>
        );
      }}
    />
  );
}

type ExercisesProps = {
  ids: readonly number[];
  /** The category or the query that has chosen them. */
  choice: string | number;
  selected: readonly number[];
  toggleSelected: (id: number) => void;
};

function Exercises({ ids, choice, selected, toggleSelected }: ExercisesProps) {
  const styles = useStyles();
  const list = useBackToTop(choice);
  return (
    <List
      ref={list}
      data={ids}
      keyExtractor={String}
      keyboardShouldPersistTaps="handled"
      {...dragClosesKeyboard}
      initialNumToRender={12}
      renderItem={({ item }) => (
        <Exercise id={item} isSelected={selected.includes(item)} toggleSelected={toggleSelected} />
      )}
      ListEmptyComponent={<Text style={styles.nothing}>Nie ma takiego ćwiczenia.</Text>}
    />
  );
}

type ExerciseProps = { id: number; isSelected: boolean; toggleSelected: (id: number) => void };

const Exercise = memo(
  function Exercise({ id, isSelected, toggleSelected }: ExerciseProps) {
    const styles = useStyles();
    const theme = useTheme();
    const exercise = exercisesObj[id];
    if (!exercise) return null;
    const { title, categoryTitle, image } = exercise;
    return (
      <PressableOpacity
        accessibilityRole="checkbox"
        accessibilityLabel={title}
        accessibilityState={{ checked: isSelected }}
        onPress={() => toggleSelected(id)}
        style={styles.row}
      >
        <ExercisePicture image={image} height={48} />
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.small}>{categoryTitle}</Text>
        </View>
        <View style={[styles.toggle, isSelected && styles.chosen]}>
          <Icon
            name={isSelected ? 'checkmark' : 'add'}
            size={22}
            color={isSelected ? '#fff' : theme.colorPrimary}
          />
        </View>
      </PressableOpacity>
    );
  },
  (before, after) => before.id === after.id && before.isSelected === after.isSelected,
);

function Badge({ amount }: { amount: number }) {
  const styles = useStyles();
  return (
    <View style={styles.badge}>
      <TextSemiBold style={styles.badgeText}>{amount}</TextSemiBold>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  search: { paddingBottom: 12 },
  body: { flex: 1 },
  results: { backgroundColor: theme.bg },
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
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 62,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: theme.borderColorLight,
  },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  title: { flexShrink: 1, flexGrow: 1, fontSize: 16, lineHeight: 21, color: theme.colorPrimary },
  small: { fontSize: 13, color: theme.colorSecondary },
  toggle: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    borderWidth: 1,
    borderColor: theme.inputBorder,
  },
  chosen: { borderColor: theme.actionPrimary, backgroundColor: theme.actionPrimary },
  nothing: { padding: 30, fontSize: 16, textAlign: 'center', color: theme.colorSecondary },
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
  badge: {
    minWidth: 24,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 12,
    backgroundColor: '#16bbfb',
  },
  badgeText: { fontSize: 13, textAlign: 'center', color: '#000' },
}));
