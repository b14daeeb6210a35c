/*
 * Lets the user pick first a goal and then a service within it, both as radio lists that shrink to
 * the picked row. Neither field keeps state: each reads `choice`, where null means nothing is
 * picked, and hands partial updates to `change`. Both draw their rows through the same list and
 * button, so folding is just a matter of which keys are passed in.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { today } from '@/core/dates/day';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { ignoreSecondTap } from '@/platform/secondTap';
import type { Booking } from './choice';

/** The goal of the visit. The list folds to the chosen one; pressed again, all are there. */
export function FieldAbilityCategory({ info, choice, change }: Booking) {
  const tree = info.abilitiesTree;
  // Picking a goal writes `abilityCategory` alone. Taking it back also clears the service, both
  // dates and the picked slots, which would otherwise outlive the goal they were picked under.
  const chosen = choice.abilityCategory;
  return (
    <ChoiceList heading="Twój cel wizyty">
      {(chosen === null ? Object.keys(tree) : [chosen]).map((key) => (
        <AbilityBtn
          key={key}
          title={tree[key]?.title}
          isFree={Boolean(tree[key]?.free_label)}
          isChosen={key === chosen}
          onPress={() =>
            change(
              key !== chosen
                ? { abilityCategory: key }
                : {
                    abilityCategory: null,
                    ability: null,
                    selectedDate: today(),
                    selectedMobileDate: today(),
                    selectedSlotsObj: [],
                  },
            )
          }
        />
      ))}
    </ChoiceList>
  );
}

/** The services for that goal. */
export function FieldAbility({ info, choice, change }: Booking) {
  const { abilityCategory, ability: chosen } = choice;
  const category = info.abilitiesTree[abilityCategory ?? ''];
  // Only an explicit false hides the list; a category without the flag still shows it.
  if (abilityCategory === null || category?.show_abilities_list === false) return null;
  // With services a, b and c and b chosen, the only row is b; with null all three are back.
  // Pressing a row in either state also drops the person and the slots, as they were picked for
  // the previous service.
  const keys = chosen === null ? (category?.abilities_list ?? []) : [chosen];
  return (
    <ChoiceList heading={category?.abilities_list_title ?? 'Lista kategorii zajeć'}>
      {keys.map((key) => (
        <AbilityBtn
          key={key}
          title={info.abilities[key]?.title}
          isChosen={key === chosen}
          onPress={() =>
            change({
              ability: key === chosen ? null : key,
              selectedPerson: null,
              selectedSlotsObj: [],
            })
          }
        />
      ))}
    </ChoiceList>
  );
}

type ListProps = { heading: string; children: React.ReactNode };

/**
 * The heading is used twice: as visible text and as the spoken name of the radio group.
 */
function ChoiceList({ heading, children }: ListProps) {
  const styles = useStyles();
  return (
    <View role="radiogroup" aria-label={heading} style={styles.list}>
      <TextSemiBold style={styles.heading}>{heading}</TextSemiBold>
      {children}
    </View>
  );
}

type BtnProps = {
  /**
   * Optional because the callers look it up by key and may find no record; a missing or empty
   * title becomes "Brak nazwy".
   */
  title?: string;
  isFree?: boolean;
  isChosen: boolean;
  onPress: () => void;
};

/**
 * One radio row. When chosen it also says "Zmień", because pressing it again takes the choice back
 * and unfolds the list.
 */
function AbilityBtn({ title, isFree = false, isChosen, onPress }: BtnProps) {
  const styles = useStyles();
  const theme = useTheme();
  const press = () => {
    ignoreSecondTap(); // the list folds, and something else comes under the finger
    onPress();
  };
  return (
    <PressableOpacity
      role="radio"
      accessibilityState={{ checked: isChosen }}
      pressedOpacity={0.9}
      onPress={press}
      style={[styles.row, isChosen && styles.chosen]}
    >
      <Icon
        name={isChosen ? 'radio-button-on' : 'radio-button-off'}
        size={22}
        color={isChosen ? theme.accent : theme.inputPlaceholder}
      />
      <TextSemiBold maxFontSizeMultiplier={1.4} style={styles.title}>
        {title || 'Brak nazwy'}
      </TextSemiBold>
      {isFree && (
        <View style={styles.free}>
          <TextSemiBold maxFontSizeMultiplier={1.4} style={styles.freeText}>
            Darmowa!
          </TextSemiBold>
        </View>
      )}
      {isChosen && <TextSemiBold style={styles.change}>Zmień</TextSemiBold>}
    </PressableOpacity>
  );
}

/**
 * `flatCard` is spread first so that the row's own values win where both set the same key. For the
 * same reason `chosen` has to come after `row` in the style array.
 */
const useStyles = makeStyles((theme) => ({
  list: { gap: 8, marginBottom: 20 },
  heading: { marginBottom: 2, fontSize: 19, color: theme.colorPrimary },
  row: {
    ...flatCard(theme),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 12,
  },
  chosen: { borderColor: theme.accent },
  title: { flex: 1, fontSize: 17, color: theme.colorPrimary },
  free: {
    paddingVertical: 2,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: '#238636',
  },
  freeText: { fontSize: 13, color: '#fff' },
  change: { fontSize: 15, color: theme.accent },
}));
