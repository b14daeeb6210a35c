import { useState } from 'react';
import { ModalCard } from '@/components/ModalCard';
import type { PlanMeal } from '../records';
import { DiarySlots } from './addToDietLog/DiarySlots';
import { SelectDate } from './addToDietLog/SelectDate';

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
        defaultDate={planDay}
        date={day}
        select={setDay}
        show={isCalendarOpen}
        handleShow={setIsCalendarOpen}
      />
      {!isCalendarOpen && (
        // Another key when closed: what was being saved leaves a later opening alone.
        <DiarySlots key={String(isOpen)} meal={meal} day={day} onClose={onClose} />
      )}
    </ModalCard>
  );
}
