import { useState } from 'react';
import { View } from 'react-native';
import { MonthCalendar } from '@/components/calendar/MonthCalendar';
import { IconButton } from '@/components/IconButton';
import { ModalCard } from '@/components/ModalCard';
import { PillButton } from '@/components/PillButton';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { PlanMeal } from '../records';
import { DiarySlots } from './DiarySlots';

type Props = { isOpen: boolean; onClose: () => void; meal: PlanMeal };

/** Logs a meal of the plan as eaten, by default on the day it was planned for. */
export function AddToDietLogModal({ isOpen, onClose, meal }: Props) {
  const { date: planDay } = meal;
  const [day, setDay] = useState(planDay);
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);

  // Each opening, and a meal of another day, begins with the day of the plan.
  const startDay = isOpen ? planDay : null;
  const [lastStartDay, setLastStartDay] = useState(startDay);
  if (startDay !== lastStartDay) {
    setLastStartDay(startDay);
    if (startDay !== null) {
      setDay(startDay);
      setIsCalendarOpen(false);
    }
  }

  return (
    <ModalCard
      label="Dodaj do dziennika"
      isOpen={isOpen}
      onClose={onClose}
      tall={isCalendarOpen} // the calendar scrolls by itself
    >
      <SelectDate
        planDay={planDay}
        day={day}
        onChoose={setDay}
        isOpen={isCalendarOpen}
        setOpen={setIsCalendarOpen}
      />
      {!isCalendarOpen && (
        // With a new key on closing, an addition still being sent can't touch the next opening.
        <DiarySlots key={String(isOpen)} meal={meal} day={day} onClose={onClose} />
      )}
    </ModalCard>
  );
}

type SelectDateProps = {
  planDay: string;
  /** The chosen one. */
  day: string;
  onChoose: (day: string) => void;
  /** The calendar shows. */
  isOpen: boolean;
  setOpen: (isOpen: boolean) => void;
};

/** Shows the chosen day; pressed, it becomes a calendar that takes the whole card. */
function SelectDate({ planDay, day, onChoose, isOpen, setOpen }: SelectDateProps) {
  const styles = useStyles();
  const theme = useTheme();

  if (!isOpen) {
    return (
      <PillButton
        label={day}
        spoken={`Wybierz dzień: ${day}`}
        icon="calendar"
        iconSize={20}
        iconFirst
        height={44}
        fontSize={16}
        onPress={() => setOpen(true)}
        style={styles.chosen}
      />
    );
  }

  return (
    <>
      <View style={styles.header}>
        <Text style={styles.explanation}>
          Możesz wybrać inny dzień, w którym oznaczysz ten posiłek jako spożyty.
        </Text>
        <IconButton
          icon="close"
          label="Zamknij kalendarz"
          size={48}
          action={() => setOpen(false)}
        />
      </View>
      <MonthCalendar
        marks={{ [planDay]: { textColor: theme.accent, label: 'dzień z planu' } }}
        selectedDay={day}
        onDayPress={(pressed) => {
          setOpen(false);
          onChoose(pressed);
        }}
      />
    </>
  );
}

const useStyles = makeStyles((theme) => ({
  chosen: { alignSelf: 'center', marginTop: 16, borderColor: theme.borderColorLight },
  header: { flexDirection: 'row', alignItems: 'center', paddingLeft: 16, paddingVertical: 8 },
  explanation: { flex: 1, fontSize: 16, lineHeight: 22, color: theme.colorPrimary },
}));
