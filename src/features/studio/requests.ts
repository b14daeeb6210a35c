/*
 * Asks the studio service for data and turns its loose answers into the shapes in records.ts. The
 * loaders mostly work alike: they spread the answer, then write over the fields that screens count
 * on, so lists are lists, counts are numbers and missing texts are empty. The order matters, as a
 * spread placed last would bring the raw values back. Failures aren't caught here; they reach the
 * caller as a rejected promise.
 */
import { asList, asNumber, withFlags } from '@/core/api/asSent';
import { ask, get, post, segment } from '@/core/api/requests';
import { findById } from '@/core/lists/findById';
import type { RecordId } from '@/core/RecordId';
import type {
  CalendarPerson,
  CalendarSlot,
  Guest,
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

/** A record of an answer; the service sends [] or "" for one that has nothing in it. */
const asRecord = <Sent extends object>(sent: Sent | undefined): Sent | undefined =>
  typeof sent === 'object' && !Array.isArray(sent) ? sent : undefined;

/**
 * Used as a filter for asList: an entry without an id is dropped, as it could be neither keyed nor
 * asked for. Destructuring null throws, so null entries have to be gone before this runs.
 */
const hasId = ({ id }: { id?: RecordId }) => id;

/**
 * `??` fills in for null and undefined but leaves an empty text as it is.
 */
const wholeVisit = (sent: StudioReservation): StudioReservation => ({
  ...withFlags(sent, 'canCancel'),
  name: sent.name ?? '',
  date: sent.date ?? '',
  timeStart: sent.timeStart ?? '',
  timeEnd: sent.timeEnd ?? '',
});

/**
 * Counts may come as text: '4' becomes 4 and '' becomes 0. Anything but an array in upcomingEvents
 * gives an empty list.
 */
export async function loadDashboardAPI(): Promise<StudioDashboardData> {
  const answer = await get<Partial<StudioDashboardData>>(`${STUDIO}/dashboard`);
  return {
    ...answer,
    upcomingEvents: asList(answer.upcomingEvents, hasId).map(wholeVisit),
    upcomingEventsCount: asNumber(answer.upcomingEventsCount, 0),
    availableTickets: asNumber(answer.availableTickets, 0),
  };
}

// The client's visits, entries and payments

async function getPage<Item extends { id: RecordId }>(path: string, page: number) {
  const answer = await get<{ items?: Item[]; page?: number; totalPages?: number }>(
    `${STUDIO}/${path}/${page}`,
  );
  // If the answer doesn't name its page, the one asked for counts; without totalPages there is
  // taken to be one. Page 1 with totalPages '2' gives 1 < 2, so there is more; page 1 without a
  // total gives 1 < 1 and the list ends.
  return {
    items: asList(answer.items, hasId),
    hasMore: asNumber(answer.page, page) < asNumber(answer.totalPages, 1),
  };
}

/**
 * hasMore is passed on untouched, so a page whose entries were all dropped can still be followed
 * by another.
 */
export async function fetchReservationsListAPI(type: 'active' | 'history', page: number) {
  const { items, hasMore } = await getPage<StudioReservation>(`calendar/user/${type}`, page);
  return { items: items.map(wholeVisit), hasMore };
}

export const rejectEventAPI = (id: RecordId) =>
  get<unknown>(`${STUDIO}/calendar/${segment(id)}/cancel`);

export async function fetchMyTicketsAPI(): Promise<StudioTicket[]> {
  const { items, tickets } = await get<{ items?: StudioTicket[]; tickets?: StudioTicket[] }>(
    `${STUDIO}/user/tickets`,
  );
  // `items` wins over `tickets` whenever it is there, even when empty. A `used` of [] or text
  // becomes undefined, so its presence alone tells that there are details of use.
  return asList(items ?? tickets, hasId).map((sent) => ({
    ...withFlags(sent, 'isExpired', 'isShared'),
    used: asRecord(sent.used),
  }));
}

export const fetchPaymentsHistoryAPI = async (page: number) => {
  const { items, hasMore } = await getPage<StudioTransaction>('user/transaction/list', page);
  // Just the count is made a number; the amount stays as it came, number or text.
  return {
    items: items.map((sent) => ({ ...sent, ticketCount: asNumber(sent.ticketCount, 0) })),
    hasMore,
  };
};

// Booking

export async function initReservationDataAPI(): Promise<StudioCalendarInfo> {
  const answer = await get<Partial<StudioCalendarInfo>>(`${STUDIO}/calendar/info`);
  // A tree sent as [] counts as no categories. A category sent as [] still keeps its key and gets
  // an empty abilities_list, because spreading an empty array adds no fields.
  const categories = Object.entries(asRecord(answer.abilitiesTree) ?? {});
  return {
    ...answer,
    abilitiesTree: Object.fromEntries(
      categories.map(([key, sent]) => [
        key,
        { ...sent, abilities_list: asList(sent?.abilities_list) },
      ]),
    ),
    abilities: asRecord(answer.abilities) ?? {},
    maxReservations: asNumber(answer.maxReservations, 0),
  };
}

type Calendar = { calendar?: CalendarSlot[]; people?: CalendarPerson[] };

/** The terms of some services, each with who leads it. Both days are included. */
export async function loadReservationCalendarDataAPI(
  abilities: string[],
  startDate: string,
  endDate: string,
): Promise<CalendarSlot[]> {
  const path = `${STUDIO}/calendar/dates`;
  const answer = await ask<Calendar>(path, { abilities, startDate, endDate });
  // The people come apart from the terms, so they are read first and then joined to them by
  // person_id. Terms lacking an id, a date or a time are left out, and a missing `available`
  // counts as 0.
  const people = asList(answer.people, hasId);
  return asList(answer.calendar, ({ id, date, time }) => id && date && time).map((sent) => ({
    ...sent,
    ability: sent.ability ?? '',
    available: asNumber(sent.available, 0),
    person: findById(people, sent.person_id),
  }));
}

/**
 * Ids may be numbers or texts; they go out as texts, so [1, '2'] is sent as ['1', '2'].
 */
export const reserveTermsAPI = (ids: RecordId[]) =>
  post<unknown>(`${STUDIO}/calendar/reservation`, { calendar: ids.map(String) });

/**
 * The guest's fields lie beside `calendar` in the body, not in an object of their own.
 */
export const reserveTermsManagerAPI = (ids: RecordId[], guest: Guest) =>
  post<{ status?: string; warnings?: unknown }>(
    `${STUDIO}/employee/schedule/manager/quick-reservation`,
    { calendar: ids.map(String), ...guest },
  );

// The staff

export async function trainerLoadScheduleDataAPI(
  startDate: string,
  endDate: string,
  personId: RecordId | null,
) {
  const answer = await ask<{ items?: StudioScheduleItem[]; person_id?: RecordId }>(
    `${STUDIO}/employee/schedule`,
    { startDate, endDate, personId },
  );
  // An item without a time stays with an empty one, unlike the terms for booking, which are
  // dropped. person_id is the one the service answered with, not the one asked for.
  return {
    person_id: answer.person_id,
    items: asList(answer.items, ({ id, date }) => id && date).map((sent): StudioScheduleItem => ({
      ...withFlags(sent, 'group', 'hidden'),
      time: sent.time ?? '',
      clients: asList(sent.clients),
      total: asNumber(sent.total, 0),
      available: asNumber(sent.available, 0),
    })),
  };
}

export async function trainerLoadScheduleStaffDataAPI(): Promise<StaffPerson[]> {
  const answer = await get<{ persons?: StaffPerson[] }>('studio/employee/persons/list');
  // These records are known by person_id, so hasId wouldn't do here.
  return asList(answer.persons, ({ person_id }) => person_id);
}

export async function trainerLoadEventDataAPI(id: RecordId): Promise<StudioEvent> {
  const answer = await get<{ calendar?: StudioEvent }>(
    `${STUDIO}/employee/schedule/${segment(id)}/view/`,
  );
  // A calendar of [] becomes undefined, and spreading that adds nothing: the result is { clients:
  // [] }, which a screen can draw without further checks.
  const event = asRecord(answer.calendar);
  return { ...event, clients: asList(event?.clients) };
}

/**
 * An empty array is truthy, so `if (client)` would take [] for somebody; made undefined, it
 * doesn't.
 */
const wholeScan = (sent: ScanAnswer): ScanAnswer => ({
  ...sent,
  calendar: asRecord(sent.calendar),
  client: asRecord(sent.client),
});

export const trainerScanQrAPI = async (qr: string) =>
  wholeScan(await ask<ScanAnswer>(`${STUDIO}/employee/qr`, { qr }));

/**
 * Comes back in the same shape as a scan and is mended the same way, so both answers can be shown
 * alike.
 */
export const trainerScanQrCompletedAPI = async (id: RecordId) =>
  wholeScan(await get<ScanAnswer>(`${STUDIO}/employee/reservation/${segment(id)}/completed`));
