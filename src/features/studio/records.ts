import type { RecordId } from '@/core/RecordId';

/** `requests.ts` makes all of these whole; what is optional may be left out for good. */

/** A visit of the user. Days are "YYYY-MM-DD", times are shown as they come. */
export type StudioReservation = {
  id: RecordId;
  name: string;
  date: string;
  timeStart: string;
  timeEnd: string;
  studioAddress?: string;
  /** "-" stands for none. */
  roomLabel?: string;
  staffName?: string;
  staffAvatar?: string;
  status: string;
  /** The status in words. */
  statusDes?: string;
  isGroup?: boolean;
  genderLabel?: string;
  levelLabel?: string;
  canCancel?: boolean;
  /** What the visit's code says; only the service reads it. */
  resQr?: string;
};

export type StudioDashboardData = {
  /** The next visits; there may be more of them. */
  upcomingEvents: StudioReservation[];
  upcomingEventsCount: number;
  availableTickets: number;
  studioName?: string;
  studioAddress?: string;
  studioPhone?: string;
  studioAddressLat?: number | string;
  studioAddressLong?: number | string;
};

/** The right to one visit. */
export type StudioTicket = {
  id: RecordId;
  category: string;
  type: string;
  createDate?: string;
  expireDate?: string;
  isExpired?: boolean;
  isShared?: boolean;
  used?: { whenDate?: string; calendarTitle?: string; calenadrHost?: string };
};

export type StudioTransaction = {
  id: RecordId;
  date?: string;
  amount?: string | number;
  status: string;
  statusDes?: string;
  cancelDate?: string;
  ticketCount: number;
};

type AbilityCategory = {
  title?: string;
  /** Says that it costs nothing. */
  free_label?: unknown;
  abilities_list: string[];
  abilities_list_title?: string;
  show_abilities_list?: boolean;
};

/** What can be booked. */
export type StudioCalendarInfo = {
  /** The goals of a visit: "personal", "consultation" and "groups". */
  abilitiesTree: Record<string, AbilityCategory | undefined>;
  /** Services and classes by their keys. */
  abilities: Record<string, { title?: string; job?: string } | undefined>;
  /** Meetings in one booking; 0 when the user can't book now. */
  maxReservations: number;
  studioPhone?: string;
};

export type CalendarPerson = { id: RecordId; name?: string; avatar?: string };

/** A term that can be booked; what is optional belongs to classes. */
export type CalendarSlot = {
  id: RecordId;
  date: string;
  time: string;
  person_id: RecordId;
  ability: string;
  available?: number;
  level?: RecordId;
  gender?: string;
  level_label?: string;
  gender_label?: string;
  can_register?: boolean;
  /** Who leads it; the app adds that. */
  person?: CalendarPerson;
};

/** Somebody without the app, for whom a manager books. */
export type Guest = {
  name: string;
  surname: string;
  phone: string;
  skipConsultationLimit: boolean;
};

export type PersonName = { name?: string; surname?: string };

export type StudioScheduleItem = {
  id: RecordId;
  date: string;
  time: string;
  ability_name?: string;
  group?: boolean;
  hidden?: boolean;
  clients: PersonName[];
  total: number;
  available: number;
};

export type StaffPerson = { person_id: RecordId; name?: string };

export type StudioEventClient = PersonName & {
  id?: RecordId;
  paid?: boolean;
  completed?: boolean;
};

export type StudioEvent = {
  ability_name?: string;
  date?: string;
  time?: string;
  group?: boolean;
  gender_label?: string;
  level_label?: string;
  hidden?: boolean;
  room_label?: string;
  clients: StudioEventClient[];
};

/** The visit that a code stands for. */
export type ScannedReservation = {
  resId?: RecordId;
  name?: string;
  date?: string;
  timeStart?: string;
  timeEnd?: string;
  staffName?: string;
};

export type ScannedClient = StudioEventClient & { type?: string; paidMessage?: string };

export type ScanAnswer = {
  status?: string;
  calendar?: ScannedReservation;
  client?: ScannedClient;
};
