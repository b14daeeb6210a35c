/*
 * Shows the calendar in a card and passes each pressed day to the caller's range at once. The
 * range belongs to the caller, so closing the card just hides it and undoes nothing.
 */
import { View } from 'react-native';
import { MonthCalendar } from '@/components/calendar/MonthCalendar';
import { FormButton } from '@/components/FormButton';
import { ModalCard } from '@/components/ModalCard';
import { useCurrentDay } from '@/core/dates/useCurrentDay';
import { generateMarkers, withDay, type Range } from './ranges';

type Props = {
  range: Range;
  show: boolean;
  setShow: (show: boolean) => void;
  /**
   * Takes a function so that a press works on the current range: 3 May alone, then 7 May, gives 3
   * to 7 May.
   */
  setRange: (choose: (range: Range) => Range) => void;
};

/** Chooses the days of a report: the first press begins, the second one ends. */
export function RangeModal({ range, show, setShow, setRange }: Props) {
  const day = useCurrentDay();
  const close = () => setShow(false);
  return (
    <ModalCard isOpen={show} onClose={close} label="Zakres raportu" tall>
      <View style={{ flex: 1 }}>
        <MonthCalendar
          marks={generateMarkers(range, day)}
          initialDay={range.to}
          lastDay={day}
          onDayPress={(pressed) => setRange((current) => withDay(current, pressed))}
        />
      </View>
      <FormButton label="Zobacz" btnAction={close} />
    </ModalCard>
  );
}
