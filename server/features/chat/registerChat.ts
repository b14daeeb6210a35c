/*
 * Serves a person's conversation with the experts: one route reads it page by page, the other adds
 * a message. An expert's answer is stored together with the question but dated a little later, and
 * reading hides whatever is dated after the clock's present. Both routes and the new-message flag
 * reach the state through stateOf, which first turns any prepared talk into messages. Dates are
 * compared as text, so they must all keep the form yyyy-MM-dd HH:mm:ss.
 */
import { addSeconds, format } from 'date-fns';
import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import type { TalkLine } from './demoTalks';
import { expertAnswer, type Part } from './expertAnswer';

interface Message {
  message: string;
  /** One with a later date hasn't come yet. */
  date: string;
  type: 'respond' | 'question';
  extendedMessage?: Part[];
}

interface ChatState {
  /** The newest first. */
  messages: Message[];
  canPost: boolean;
  /** Somebody answers this person's messages. */
  hasExpert: boolean;
  /** The date of the last answer that the person has seen. */
  seen: string;
  /** What was written before, for the demo people. */
  talk: TalkLine[];
}

const PAGE_SIZE = 20;
const ANSWER_SECONDS = 25;

/**
 * The upper limit counts the text as typed, the lower one without the spaces around it: " ok " is
 * refused, having two characters. What gets stored is not trimmed.
 */
const NewMessage = v.object({
  message: v.pipe(
    v.string(),
    v.maxLength(8192, 'Maksymalna długość wiadomości to 8192 znaki.'),
    v.check((text) => text.trim().length >= 3, 'Wiadomość musi zawierać co najmniej 3 znaki'),
  ),
});

/** What people and the experts write to each other. */
export function registerChat(service: DemoService): void {
  const { api, clock } = service;
  const keptOf = service.keep<ChatState>('chat', () => ({
    messages: [],
    canPost: true,
    hasExpert: false,
    seen: '',
    talk: [],
  }));
  const stateOf = (account: Account) => {
    const state = keptOf(account);
    // splice(0) empties the talk while handing it over, so later calls don't add the same lines
    // again.
    for (const { daysAgo, time, expert, text, parts } of state.talk.splice(0)) {
      state.messages.unshift({
        message: text,
        date: `${clock.day(-daysAgo)} ${time}:00`,
        type: expert ? 'respond' : 'question',
        ...(parts && { extendedMessage: parts }),
      });
    }
    return state;
  };
  /** An answer may have been on its way while the person wrote again. */
  const arrived = ({ messages }: ChatState) =>
    messages
      .filter(({ date }) => date <= clock.timestamp())
      .sort((one, other) => other.date.localeCompare(one.date));
  // Relies on arrived having sorted by date, newest first; an answer still on its way doesn't
  // count.
  const lastAnswer = (state: ChatState) =>
    arrived(state).find(({ type }) => type === 'respond')?.date ?? '';

  service.shareInUser((user, account) => {
    const state = stateOf(account);
    // Nothing runs at the moment an answer falls due, so the flag is worked out whenever the user
    // is shared. It is only raised here; reading the first page lowers it.
    user.newMessage ||= lastAnswer(state) > state.seen;
  });

  api.get('/plan/chat/:page', (call) => {
    const state = stateOf(call.account);
    const messages = arrived(state);
    // Text that is no number, zero and negative numbers all give page 1.
    const page = Math.max(1, Number(call.param('page')) || 1);
    if (page === 1) {
      // Has to move along with the flag, or the next sharing of the user would raise it again.
      state.seen = lastAnswer(state);
      call.account.user.newMessage = false;
    }
    return {
      messages: messages
        .slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE)
        .map((message) => withWholeLinks(message, call.request.url)),
      page,
      total_pages: Math.max(1, Math.ceil(messages.length / PAGE_SIZE)),
      can_post: state.canPost,
    };
  });

  api.post('/plan/chat', async (call) => {
    const state = stateOf(call.account);
    const { message } = await call.read(NewMessage);
    if (!state.canPost) return fail(errorCodes.refused, 'Obecnie nie możesz wysłać wiadomości.');
    const question: Message = { message, date: clock.timestamp(), type: 'question' };
    state.messages.unshift(question);
    // A question of 12:00:00 gets its answer dated 12:00:25. The response below holds just the
    // question, so the answer is seen by reading the chat again after that.
    if (state.hasExpert) {
      const parts = expertAnswer(message);
      state.messages.unshift({
        message: parts.map(({ body }) => body).join('\n\n'),
        date: format(addSeconds(clock.now(), ANSWER_SECONDS), 'yyyy-MM-dd HH:mm:ss'),
        type: 'respond',
        extendedMessage: parts,
      });
    }
    return { message: question };
  });
}

/** Links to the maker's own site are kept without its address. */
const withWholeLinks = (
  { extendedMessage: parts, ...message }: Message,
  site: string,
): Message => ({
  ...message,
  ...(parts && {
    extendedMessage: parts.map((part) =>
      part.link ? { ...part, link: new URL(part.link, site).href } : part,
    ),
  }),
});
