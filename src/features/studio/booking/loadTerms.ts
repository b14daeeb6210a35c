/*
 * Asks for the slots and people of a date range and joins each slot to its person by `person_id`.
 */
import { findById } from '@/core/lists/findById';
import type { CalendarSlot } from '../records';
import { loadReservationCalendarDataAPI } from '../requests';

/** The terms of some services, each with who leads it. */
export async function loadTerms(
  abilities: string[],
  startDate: string,
  endDate: string,
): Promise<CalendarSlot[]> {
  const { calendar, people } = await loadReservationCalendarDataAPI(abilities, startDate, endDate);
  // A missing calendar gives no terms.
  return (calendar ?? []).map((slot) => ({
    ...slot,
    person: findById(people ?? [], slot.person_id),
  }));
}
