import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/components/Icon';
import { animationDriver } from '@/components/overlay/animationDriver';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { addDays } from '@/core/dates/day';
import { formatDay } from '@/core/dates/formatDay';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { PlanBrowseDispatch } from './tabReducer';

type Props = { index: number; today: string; dispatch: PlanBrowseDispatch };

/** The bar with the shown day: to its neighbours, back to today, and to the calendar. */
export function BrowseNav({ index, today, dispatch }: Props) {
  const styles = useStyles();
  const date = formatDay(addDays(today, index), 'yyyy-MM-dd, eee');
  const isToday = index === 0;
  return (
    <View style={styles.bar}>
      <NavButton
        icon="chevron-back"
        label="Poprzedni dzień"
        onPress={() => dispatch({ type: 'PREV_DATE' })}
      />
      <PressableOpacity
        accessibilityLabel={`${date}, otwórz kalendarz`}
        onPress={() => dispatch({ type: 'SHOW_CALENDAR' })}
        style={styles.date}
      >
        <TodayColor isToday={isToday} />
        <Icon name="calendar" size={18} color="#fff" />
        <TextSemiBold style={styles.dateText}>{date}</TextSemiBold>
        <Icon name="chevron-down" size={18} color="#fff" />
      </PressableOpacity>
      <View aria-hidden={isToday} style={isToday && styles.away}>
        <NavButton
          icon="home"
          label="Dzisiaj"
          onPress={() => dispatch({ type: 'UPDATE_BY_INDEX', index: 0 })}
        />
      </View>
      <NavButton
        icon="chevron-forward"
        label="Następny dzień"
        onPress={() => dispatch({ type: 'NEXT_DATE' })}
      />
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

/** The green over the date's black ground, coming and going. */
function TodayColor({ isToday }: { isToday: boolean }) {
  const styles = useStyles();
  const [opacity] = useState(() => new Animated.Value(isToday ? 1 : 0));
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: isToday ? 1 : 0,
      duration: 200,
      ...animationDriver,
    });
    fade.start();
    return () => fade.stop();
  }, [isToday, opacity]);
  return <Animated.View style={[StyleSheet.absoluteFill, styles.today, { opacity }]} />;
}

const useStyles = makeStyles((theme) => ({
  bar: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8, paddingHorizontal: 4 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  date: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 8,
    overflow: 'hidden',
    borderRadius: 22,
    backgroundColor: '#000',
  },
  today: { backgroundColor: '#67cc0d' },
  dateText: { fontSize: 16, color: '#fff' },
  away: { opacity: 0, pointerEvents: 'none' },
}));
