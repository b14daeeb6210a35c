/*
 * Puts a fixed reply from the expert's side on top of a newest-first list whose newest message is
 * the user's, leaving other lists as they are.
 */
import { format } from 'date-fns/format';
import { parseDate } from '@/core/dates/day';
import { isFromExpert, type ChatMessage } from './records';

const TEXT = `Otrzymaliśmy Twoją wiadomość, wkrótce przygotujemy dla Ciebie odpowiedź. Czas odpowiedzi Ekspertów specjalizujących się w poszczególnych dziedzinach może się różnić (1-3 dni robocze).

Sportowe pozdrowienia,
Zespół Tervanta`;

function secondAfter(date: string): string {
  const time = parseDate(date);
  if (!time) return date;
  // Seconds past 59 roll over: "2024-05-31 23:59:59" becomes "2024-06-01 00:00:00".
  time.setSeconds(time.getSeconds() + 1);
  return format(time, 'yyyy-MM-dd HH:mm:ss');
}

/** What the chat shows: while the user wrote last, an automatic answer stands under it. */
export function withAutoresponder(messages: ChatMessage[] = []): ChatMessage[] {
  const [newest] = messages;
  if (!newest || isFromExpert(newest)) return messages;
  return [{ type: 'respond', date: secondAfter(newest.date), message: TEXT }, ...messages];
}
