import { useRef } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { DayDot, DayMarks } from '@/components/calendar/DayMark';
import { MonthCalendar, type MonthCalendarHandle } from '@/components/calendar/MonthCalendar';
import { Icon, type IconName } from '@/components/Icon';
import { OverlayWindow } from '@/components/overlay/OverlayWindow';
import { useOverlay } from '@/components/overlay/useOverlay';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getDietPlanMarkers, getDietPlanPartnerMarkers } from '../selectors';

type Props = {
  isOpen: boolean;
  onClose: () => void;
  /** The shown one. */
  day: string;
  today: string;
  showDay: (day: string) => void;
};

/** The calendar that drops from the top; a pressed day is shown by the pager. */
export function BrowseCalendar({ isOpen, onClose, day, today, showDay }: Props) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const { overlay, progress, onScreen } = useOverlay({ isOpen, onClose, duration: 100 });
  const drop = progress.interpolate({ inputRange: [0, 1], outputRange: [-60, 0] });

  return (
    <OverlayWindow overlay={overlay} onScreen={onScreen} label="Kalendarz" onClose={onClose}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, { opacity: progress }]} />
      <Animated.View
        style={[
          styles.sheet,
          { paddingTop: insets.top, opacity: progress, transform: [{ translateY: drop }] },
        ]}
      >
        <CalendarSheet day={day} today={today} showDay={showDay} onClose={onClose} />
      </Animated.View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Zamknij"
        onPress={onClose}
        style={styles.beside}
      />
    </OverlayWindow>
  );
}

function CalendarSheet({ day, today, showDay, onClose }: Omit<Props, 'isOpen'>) {
  const styles = useStyles();
  const calendar = useRef<MonthCalendarHandle>(null);
  const ownDays = useAppSelector(getDietPlanMarkers);
  const partnerDays = useAppSelector(getDietPlanPartnerMarkers);
  const goToToday = () => {
    showDay(today);
    calendar.current?.showDay(today);
  };
  return (
    <>
      <View style={styles.header}>
        <HeaderButton icon="home" label="Dzisiaj" onPress={goToToday} />
        <HeaderButton icon="close-circle" label="Zamknij" onPress={onClose} />
      </View>
      <MonthCalendar
        ref={calendar}
        marks={planMarks(ownDays, partnerDays)}
        selectedDay={day}
        onDayPress={(pressed) => {
          showDay(pressed);
          onClose();
        }}
      />
    </>
  );
}

type HeaderButtonProps = { icon: IconName; label: string; onPress: () => void };

function HeaderButton({ icon, label, onPress }: HeaderButtonProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity onPress={onPress} style={styles.headerButton}>
      <Icon name={icon} size={22} color={theme.colorPrimary} />
      <TextSemiBold style={styles.headerLabel}>{label}</TextSemiBold>
    </PressableOpacity>
  );
}

const ownMeal: DayDot = { key: 'ownMeal', color: '#67cc0d', label: 'Twoje posiłki' };
const partnerMeal: DayDot = { key: 'partnerMeal', color: '#5763af', label: 'Posiłki partnera' };

/** The calendar's marks for the days with own meals and those with the partner's. */
function planMarks(ownDays: readonly string[], partnerDays: readonly string[]): DayMarks {
  const marks: Record<string, { dots: DayDot[] }> = {};
  for (const day of ownDays) marks[day] = { dots: [ownMeal] };
  for (const day of partnerDays) marks[day] = { dots: [...(marks[day]?.dots ?? []), partnerMeal] };
  return marks;
}

const useStyles = makeStyles((theme) => ({
  backdrop: { backgroundColor: '#000000b3' },
  sheet: {
    height: '85%',
    overflow: 'hidden',
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: theme.bgLight,
  },
  beside: { flex: 1 },
  header: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 8 },
  headerButton: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 52,
    paddingHorizontal: 10,
  },
  headerLabel: { fontSize: 16, color: theme.colorPrimary },
}));
