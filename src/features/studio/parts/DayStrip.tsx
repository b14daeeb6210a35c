/*
 * Draws a row of days as tabs between two arrows. DayStrip keeps no choice of its own: the caller
 * says which days exist, which have something on them and which one is shown, and a press goes
 * back through onDayPress. The days are compared as plain text, so the lists, shownDay and
 * useCurrentDay have to write them alike. The arrows and the days share one rule for colour: the
 * theme's primary when they can be pressed, grey when they can't.
 */
import { View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { formatDay, shortWeekDay } from '@/core/dates/formatDay';
import { makeStyles } from '@/core/theme/makeStyles';

const GREY = '#63698e';

type Props = {
  /**
   * Each day serves as the key of its tab, so the same day must not stand here twice.
   */
  days: string[];
  /** Those with something on them; only they can be pressed. */
  activeDays: string[];
  /**
   * The blue bar goes to the entry equal to this; a day outside `days` leaves the strip without
   * one.
   */
  shownDay: string;
  onDayPress: (day: string) => void;
  /** To the days before and after; without one there is no way there. */
  onBack?: () => void;
  onForward?: () => void;
};

/** A few days side by side, one of them shown below. */
export function DayStrip({ days, activeDays, shownDay, onDayPress, onBack, onForward }: Props) {
  const styles = useStyles();
  const today = useCurrentDay();
  return (
    <View style={styles.strip}>
      <NavBtn direction="back" handleAction={onBack} />
      <View role="tablist" style={styles.days}>
        {days.map((day) => (
          <DateBtn
            key={day}
            day={day}
            isActive={activeDays.includes(day)}
            isSelected={day === shownDay}
            isToday={day === today}
            handleSelect={() => onDayPress(day)}
          />
        ))}
      </View>
      <NavBtn direction="forward" handleAction={onForward} />
    </View>
  );
}

type NavProps = { direction: 'back' | 'forward'; handleAction?: () => void };

function NavBtn({ direction, handleAction }: NavProps) {
  const styles = useStyles();
  // Leaving the handler out is what turns the arrow off: disabled then greys the icon, blocks the
  // press and is told to screen readers, so the three can't disagree.
  const disabled = !handleAction;
  return (
    <PressableOpacity
      accessibilityLabel={direction === 'back' ? 'Poprzednie dni' : 'Następne dni'}
      accessibilityState={{ disabled }}
      disabled={disabled}
      onPress={handleAction}
      style={styles.arrow}
    >
      <Icon
        name={direction === 'back' ? 'arrow-back-circle' : 'arrow-forward-circle'}
        size={30}
        color={disabled ? GREY : styles.active.color}
      />
    </PressableOpacity>
  );
}

type DateProps = {
  day: string;
  isActive: boolean;
  isSelected: boolean;
  isToday: boolean;
  handleSelect: () => void;
};

function DateBtn({ day, isActive, isSelected, isToday, handleSelect }: DateProps) {
  const styles = useStyles();
  // The entry `active` is never put on a view as a style; it just carries the theme's colour to
  // places that take a plain value. Selection plays no part here: a selected day without anything
  // on it is grey and still gets its bar.
  const color = isActive ? styles.active.color : GREY;
  return (
    <PressableOpacity
      role="tab"
      accessibilityLabel={formatDay(day, 'EEEE, d MMMM')}
      accessibilityState={{ disabled: !isActive, selected: isSelected }}
      disabled={!isActive}
      onPress={handleSelect}
      style={styles.day}
    >
      <TextSemiBold maxFontSizeMultiplier={1.1} style={[styles.weekDay, { color }]}>
        {shortWeekDay(day)}
      </TextSemiBold>
      <Text maxFontSizeMultiplier={1.1} style={[styles.date, { color }]}>
        {formatDay(day, 'MM/dd')}
      </Text>
      {isSelected && <View style={styles.selected} />}
      {isToday && <View style={styles.today} />}
    </PressableOpacity>
  );
}

/**
 * The bar and the dot are placed absolutely, so a day that gains or loses them keeps its size and
 * its neighbours don't move.
 */
const useStyles = makeStyles((theme) => ({
  strip: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme.borderColorLight,
  },
  arrow: { width: 44, alignItems: 'center', justifyContent: 'center' },
  active: { color: theme.colorPrimary },
  days: { flex: 1, flexDirection: 'row' },
  day: { flex: 1, alignItems: 'center', paddingVertical: 10 },
  weekDay: { fontSize: 16 },
  date: { fontSize: 13 },
  selected: {
    position: 'absolute',
    left: 4,
    right: 4,
    bottom: 0,
    height: 3,
    backgroundColor: '#2d8dfd',
  },
  today: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 7,
    height: 7,
    borderRadius: 4,
    backgroundColor: '#48bb78',
  },
}));
