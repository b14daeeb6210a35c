/*
 * Edits three fields of the booking choice: the kind of class, the audience and the level. Each
 * menu shows the current value and sends a partial update through `change`, so nothing chosen is
 * kept here. Whether the panel is open belongs to the parent too, which lets it fold the panel
 * from outside.
 */
import { View } from 'react-native';
import { Collapsible } from '@/components/Collapsible';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Select } from '@/components/Select';
import { TextButton } from '@/components/TextButton';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { Booking } from './choice';
import { hasActiveFilters } from './classes';

/**
 * `Value` is what goes into the choice, `label` what the user reads. The kind of class needs null
 * as a value, for no restriction, hence the type parameter.
 */
type Option<Value> = { label: string; value: Value };

/**
 * "unisex" is the neutral value that a reset writes back. It has to stay first, because the first
 * label also serves as the menu's default text.
 */
const genders: Option<string>[] = [
  { label: 'Wszystkie', value: 'unisex' },
  { label: 'Dla kobiet', value: 'female' },
  { label: 'Dla mężczyzn', value: 'male' },
  { label: 'Dla młodzieży (dziewczęta)', value: 'female_teen' },
  { label: 'Dla młodzieży (chłopcy)', value: 'male_teen' },
];

/**
 * The levels are strings, and the menu compares strictly: a numeric 0 would match no entry. "0" is
 * the neutral one that a reset restores.
 */
const levels: Option<string>[] = [
  { label: 'Dowolny poziom', value: '0' },
  { label: 'Początkujący', value: '1' },
  { label: 'Średnio zaawansowany', value: '2' },
  { label: 'Zaawansowany', value: '3' },
];

/** Long enough to see that the button has gone. */
const FOLD_AFTER_RESET_MS = 300;

type Props = Booking & { showFilters: boolean; setShowFilters: (show: boolean) => void };

/** Narrows the classes by kind and, in a panel that folds, by audience and level. */
export function CalendarFilters({ info, choice, change, showFilters, setShowFilters }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const { abilityCategory, ability, abilityGender, abilityLevel } = choice;
  // Covers audience and level only. A chosen kind of class neither lights the dot nor brings up
  // the reset button, and a reset leaves it as it is.
  const isActive = hasActiveFilters(abilityGender, abilityLevel);
  // Rebuilt on each render from the chosen category. A category with two services gives three
  // entries, the null one first; an unknown category leaves just that one, so the list is never
  // empty.
  const types: Option<string | null>[] = [
    { label: 'Dowolna kategoria', value: null },
    ...(info.abilitiesTree[abilityCategory ?? '']?.abilities_list ?? []).map((key) => ({
      label: info.abilities[key]?.title || 'Nazwa kategorii',
      value: key,
    })),
  ];
  // The values are cleared at once and the panel folds 300 ms later, so the change can be seen
  // while the panel is still open.
  const reset = () => {
    change({ abilityLevel: '0', abilityGender: 'unisex' });
    setTimeout(() => setShowFilters(false), FOLD_AFTER_RESET_MS);
  };

  // The menu of kinds and the toggle sit outside the collapsible part, so they stay within reach
  // when the panel is folded.
  return (
    <View style={styles.filters}>
      <View style={styles.row}>
        <View style={styles.menu}>
          <FilterMenu
            label="Rodzaj zajęć"
            options={types}
            value={ability}
            onChange={(value) => change({ ability: value })}
          />
        </View>
        <PressableOpacity
          accessibilityLabel={isActive ? 'Filtry, włączone' : 'Filtry'}
          accessibilityState={{ expanded: showFilters }}
          onPress={() => setShowFilters(!showFilters)}
          style={styles.toggle}
        >
          <Icon name="filter-outline" size={24} color={theme.colorPrimary} />
          {isActive && <View style={styles.dot} />}
        </PressableOpacity>
      </View>
      <Collapsible isOpen={showFilters}>
        <View style={styles.panel}>
          <FilterMenu
            label="Dla kogo"
            options={genders}
            value={abilityGender}
            onChange={(value) => change({ abilityGender: value })}
          />
          <FilterMenu
            label="Poziom"
            options={levels}
            value={abilityLevel}
            onChange={(value) => change({ abilityLevel: value })}
          />
          <View style={styles.controls}>
            <TextButton
              label="Zwiń"
              icon="chevron-up"
              color={theme.colorPrimary}
              fontSize={15}
              onPress={() => setShowFilters(false)}
              style={styles.control}
            />
            {isActive && (
              <TextButton
                label="Resetuj filtry"
                icon="close"
                color={theme.mode === 'light' ? '#cb1212' : theme.danger}
                fontSize={15}
                onPress={reset}
                style={styles.control}
              />
            )}
          </View>
        </View>
      </Collapsible>
    </View>
  );
}

/**
 * One type parameter ties the options, the current value and the callback together, so a menu
 * can't report a value its options don't have.
 */
type MenuProps<Value> = {
  label: string;
  options: Option<Value>[];
  value: Value;
  onChange: (value: Value) => void;
};

/**
 * Translates between values and the positions `Select` works with: "2" among the levels becomes
 * index 2, "female" among the audiences index 1. A value that is not listed gives -1. The options
 * must not be empty, since the first label is read unconditionally; each list passed in here
 * begins with a fixed entry.
 */
function FilterMenu<Value>({ label, options, value, onChange }: MenuProps<Value>) {
  const styles = useStyles();
  return (
    <Select
      label={label}
      items={options}
      selectedIndex={options.findIndex((option) => option.value === value)}
      onSelect={(option) => onChange(option.value)}
      defaultButtonText={options[0]!.label}
      rowText={(option) => option.label}
      buttonTextStyle={styles.choice}
    />
  );
}

/**
 * The dot is positioned absolutely, 4 beyond the top right corner of the toggle, so showing it
 * moves nothing. Its radius is half its width, which makes it round.
 */
const useStyles = makeStyles((theme) => ({
  filters: { marginBottom: 12 },
  row: { flexDirection: 'row', gap: 8 },
  menu: { flex: 1 },
  toggle: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 8,
  },
  dot: {
    position: 'absolute',
    top: -4,
    right: -4,
    width: 12,
    height: 12,
    borderRadius: 6,
    backgroundColor: '#2d8dfd',
  },
  panel: { gap: 8, paddingTop: 8 },
  controls: { flexDirection: 'row', justifyContent: 'space-between' },
  control: { gap: 4 },
  choice: { fontSize: 15, color: theme.colorPrimary },
}));
