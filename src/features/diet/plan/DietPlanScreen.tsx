/*
 * Shows the diet plan as a row of swipeable pages, one per day, with navigation, a calendar and,
 * for linked accounts, a choice between two sets of meals. `useShownDay` supplies the shown day
 * and the pager ref; the navigation bar and the calendar both change the day through its
 * `showDay`. A page knows only its index, which `renderDay` turns into a date, and `BrowseDay`
 * then reads that date's meals from the store and draws either the cards or the reason for their
 * absence.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { dietHeaderOptions } from '@/components/header/headerPresets';
import { Loading } from '@/components/Loading';
import { DayPager } from '@/components/pager/DayPager';
import { addDays } from '@/core/dates/day';
import { isOnItsWay } from '@/core/loading/useLoaded';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { hasPartner } from '@/features/account/selectors';
import { useLoadedDiary } from '@/features/dietLog/useLoadedDiary';
import { KeepAwake } from '@/platform/KeepAwake';
import type { PlanMode } from '../records';
import { getDayDietPlanMeals } from '../selectors';
import { useLoadedDietPlan } from '../useLoadedDietPlan';
import { BrowseCalendar } from './BrowseCalendar';
import { BrowseNav } from './BrowseNav';
import { Meals } from './Meals';
import { NoMeals } from './NoMeals';
import { useShownDay } from './useShownDay';
import { ChoiceStrip, Choice } from '@/components/ChoiceStrip';
import { useHeader } from '@/core/navigation/useHeader';

/** The diet plan day by day, the user's own or the partner's. */
export default function DietPlanScreen() {
  const styles = useStyles();
  const { today, day, showDay, pager, onSettled } = useShownDay();
  const [isCalendarOpen, setCalendarOpen] = useState(false);

  useHeader(dietHeaderOptions({ title: 'Twój plan dietetyczny' }));

  // Only the first load hides the days: later ones fill them where they are.
  const isLoading = isOnItsWay(useLoadedDietPlan().status);
  useLoadedDiary(); // the cards say which meals are in it
  // Goes from false to true once and has no way back, so a later load can't unmount the pager.
  // Setting state during render makes React render again before it draws children; the `!isReady`
  // guard stops that from looping.
  const [isReady, setReady] = useState(!isLoading);
  if (!isLoading && !isReady) setReady(true);

  // The partnership may end while the partner's meals are on screen.
  const isLinked = useAppSelector(hasPartner);
  const [chosenMode, setChosenMode] = useState<PlanMode>('own');
  // `chosenMode` may still say 'partner' after the link ends. Deriving `mode` switches every page
  // to 'own' in that same render, with no effect needed to reset the state.
  const mode = isLinked ? chosenMode : 'own';

  // Outside the markup: a new function for each day would draw all pages anew.
  const renderDay = (index: number) => (
    <BrowseDay
      date={addDays(today, index)}
      today={today}
      mode={mode}
      isLoading={isLoading}
      showNextDay={() => pager.current?.next()}
    />
  );

  return (
    <View style={styles.screen}>
      <KeepAwake />
      {isReady ? (
        <>
          <BrowseNav
            day={day}
            today={today}
            showDay={showDay}
            pager={pager}
            openCalendar={() => setCalendarOpen(true)}
          />
          {isLinked && (
            <View style={styles.choices}>
              <ChoiceStrip choices={choices} chosen={mode} onChoose={setChosenMode} />
            </View>
          )}
          <DayPager ref={pager} onSettled={onSettled} renderPage={renderDay} />
          <BrowseCalendar
            isOpen={isCalendarOpen}
            onClose={() => setCalendarOpen(false)}
            day={day}
            today={today}
            showDay={showDay}
          />
        </>
      ) : (
        <Loading />
      )}
    </View>
  );
}

type BrowseDayProps = {
  /** "YYYY-MM-DD" */
  date: string;
  today: string;
  mode: PlanMode;
  isLoading: boolean;
  /**
   * Moves the pager one page on, for the notice that the plan starts tomorrow.
   */
  showNextDay: () => void;
};

/** The page of one day. */
function BrowseDay({ date, today, mode, isLoading, showNextDay }: BrowseDayProps) {
  const styles = useStyles();
  const meals = useAppSelector((state) => getDayDietPlanMeals(state, date, mode));

  // Meals already in the store stay visible during a load. An empty day waits, since `NoMeals`
  // would otherwise give a reason that the arriving plan may disprove.
  if (meals.length === 0 && isLoading) return <Loading />;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {meals.length > 0 ? (
        <Meals meals={meals} date={date} mode={mode} />
      ) : (
        <NoMeals date={date} today={today} mode={mode} showNextDay={showNextDay} />
      )}
    </ScrollView>
  );
}

const choices: Choice<PlanMode>[] = [
  { value: 'own', label: 'Twoje posiłki' },
  { value: 'partner', label: 'Posiłki partnera' },
];

/**
 * `flexGrow` on `content` stretches a short page to the full height, which `NoMeals` needs to
 * centre its notice; longer pages still scroll.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { flexGrow: 1 },
  choices: { marginBottom: 8, marginHorizontal: 12 },
}));
