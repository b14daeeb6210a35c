import type { RecordId } from '@/core/RecordId';

/** A visit of the user. Days are "YYYY-MM-DD", times are shown as they come. */
export type StudioReservation = {
  id: RecordId;
  name: string;
  date: string;
  timeStart: string;
  timeEnd: string;
  studioAddress: string;
  /** "-" stands for none. */
  roomLabel?: string | null;
  staffName: string;
  staffAvatar?: string | null;
  status: string;
  /** The status in words. */
  statusDes: string;
  isGroup?: boolean;
  genderLabel?: string | null;
  levelLabel?: string | null;
  canCancel?: boolean;
  /** What the visit's code says; only the service reads it. */
  resQr?: string | null;
};

export type StudioDashboardData = {
  /** The next visits; there may be more of them. */
  upcomingEvents?: StudioReservation[] | null;
  upcomingEventsCount?: number;
  availableTickets?: number;
  studioName?: string;
  studioAddress?: string;
  studioPhone?: string;
  studioAddressLat?: number | string | null;
  studioAddressLong?: number | string | null;
};

export type Page<Item> = { items?: Item[] | null; page: number; totalPages: number };

/** The right to one visit. */
export type StudioTicket = {
  id: RecordId;
  category: string;
  type: string;
  createDate: string;
  expireDate?: string | null;
  isExpired?: boolean;
  isShared?: boolean;
  used?: { whenDate: string; calendarTitle: string; calenadrHost: string } | null;
};

export type StudioTransaction = {
  id: RecordId;
  date: string;
  amount?: string | number | null;
  status: string;
  statusDes: string;
  cancelDate?: string | null;
  ticketCount: number;
};

type AbilityCategory = {
  title?: string | null;
  /** Says that it costs nothing. */
  free_label?: unknown;
  abilities_list?: string[] | null;
  abilities_list_title?: string | null;
  show_abilities_list?: boolean | null;
};

/** What can be booked. */
export type StudioCalendarInfo = {
  /** The goals of a visit: "personal", "consultation" and "groups". */
  abilitiesTree?: Record<string, AbilityCategory | undefined> | null;
  /** Services and classes by their keys. */
  abilities?: Record<string, { title?: string | null; job?: string | null } | undefined> | null;
  /** Meetings in one booking; 0 when the user can't book now. */
  maxReservations?: number;
  studioPhone?: string | null;
};

export type CalendarPerson = { id: RecordId; name?: string | null; avatar?: string | null };

/** A term that can be booked; what is optional belongs to classes. */
export type CalendarSlot = {
  id: RecordId;
  date: string;
  time: string;
  person_id: RecordId;
  ability: string;
  total?: number;
  available?: number;
  level?: RecordId | null;
  gender?: string | null;
  level_label?: string | null;
  gender_label?: string | null;
  can_register?: boolean;
  /** Who leads it; the app adds it. */
  person?: CalendarPerson;
};

/** Somebody without the app, for whom a manager books. */
export type Guest = {
  name: string;
  surname: string;
  phone: string;
  skipConsultationLimit: boolean;
};

export type StudioScheduleItem = {
  id: RecordId;
  date: string;
  time: string;
  ability_name: string;
  group?: boolean;
  hidden?: boolean;
  clients?: { name: string; surname: string }[] | null;
  total?: number;
  available?: number;
};

export type StaffPerson = { person_id: RecordId; name: string };

export type StudioEventClient = {
  id?: RecordId | null;
  name: string;
  surname: string;
  paid?: boolean;
  completed?: boolean;
};

export type StudioEvent = {
  ability_name?: string;
  date?: string;
  time?: string;
  group?: boolean;
  gender_label?: string | null;
  level_label?: string | null;
  hidden?: boolean;
  room_label?: string | null;
  clients?: StudioEventClient[] | null;
};

/** The visit that a code stands for. */
export type ScannedReservation = {
  resId?: RecordId | null;
  name?: string;
  date?: string;
  timeStart?: string;
  timeEnd?: string;
  staffName?: string;
};

export type ScannedClient = StudioEventClient & { type?: string; paidMessage?: string | null };

export type ScanAnswer = {
  status?: string;
  calendar?: ScannedReservation | null;
  client?: ScannedClient | null;
};
