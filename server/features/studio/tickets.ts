import type { StudioState, Ticket } from './StudioState';
import type { Term } from './timetable';

/** The kind of ticket that a term takes. */
const kindFor = ({ group, ability }: Term): Ticket['type'] => {
  if (group) return 'group';
  return ability.startsWith('consultation') ? 'free' : 'normal';
};

export const isUsed = ({ visits }: StudioState, { id }: Ticket): boolean =>
  visits.some(({ ticketId, isCancelled }) => ticketId === id && !isCancelled);

export const isExpired = ({ expireDate }: Ticket, day: string): boolean =>
  expireDate !== null && expireDate < day;

/** A ticket that is left for the term and holds on its day. */
export const ticketFor = (state: StudioState, term: Term): Ticket | undefined =>
  state.tickets.find(
    (ticket) =>
      ticket.type === kindFor(term) &&
      ticket.createDate <= term.date &&
      !isExpired(ticket, term.date) &&
      !isUsed(state, ticket),
  );
