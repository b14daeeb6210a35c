import { useEffect, useState, type RefObject } from 'react';
import { Animated, View } from 'react-native';
import { Icon, type IconName } from '@/components/Icon';
import { outOfReach } from '@/components/outOfReach';
import { animationDriver } from '@/components/overlay/animationDriver';
import type { DayPagerHandle } from '@/components/pager/DayPager';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { formatDay } from '@/core/dates/formatDay';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

type Props = {
  /** The shown one. */
  day: string;
  today: string;
  showDay: (day: string) => void;
  pager: RefObject<DayPagerHandle | null>;
  openCalendar: () => void;
};

/** The bar with the shown day: to its neighbours, back to today, and to the calendar. */
export function BrowseNav({ day, today, showDay, pager, openCalendar }: Props) {
  const styles = useStyles();
  const date = formatDay(day, 'yyyy-MM-dd, eee');
  const isToday = day === today;
  const dateColor = useDateColor(isToday);
  const textColor = isToday ? '#000' : '#fff'; // white can't be read on the green
  return (
    <View style={styles.bar}>
      <View style={styles.before}>
        <NavButton
          icon="chevron-back"
          label="Poprzedni dzień"
          onPress={() => pager.current?.previous()}
        />
      </View>
      <PressableOpacity
        accessibilityLabel={`${date}, otwórz kalendarz`}
        onPress={openCalendar}
        style={styles.dateButton}
      >
        <Animated.View style={[styles.date, { backgroundColor: dateColor }]}>
          <Icon name="calendar" size={18} color={textColor} />
          <TextSemiBold style={[styles.dateText, { color: textColor }]}>{date}</TextSemiBold>
          <Icon name="chevron-down" size={18} color={textColor} />
        </Animated.View>
      </PressableOpacity>
      <View style={styles.after}>
        <View {...(isToday && outOfReach)} style={isToday && styles.away}>
          <NavButton icon="home" label="Dzisiaj" onPress={() => showDay(today)} />
        </View>
        <NavButton
          icon="chevron-forward"
          label="Następny dzień"
          onPress={() => pager.current?.next()}
        />
      </View>
    </View>
  );
}

type NavButtonProps = { icon: IconName; label: string; onPress: () => void };

function NavButton({ icon, label, onPress }: NavButtonProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity accessibilityLabel={label} onPress={onPress} style={styles.button}>
      <Icon name={icon} size={24} color={theme.colorPrimary} />
    </PressableOpacity>
  );
}

/** Green on today's page, black on any other, one fading into the other. */
function useDateColor(isToday: boolean) {
  const [progress] = useState(() => new Animated.Value(isToday ? 1 : 0));
  useEffect(() => {
    const fade = Animated.timing(progress, {
      toValue: isToday ? 1 : 0,
      duration: 200,
      ...animationDriver,
    });
    fade.start();
    return () => fade.stop();
  }, [isToday, progress]);
  return progress.interpolate({
    inputRange: [0, 1],
    outputRange: ['rgba(0,0,0,1)', 'rgba(103,204,13,1)'],
  });
}

const useStyles = makeStyles((theme) => ({
  bar: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8, paddingHorizontal: 4 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  // Both sides grow alike: the date stands in the middle as long as there is room for that.
  before: { flexGrow: 1, flexBasis: 0, minWidth: 44 },
  after: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    flexGrow: 1,
    flexBasis: 0,
    minWidth: 88,
  },
  dateButton: { flexShrink: 1 },
  date: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 22,
  },
  dateText: { flexShrink: 1, fontSize: 16 },
  away: { opacity: 0, pointerEvents: 'none' },
}));
