/*
 * Turns the chosen service and date into a range of days, loads the terms of that range and
 * derives from them the people, the free days and the day to show. The staff list, the calendar
 * and the hours all work on these derived values and write back through `change`. A new
 * `selectedDate` thus runs through the whole chain again: range, terms, days, day.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { monthOf } from '@/components/calendar/months';
import { Collapsible } from '@/components/Collapsible';
import { Loaded } from '@/components/Loaded';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { isSameId } from '@/core/lists/isSameId';
import { isOnItsWay } from '@/core/loading/useLoaded';
import { useLastKnown } from '@/core/loading/useLastKnown';
import { useReloadOnChange } from '@/core/loading/useReloadOnChange';
import { makeStyles } from '@/core/theme/makeStyles';
import { useCurrent } from '../parts/useCurrent';
import type { CalendarPerson, CalendarSlot } from '../records';
import { loadReservationCalendarDataAPI } from '../requests';
import { isChosen, type Booking } from './choice';
import { getAvailableDates, getDisplayRange } from './hours';
import { FieldCalendar } from './FieldCalendar';
import { FieldHours } from './FieldHours';
import { FieldStaff } from './FieldStaff';

type Props = Booking & {
  /**
   * Passed apart from the choice, where it may be null; here a service has to be chosen already.
   */
  ability: string;
  /** Scrolls the screen to the hours. */
  showHours: (hours: View | null) => void;
};

/** The hours of meetings: with whom, on which day, at what time. */
export function FieldDayHours({ ability, showHours, ...booking }: Props) {
  const { info, refreshCount, choice, change } = booking;
  const styles = useStyles();
  const hours = useRef<View>(null);
  const today = useCurrentDay();
  const { startDate, endDate } = getDisplayRange(choice.selectedDate, today);
  // The key names all the inputs of the request. Leaving one out would give two different requests
  // the same key.
  const loaded = useCurrent(() => loadReservationCalendarDataAPI([ability], startDate, endDate), {
    of: `${ability} ${startDate} ${endDate}`,
  });
  useReloadOnChange(refreshCount, loaded.reload);
  // What is chosen can be taken back here, also when somebody else was faster.
  const lost = choice.selectedSlotsObj.filter(
    (slot) =>
      loaded.data && !isChosen(loaded.data, slot) && slot.date >= startDate && slot.date <= endDate,
  );
  // A chosen slot missing from the loaded range is put back among the terms, so it can still be
  // unpicked. Slots outside the range are left out, as their absence from the data says nothing.
  // Sorting works on a new array and leaves the loaded data untouched.
  const terms = [...lost, ...(loaded.data ?? [])].sort((one, other) =>
    `${one.date} ${one.time}`.localeCompare(`${other.date} ${other.time}`),
  );
  const { selectedPerson: chosen } = choice;
  const people = peopleOf(useLastKnown(loaded.data) ?? [], chosen);
  // The chosen person narrows the days. If Tuesday and Friday are free and Wednesday is selected,
  // Tuesday is shown; with no free day the selected one stays. This fallback is not written to the
  // choice.
  const days = getAvailableDates(terms, chosen?.id ?? null, today);
  // The first free day, until the user has pressed another one.
  const day = days.includes(choice.selectedDate)
    ? choice.selectedDate
    : (days[0] ?? choice.selectedDate);

  return (
    <View style={styles.section}>
      <Collapsible isOpen={people.length > 1 || chosen !== null}>
        <FieldStaff
          heading={info.abilities[ability]?.job || 'Prowadzący'}
          people={people}
          chosen={chosen}
          onChoose={(selectedPerson) => change({ selectedPerson })}
        />
      </Collapsible>
      <FieldCalendar
        month={monthOf(choice.selectedDate)}
        day={loaded.isKnown ? day : undefined}
        availableDates={days}
        slots={choice.selectedSlotsObj}
        isLoading={isOnItsWay(loaded.status)}
        onChange={(selectedDate) => change({ selectedDate })}
        onDayPress={(selectedDate) => {
          change({ selectedDate });
          // The target is the divider above the hours, which is there even while the terms are
          // still loading.
          showHours(hours.current);
        }}
      />
      <View ref={hours} style={styles.divider} />
      <View style={styles.hours}>
        <Loaded of={loaded} errorText="Nie udało się pobrać terminów." placeholder={null}>
          <FieldHours {...booking} terms={terms} day={day} />
        </Loaded>
      </View>
    </View>
  );
}

/** Who leads any of the terms, in their order, and who was chosen in another month. */
function peopleOf(terms: CalendarSlot[], chosen: CalendarPerson | null): CalendarPerson[] {
  // A term without a person adds nothing, because `flatMap` flattens the empty array away. The
  // first record of each id is kept: terms led by A, B and A, with C chosen, give A, B, C. The
  // chosen person comes last, so a loaded record of the same person wins.
  const people = [...terms.flatMap(({ person }) => person ?? []), ...(chosen ? [chosen] : [])];
  return people.filter(
    ({ id }, index) => people.findIndex((one) => isSameId(one.id, id)) === index,
  );
}

/**
 * The minimum height holds the space below the divider while the hours have nothing to show.
 */
const useStyles = makeStyles((theme) => ({
  section: { marginBottom: 16 },
  divider: { height: 1, marginVertical: 12, backgroundColor: theme.borderColorLight },
  hours: { minHeight: 240 },
}));
