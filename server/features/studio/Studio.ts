/*
 * Decides which terms of the studio are taken and by whom. Nothing is stored per term: bookings
 * are gathered from the visits of all open accounts, and passers-by are worked out from the term
 * itself. Callers first let requireFree check the wanted terms and then call book, which checks
 * nothing.
 */
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { demoClient } from './demoClients';
import type { Guest, StudioStart, StudioState, Visit } from './StudioState';
import { findTerm, type Term } from './timetable';

export interface Booking {
  visit: Visit;
  account: Account;
}

/** People who come without the app; nobody can book their terms. */
const passersBy: [name: string, surname: string][] = [
  ['Alicja', 'Dąbek'],
  ['Marcin', 'Zaręba'],
  ['Iwona', 'Kruk'],
  ['Paweł', 'Lasota'],
  ['Renata', 'Górna'],
  ['Szymon', 'Piasek'],
  ['Beata', 'Wierzba'],
  ['Kamil', 'Olszowy'],
  ['Joanna', 'Sowa'],
  ['Adrian', 'Mazurek'],
  ['Lucyna', 'Polna'],
  ['Filip', 'Kamiński'],
];

/** The same for a term whenever it is asked for. */
const chance = (text: string): number => {
  // The remainder keeps the hash small enough for exact whole numbers, and the result is from 0 to
  // 999. For "1": 7 * 31 + 49 = 266, and 266 * 7919 = 2106454 gives 454.
  let hash = 7;
  for (const character of text) hash = (hash * 31 + character.charCodeAt(0)) % 1_000_003;
  return (hash * 7919) % 1000;
};

/**
 * Who comes when. Each account keeps its own visits, so whoever closes it frees their places.
 */
export class Studio {
  readonly stateOf: (account: Account) => StudioState;

  constructor(private readonly service: DemoService) {
    this.stateOf = service.keep<StudioState>('studio', (account) => {
      const { client } = this.startOf(account);
      if (!client) {
        // Visit ids count on from here, so account 12 gets 12001 first and accounts do not start
        // from the same number.
        return { tickets: [], visits: [], payments: [], lastVisit: account.id * 1000 };
      }
      // Only passers-by are asked about: placesLeft would call stateOf for the open accounts while
      // a state is still being made.
      return demoClient(client, account.id, service.clock, (term) => this.passersBy(term) === 0);
    });
  }

  startOf(account: Account): StudioStart {
    return (account.startingState.studio ?? {}) as StudioStart;
  }

  /** Now, in the form of a term's date and time. */
  now(): string {
    // Cut to the minute, so that it can be compared as text with a date and time.
    return this.service.clock.timestamp().slice(0, 16);
  }

  hasBegun({ date, time }: Term): boolean {
    // A term that starts in this very minute has already begun.
    return `${date} ${time}` <= this.now();
  }

  private bookings(): Booking[] {
    // Cancelled visits are left out here, which is what gives their places back everywhere below.
    return this.service.accounts.open().flatMap((account) =>
      this.stateOf(account)
        .visits.filter(({ isCancelled }) => !isCancelled)
        .map((visit) => ({ visit, account })),
    );
  }

  /** Those of a class, or of an hour: the staff member is there for one thing only. */
  bookingsOf(term: Term): Booking[] {
    return this.bookings().filter(({ visit }) => {
      // A class counts only its own visits. For an hour, a consultation booked at 10:00 also takes
      // the personal training that the same staff member offers at 10:00.
      if (term.group) return visit.termId === term.id;
      const other = findTerm(visit.termId);
      return (
        other?.date === term.date && other.time === term.time && other.staffId === term.staffId
      );
    });
  }

  findBooking(isWanted: (visit: Visit) => boolean): Booking | undefined {
    return this.bookings().find(({ visit }) => isWanted(visit));
  }

  passersBy({ date, time, staffId, places, group }: Term): number {
    // Built from date, time and staff member, not from the id, so that all terms of one hour with
    // one person agree on whether it is taken.
    const luck = chance(`${date}${time}${staffId}`);
    if (!group) return luck < 300 ? 1 : 0;
    if (group.hidden) return 0;
    // Some classes are full, and the others keep at least three places before bookings. With 12
    // places, a luck of 457 gives 457 % 10 = 7 passers-by.
    return luck < 150 ? places : luck % (places - 2);
  }

  passersByNames(term: Term): { name: string; surname: string }[] {
    // Term 1 starts at 454 % 12 = 10 and goes on with entries 11, 0 and 1, so names repeat only
    // after twelve people.
    const first = chance(`${term.id}`);
    return Array.from({ length: this.passersBy(term) }, (_, index) => {
      const [name, surname] = passersBy[(first + index) % passersBy.length]!;
      return { name, surname };
    });
  }

  placesLeft(term: Term): number {
    // Demo visits are made without a look at other accounts' bookings, so the difference can fall
    // below zero.
    return Math.max(0, term.places - this.passersBy(term) - this.bookingsOf(term).length);
  }

  /** Nobody can be at two places at once. */
  isBusy(account: Account, { date, time }: Term): boolean {
    // Visits booked for guests do not count, as the owner of the account need not be there.
    return this.stateOf(account).visits.some(({ termId, isCancelled, guest }) => {
      const other = findTerm(termId)!;
      return !isCancelled && !guest && other.date === date && other.time === time;
    });
  }

  /** The terms of these ids, if each of them can be had, by this client; else the request ends here. */
  requireFree(ids: string[], client?: Account): Term[] {
    const terms = ids.map(
      (id) => findTerm(id) ?? fail(errorCodes.notFound, 'Nie ma takiego terminu.'),
    );
    for (const term of terms) {
      const when = `${term.date}, ${term.time}`;
      if (this.hasBegun(term)) return fail(errorCodes.refused, `Termin ${when} już minął.`);
      // Without a client this check is left out, for bookings that are not the account owner's own
      // visit.
      if (client && this.isBusy(client, term)) {
        return fail(errorCodes.refused, `Masz już rezerwację na ${when}.`);
      }
      if (this.placesLeft(term) === 0) {
        return fail(errorCodes.refused, `Termin ${when} został właśnie zajęty. Wybierz inny.`);
      }
    }
    // The checks above see only what is already booked, not the other ids of this request. The
    // same id sent twice is also caught here, since it gives the same hour twice.
    const hours = new Set(terms.map(({ date, time }) => `${date} ${time}`));
    if (hours.size < terms.length) {
      return fail(errorCodes.refused, 'Wybrane terminy odbywają się o tej samej porze.');
    }
    return terms;
  }

  book(account: Account, term: Term, by: { ticketId: number } | { guest: Guest }): void {
    const state = this.stateOf(account);
    // Raised before use and not lowered by a cancellation, so an id and its code do not come back.
    state.lastVisit += 1;
    state.visits.push({
      id: state.lastVisit,
      termId: term.id,
      qr: `TERVANTA-${state.lastVisit}-${term.id}`,
      isCancelled: false,
      isCompleted: false,
      ...by,
    });
  }
}
