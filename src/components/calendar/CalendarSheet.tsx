/*
 * Drops a sheet with a month calendar from the top, over a dark backdrop. CalendarSheet runs the
 * overlay and its animation, while DayChoice holds the header and the months and handles the
 * presses. A pressed day goes to onChange, whose answer decides whether onClose follows. Nothing
 * here stores the open state or the chosen day: the owner has to change both and pass them back.
 */
import { useRef, type ComponentProps, type ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon, type IconName } from '../Icon';
import { OverlayWindow } from '../overlay/OverlayWindow';
import { useOverlay } from '../overlay/useOverlay';
import { PressableOpacity } from '../PressableOpacity';
import { TextSemiBold } from '../TextSemiBold';
import { today as getToday } from '@/core/dates/day';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { MonthCalendar, type MonthCalendarHandle } from './MonthCalendar';

/**
 * These go through to the months unchanged. The selection and the press handler are not among
 * them, because DayChoice sets those from day and onChange.
 */
type Props = Pick<
  ComponentProps<typeof MonthCalendar>,
  'marks' | 'firstDay' | 'lastDay' | 'initialDay'
> & {
  isOpen: boolean;
  onClose: () => void;
  /** The chosen one; the calendar opens on its month. */
  day?: string;
  /** For a screen that keeps its own "today". */
  today?: string;
  /**
   * Called with a pressed day; the calendar then closes, unless this returns false. The button "Dzisiaj"
   * calls it with today.
   */
  onChange: (day: string) => unknown;
  /** Called by "Dzisiaj" instead, where showing today doesn't choose it yet. */
  onToday?: (day: string) => void;
  /** Stands below the months: what their marks mean, for instance. */
  children?: ReactNode;
};

/** A calendar that drops from the top to choose a day. */
export function CalendarSheet({ isOpen, onClose, ...calendar }: Props) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const { overlay, progress, onScreen } = useOverlay({ isOpen, onClose, duration: 100 });
  // One progress value drives both the fade and the slide: at 0.5 the sheet is half opaque and 30
  // above its place.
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
        <DayChoice {...calendar} onClose={onClose} />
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

/**
 * Without onToday the button reports to onChange, but its result is not looked at there: only a
 * pressed day closes the sheet by its answer.
 */
function DayChoice({
  day,
  today,
  onChange,
  onToday = onChange,
  onClose,
  children,
  ...calendar
}: Omit<Props, 'isOpen'>) {
  const styles = useStyles();
  // Scrolling goes through this handle because the months take their starting month from their
  // first render only; a new day in the props doesn't move them.
  const months = useRef<MonthCalendarHandle>(null);
  const goToToday = () => {
    const now = today ?? getToday(); // the calendar may be open since yesterday
    onToday(now);
    // A today outside the limits scrolls to the nearest month in the list: with a lastDay in
    // March, a today in May shows March.
    months.current?.showDay(now);
  };
  return (
    <>
      <View style={styles.header}>
        <HeaderButton icon="home" label="Dzisiaj" onPress={goToToday} />
        <HeaderButton icon="close-circle" label="Zamknij" onPress={onClose} />
      </View>
      <MonthCalendar
        ref={months}
        {...calendar}
        selectedDay={day}
        onDayPress={(pressed) => {
          // Only false itself keeps the sheet open, so a plain state setter, which returns
          // undefined, closes it. The owner gets the day before it is asked to close.
          if (onChange(pressed) !== false) onClose();
        }}
      />
      {children}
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

/**
 * The sheet hides its overflow so that the scrolling months are cut at its round corners. What its
 * 85% leaves free goes to the pressable area below, where a tap closes the calendar.
 */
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
