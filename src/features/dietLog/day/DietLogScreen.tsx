/*
 * Keeps the chosen day in local state and shows its diary under a week calendar. The calendar
 * changes the day, and the day then goes down as `date` to the heading, the figures and the meal
 * slots, which read their own data from the store by it. Entries are drawn once the diary has
 * loaded, while the calendar and the heading stay usable before that. Pressing the heading of a
 * slot leads to adding an entry for that day and slot.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { DayMarks } from '@/components/calendar/DayMark';
import { WeekCalendar } from '@/components/calendar/WeekCalendar';
import { HeaderBtnCalendar } from '@/components/header/HeaderBtnCalendar';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { today } from '@/core/dates/day';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { flatCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { MealListItem } from '../parts/MealListItem';
import { DayInfo } from '../parts/DayInfo';
import { getMealDayMarks, getMealList, getStatsByDate } from '../selectors';
import { NutritionsColors } from '@/features/products/tables';
import { mealsSchema } from '../tables';
import { useLoadedTargets } from '../useLoadedTargets';
import { DayStats } from './DayStats';
import { Loaded } from '@/components/Loaded';
import { useHeader } from '@/core/navigation/useHeader';
import { useLoadedDiary } from '../useLoadedDiary';

/** The diary day by day: what was eaten, how much it was and how much it should be. */
export default function DietLogScreen() {
  const styles = useStyles();
  // `today` is passed and not called, so React runs it once, when the screen mounts. The chosen
  // day therefore stays the same when midnight passes with the screen open.
  const [day, setDay] = useState(today);
  const [isCalendarOpen, setCalendarOpen] = useState(false);
  const marks = useAppSelector(getMealDayMarks);
  // Shared by the button in the header and by the day's heading, which both open the same
  // calendar.
  const showCalendar = () => setCalendarOpen(true);
  // Starts the loading of the targets without holding anything back: what stands inside `Loaded`
  // waits for the diary alone.
  useLoadedTargets();

  useHeader({ headerRight: () => <HeaderBtnCalendar handlePress={showCalendar} /> });

  return (
    <View style={styles.screen}>
      <WeekCalendar
        day={day}
        onChange={setDay}
        marks={dotted(marks)}
        isOpen={isCalendarOpen}
        setOpen={setCalendarOpen}
      >
        <DayInfo date={day} showCalendar={showCalendar} />
        <Loaded of={useLoadedDiary()}>
          <DietLogDay date={day} />
        </Loaded>
      </WeekCalendar>
    </View>
  );
}

/**
 * The label is what a screen reader adds to the name of a marked day. The array is shared by all
 * marked days and must not be changed in place.
 */
const dots = [{ key: 'entries', color: NutritionsColors.proteins, label: 'są wpisy' }];
/**
 * Turns a list of dates into a lookup by date: ['2027-01-01'] becomes { '2027-01-01': { dots } },
 * and a day without entries has no key.
 */
const dotted = (days: string[]): DayMarks => Object.fromEntries(days.map((day) => [day, { dots }]));

/**
 * Draws a slot for each row of `mealsSchema`, in its order, also for those with no entries, since
 * the slot's heading is the way to add one. The bottom inset is added to the padding so that the
 * last slot can scroll clear of the system's bar.
 */
function DietLogDay({ date }: { date: string }) {
  const insets = useSafeAreaInsets();
  // `meals` holds the energy by slot number; a slot missing from it counts as 0 kcal.
  const { meals } = useAppSelector((state) => getStatsByDate(state, date));
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: insets.bottom + 24 }}>
      <DayStats date={date} />
      {mealsSchema.map(({ lp, name }) => (
        <Meal key={lp} lp={lp} name={name} calories={meals[lp] ?? 0} date={date} />
      ))}
    </ScrollView>
  );
}

/**
 * `calories` comes from the sums of the day and not from the entries below, so the figure in the
 * heading and those in `DayStats` have one source.
 */
type MealProps = { lp: number; name: string; calories: number; date: string };

/** One slot of the day: its heading leads to where it is filled. */
function Meal({ lp, name, calories, date }: MealProps) {
  const styles = useStyles();
  // Read by slot, so each slot gets its own entries. An empty list leaves the heading alone in its
  // card, and `last` tells the final row that none follows.
  const entries = useAppSelector((state) => getMealList(state, date, lp));
  return (
    <View style={styles.meal}>
      <PressableOpacity
        accessibilityLabel={`${name}, ${calories} kcal, dodaj`}
        onPress={() => navigate('DietLogAdd', { lp, title: name, date })}
        style={styles.mealHeader}
      >
        <TextSemiBold style={styles.mealName}>{name}</TextSemiBold>
        <TextSemiBold style={[styles.energy, calories === 0 && styles.nothing]}>
          {calories} kcal
        </TextSemiBold>
        <View style={styles.plus}>
          <Icon name="add" size={22} color="#fff" />
        </View>
      </PressableOpacity>
      {entries.map((entry, index) => (
        <MealListItem key={entry.key} data={entry} last={index === entries.length - 1} />
      ))}
    </View>
  );
}

/**
 * `nothing` comes after `energy` in the style array of the slot's heading and so overrides its
 * colour when the slot has 0 kcal.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  meal: { ...flatCard(theme), marginTop: 12, marginHorizontal: 12, paddingHorizontal: 12 },
  mealHeader: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60 },
  mealName: { flex: 1, fontSize: 18, color: theme.colorPrimary },
  energy: { fontSize: 16, color: theme.colorPrimary },
  nothing: { color: theme.mode === 'light' ? '#c7c7d1' : theme.inputPlaceholder },
  plus: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: theme.actionPrimary,
  },
}));
