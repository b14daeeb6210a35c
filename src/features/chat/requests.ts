import { asFlag, asList, asNumber } from '@/core/api/asSent';
import { get, post } from '@/core/api/requests';
import type { ChatMessage, ChatPage } from './records';

/** The messages of an answer, without those that have no text. */
const wholeMessages = (sent: unknown): ChatMessage[] =>
  asList(sent as Partial<ChatMessage>[]).flatMap(
    ({ message = '', date = '', type = '', extendedMessage }) => {
      const parts = asList(extendedMessage);
      if (parts.length > 0) return { message, date, type, extendedMessage: parts };
      return message === '' ? [] : { message, date, type };
    },
  );

export async function getChatAPI(page: number): Promise<ChatPage> {
  const sent = await get<Partial<ChatPage>>(`/plan/chat/${page}`);
  return {
    messages: wholeMessages(sent.messages),
    page,
    total_pages: asNumber(sent.total_pages, page),
    can_post: asFlag(sent.can_post),
  };
}

/** Undefined when the service has taken the message but doesn't show it in its answer. */
export const sendMessageAPI = async (message: string): Promise<ChatMessage | undefined> =>
  wholeMessages([(await post<{ message?: unknown }>('/plan/chat/', { message })).message])[0];
