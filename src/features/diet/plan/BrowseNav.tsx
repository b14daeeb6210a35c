/*
 * Shows the current day and passes each press on, without keeping a day of its own. The arrows
 * drive the pager through its ref, the home button asks for today through `showDay`, and the date
 * opens the calendar. Text and colours follow once the parent hands in another `day`.
 */
import { useEffect, useState, type RefObject } from 'react';
import { Animated, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { IconButton } from '@/components/IconButton';
import { outOfReach } from '@/components/outOfReach';
import { animationDriver } from '@/components/overlay/animationDriver';
import type { DayPagerHandle } from '@/components/pager/DayPager';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useAnnouncedChanges } from '@/components/useAnnouncedChanges';
import { formatDay } from '@/core/dates/formatDay';
import { makeStyles } from '@/core/theme/makeStyles';

type Props = {
  /** The shown one. */
  day: string;
  today: string;
  showDay: (day: string) => void;
  /**
   * Its `current` is null while no pager is mounted; the arrows then do nothing.
   */
  pager: RefObject<DayPagerHandle | null>;
  openCalendar: () => void;
};

/** The bar with the shown day: to its neighbours, back to today, and to the calendar. */
export function BrowseNav({ day, today, showDay, pager, openCalendar }: Props) {
  const styles = useStyles();
  // The bar has room for the short form, such as "2026-05-04, pon."; the full one, "poniedziałek,
  // 4 maja 2026", goes to the accessibility label and the announcement.
  const date = formatDay(day, 'yyyy-MM-dd, eee');
  const spokenDate = formatDay(day, 'EEEE, d MMMM yyyy');
  useAnnouncedChanges(spokenDate);
  // Compares plain strings, so both must be written in the same form.
  const isToday = day === today;
  const dateColor = useDateColor(isToday);
  const textColor = isToday ? '#000' : '#fff'; // white can't be read on the green
  // On today's page the home button stays mounted but is transparent and takes no touches. It
  // keeps its place in the row that way, and the date doesn't jump sideways when the button comes
  // and goes.
  return (
    <View style={styles.bar}>
      <View style={styles.before}>
        <IconButton
          icon="chevron-back"
          label="Poprzedni dzień"
          action={() => pager.current?.previous()}
        />
      </View>
      <PressableOpacity
        accessibilityLabel={`${spokenDate}, otwórz kalendarz`}
        onPress={openCalendar}
        style={styles.dateButton}
      >
        <Animated.View style={[styles.date, { backgroundColor: dateColor }]}>
          <Icon name="calendar" size={18} color={textColor} />
          <TextSemiBold maxFontSizeMultiplier={1.2} style={[styles.dateText, { color: textColor }]}>
            {date}
          </TextSemiBold>
          <Icon name="chevron-down" size={18} color={textColor} />
        </Animated.View>
      </PressableOpacity>
      <View style={styles.after}>
        <View {...(isToday && outOfReach)} style={isToday && styles.away}>
          <IconButton icon="home" label="Dzisiaj" action={() => showDay(today)} />
        </View>
        <IconButton
          icon="chevron-forward"
          label="Następny dzień"
          action={() => pager.current?.next()}
        />
      </View>
    </View>
  );
}

/** Green on today's page, black on any other, one fading into the other. */
function useDateColor(isToday: boolean) {
  // The initializer function makes one animated value that lasts as long as the bar. It starts at
  // the end that fits the first day, so nothing fades on opening.
  const [progress] = useState(() => new Animated.Value(isToday ? 1 : 0));
  useEffect(() => {
    const fade = Animated.timing(progress, {
      toValue: isToday ? 1 : 0,
      duration: 200,
      ...animationDriver,
    });
    fade.start();
    // Runs before the next fade and on unmount. A change within the 200 ms goes on from the value
    // reached so far, without a jump.
    return () => fade.stop();
  }, [isToday, progress]);
  // Halfway, at 0.5, the colour is about rgb(52, 102, 7).
  return progress.interpolate({
    inputRange: [0, 1],
    outputRange: ['rgba(0,0,0,1)', 'rgba(103,204,13,1)'],
  });
}

/**
 * Each side starts at 88. When space runs short, `before` with its huge shrink factor gives way
 * first, down to 44, and then the date shrinks. `after` keeps its 88, as React Native doesn't
 * shrink a view by default.
 */
const useStyles = makeStyles((theme) => ({
  bar: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  // Both sides are alike, and the date stands in the middle, as long as there is room for that.
  before: { flexGrow: 1, flexShrink: 10_000, flexBasis: 88, minWidth: 44 },
  after: { flexDirection: 'row', justifyContent: 'flex-end', flexGrow: 1, flexBasis: 88 },
  dateButton: { flexShrink: 1 },
  date: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 8,
    borderRadius: 22,
  },
  dateText: { flexShrink: 1, fontSize: 16 },
  away: { opacity: 0, pointerEvents: 'none' },
}));
