/** The right to one visit. */
export interface Ticket {
  id: number;
  type: 'normal' | 'for_couples' | 'group' | 'free';
  /** Days, "YYYY-MM-DD". */
  createDate: string;
  expireDate: string | null;
  isShared: boolean;
  /** Its payment has come in. */
  isPaid: boolean;
}

export interface Visit {
  id: number;
  termId: number;
  /** None for a guest, who pays at the studio. */
  ticketId?: number;
  /** What its code says. */
  qr: string;
  isCancelled: boolean;
  /** The client was there. */
  isCompleted: boolean;
  /** Somebody without an account, for whom the account's owner has booked. */
  guest?: Guest;
}

export interface Guest {
  name: string;
  surname: string;
  phone: string;
}

export interface Payment {
  id: number;
  date: string;
  amount: string;
  status: 'waiting' | 'paid' | 'canceled';
  cancelDate?: string;
  ticketCount: number;
}

export interface StudioState {
  tickets: Ticket[];
  visits: Visit[];
  payments: Payment[];
  lastVisit: number;
}

/** How the studio knows somebody at the start; all of it may be left out. */
export interface StudioStart {
  /** Who of the staff the account belongs to. */
  staffId?: number;
  /** "regular" has come for a year, "new" has only bought the first visits. */
  client?: 'regular' | 'new';
}
