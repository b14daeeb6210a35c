import { sendOnce } from '@/core/api/sendOnce';
import { createNews } from '@/core/loading/createNews';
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

/** The newest messages as the chat has shown them last. */
let newest: ChatMessage[] = [];

async function readNewest() {
  const page = await getChatAPI(1);
  newest = page.messages;
  return page;
}

/** What has been taken; undefined when the service didn't tell the message. */
const arrivals = createNews<ChatMessage | undefined>();

/** `key` names the message until it has arrived, whatever becomes of the answers. */
export async function sendMessage(text: string, key: string): Promise<void> {
  const isIt = (isNew: (message: { id: string }) => boolean) => (message: ChatMessage) =>
    !isFromExpert(message) &&
    message.message.trim() === text.trim() &&
    isNew({ id: nameOf(message) });
  const { message } = await sendOnce<{ message?: ChatMessage }>(key, {
    send: async () => ({ message: await sendMessageAPI(text) }),
    find: async (isNew) => {
      const made = (await getChatAPI(1)).messages.find(isIt(isNew));
      return made && { message: made };
    },
    held: () => newest.map(nameOf),
    isShown: (isNew) => newest.some(isIt(isNew)),
    // What has arrived stays: a corrected text is another message behind it.
    change: { values: text, takeBack: async (made) => arrivals.tell(made.message) },
  });
  if (message) newest = [message, ...newest];
  arrivals.tell(message);
}

/** The messages between the user and the experts, as far back as the user has read. */
export function useConversation() {
  const { extend, change, ...chat } = useLoaded(readNewest);
  arrivals.useNews((message) => {
    if (!message) return void chat.reload();
    change((held) =>
      held.messages.some((other) => nameOf(other) === nameOf(message))
        ? held
        : { ...held, messages: [message, ...held.messages] },
    );
  });
  return {
    ...chat,
    loadOlder: () =>
      extend(async ({ page, total_pages }) => {
        if (page >= total_pages) return (held) => held;
        const older = await getChatAPI(page + 1);
        return (held) => ({ ...older, messages: joinOlder(held.messages, older.messages) });
      }),
  };
}
