import { useRef } from 'react';
import { isAnswerLost } from '@/core/api/client';
import { sendOnce } from '@/core/api/sendOnce';
import { useLoaded } from '@/core/loading/useLoaded';
import { isFromExpert, type ChatMessage } from './records';
import { getChatAPI, sendMessageAPI } from './requests';

/** Messages have no id, so this is what tells them apart. */
const nameOf = ({ date, type, message }: ChatMessage) => `${date} ${type} ${message}`;

/**
 * Puts an older page behind the messages held, newest first. What was written meanwhile has moved the
 * last of them to the next page: there they come again.
 */
export function joinOlder(held: ChatMessage[], older: ChatMessage[]): ChatMessage[] {
  const names = held.map(nameOf);
  const olderNames = older.map(nameOf);
  let repeated = Math.min(held.length, older.length);
  while (
    repeated > 0 &&
    !names.slice(-repeated).every((name, index) => name === olderNames[index])
  ) {
    repeated -= 1;
  }
  return [...held, ...older.slice(repeated)];
}

/** The messages between the user and the experts, as far back as the user has read. */
export function useConversation() {
  const { data, extend, change, ...chat } = useLoaded(() => getChatAPI(1));
  const hasLostAnswer = useRef(false);

  return {
    ...chat,
    data,
    loadOlder: () =>
      extend(async ({ page, total_pages }) => {
        if (page >= total_pages) return (held) => held;
        const older = await getChatAPI(page + 1);
        return (held) => ({ ...older, messages: joinOlder(held.messages, older.messages) });
      }),

    /** `draft` names the message: while it is the same, the same text arrives once. */
    send: async (draft: string, text: string): Promise<void> => {
      try {
        const { message } = await sendOnce(`message ${draft} ${text}`, {
          send: async () => ({ message: await sendMessageAPI(text) }),

          change: 'nothing to correct',
          find: async (isNew) => {
            const { messages } = await getChatAPI(1);
            const made = messages.find(
              (message) =>
                !isFromExpert(message) &&
                message.message.trim() === text.trim() &&
                isNew({ id: nameOf(message) }),
            );
            return made && { message: made };
          },
          held: () => data?.messages.map(nameOf) ?? [],
        });
        // Whoever left meanwhile and came back has read it with the others.
        change((held) =>
          !message || held.messages.some((other) => nameOf(other) === nameOf(message))
            ? held
            : { ...held, messages: [message, ...held.messages] },
        );
        // Before it was changed and sent again, the text may have arrived as well.
        if (!message || hasLostAnswer.current) void chat.reload();
        hasLostAnswer.current = false;
      } catch (failure) {
        hasLostAnswer.current ||= isAnswerLost(failure);
        throw failure;
      }
    },
  };
}
