/*
 * Shows a strip of days and, below it, the entries of one of them, divided into those still to
 * come and those that are over. The strip's first day and the manager's choice of a person decide
 * what is requested; pressing a day within the strip only filters entries that are already loaded.
 * Each answer also says whose days it holds, which sets the name in the manager's select, and its
 * entries are put in the store. `useShownDays` holds both days and moves them on when the date
 * changes.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { HeaderBtnReloadAsync } from '@/components/header/HeaderBtnReloadAsync';
import { HeaderIconBtn } from '@/components/header/HeaderIconBtn';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/Loaded';
import { Loading } from '@/components/Loading';
import { PillButton } from '@/components/PillButton';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Select } from '@/components/Select';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { addDays, parseDate, today } from '@/core/dates/day';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { useEveryMinute } from '@/core/dates/useEveryMinute';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { isSameId } from '@/core/lists/isSameId';
import { isOnItsWay, useLoaded } from '@/core/loading/useLoaded';
import { navigate } from '@/core/navigation/navigate';
import { useHeader } from '@/core/navigation/useHeader';
import type { RecordId } from '@/core/RecordId';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { isManagerStudio } from '@/features/account/selectors';
import { DayStrip } from '../parts/DayStrip';
import { fiveDays, STRIP_DAYS } from '../parts/fiveDays';
import { shortName } from '../parts/inWords';
import { useCurrent } from '../parts/useCurrent';
import type { StudioScheduleItem } from '../records';
import { trainerLoadScheduleDataAPI, trainerLoadScheduleStaffDataAPI } from '../requests';
import { showFailure } from '../showFailure';
import { scheduleSeen } from '../store';

/** What somebody of the staff has to do day by day; a manager also looks at the others' days. */
export default function TrainerScheduleScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const isManager = useAppSelector(isManagerStudio);
  const { selectedDate, selectedMobileDate, setDays } = useShownDays();
  // Whose days these are says the service; `choice` counts how often a manager wanted somebody else's.
  const [staff, setStaff] = useState<{ id: RecordId | null; choice: number }>({
    id: null,
    choice: 0,
  });
  // Moves the strip and the list together, so that the listed day is the first of those requested.
  const showFrom = (day: string) => setDays({ selectedDate: day, selectedMobileDate: day });

  const dates = fiveDays(selectedDate);
  // The key holds `choice` and not `staff.id`, because the answer itself sets the id. At first the
  // id goes from null to, say, 1 while `choice` stays 0, so the key is unchanged and nothing is
  // requested twice.
  const schedule = useCurrent(
    async () => {
      // Asks for the whole strip at once, from its first day to its last. A null id leaves it to
      // the service to say whose days to send.
      const answer = await trainerLoadScheduleDataAPI(dates[0]!, dates.at(-1)!, staff.id);
      // An answer may name the person only if nobody was chosen since it was requested. If it was
      // asked for at choice 0 and the manager has meanwhile made it 1, the state stays as it is.
      // An answer without `person_id` keeps the known id.
      setStaff((now) =>
        now.choice === staff.choice ? { ...now, id: answer.person_id ?? now.id } : now,
      );
      // Replaces the entries seen before rather than adding to them, so the store holds those of
      // one answer.
      dispatch(scheduleSeen(answer.items));
      return answer;
    },
    { of: `${selectedDate} ${staff.choice}`, onFailure: showFailure },
  );
  // Empty while nothing is loaded and also when the answer has no items, so the strip can be drawn
  // before the schedule arrives.
  const items = schedule.data?.items ?? [];

  // Reloading keeps the day and the person; the home button goes to today and keeps the person.
  useHeader({
    headerRight: () => (
      <View style={styles.headerButtons}>
        <HeaderBtnReloadAsync handlePress={schedule.reload} />
        <HeaderIconBtn icon="home" label="Dzisiaj" handlePress={() => showFrom(today())} />
      </View>
    ),
  });

  // Choosing raises `choice` even if the same person is picked again, so it requests anew.
  // Pressing a day leaves `selectedDate` alone and thus the key too, while back and forward move
  // it by a whole strip and list its first day.
  return (
    <View style={styles.screen}>
      {isManager && (
        <CalendarStaff
          staffId={staff.id}
          onChoose={(id) => setStaff(({ choice }) => ({ id, choice: choice + 1 }))}
        />
      )}
      <DayStrip
        days={dates}
        activeDays={items.map(({ date }) => date)}
        shownDay={selectedMobileDate}
        onDayPress={(day) => setDays({ selectedDate, selectedMobileDate: day })}
        onBack={() => showFrom(addDays(selectedDate, -STRIP_DAYS))}
        onForward={() => showFrom(addDays(selectedDate, STRIP_DAYS))}
      />
      <Loaded of={schedule} errorText="Nie udało się pobrać grafiku.">
        <CalendarContent items={items.filter(({ date }) => date === selectedMobileDate)} />
      </Loaded>
    </View>
  );
}

/** The strip's first day and the one that is listed. While that is today it moves on at midnight. */
function useShownDays() {
  const now = useCurrentDay();
  const [days, setDays] = useState({ selectedDate: now, selectedMobileDate: now });
  const [lastToday, setLastToday] = useState(now);
  // State is set during rendering, which React answers by rendering again at once, before the
  // children see the old day. `lastToday` has to be updated here, or the condition would hold
  // again on each pass.
  if (now !== lastToday) {
    setLastToday(now);
    // Compares with the day that was today until now. If the 27th is listed when the 28th begins,
    // strip and list move to the 28th. If the 30th was picked, both stay through the 28th and 29th
    // and move on only when the 31st begins.
    if (days.selectedMobileDate === lastToday) {
      setDays({ selectedDate: now, selectedMobileDate: now });
    }
  }
  return { ...days, setDays };
}

type StaffProps = { staffId: RecordId | null; onChoose: (id: RecordId) => void };

/**
 * Has a request of its own, apart from the schedule's, so a failed list of people leaves the days
 * usable and gets its own retry button.
 */
function CalendarStaff({ staffId, onChoose }: StaffProps) {
  const styles = useStyles();
  const staff = useLoaded(trainerLoadScheduleStaffDataAPI, { onFailure: checkAuthError });
  const persons = staff.data ?? [];
  // Ids are compared with `isSameId` because one side may be text and the other a number, as '1'
  // and 1. With no match the index is -1, so no person is selected.
  return (
    <View style={styles.staff}>
      {staff.isKnown ? (
        <Select
          label="Pracownik"
          items={persons}
          selectedIndex={persons.findIndex(({ person_id }) => isSameId(person_id, staffId))}
          onSelect={({ person_id }) => onChoose(person_id)}
          defaultButtonText="Domyślny pracownik"
          rowText={({ name }) => name || 'Brak nazwy'}
        />
      ) : isOnItsWay(staff.status) ? (
        <Loading />
      ) : (
        <View style={styles.retry}>
          <PillButton
            label="Ponów pobieranie"
            icon="refresh-outline"
            iconSize={20}
            onPress={staff.reload}
          />
        </View>
      )}
    </View>
  );
}

const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;

/** Every entry counts as an hour long. */
const isOver = ({ date, time }: StudioScheduleItem, now: number): boolean =>
  Number(parseDate(`${date} ${time}`)) + HOUR_MS <= now;

/**
 * Gets the entries of one day. One at 10:00 stays among the current ones up to 10:59 and moves
 * below the heading at 11:00, because the comparison in `isOver` includes the full hour.
 */
function CalendarContent({ items }: { items: StudioScheduleItem[] }) {
  const styles = useStyles();
  // The staff may leave it open all day.
  const now = useEveryMinute(() => Math.floor(Date.now() / MINUTE_MS) * MINUTE_MS);
  // The two filters are exact opposites with the same `now`, so each entry is listed once and both
  // groups keep the order they came in.
  const past = items.filter((item) => isOver(item, now));
  const current = items.filter((item) => !isOver(item, now));
  if (items.length === 0) {
    return <Text style={styles.empty}>W tym dniu nie masz zaplanowanych żadnych zajęć.</Text>;
  }
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {current.map((item) => (
        <CalendarItem key={item.id} item={item} active />
      ))}
      {past.length > 0 && <TextSemiBold style={styles.listTitle}>Niedostępne</TextSemiBold>}
      {past.map((item) => (
        <CalendarItem key={item.id} item={item} active={false} />
      ))}
    </ScrollView>
  );
}

/**
 * `clients` has to be an array even when nobody is booked, as its first element decides the
 * colours and whether the lower row is shown.
 */
function CalendarItem({ item, active }: { item: StudioScheduleItem; active: boolean }) {
  const styles = useStyles();
  const theme = useTheme();
  const { id, time, ability_name, group, hidden, clients, total, available } = item;
  const client = clients[0];
  // An entry without a client looks free even when it is over; only booked ones get a paler tint
  // then.
  const tint = !client ? styles.free : active ? styles.booked : styles.bookedPast;
  // A group shows taken places out of all: with a total of 10 and 4 available it reads 6/10.
  // Otherwise it is the first client's short name. The row needs a client, so a group with none
  // shows no count.
  const people = group
    ? `Zajęcia grupowe ${total - available}/${total}`
    : client && shortName(client);
  return (
    <PressableOpacity
      onPress={() => navigate('TrainerEventLocalStudios', { id })}
      style={[styles.item, tint]}
    >
      <View style={styles.itemHeader}>
        <TextBlack style={[styles.time, !active && styles.over]}>{time}</TextBlack>
        <View style={[styles.line, { backgroundColor: tint.borderColor }]} />
        <TextSemiBold style={styles.name}>{ability_name}</TextSemiBold>
        {group && <Icon name="people" size={20} color={theme.colorPrimary} />}
        {hidden && (
          <View style={styles.hidden}>
            <Icon name="eye-off" size={14} color={theme.bg} />
            <Text style={styles.hiddenText}>Ukryty</Text>
          </View>
        )}
      </View>
      {client && (
        <View style={[styles.client, { borderTopColor: tint.borderColor }]}>
          <Icon name={group ? 'people' : 'person'} size={18} color={theme.colorPrimary} />
          <Text style={styles.clientText}>{people}</Text>
          <Icon name="chevron-forward" size={18} color={theme.colorSecondary} />
        </View>
      )}
    </PressableOpacity>
  );
}

/**
 * `free`, `booked` and `bookedPast` each need a `borderColor`, since `CalendarItem` also reads it
 * for the lines inside the entry.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  headerButtons: { flexDirection: 'row' },
  staff: { minHeight: 68, justifyContent: 'center', paddingHorizontal: 16 },
  retry: { alignItems: 'center' },
  empty: {
    marginTop: 48,
    marginHorizontal: 24,
    fontSize: 17,
    lineHeight: 24,
    textAlign: 'center',
    color: theme.colorPrimary,
  },
  list: { gap: 10, padding: 16 },
  listTitle: { marginTop: 8, fontSize: 17, color: theme.colorPrimary },
  item: { borderWidth: 1, borderRadius: 12 },
  free: { borderColor: theme.borderColorLight },
  booked: { borderColor: 'rgba(45, 141, 253, .6)', backgroundColor: 'rgba(45, 141, 253, .1)' },
  bookedPast: { borderColor: 'rgba(45, 141, 253, .3)', backgroundColor: 'rgba(45, 141, 253, .05)' },
  itemHeader: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 14,
  },
  time: { fontSize: 18, color: theme.colorPrimary },
  over: { textDecorationLine: 'line-through' },
  line: { width: 1, height: 24 },
  name: { flex: 1, fontSize: 16, color: theme.colorPrimary },
  hidden: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: theme.colorPrimary,
  },
  hiddenText: { fontSize: 13, color: theme.bg },
  client: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 44,
    paddingHorizontal: 14,
    borderTopWidth: 1,
  },
  clientText: { flex: 1, fontSize: 15, color: theme.colorPrimary },
}));
