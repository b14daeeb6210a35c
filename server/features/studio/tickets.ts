import type { StudioState, Ticket } from './StudioState';
import type { Term } from './timetable';

/** What kinds of tickets a term takes, those first that are good for little else. */
const kindsFor = ({ group, ability }: Term): Ticket['type'][] => {
  if (group) return ['group'];
  return ability.startsWith('consultation') ? ['free', 'normal'] : ['normal'];
};

export const isUsed = ({ visits }: StudioState, { id }: Ticket): boolean =>
  visits.some(({ ticketId, isCancelled }) => ticketId === id && !isCancelled);

export const isExpired = ({ expireDate }: Ticket, day: string): boolean =>
  expireDate !== null && expireDate < day;

/** A ticket that is left for the term and holds on its day. */
export const ticketFor = (state: StudioState, term: Term): Ticket | undefined =>
  kindsFor(term)
    .flatMap((kind) => state.tickets.filter(({ type }) => type === kind))
    .find(
      (ticket) =>
        ticket.createDate <= term.date && !isExpired(ticket, term.date) && !isUsed(state, ticket),
    );
