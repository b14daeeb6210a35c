import { useState } from 'react';
import { ModalCard } from '@/components/ModalCard';
import type { PlanMeal } from '../records';
import { DiarySlots } from './addToDietLog/DiarySlots';
import { SelectDate } from './addToDietLog/SelectDate';

type Props = {
  show?: boolean;
  handleClose: () => void;
  /** An empty record until a meal was chosen. */
  meal: Partial<PlanMeal>;
};

/** Logs a meal of the plan as eaten, by default on the day it was planned for. */
export function AddToDietLogModal({ show = false, handleClose, meal }: Props) {
  const { date: planDay = '' } = meal;
  const [day, setDay] = useState(planDay);
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);

  // Every opening begins anew.
  const openDay = show ? planDay : undefined;
  const [lastOpenDay, setLastOpenDay] = useState(openDay);
  if (openDay !== lastOpenDay) {
    setLastOpenDay(openDay);
    if (openDay !== undefined) {
      setDay(openDay);
      setIsCalendarOpen(false);
    }
  }

  return (
    <ModalCard
      label="Dodaj do dziennika"
      isOpen={show}
      onClose={handleClose}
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
        <DiarySlots key={String(show)} meal={meal} day={day} handleClose={handleClose} />
      )}
    </ModalCard>
  );
}
