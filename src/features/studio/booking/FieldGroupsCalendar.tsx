/*
 * Shows group classes for a window of days, one day at a time, and lets the user pick several up
 * to a limit. Two dates steer it: `selectedDate` sets the window that is loaded,
 * `selectedMobileDate` the day within it that is listed. The loaded classes are narrowed by the
 * filters first and by the day afterwards, and the cards write their picks back through `change`.
 * The open state of the filter panel lives here because both the filters and a touch beside them
 * can fold it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/Loaded';
import { PillButton } from '@/components/PillButton';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { useReloadOnChange } from '@/core/loading/useReloadOnChange';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { Chip } from '../parts/Chip';
import { DayStrip } from '../parts/DayStrip';
import { StaffPicture } from '../parts/StaffPicture';
import { useCurrent } from '../parts/useCurrent';
import type { CalendarSlot } from '../records';
import { loadReservationCalendarDataAPI } from '../requests';
import { CalendarFilters } from './CalendarFilters';
import { isChosen, toggleSlot, type Booking } from './choice';
import {
  getActiveDates,
  getCalendarItems,
  getDisplayMode,
  hasActiveFilters,
  MOST_CLASSES,
} from './classes';

/** Classes to choose from, day by day. */
export function FieldGroupsCalendar(booking: Booking) {
  const { info, refreshCount, choice, change } = booking;
  const styles = useStyles();
  const [showFilters, setShowFilters] = useState(false);
  // Read from the `groups` entry directly, whatever category the choice holds; without that entry
  // there are no types.
  const types = info.abilitiesTree.groups?.abilities_list ?? [];
  const today = useCurrentDay();
  // The window must hold at least one day, since its first and last are used unchecked for the
  // request.
  const { dates, previousDate, nextDate } = getDisplayMode(choice.selectedDate, today);
  // Neither the filters nor the day shown are part of the key, so changing them works on the
  // classes already loaded.
  const loaded = useCurrent(() => loadReservationCalendarDataAPI(types, dates[0]!, dates.at(-1)!), {
    of: `${dates[0]} ${types.join()}`,
  });
  useReloadOnChange(refreshCount, loaded.reload);
  // The day strip and the list below both use these filtered items, so a day is not marked active
  // for classes the filters hide. Until data arrives the list is empty.
  const items = getCalendarItems(loaded.data ?? [], choice);
  // Gives a handler only when there is a day to go to. Both dates move together, otherwise the day
  // shown would stay behind in the old window. The `|| undefined` at the calls is there because an
  // empty string would come through `&&` as it is.
  const showFrom = (day?: string) =>
    day && (() => change({ selectedDate: day, selectedMobileDate: day }));

  // The surrounding view claims a touch only while the filters are open. React Native asks the
  // innermost view first, so buttons inside still get their own presses.
  return (
    <View style={styles.field}>
      <CalendarFilters {...booking} showFilters={showFilters} setShowFilters={setShowFilters} />
      {/* A touch beside the buttons folds the filters. */}
      <View
        onStartShouldSetResponder={() => showFilters}
        onResponderRelease={() => setShowFilters(false)}
      >
        <DayStrip
          days={dates}
          activeDays={getActiveDates(items, today)}
          shownDay={choice.selectedMobileDate}
          onDayPress={(selectedMobileDate) => change({ selectedMobileDate })}
          onBack={showFrom(previousDate) || undefined}
          onForward={showFrom(nextDate) || undefined}
        />
        <View style={styles.classes}>
          <Loaded of={loaded} errorText="Nie udało się pobrać zajęć.">
            <CalendarContent {...booking} items={items} />
          </Loaded>
        </View>
      </View>
    </View>
  );
}

/**
 * The items cover the whole window, already filtered; picking out the day is left to the list.
 */
type ItemsProps = Booking & { items: CalendarSlot[] };

function CalendarContent({ items, ...booking }: ItemsProps) {
  const styles = useStyles();
  const ofDay = items.filter(({ date }) => date === booking.choice.selectedMobileDate);
  const open = ofDay.filter(({ can_register }) => can_register === true);
  // The exact opposite of the test above, so each class lands in one group and none is lost. Of
  // three classes with true, false and no `can_register`, one is listed first and two follow under
  // "Niedostępne".
  const closed = ofDay.filter(({ can_register }) => can_register !== true);
  // Tested on the day's classes and not on the open ones: a day with only closed classes still
  // lists them.
  if (ofDay.length === 0) return <ListItemsEmpty {...booking} />;
  return (
    <>
      {open.map((item) => (
        <ItemEvent key={item.id} {...booking} item={item} />
      ))}
      {closed.length > 0 && <TextSemiBold style={styles.listTitle}>Niedostępne</TextSemiBold>}
      {closed.map((item) => (
        <ItemEvent key={item.id} {...booking} item={item} />
      ))}
    </>
  );
}

/**
 * The reset button appears only when audience or level is narrowed. With just a kind of class
 * chosen, or no filter at all, the text stands alone, as this reset would change nothing.
 */
function ListItemsEmpty({ choice, change }: Booking) {
  const styles = useStyles();
  const theme = useTheme();
  const { abilityGender, abilityLevel } = choice;
  return (
    <View style={styles.empty}>
      <Text style={styles.emptyText}>
        W tym dniu nie odybwają się żadne zajęcia spełniające wybrane kryteria.
      </Text>
      {hasActiveFilters(abilityGender, abilityLevel) && (
        <PillButton
          label="Resetuj filtry"
          icon="close"
          iconSize={20}
          textColor={theme.mode === 'light' ? '#cb1212' : theme.danger}
          height={44}
          fontSize={15}
          onPress={() => change({ abilityLevel: '0', abilityGender: 'unisex' })}
          style={styles.reset}
        />
      )}
    </View>
  );
}

/**
 * One class with its button for picking. The button is there if the class is already chosen, or if
 * it has free places and is open for registration. A chosen class that has since filled up
 * therefore keeps its button and can be given back.
 */
function ItemEvent({ item, info, choice, change }: Booking & { item: CalendarSlot }) {
  const styles = useStyles();
  const theme = useTheme();
  // A missing number of places counts as 0, so such a class is shown as full.
  const { time, ability, person, available = 0, can_register, level_label, gender_label } = item;
  const chosen = choice.selectedSlotsObj;
  const isOn = isChosen(chosen, item);
  // A function of the list and not a ready answer, so `toggleSlot` can apply the same limit to the
  // list it works on.
  const mayAdd = (now: CalendarSlot[]) => now.length < MOST_CLASSES;
  // At the limit only classes not yet chosen are blocked. The chosen ones stay pressable, as
  // dropping one is the way to make room for another.
  const isInactive = !isOn && !mayAdd(chosen);
  const title = info.abilities[ability]?.title || 'Nazwa zajęć';
  // The grey background needs an explicit false, while the list above puts a class without the
  // flag among the closed ones too; that one keeps the normal background.
  return (
    <View style={[styles.card, can_register === false && styles.closedCard]}>
      <View style={styles.cardHeader}>
        <TextSemiBold style={styles.time}>{time}</TextSemiBold>
        <Icon name="people" size={20} color={theme.colorSecondary} />
      </View>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.host}>
        <StaffPicture avatar={person?.avatar} size={32} />
        {Boolean(person?.name) && (
          <TextSemiBold style={styles.hostName}>{person?.name}</TextSemiBold>
        )}
      </View>
      <View style={styles.chips}>
        <Chip text={level_label} />
        <Chip text={gender_label} />
      </View>
      {available <= 0 && (
        <View style={styles.full}>
          <Text style={styles.fullText}>Brak wolnych miejsc</Text>
        </View>
      )}
      {(isOn || (available > 0 && can_register === true)) && (
        <PressableOpacity
          role="checkbox"
          accessibilityLabel={`${isOn ? 'Wybrany termin' : 'Wybierz termin'}: ${title}, ${time}`}
          accessibilityState={{ checked: isOn, disabled: isInactive }}
          disabled={isInactive}
          onPress={() => change(toggleSlot(item, mayAdd))}
          style={[styles.choose, isOn && styles.chosen, isInactive && styles.resting]}
        >
          <Icon
            name={isOn ? 'checkmark' : 'ellipse-outline'}
            size={20}
            color={isOn ? '#fff' : theme.colorPrimary}
          />
          <TextSemiBold style={[styles.chooseText, isOn && styles.chosenText]}>
            {isOn ? 'Wybrany termin' : 'Wybierz termin'}
          </TextSemiBold>
        </PressableOpacity>
      )}
    </View>
  );
}

/**
 * `closedCard`, `chosen` and `chosenText` only override single values, so they must follow their
 * base style in the arrays. The button's radius of 23 is half its minimum height of 46, which
 * rounds its ends fully. `classes` keeps a minimum height, so a day with few classes doesn't pull
 * the layout together.
 */
const useStyles = makeStyles((theme) => ({
  field: { marginBottom: 16 },
  classes: { gap: 10, minHeight: 240, paddingTop: 12 },
  listTitle: { marginTop: 8, fontSize: 17, color: theme.colorPrimary },
  empty: { alignItems: 'center', gap: 16, paddingVertical: 32, paddingHorizontal: 16 },
  emptyText: { fontSize: 16, lineHeight: 23, textAlign: 'center', color: theme.colorThird },
  reset: { gap: 6, paddingHorizontal: 18 },
  card: {
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderColor: theme.borderColorLight,
    borderRadius: 14,
    backgroundColor: theme.bg,
  },
  closedCard: { backgroundColor: theme.mode === 'light' ? '#f3f3f3' : '#252935' },
  cardHeader: { flexDirection: 'row', justifyContent: 'space-between' },
  time: { fontSize: 17, color: theme.colorPrimary },
  title: { fontSize: 19, fontWeight: 'bold', color: theme.colorPrimary },
  host: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  hostName: { flexShrink: 1, fontSize: 15, color: theme.colorPrimary },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  full: { padding: 12, borderRadius: 10, backgroundColor: theme.borderColorLight },
  fullText: { fontSize: 15, textAlign: 'center', color: theme.colorPrimary },
  choose: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 46,
    borderWidth: 1,
    borderColor: theme.colorPrimary,
    borderRadius: 23,
  },
  chosen: { borderColor: '#0057ba', backgroundColor: '#0057ba' },
  chooseText: { fontSize: 16, color: theme.colorPrimary },
  chosenText: { color: '#fff' },
  resting: { opacity: 0.4 },
}));
