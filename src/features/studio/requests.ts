import { ask, get, post, segment } from '@/core/api/requests';
import type { RecordId } from '@/core/RecordId';
import type {
  CalendarPerson,
  CalendarSlot,
  Guest,
  Page,
  ScanAnswer,
  StaffPerson,
  StudioCalendarInfo,
  StudioDashboardData,
  StudioEvent,
  StudioReservation,
  StudioScheduleItem,
  StudioTicket,
  StudioTransaction,
} from './records';

/** There is one studio so far. */
const STUDIO = 'studio/1';

export const loadDashboardAPI = () => get<StudioDashboardData>(`${STUDIO}/dashboard`);

// The client's visits, entries and payments

export const fetchReservationsListAPI = (type: 'active' | 'history', page: number) =>
  get<Page<StudioReservation>>(`${STUDIO}/calendar/user/${type}/${page}`);

export const rejectEventAPI = (id: RecordId) =>
  get<unknown>(`${STUDIO}/calendar/${segment(id)}/cancel`);

export const fetchMyTicketsAPI = () =>
  get<{ items?: StudioTicket[]; tickets?: StudioTicket[] }>(`${STUDIO}/user/tickets`);

export const fetchPaymentsHistoryAPI = (page: number) =>
  get<Page<StudioTransaction>>(`${STUDIO}/user/transaction/list/${page}`);

// Booking

export const initReservationDataAPI = () => get<StudioCalendarInfo>(`${STUDIO}/calendar/info`);

type Calendar = { calendar?: CalendarSlot[] | null; people?: CalendarPerson[] | null };

/** Both days are included. */
export const loadReservationCalendarDataAPI = (
  abilities: string[],
  startDate: string,
  endDate: string,
) => ask<Calendar>(`${STUDIO}/calendar/dates`, { abilities, startDate, endDate });

export const reserveTermsAPI = (ids: RecordId[]) =>
  post<unknown>(`${STUDIO}/calendar/reservation`, { calendar: ids.map(String) });

export const reserveTermsManagerAPI = (ids: RecordId[], guest: Guest) =>
  post<{ status?: string; warnings?: unknown }>(
    `${STUDIO}/employee/schedule/manager/quick-reservation`,
    { calendar: ids.map(String), ...guest },
  );

// The staff

export const trainerLoadScheduleDataAPI = (
  startDate: string,
  endDate: string,
  personId: RecordId | null,
) =>
  ask<{ items?: StudioScheduleItem[] | null; person_id?: RecordId | null }>(
    `${STUDIO}/employee/schedule`,
    { startDate, endDate, personId },
  );

export const trainerLoadScheduleStaffDataAPI = () =>
  get<{ persons?: StaffPerson[] | null }>('studio/employee/persons/list');

export const trainerLoadEventDataAPI = (id: RecordId) =>
  get<{ calendar?: StudioEvent | null }>(`${STUDIO}/employee/schedule/${segment(id)}/view/`);

export const trainerScanQrAPI = (qr: string) => post<ScanAnswer>(`${STUDIO}/employee/qr`, { qr });

export const trainerScanQrCompletedAPI = (id: RecordId) =>
  get<ScanAnswer>(`${STUDIO}/employee/reservation/${segment(id)}/completed`);
