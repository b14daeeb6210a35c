/*
 * Lets the user fill a plan from a full-screen picker, which shows either the categories or the
 * exercises of one category. The plan's list belongs to the parent: each press on plus or minus
 * builds a new list and passes it to `onChange`, and the counters are worked out again from the
 * list that comes back. The component itself keeps only whether the picker is open and which
 * category is chosen. Closing it therefore neither confirms nor undoes anything.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FullScreenModal } from '@/components/FullScreenModal';
import { Heading } from '@/components/Heading';
import { List } from '@/components/List';
import { HeaderIconBtn } from '@/components/header/HeaderIconBtn';
import { Icon } from '@/components/Icon';
import { Picture } from '@/components/Picture';
import { PillButton } from '@/components/PillButton';
import { PressableOpacity } from '@/components/PressableOpacity';
import { RoundButton } from '@/components/RoundButton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { isSameId } from '@/core/lists/isSameId';
import { removeItemInArray } from '@/core/lists/removeItemInArray';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { uuidv4 } from '@/core/uuidv4';
import { getGender } from '@/features/account/selectors';
import { getCategories, getExercisesByCategory } from '@/features/exercisesAtlas/atlas';
import type { CategoryRow, ListedExercise } from '@/features/exercisesAtlas/records';
import { ignoreSecondTap } from '@/platform/secondTap';
import { PulsingButton } from '../parts/PulsingButton';
import { countBy, type TlPlanExercise } from './planExercises';

/**
 * `exercises` is the whole plan in its order, and `onChange` takes the whole new list, not just
 * the difference. The parent has to pass that list back, or the counters stay as they were.
 */
type Props = {
  exercises: readonly TlPlanExercise[];
  onChange: (exercises: TlPlanExercise[]) => void;
};

/** Picks exercises from the atlas, category by category; each press counts at once. */
export function AddExercises({ exercises, onChange }: Props) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const [show, setShow] = useState(false);
  // Undefined while the list of categories is shown.
  const [category, setCategory] = useState<CategoryRow>();
  // The category is forgotten too, so the picker next opens at the categories.
  const close = () => {
    setShow(false);
    setCategory(undefined);
  };
  // Called without a category, it returns to the list of categories.
  const goTo = (next?: CategoryRow) => {
    ignoreSecondTap(); // other rows take the place of these
    setCategory(next);
  };
  // One step back: from the exercises to the categories, and from there out of the picker. The
  // header arrow and the modal's own `onClose` share it, while "Gotowe" uses `close` and leaves
  // from either list at once.
  const back = () => (category ? goTo() : close());

  // The same exercise may be added many times, so its `id` can't tell the entries apart; each gets
  // a `key` of its own. New entries go to the end of the plan.
  const add = ({ id, title, image, categoryID }: ListedExercise) =>
    onChange([...exercises, { key: uuidv4(), id, title, image, categoryID }]);
  // Takes away the latest entry of the exercise and leaves earlier ones in place: with ids 7, 9,
  // 7, removing 7 finds index 2 and leaves 7, 9.
  const removeLast = (id: number) => {
    const index = exercises.findLastIndex((exercise) => isSameId(exercise.id, id));
    // `findLastIndex` gives -1 when the exercise isn't in the plan; the list then stays untouched.
    if (index >= 0) onChange(removeItemInArray(exercises, index));
  };

  // Both lists get their amounts from the same plan, counted by a different field: `categoryID`
  // for the categories, `id` for the exercises. With two entries of one exercise and one of
  // another from the same category, the category shows 3 and the exercises 2 and 1. The button
  // that opens the picker pulses as long as the plan is empty.
  return (
    <>
      <PulsingButton
        label="Dodaj ćwiczenia"
        icon="add"
        pulses={exercises.length === 0}
        onPress={() => setShow(true)}
      />
      <FullScreenModal isOpen={show} onClose={back} label="Dodaj ćwiczenia" slides>
        <View style={[styles.picker, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
          <View style={styles.header}>
            <HeaderIconBtn icon="arrow-back" label="Wróć" handlePress={back} />
            <Heading numberOfLines={1} style={styles.heading}>
              {category ? category.name : 'Wybierz kategorię'}
            </Heading>
            <View
              accessible
              accessibilityLabel={`Wybrane ćwiczenia: ${exercises.length}`}
              style={styles.total}
            >
              <TextSemiBold style={styles.totalText}>{exercises.length}</TextSemiBold>
            </View>
          </View>
          {category ? (
            <ExercisesList
              categoryID={category.id}
              amounts={countBy(exercises, 'id')}
              onAdd={add}
              onRemove={removeLast}
            />
          ) : (
            <CategoriesList amounts={countBy(exercises, 'categoryID')} onSelect={goTo} />
          )}
          <View style={styles.footer}>
            <PillButton
              label="Gotowe"
              icon="checkmark-done"
              iconSize={20}
              color="#0057ba"
              height={42}
              fontSize={16}
              onPress={close}
            />
          </View>
        </View>
      </FullScreenModal>
    </>
  );
}

/**
 * Keyed by the id as text, so numeric ids go through `String` before a lookup.
 */
type Amounts = ReadonlyMap<string, number>;
type CategoriesProps = { amounts: Amounts; onSelect: (category: CategoryRow) => void };

/**
 * The categories offered depend on the gender in the store. The chosen row is passed up whole, as
 * the picker needs its name for the heading and its id for the exercises.
 */
function CategoriesList({ amounts, onSelect }: CategoriesProps) {
  const styles = useStyles();
  const theme = useTheme();
  const gender = useAppSelector(getGender);
  return (
    <List
      data={getCategories(gender)}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => {
        // Undefined when nothing was picked from this category; the circle is then left out
        // instead of showing a zero.
        const amount = amounts.get(String(item.id));
        return (
          <PressableOpacity onPress={() => onSelect(item)} style={styles.category}>
            <Text style={styles.categoryName}>{item.name}</Text>
            {amount !== undefined && (
              <View style={styles.circle}>
                <TextSemiBold style={styles.circleText}>{amount}</TextSemiBold>
              </View>
            )}
            <Icon name="chevron-forward" size={18} color={theme.colorThird} />
          </PressableOpacity>
        );
      }}
    />
  );
}

/**
 * Adding needs the whole exercise, because its title, picture and category are copied into the
 * plan; removing needs only the id.
 */
type ExercisesProps = {
  categoryID: number;
  amounts: Amounts;
  onAdd: (exercise: ListedExercise) => void;
  onRemove: (id: number) => void;
};

function ExercisesList({ categoryID, amounts, onAdd, onRemove }: ExercisesProps) {
  const styles = useStyles();
  const theme = useTheme();
  // Read once, when the list mounts, so a later change of `categoryID` alone would not be noticed.
  // That is enough here: another category can be reached only through `CategoriesList`, which
  // takes this component's place and unmounts it.
  const [exercises] = useState(() => getExercisesByCategory(categoryID));
  // `data` stays the same array while the user adds and removes, so `extraData` names the amounts
  // as the other thing the rows depend on.
  return (
    <List
      data={exercises}
      keyExtractor={({ id }) => String(id)}
      initialNumToRender={8}
      extraData={amounts}
      renderItem={({ item }) => {
        // Zero stands for an exercise that isn't in the plan: a plus icon, no badge and no minus
        // button. From one up, the icon is a tick, but pressing it still adds another entry.
        const amount = amounts.get(String(item.id)) ?? 0;
        return (
          <View style={styles.exercise}>
            <Picture uri={item.image} placeholder="navExercisesAtlas" style={styles.picture} />
            <Text style={styles.title}>{item.title}</Text>
            <View style={styles.controls}>
              <PressableOpacity
                accessibilityLabel={`Dodaj ${item.title}`}
                onPress={() => onAdd(item)}
                style={styles.add}
              >
                <Icon
                  name={amount > 0 ? 'checkmark' : 'add'}
                  size={22}
                  color={theme.colorPrimary}
                />
                {amount > 0 && (
                  <View style={styles.badge}>
                    <TextSemiBold style={styles.badgeText}>{amount}</TextSemiBold>
                  </View>
                )}
              </PressableOpacity>
              {amount > 0 && (
                <RoundButton
                  icon="remove"
                  label={`Usuń ${item.title}`}
                  size={26}
                  iconSize={16}
                  hitSlop={8}
                  action={() => onRemove(item.id)}
                  style={styles.minus}
                />
              )}
            </View>
          </View>
        );
      }}
    />
  );
}

/**
 * Marks the counters: the total in the header, the circles of the categories and the badges of the
 * exercises. It doesn't follow the theme.
 */
const BLUE = '#2d8dfd';

/**
 * `circle` and `badge` have a `minWidth` equal to their height and a radius of half of it, so one
 * digit sits in a circle and longer numbers stretch it into a pill. `badge` is placed absolutely
 * over the corner of `add`, and so doesn't move the icon when it appears.
 */
const useStyles = makeStyles((theme) => ({
  picker: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 52, paddingHorizontal: 8 },
  heading: { flex: 1 },
  total: {
    minWidth: 36,
    alignItems: 'center',
    marginRight: 8,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: BLUE,
  },
  totalText: { fontSize: 15, color: '#fff' },
  category: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  categoryName: { flex: 1, fontSize: 16, color: theme.colorPrimary },
  circle: {
    minWidth: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: BLUE,
    borderRadius: 13,
  },
  circleText: { fontSize: 13, color: BLUE },
  exercise: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 104,
    marginHorizontal: 16,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  picture: { width: '33%', aspectRatio: 1.25, borderRadius: 8, backgroundColor: '#edf1f5' },
  title: { flex: 1, minWidth: 0, fontSize: 15, lineHeight: 20, color: theme.colorPrimary },
  controls: {
    alignItems: 'center',
    gap: 10,
    paddingLeft: 14,
    borderLeftWidth: 1,
    borderLeftColor: theme.borderColorLight,
  },
  add: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 20,
  },
  badge: {
    position: 'absolute',
    top: -6,
    right: -6,
    minWidth: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: BLUE,
  },
  badgeText: { fontSize: 11, color: '#fff' },
  minus: { borderColor: theme.inputBorder },
  footer: {
    alignItems: 'flex-end',
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
  },
}));
