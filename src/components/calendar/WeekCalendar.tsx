/*
 * Shows the chosen day's week as a strip to swipe and unfolds all months over it and the content
 * below. The owner holds the day and isOpen; kept here is whether the months are mounted, which
 * lasts until they have finished folding up. A press in the strip or in the months goes through
 * choose, which folds the months, reports the day and sends the strip back to its week.
 */
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { Animated, Easing, PanResponder, StyleSheet, View } from 'react-native';
import { addDays, daysBetween, parseDate } from '@/core/dates/day';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { useBackButton } from '@/core/navigation/useBackButton';
import { makeStyles } from '@/core/theme/makeStyles';
import { outOfReach } from '../outOfReach';
import { animationDriver } from '../overlay/animationDriver';
import { useSecondTapIgnored } from '../overlay/useSecondTapIgnored';
import { DayPager, type DayPagerHandle } from '../pager/DayPager';
import { PressableOpacity } from '../PressableOpacity';
import { CalendarDay, DAY_HEIGHT } from './CalendarDay';
import { calendarKeys } from './calendarKeys';
import { calendarNames } from './calendarNames';
import type { DayMarks } from './DayMark';
import { MonthCalendar } from './MonthCalendar';
import { WeekDays } from './WeekDays';

type Props = {
  day: string;
  /** Gets the pressed day; the months fold up again. */
  onChange: (day: string) => void;
  marks: DayMarks;
  /** The months are unfolded over what lies below the week. */
  isOpen: boolean;
  /**
   * Handle, back button and choice all ask through this; the months move only when the owner
   * passes the new isOpen.
   */
  setOpen: (isOpen: boolean) => void;
  /** What belongs to the day: it stands below the week. */
  children: ReactNode;
};

/** The week of the chosen day; it unfolds into all months, by its handle or by its owner. */
export function WeekCalendar({ day, onChange, marks, isOpen, setOpen, children }: Props) {
  const styles = useStyles();
  // The height of the whole place, 0 until the first layout. The unfolding needs it to know how
  // far its edge travels.
  const [height, setHeight] = useState(0);
  // Outlives isOpen: the months must stay mounted while they fold up, and onGone then removes
  // them.
  const [isShown, setShown] = useState(isOpen);
  // Set while rendering, so the months are mounted at once and not after an effect. The check for
  // !isShown keeps this from repeating without end.
  if (isOpen && !isShown) setShown(true);
  useSecondTapIgnored(isOpen);
  // Returns true only when there were months to fold up.
  useBackButton(() => {
    if (isOpen) setOpen(false);
    return isOpen;
  });

  // The strip may have been swiped away from the day that is chosen again.
  const [choices, setChoices] = useState(0);
  // The count grows even when the pressed day is the one already chosen, where the day alone would
  // show no change.
  const choose = (pressed: string) => {
    setChoices(choices + 1);
    setOpen(false);
    onChange(pressed);
  };
  // The covered part is marked by isShown and not by isOpen, so it stays marked until the months
  // are gone.
  return (
    <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={styles.place}>
      <View {...(isShown && outOfReach)} style={styles.place}>
        <View style={styles.strip}>
          <Weeks day={day} choices={choices} marks={marks} onDayPress={choose} />
          <Handle isOpen={false} setOpen={setOpen} />
        </View>
        {children}
      </View>
      {isShown && (
        <Unfolding isOpen={isOpen} height={height} onGone={() => setShown(false)}>
          <MonthCalendar marks={marks} selectedDay={day} onDayPress={choose} />
          <Handle isOpen setOpen={setOpen} />
        </Unfolding>
      )}
    </View>
  );
}

/** Weeks are counted from this Monday. */
const FIRST_MONDAY = '2024-01-01';
/**
 * Rounding down keeps the weeks before the first Monday apart: 2023-12-31 is day -1 and falls in
 * week -1, while 2024-01-10 is day 9 and falls in week 1.
 */
const weekOf = (day: string) => Math.floor(daysBetween(FIRST_MONDAY, day) / 7);

type WeeksProps = Pick<Props, 'day' | 'marks'> & {
  /** How often a day was chosen. */
  choices: number;
  onDayPress: (day: string) => void;
};

/** One week after another, to swipe through. */
function Weeks({ day, choices, marks, onDayPress }: WeeksProps) {
  const styles = useStyles();
  const today = useCurrentDay();
  const pager = useRef<DayPagerHandle>(null);
  // A day that can't be parsed shows the current week, with no day selected.
  const week = weekOf(parseDate(day) ? day : today);
  // Keeps the first week only, as the pager's starting page; later changes reach it through goTo.
  const [startWeek] = useState(week);
  // The count isn't read here, but it has to be listed: after a swipe away, choosing the same day
  // again changes neither week nor day, and only the count brings the strip back.
  useEffect(() => pager.current?.goTo(week), [week, day, choices]);

  // Outside the markup, where a new one would be made for each week.
  const renderWeek = (index: number) => {
    // The reverse of weekOf: page 1 begins on 2024-01-08.
    const monday = addDays(FIRST_MONDAY, index * 7);
    // In the chosen day's week the Tab key stops at that day. The other weeks have no chosen day,
    // so their Monday takes its place.
    return (
      <View style={styles.week}>
        {calendarNames.weekDays.map((_, place) => {
          const date = addDays(monday, place);
          return (
            <CalendarDay
              key={place}
              day={date}
              mark={marks[date]}
              isSelected={date === day}
              isTabStop={index === week ? date === day : place === 0}
              isToday={date === today}
              isDisabled={false}
              onPress={onDayPress}
            />
          );
        })}
      </View>
    );
  };
  // The names stand outside the pager and so keep still while the weeks are swiped.
  return (
    <View {...calendarKeys}>
      <WeekDays style={styles.weekDays} />
      <View style={styles.weeks}>
        <DayPager
          ref={pager}
          initialIndex={startWeek}
          renderPage={renderWeek}
          onSettled={() => undefined}
        />
      </View>
    </View>
  );
}

type HandleProps = { isOpen: boolean; setOpen: (isOpen: boolean) => void };

/** Pressed or pulled, it unfolds the months or folds them up. */
function Handle({ isOpen, setOpen }: HandleProps) {
  const styles = useStyles();
  // Made once, so that a render during a pull doesn't replace it. It keeps the setOpen of the
  // first render, which therefore must not depend on later values.
  const [pull] = useState(() =>
    PanResponder.create({
      // Smaller movements stay with the button as a press; from 7 up or down the pull takes over.
      onMoveShouldSetPanResponder: (_, { dy }) => Math.abs(dy) > 6,
      // Only the direction counts at release: 10 down unfolds as well as 200 does, and anything
      // else folds up.
      onPanResponderRelease: (_, { dy }) => setOpen(dy > 0),
    }),
  );
  return (
    <View {...pull.panHandlers}>
      <PressableOpacity
        accessibilityLabel={isOpen ? 'Zwiń kalendarz' : 'Rozwiń kalendarz'}
        accessibilityState={{ expanded: isOpen }}
        hitSlop={{ top: 4, bottom: 12 }}
        onPress={() => setOpen(!isOpen)}
        style={styles.handle}
      >
        <View style={styles.knob} />
      </PressableOpacity>
    </View>
  );
}

const UNFOLD_MS = 250;

type UnfoldingProps = { isOpen: boolean; height: number; onGone: () => void; children: ReactNode };

/** Its lower edge comes down from the week's while the content stays where it is. */
function Unfolding({ isOpen, height, onGone, children }: UnfoldingProps) {
  const styles = useStyles();
  // Starts folded even if isOpen is true at mounting, so the first effect has a way to animate.
  const [progress] = useState(() => new Animated.Value(0));
  // The caller passes a new onGone with each render. As a dependency it would restart the motion
  // each time; this way the latest one is called without that.
  const tellGone = useEffectEvent(onGone);
  useEffect(() => {
    const motion = Animated.timing(progress, {
      toValue: isOpen ? 1 : 0,
      duration: UNFOLD_MS,
      easing: Easing.out(Easing.cubic),
      ...animationDriver,
    });
    // A stopped motion reports finished as false. Opening again halfway through the folding stops
    // it in the cleanup, so the months are not removed, and the new motion goes on from the
    // progress reached.
    motion.start(({ finished }) => {
      if (finished && !isOpen) tellGone();
    });
    return () => motion.stop();
  }, [isOpen, progress]);

  // What lies below the strip: a height of 600 leaves 600 - 98 = 502. Before the first layout the
  // height is 0, and the maximum keeps the result from being negative.
  const hidden = Math.max(0, height - STRIP_HEIGHT);
  const move = (from: number) => ({
    transform: [
      { translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [from, 0] }) },
    ],
  });
  // The two shifts cancel out, so the content stands still while the box's edge moves. With 502
  // hidden, at progress 0.5 the box is 251 up and its content 251 down, which puts the lower edge
  // at 600 - 251 = 349.
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.months, move(-hidden)]}>
      <Animated.View style={[styles.place, move(hidden)]}>{children}</Animated.View>
    </Animated.View>
  );
}

const NAMES_HEIGHT = 30;
const HANDLE_HEIGHT = 20;
/**
 * 30 + 48 + 20 = 98, where the months' lower edge rests when folded. The styles use the same
 * constants, so that edge and strip change together.
 */
const STRIP_HEIGHT = NAMES_HEIGHT + DAY_HEIGHT + HANDLE_HEIGHT;

/**
 * The months hide their overflow because their content is shifted down against the box; otherwise
 * it would show below the moving edge.
 */
const useStyles = makeStyles((theme) => ({
  place: { flex: 1 },
  strip: {
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
    backgroundColor: theme.bgLight,
  },
  weekDays: { height: NAMES_HEIGHT, paddingTop: 8, paddingHorizontal: 8 },
  weeks: { height: DAY_HEIGHT },
  week: { flexDirection: 'row', height: DAY_HEIGHT, paddingHorizontal: 8 },
  handle: { height: HANDLE_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  knob: { width: 44, height: 5, borderRadius: 3, backgroundColor: theme.cldrDisabledLightColor },
  months: { overflow: 'hidden', backgroundColor: theme.bgLight },
}));
