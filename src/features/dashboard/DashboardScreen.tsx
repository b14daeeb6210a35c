/*
 * Arranges the dashboard around one chosen day, which `useChosenDay` holds and which the header's
 * arrows, the calendar and the tab button change; the diary, the trackers and the training log
 * receive it as `date`. Drawing goes in two rounds: header, plan tiles and diary first, then, once
 * `useIsStarted` turns true, the lazily loaded widgets. The calendar's code is fetched at its
 * first opening; from then on the component stays mounted and a flag opens and closes it.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, View, type ScrollView } from 'react-native';
import { StickyBar } from '@/components/scrollLinked/StickyBar';
import { useScrollY } from '@/components/scrollLinked/useScrollY';
import { lazyScreen } from '@/components/screen/lazyScreen';
import { addDays, today } from '@/core/dates/day';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { manageErrors } from '@/core/errors/manageErrors';
import { useOnReturn } from '@/core/loading/useOnReturn';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { RefreshFcmWidget } from '@/features/account/RefreshFcmWidget';
import { hasPlayService, isKids } from '@/features/account/selectors';
import { DayInfo } from '@/features/dietLog/parts/DayInfo';
import { PpWidget } from '@/features/partnerProgram/share/PpWidget';
import { UsePromoLink } from '@/features/partnerProgram/share/UsePromoLink';
import type { CalendarNav as Calendar } from './CalendarNav';
import { CheckAppVersion } from './banners/CheckAppVersion';
import { PlanStatusBar } from './banners/PlanStatusBar';
import { CurrentWorkoutWidget } from './CurrentWorkoutWidget';
import { DashboardHeader } from './DashboardHeader';
import { DietLogWidget } from './diary/DietLogWidget';
import { PlanNav } from './PlanNav';
import { RatingPrompt } from './rating/RatingPrompt';
import { UseRatingLink } from './rating/UseRatingLink';
import { ThemeWidget } from './theme/ThemeWidget';

// Below the first sight, so they are no part of the start.
const TrainingLogWidget = lazyScreen(() => import('@/features/activities/TrainingLogWidget'));
const DailyTrackers = lazyScreen(() => import('./DailyTrackers'));
const WeightWidget = lazyScreen(() => import('./WeightWidget'));
const ChallengesWidget = lazyScreen(() => import('./ChallengesWidget'));

/**
 * A repeated import is answered from the module cache, so `showCalendar` needn't check whether the
 * calendar is there already.
 */
const loadCalendar = () => import('./CalendarNav');

/** The first screen of every morning: one chosen day in widgets, and the ways to all plans. */
export default function DashboardScreen() {
  const styles = useStyles();
  const scroll = useRef<ScrollView>(null);
  const { scrollY, scrollProps } = useScrollY();
  const { day, choose, chooseToday } = useChosenDay();
  const isKidsAccount = useAppSelector(isKids);
  const hasPlay = useAppSelector(hasPlayService);
  const isStarted = useIsStarted();
  const [isCalendarOpen, setCalendarOpen] = useState(false);
  // Undefined until the first opening. The import of `Calendar` above is of a type only, so it
  // doesn't pull the module into the start.
  const [CalendarNav, setCalendarNav] = useState<typeof Calendar>();
  const showCalendar = async () => {
    // If loading fails, neither state below is set and the rejection goes to the caller; the one
    // in the sticky bar passes it to `manageErrors`.
    const { CalendarNav: loaded } = await loadCalendar();
    // Wrapped in an arrow, because React calls a function given to a setter as an updater: the
    // bare component would be run with the old state instead of being stored.
    setCalendarNav(() => loaded);
    setCalendarOpen(true);
  };

  useTabPress(() => {
    scroll.current?.scrollTo({ y: 0, animated: true });
    chooseToday();
    setCalendarOpen(false);
  });

  return (
    <View style={styles.screen}>
      <DashboardHeader
        showBefore={() => choose(addDays(day, -1))}
        showNext={() => choose(addDays(day, 1))}
        showCalendar={showCalendar}
      />
      <Animated.ScrollView
        ref={scroll}
        {...scrollProps}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <PlanStatusBar />
        <RatingPrompt />
        <PlanNav />
        <StickyBar scrollY={scrollY} parentTop={0} stopsAt={0} style={styles.dayInfo}>
          {() => <DayInfo date={day} showCalendar={() => showCalendar().catch(manageErrors)} />}
        </StickyBar>
        <View style={styles.tiles}>
          {hasPlay && (
            <View style={styles.trackers}>{isStarted && <DailyTrackers date={day} />}</View>
          )}
          <DietLogWidget date={day} />
        </View>
        {isStarted && (
          <>
            {hasPlay && (
              <View style={styles.activities}>
                <TrainingLogWidget date={day} />
              </View>
            )}
            <View style={styles.challenges}>
              <ChallengesWidget />
            </View>
            <View style={styles.weight}>
              <WeightWidget />
            </View>
            {!isKidsAccount && (
              <View style={styles.partner}>
                <PpWidget />
              </View>
            )}
          </>
        )}
      </Animated.ScrollView>
      <CheckAppVersion />
      <CurrentWorkoutWidget />
      {CalendarNav && (
        <CalendarNav
          show={isCalendarOpen}
          day={day}
          onClose={() => setCalendarOpen(false)}
          onChange={(chosen: string) => {
            choose(chosen);
            setCalendarOpen(false);
          }}
        />
      )}
      <ThemeWidget />
      <UsePromoLink />
      <UseRatingLink />
      <RefreshFcmWidget />
    </View>
  );
}

/**
 * The day that the widgets show. "Today" moves on at midnight, and back for who has flown west. Any
 * other chosen day stays until somebody looks anew on another day.
 */
function useChosenDay() {
  const now = useCurrentDay();
  // `lastToday` is the date that was today when `day` was last set to it. While the two are equal,
  // the screen follows the calendar; otherwise somebody has chosen another day.
  const [{ day, lastToday }, setDays] = useState(() => ({ day: today(), lastToday: today() }));
  // Set while rendering, so React renders anew before the children get the outdated day. It can't
  // loop, as both become `now`. With both on the 4th and `now` on the 5th, both move to the 5th;
  // with `day` on the 2nd, nothing changes.
  if (now !== lastToday && day === lastToday) setDays({ day: now, lastToday: now });
  const chooseToday = () => setDays({ day: today(), lastToday: today() });
  // Whoever returns on another date sees today, even if another day had been chosen. On the same
  // date the same object is returned, which changes nothing.
  useOnReturn(() =>
    setDays((days) => (today() !== days.lastToday ? { day: today(), lastToday: today() } : days)),
  );
  return {
    day,
    chooseToday,
    // Today has to go through `chooseToday`, which renews `lastToday` too. If that were still the
    // 4th and only `day` went to the 5th, the two would differ and the screen would no longer move
    // on at midnight.
    choose: (chosen: string) =>
      chosen === today() ? chooseToday() : setDays((days) => ({ ...days, day: chosen })),
  };
}

/** How long the other widgets wait: once the diary is read, and at most. */
const START_MS = { read: 500, unread: 3000 };

/**
 * False until the first widgets, the diary among them, have been drawn: the code of all others would only
 * keep them waiting.
 */
function useIsStarted(): boolean {
  // A failed reading counts as well: the other widgets needn't wait longer for a diary that didn't
  // come.
  const isDiaryRead = useAppSelector(({ dietLog }) => dietLog.loaded || Boolean(dietLog.failed));
  // Nothing sets it back, so a later change in the diary's state doesn't take the widgets away
  // again.
  const [isStarted, setIsStarted] = useState(false);
  useEffect(() => {
    // A diary read after 1200 ms clears the timer of 3000 and starts one of 500, so the others
    // begin at about 1700.
    const timer = setTimeout(() => setIsStarted(true), START_MS[isDiaryRead ? 'read' : 'unread']);
    return () => clearTimeout(timer);
  }, [isDiaryRead]);
  return isStarted;
}

/** Hears the button "Start" of the main tabs, wherever it is pressed from. */
function useTabPress(handle: () => void) {
  // The tab navigator sends `tabPress`, hence the parent. Without one, nothing is listened to.
  const tabs = useNavigation().getParent();
  // Calls the handler of the latest render, so the inline function passed in needn't be a
  // dependency and the listener isn't replaced at each render.
  const tell = useEffectEvent(handle);
  // `addListener` returns the function that unsubscribes, and the arrow hands it on as the
  // effect's cleanup.
  useEffect(() => tabs?.addListener('tabPress' as never, () => tell()), [tabs]);
}

/**
 * The least heights hold room for what comes later. The trackers' box stands even before
 * `isStarted`, so its 230 keep the diary beneath from being pushed down by that much.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { paddingBottom: 24 },
  dayInfo: { backgroundColor: theme.bg },
  trackers: { width: '100%', minHeight: 230 },
  activities: { minHeight: 172 },
  partner: { paddingHorizontal: 16, paddingTop: 16 },
  weight: { minHeight: 240 },
  challenges: { minHeight: 300 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16 },
}));
