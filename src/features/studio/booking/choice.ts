import { today } from '@/core/dates/day';
import { isSameId } from '@/core/lists/isSameId';
import type { CalendarPerson, CalendarSlot, Guest, StudioCalendarInfo } from '../records';

/** All that the user has chosen for a booking. Days are "YYYY-MM-DD". */
export type ReservationFormValues = {
  /** 1: choosing; 2: the summary; 3: the summary of a manager, who books for somebody else. */
  step: 1 | 2 | 3;
  /** The goal of the visit, a key of `abilitiesTree`. */
  abilityCategory: string | null;
  /** The service, a key of `abilities`; among classes it only narrows the list. */
  ability: string | null;
  abilityGender: string;
  abilityLevel: string;
  /** The day whose hours are wanted; for classes the first of the days in sight. */
  selectedDate: string;
  /** The day whose classes are shown. */
  selectedMobileDate: string;
  /** In the order in which they were chosen. */
  selectedSlotsObj: CalendarSlot[];
  /** Null: whoever is free. */
  selectedPerson: CalendarPerson | null;
};

export const nothingChosen = (): ReservationFormValues => ({
  step: 1,
  abilityCategory: null,
  ability: null,
  abilityGender: 'unisex',
  abilityLevel: '0',
  selectedDate: today(),
  selectedMobileDate: today(),
  selectedSlotsObj: [],
  selectedPerson: null,
});

export type Update =
  Partial<ReservationFormValues> | ((now: ReservationFormValues) => Partial<ReservationFormValues>);

/** What every section of the form works on. */
export type Booking = {
  info: StudioCalendarInfo;
  /** How often "Odśwież" was pressed: each time the terms are read anew. */
  refreshCount: number;
  choice: ReservationFormValues;
  /** A function gets the choice as it stands now: two presses can come before anything is drawn. */
  change: (update: Update) => void;
};

export const isChosen = (chosen: CalendarSlot[], slot: CalendarSlot): boolean =>
  chosen.some(({ id }) => isSameId(id, slot.id));

/** Takes a term back, or adds it if it may be added to those chosen. */
export const toggleSlot =
  (slot: CalendarSlot, mayAdd: (chosen: CalendarSlot[]) => boolean) =>
  ({ selectedSlotsObj: chosen }: ReservationFormValues): Partial<ReservationFormValues> => {
    if (isChosen(chosen, slot)) {
      return { selectedSlotsObj: chosen.filter(({ id }) => !isSameId(id, slot.id)) };
    }
    return mayAdd(chosen) ? { selectedSlotsObj: [...chosen, slot] } : {};
  };

/** Takes all others back. Without a term there is nothing to sum up. */
export const keepSlots =
  (isKept: (slot: CalendarSlot) => boolean) =>
  ({ selectedSlotsObj: chosen, step }: ReservationFormValues): Partial<ReservationFormValues> => {
    const kept = chosen.filter(isKept);
    return { selectedSlotsObj: kept, step: kept.length > 0 ? step : 1 };
  };

/** Whether both begin at the same time: "09:00" is "9:00:00" too. */
export function isAtSameTime(
  one: { date: string; time: string },
  other: { date: string; time: string },
): boolean {
  const minuteOf = ({ time }: { time: string }) => time.split(':', 2).map(Number).join(':');
  return one.date.slice(0, 10) === other.date.slice(0, 10) && minuteOf(one) === minuteOf(other);
}

export const idsOf = (slots: CalendarSlot[]) => slots.map(({ id }) => id);

/** What a form has booked. */
export type Booked = {
  slots: CalendarSlot[];
  guest?: Guest;
  /** What the service says to a guest's booking. */
  status?: string;
  warnings?: unknown;
};
