import { useRef } from 'react';
import { View } from 'react-native';
import { calendarKeys } from '@/components/calendar/calendarKeys';
import { calendarNames } from '@/components/calendar/calendarNames';
import type { DayMarks } from '@/components/calendar/DayMark';
import { Month } from '@/components/calendar/Month';
import { monthOf } from '@/components/calendar/months';
import { Collapsible } from '@/components/Collapsible';
import { Icon, type IconName } from '@/components/Icon';
import { Loaded } from '@/components/Loaded';
import { Loading } from '@/components/Loading';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { today } from '@/core/dates/day';
import { formatDay } from '@/core/dates/formatDay';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { isSameId } from '@/core/lists/isSameId';
import { isOnItsWay, useLoaded } from '@/core/loading/useLoaded';
import { useLastKnown } from '@/core/loading/useLastKnown';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { StaffPicture } from '../parts/StaffPicture';
import type { CalendarPerson, CalendarSlot } from '../records';
import { isChosen, toggleSlot, type Booking } from './choice';
import { getAvailableDates, getDisplayRange, getHoursGroups, mayAddHour } from './hours';
import { loadTerms } from './loadTerms';

type Props = Booking & {
  ability: string;
  /** Scrolls the screen to the hours. */
  showHours: (hours: View | null) => void;
};

/** The hours of meetings: with whom, on which day, at what time. */
export function FieldDayHours({ ability, showHours, ...booking }: Props) {
  const { info, choice, change } = booking;
  const styles = useStyles();
  const hours = useRef<View>(null);
  const { startDate, endDate } = getDisplayRange(choice.selectedDate);
  const loaded = useLoaded(() => loadTerms([ability], startDate, endDate), {
    of: `${ability} ${startDate} ${endDate}`,
    onFailure: checkAuthError,
  });
  const terms = loaded.data ?? [];
  const people = peopleOf(useLastKnown(loaded.data) ?? []);
  const days = getAvailableDates(terms, choice.selectedPerson);
  // The first free day, until the user has pressed another one.
  const day = days.includes(choice.selectedDate) ? choice.selectedDate : days[0];

  return (
    <View style={styles.section}>
      <Collapsible isOpen={people.length > 1}>
        <FieldStaff
          heading={info.abilities?.[ability]?.job || 'Prowadzący'}
          people={people}
          chosen={choice.selectedPerson}
          onChoose={(selectedPerson) => change({ selectedPerson })}
        />
      </Collapsible>
      <FieldCalendar
        month={monthOf(choice.selectedDate)}
        day={day}
        availableDates={days}
        slots={choice.selectedSlotsObj}
        isLoading={isOnItsWay(loaded.status)}
        onChange={(selectedDate) => change({ selectedDate })}
        onDayPress={(selectedDate) => {
          change({ selectedDate });
          showHours(hours.current);
        }}
      />
      <View ref={hours} style={styles.divider} />
      <View style={styles.hours}>
        <Loaded of={loaded} errorText="Nie udało się pobrać terminów.">
          <FieldHours {...booking} terms={terms} day={day} />
        </Loaded>
      </View>
    </View>
  );
}

/** Who leads any of the terms, in their order. */
function peopleOf(terms: CalendarSlot[]): CalendarPerson[] {
  const people = terms.flatMap(({ person }) => person ?? []);
  return people.filter(
    ({ id }, index) => people.findIndex((one) => isSameId(one.id, id)) === index,
  );
}

type StaffProps = {
  heading: string;
  people: CalendarPerson[];
  chosen: CalendarPerson['id'] | null;
  onChoose: (id: CalendarPerson['id'] | null) => void;
};

function FieldStaff({ heading, people, chosen, onChoose }: StaffProps) {
  const styles = useStyles();
  const theme = useTheme();
  const chip = (id: CalendarPerson['id'] | null, name: string, picture: React.ReactNode) => {
    const isActive = id === null ? chosen === null : isSameId(id, chosen);
    return (
      <PressableOpacity
        key={String(id)}
        role="radio"
        accessibilityLabel={name}
        accessibilityState={{ checked: isActive }}
        onPress={() => onChoose(id)}
        style={[styles.person, isActive && styles.chosenPerson]}
      >
        {picture}
        <Text style={styles.personName}>{name}</Text>
      </PressableOpacity>
    );
  };
  return (
    <View role="radiogroup" aria-label={heading} style={styles.staff}>
      <TextSemiBold style={styles.heading}>{heading}</TextSemiBold>
      <View style={styles.people}>
        {chip(null, 'Dowolny', <Icon name="people" size={24} color={theme.colorSecondary} />)}
        {people.map(({ id, name, avatar }) =>
          chip(id, name || 'Brak nazwy', <StaffPicture avatar={avatar} size={32} />),
        )}
      </View>
    </View>
  );
}

type CalendarProps = {
  /** As `monthOf` counts them. */
  month: number;
  day?: string;
  availableDates: string[];
  slots: CalendarSlot[];
  isLoading: boolean;
  /** Another month was asked for; gets its first day, or today. */
  onChange: (day: string) => void;
  onDayPress: (day: string) => void;
};

function FieldCalendar({
  month,
  day,
  availableDates,
  slots,
  isLoading,
  onChange,
  onDayPress,
}: CalendarProps) {
  const styles = useStyles();
  const thisMonth = monthOf(today());
  const goTo = (wanted: number) => {
    const first = `${Math.floor(wanted / 12)}-${String((wanted % 12) + 1).padStart(2, '0')}-01`;
    onChange(wanted === thisMonth ? today() : first);
  };
  const marks: DayMarks = Object.fromEntries([
    ...availableDates.map((free) => [free, { cellColor: styles.free.backgroundColor, bold: true }]),
    ...slots.map(({ date }) => [
      date,
      {
        cellColor: availableDates.includes(date) ? styles.free.backgroundColor : undefined,
        dots: [{ key: 'chosen', color: '#2d8dfd', label: 'wybrany termin' }],
      },
    ]),
  ]);
  return (
    <View {...calendarKeys}>
      <View aria-hidden style={styles.weekDays}>
        {calendarNames.weekDays.map((name) => (
          <Text key={name} style={styles.weekDay}>
            {name}
          </Text>
        ))}
      </View>
      <Month
        month={month}
        marks={marks}
        selectedDay={day}
        tabDay={day}
        today={today()}
        isOpen={(one) => availableDates.includes(one)}
        onDayPress={onDayPress}
      />
      <MonthButton
        icon="chevron-back"
        label="Poprzedni miesiąc"
        isLeft
        disabled={month <= thisMonth}
        onPress={() => goTo(month - 1)}
      />
      <MonthButton
        icon="chevron-forward"
        label="Następny miesiąc"
        onPress={() => goTo(month + 1)}
      />
      {isLoading && (
        <View style={styles.loading}>
          <Loading />
        </View>
      )}
    </View>
  );
}

type MonthButtonProps = {
  icon: IconName;
  label: string;
  isLeft?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

function MonthButton({ icon, label, isLeft, disabled = false, onPress }: MonthButtonProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity
      accessibilityLabel={label}
      accessibilityState={{ disabled }}
      disabled={disabled}
      onPress={onPress}
      style={[styles.monthButton, isLeft ? { left: 0 } : { right: 0 }, disabled && styles.resting]}
    >
      <Icon name={icon} size={24} color={theme.colorPrimary} />
    </PressableOpacity>
  );
}

type HoursProps = Booking & { terms: CalendarSlot[]; day?: string };

function FieldHours({ info, choice, change, terms, day = '' }: HoursProps) {
  const styles = useStyles();
  const limit = info.maxReservations || 1;
  const { selectedPerson, selectedSlotsObj: chosen } = choice;
  const groups = getHoursGroups(terms, day).filter(
    ({ items }) => selectedPerson === null || isSameId(items[0]?.person_id, selectedPerson),
  );
  if (groups.length === 0) {
    return (
      <View style={styles.empty}>
        <Text style={styles.emptyText}>Brak dostępnych terminów. Proszę wybrać inną datę.</Text>
      </View>
    );
  }
  return (
    <>
      <TextSemiBold style={styles.heading}>{formatDay(day, 'dd MMMM yyyy, EEEE')}</TextSemiBold>
      <Text style={styles.hint}>Wybierz godzinę z dostępnych poniżej</Text>
      {groups.map(({ key, items }) => (
        <View key={key} style={styles.group}>
          <StaffSectionInfo
            slot={items[0]!}
            jobTitle={info.abilities?.[items[0]!.ability]?.title}
          />
          <View style={styles.buttons}>
            {items.map((slot) => {
              const mayAdd = mayAddHour(slot, limit);
              return (
                <HourBtn
                  key={slot.id}
                  time={slot.time}
                  isChosen={isChosen(chosen, slot)}
                  disabled={!isChosen(chosen, slot) && !mayAdd(chosen)}
                  onPress={() => change(toggleSlot(slot, mayAdd))}
                />
              );
            })}
          </View>
        </View>
      ))}
    </>
  );
}

type SectionInfoProps = { slot: CalendarSlot; jobTitle?: string | null };

function StaffSectionInfo({ slot, jobTitle }: SectionInfoProps) {
  const styles = useStyles();
  return (
    <View style={styles.leader}>
      <StaffPicture avatar={slot.person?.avatar} size={42} />
      <View style={styles.leaderTexts}>
        {Boolean(jobTitle) && <TextSemiBold style={styles.leaderJob}>{jobTitle}</TextSemiBold>}
        <Text style={styles.leaderName}>{slot.person?.name || 'Brak nazwy'}</Text>
      </View>
    </View>
  );
}

type HourProps = { time: string; isChosen: boolean; disabled: boolean; onPress: () => void };

function HourBtn({ time, isChosen: isOn, disabled, onPress }: HourProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity
      role="checkbox"
      accessibilityLabel={time}
      accessibilityState={{ checked: isOn, disabled }}
      disabled={disabled}
      onPress={onPress}
      style={[styles.hour, isOn && styles.chosenHour, disabled && styles.resting]}
    >
      <Icon
        name={isOn ? 'checkmark' : 'ellipse-outline'}
        size={18}
        color={isOn ? '#fff' : theme.accent}
      />
      <TextSemiBold style={[styles.hourText, isOn && styles.chosenHourText]}>{time}</TextSemiBold>
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => {
  const isLight = theme.mode === 'light';
  return {
    section: { marginBottom: 16 },
    heading: { marginBottom: 8, fontSize: 18, color: theme.colorPrimary },
    staff: { marginBottom: 16 },
    people: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
    person: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      minHeight: 44,
      paddingVertical: 4,
      paddingHorizontal: 10,
      borderWidth: 1,
      borderColor: theme.borderColorLight,
      borderRadius: 22,
    },
    chosenPerson: {
      borderColor: '#2d8dfd',
      backgroundColor: isLight ? '#e7f2ff' : '#1d3048',
    },
    personName: { fontSize: 15, color: theme.colorPrimary },
    weekDays: { flexDirection: 'row', paddingVertical: 4 },
    weekDay: { flex: 1, fontSize: 14, textAlign: 'center', color: theme.colorSecondary },
    free: { backgroundColor: isLight ? '#d9ebff' : '#1f3a5c' },
    monthButton: {
      position: 'absolute',
      top: 32,
      width: 48,
      height: 48,
      alignItems: 'center',
      justifyContent: 'center',
    },
    loading: { position: 'absolute', top: 80, left: 0, right: 0, bottom: 0 },
    divider: { height: 1, marginVertical: 12, backgroundColor: theme.borderColorLight },
    hours: { minHeight: 240 },
    hint: { marginBottom: 12, fontSize: 15, color: theme.colorSecondary },
    empty: {
      padding: 20,
      borderWidth: 1,
      borderStyle: 'dashed',
      borderColor: theme.inputBorder,
      borderRadius: 12,
    },
    emptyText: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: theme.colorPrimary },
    group: { gap: 10, marginBottom: 18 },
    leader: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    leaderTexts: { flex: 1 },
    leaderJob: { fontSize: 16, color: theme.colorPrimary },
    leaderName: { fontSize: 15, color: theme.colorSecondary },
    buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
    hour: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      minHeight: 44,
      paddingHorizontal: 14,
      borderWidth: 1,
      borderColor: theme.accent,
      borderRadius: 22,
    },
    chosenHour: { borderColor: '#0057ba', backgroundColor: '#0057ba' },
    hourText: { fontSize: 16, color: theme.colorPrimary },
    chosenHourText: { color: '#fff' },
    resting: { opacity: 0.4 },
  };
});
