import { sendOnce } from '@/core/api/sendOnce';
import { isSameId } from '@/core/lists/isSameId';
import type { AppThunk } from '@/core/store/AppThunk';
import { fullName } from '../parts/inWords';
import type { CalendarSlot, Guest, StudioScheduleItem } from '../records';
import { reserveTermsManagerAPI, trainerLoadScheduleDataAPI } from '../requests';
import { idsOf, type Booked } from './choice';

/** Books the terms for somebody without the app, who is looked for in the schedule if need be. */
export const bookForGuest =
  (key: string, slots: CalendarSlot[], guest: Guest): AppThunk<Promise<Booked>> =>
  (_, getState) =>
    sendOnce<Booked>(key, {
      send: async () => ({ ...(await reserveTermsManagerAPI(idsOf(slots), guest)), slots, guest }),
      find: async () => ((await isInSchedule(slots, guest)) ? { slots, guest } : undefined),
      isShown: () =>
        slots.every((slot) => isGuestThere(getState().studio.seenSchedule, slot, guest)),
      change: {
        values: [idsOf(slots), fullName(guest), guest.phone], // whatever the limit was then
        tell: tellGuestBooked,
      },
    });

/** Only the studio can change or cancel a guest's visit. */
const tellGuestBooked = ({ slots, guest }: Booked) => ({
  error: `${fullName(guest!)}, tel. ${guest!.phone}, ma już rezerwację: ${slots
    .map(({ date, time }) => `${date}, ${time}`)
    .join('; ')}. Zmienić ją może tylko studio.`,
});

/** The schedule tells no phone number. */
const isGuestThere = (
  schedule: StudioScheduleItem[],
  { date, time }: CalendarSlot,
  guest: Guest,
): boolean =>
  schedule.some(
    (item) =>
      item.date === date &&
      item.time === time &&
      item.clients.some(
        ({ name, surname }) => name === guest.name.trim() && surname === guest.surname.trim(),
      ),
  );

/** Whether the guest stands beside all the terms in the staff's schedules. */
async function isInSchedule(slots: CalendarSlot[], guest: Guest): Promise<boolean> {
  for (const slot of slots) {
    const { date, person_id } = slot;
    const schedule = await trainerLoadScheduleDataAPI(date, date, person_id);
    if (!isSameId(schedule.person_id, person_id) || !isGuestThere(schedule.items, slot, guest)) {
      return false;
    }
  }
  return true;
}
