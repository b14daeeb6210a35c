/*
 * Draws the two lists from which exercises are chosen: the atlas's categories, and the exercises
 * that a category or a query has left. Neither keeps a selection; both get the chosen ids from
 * their caller and report presses back by id. The categories count the chosen ones for each row,
 * the exercises mark a row as checked or not. Titles and pictures are looked up in the atlas, so
 * ids are enough to pass around.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { dragClosesKeyboard } from '@/components/keyboard/dragClosesKeyboard';
import { List } from '@/components/List';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useBackToTop } from '@/components/useBackToTop';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { categories, exercisesObj } from '@/features/exercisesAtlas/atlas';
import { ExercisePicture } from '@/features/exercisesAtlas/ExercisePicture';

type CategoriesProps = {
  gender: 'male' | 'female';
  selected: readonly number[];
  setCategory: (id: number) => void;
};

/** The atlas by category, with how many of each are chosen. */
export function Categories({ gender, selected, setCategory }: CategoriesProps) {
  const styles = useStyles();
  const theme = useTheme();
  // Counts anew for each row drawn. With three chosen, two of them in this category, it gives 2;
  // an id the atlas doesn't know is counted nowhere.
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
        // At 0 the row is labelled by its title alone and has no badge. The comparison with 0
        // below matters: a bare 0 there would be drawn as text outside a Text, which React Native
        // refuses.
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

/**
 * ids must come filtered already and without duplicates, since each serves as its row's key.
 * choice filters nothing here; it just goes to useBackToTop.
 */
export function Exercises({ ids, choice, selected, toggleSelected }: ExercisesProps) {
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

/**
 * The comparison at the end leaves toggleSelected out, so a row keeps the function it was last
 * drawn with. When another exercise is chosen, this row isn't drawn again and still calls the
 * older function, which must therefore not rely on a selection captured when it was made.
 */
const Exercise = memo(
  function Exercise({ id, isSelected, toggleSelected }: ExerciseProps) {
    const styles = useStyles();
    const theme = useTheme();
    const exercise = exercisesObj[id];
    // An id the atlas lacks draws nothing, yet still counts as an entry, so the text for an empty
    // list doesn't appear. The return stands after the hooks because they have to run in the same
    // order each time.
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

/** How many are chosen. */
export function Badge({ amount }: { amount: number }) {
  const styles = useStyles();
  return (
    <View style={styles.badge}>
      <TextSemiBold style={styles.badgeText}>{amount}</TextSemiBold>
    </View>
  );
}

/**
 * A row with a picture needs 48 + 2 × 8 = 64, which is above minHeight, so the minimum matters for
 * the category rows.
 */
const useStyles = makeStyles((theme) => ({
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
  badge: {
    minWidth: 24,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 12,
    backgroundColor: '#16bbfb',
  },
  badgeText: { fontSize: 13, textAlign: 'center', color: '#000' },
}));
