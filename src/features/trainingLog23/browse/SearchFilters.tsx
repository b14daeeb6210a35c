/*
 * Two buttons side by side open bottom sheets in which the order and the category of the exercises
 * are picked. No choice is held here: the parent passes the current filters in, and a press in a
 * sheet goes back through onChange as a whole new object, so labels and marks move only once the
 * parent renders with it. The one thing kept between renders is a ref to each sheet, which the
 * buttons use to open it and the choice handlers to close it.
 */
import { useRef, type Ref } from 'react';
import { ScrollView, View } from 'react-native';
import { BottomSheet, type BottomSheetHandle } from '@/components/BottomSheet';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { tl23ExercisesCategoriesObjs } from '../categorySelectors';
import { sortSchemaLabels, type SortKey } from '../exerciseSearch';

/**
 * The title travels with the id, so the button can name the chosen category without looking it up
 * again.
 */
type Filters = {
  /** An id below 0 means every category. */
  category: { id: number; title: string };
  sort: SortKey;
};

/**
 * One object serves the starting filters, the way back from a chosen category and the id of the
 * first chip, so all three agree on -1.
 */
const everyCategory = { id: -1, title: '' };

/**
 * The order "newest" is also what a second press on the active order returns to, so another
 * default here needs the same change in the sort handler below.
 */
export const startFilters: Filters = { category: everyCategory, sort: 'newest' };

type Props = { filters: Filters; onChange: (filters: Filters) => void };

/** Order and category of the exercises, each chosen in a sheet. */
export function SearchFilters({ filters, onChange }: Props) {
  const styles = useStyles();
  const sortMenu = useRef<BottomSheetHandle>(null);
  const categoryMenu = useRef<BottomSheetHandle>(null);
  const { category, sort } = filters;
  return (
    <View style={styles.buttons}>
      <FilterButton label={sortSchemaLabels[sort]} menu={sortMenu} />
      <FilterButton
        label={category.id >= 0 ? category.title : 'Wybierz kategorię'}
        menu={categoryMenu}
      />
      <SearchMenuSort
        menuRef={sortMenu}
        chosen={sort}
        onChoose={(key) => {
          // The result of close is not awaited, so the new filters go out within the same press.
          void sortMenu.current?.close();
          // A press on the active order takes it back to "newest": with "oldest" chosen, "oldest"
          // gives "newest", while "alphabetically" gives "alphabetically". On "newest" the order
          // stays as it is, but onChange is still called with a new object.
          onChange({ ...filters, sort: key === sort ? 'newest' : key });
        }}
      />
      <SearchMenuCategories
        menuRef={categoryMenu}
        chosenId={category.id}
        onChoose={(chosen) => {
          void categoryMenu.current?.close();
          // Works as a toggle: with category 5 chosen, a press on 5 gives everyCategory and a
          // press on 7 gives 7. The first chip can also send id -1 with the title "Wszystkie",
          // which is why the button's label is decided by the id and not by the title.
          onChange({ ...filters, category: chosen.id === category.id ? everyCategory : chosen });
        }}
      />
    </View>
  );
}

/**
 * The ref itself is handed over, not its current value: that is null until the sheet has mounted,
 * so it is read only at the moment of the press.
 */
type ButtonProps = { label: string; menu: React.RefObject<BottomSheetHandle | null> };

function FilterButton({ label, menu }: ButtonProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity
      accessibilityLabel={label}
      onPress={() => menu.current?.open()}
      style={styles.button}
    >
      <TextSemiBold numberOfLines={1} style={styles.buttonLabel}>
        {label}
      </TextSemiBold>
      <Icon name="chevron-down" size={16} color={theme.colorPrimary} />
    </PressableOpacity>
  );
}

type SortProps = {
  menuRef: Ref<BottomSheetHandle>;
  chosen: SortKey;
  onChoose: (key: SortKey) => void;
};

/**
 * Reports the pressed key even when it is the chosen one; going back to "newest" is left to the
 * caller.
 */
function SearchMenuSort({ menuRef, chosen, onChoose }: SortProps) {
  const styles = useStyles();
  const theme = useTheme();
  // Rows stand in the order in which sortSchemaLabels lists its keys, so moving a key there moves
  // its row. Object.keys is typed as string[], hence the cast.
  const keys = Object.keys(sortSchemaLabels) as SortKey[];
  return (
    <BottomSheet ref={menuRef} label="Kolejność ćwiczeń" height={240}>
      <View role="radiogroup">
        {keys.map((key, index) => {
          const color = key === chosen ? theme.accent : theme.colorPrimary;
          return (
            <PressableOpacity
              key={key}
              accessibilityLabel={sortSchemaLabels[key]}
              role="radio"
              accessibilityState={{ checked: key === chosen }}
              onPress={() => onChoose(key)}
              style={[styles.sortRow, index < keys.length - 1 && styles.ruled]}
            >
              <TextSemiBold numberOfLines={2} style={[styles.sortLabel, { color }]}>
                {sortSchemaLabels[key]}
              </TextSemiBold>
              <Icon name="chevron-forward" size={18} color={color} />
            </PressableOpacity>
          );
        })}
      </View>
    </BottomSheet>
  );
}

type CategoriesProps = {
  menuRef: Ref<BottomSheetHandle>;
  chosenId: number;
  onChoose: (category: Filters['category']) => void;
};

function SearchMenuCategories({ menuRef, chosenId, onChoose }: CategoriesProps) {
  const styles = useStyles();
  const logged = useAppSelector(tl23ExercisesCategoriesObjs);
  // The added chip has the id that stands for no choice, so it is the one marked at the start. The
  // others come from the log, and while nothing is logged it stands alone.
  const chips = [{ categoryId: everyCategory.id, categoryTitle: 'Wszystkie' }, ...logged];
  return (
    <BottomSheet ref={menuRef} label="Kategoria ćwiczeń" height={300} scrolls>
      <ScrollView role="radiogroup" contentContainerStyle={styles.chips}>
        {chips.map(({ categoryId: id, categoryTitle: title }) => {
          const isActive = id === chosenId;
          return (
            <PressableOpacity
              key={id}
              accessibilityLabel={title}
              role="radio"
              accessibilityState={{ checked: isActive }}
              onPress={() => onChoose({ id, title })}
              style={[styles.chip, isActive && styles.activeChip]}
            >
              <TextSemiBold style={[styles.chipLabel, isActive && styles.activeChipLabel]}>
                {title}
              </TextSemiBold>
            </PressableOpacity>
          );
        })}
      </ScrollView>
    </BottomSheet>
  );
}

/**
 * The radius of 22 is half of the minimum height of 44, which keeps the ends of buttons and chips
 * fully round; change the two together.
 */
const useStyles = makeStyles((theme) => ({
  buttons: { flexDirection: 'row', gap: 8, padding: 16, paddingTop: 10 },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 44,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 22,
  },
  buttonLabel: { flexShrink: 1, fontSize: 13, color: theme.colorPrimary },
  sortRow: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    marginHorizontal: 20,
  },
  ruled: { borderBottomWidth: 1, borderColor: theme.borderColorLight },
  sortLabel: { flex: 1, fontSize: 16 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 16, paddingBottom: 32 },
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 22,
  },
  activeChip: { borderColor: theme.actionPrimary, backgroundColor: theme.actionPrimary },
  chipLabel: { fontSize: 14, color: theme.colorPrimary },
  activeChipLabel: { color: '#fff' },
}));
