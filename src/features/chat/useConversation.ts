import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { isSameText } from '@/core/api/isKeptAs';
import { sendOnce } from '@/core/api/sendOnce';
import { createNews } from '@/core/loading/createNews';
import { useLoaded } from '@/core/loading/useLoaded';
import { useAppSelector } from '@/core/store/useAppSelector';
import { hasNewMessage } from '@/features/account/selectors';
import { isFromExpert, type ChatMessage, type ChatPage } from './records';
import { getChatAPI, sendMessageAPI } from './requests';

/** Messages have no id, so this is what tells them apart. */
const nameOf = ({ date, type, message }: ChatMessage) => `${date} ${type} ${message}`;

/**
 * Puts an older page behind the messages held, newest first. Messages written since the last page was loaded
 * have moved some from there to this one, so it may begin with messages held already.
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

/** Puts the first page, read anew, between messages sent meanwhile and the older ones. */
export function joinNewest(held: ChatPage, newest: ChatPage): ChatPage {
  const names = new Set(newest.messages.map(nameOf));
  const isKnown = held.messages.map((message) => names.has(nameOf(message)));
  if (!isKnown.includes(true)) return newest; // nobody knows what lies between them
  const justSent = held.messages.slice(0, isKnown.indexOf(true));
  const older = held.messages.slice(isKnown.lastIndexOf(true) + 1);
  return { ...held, messages: [...justSent, ...newest.messages, ...older] };
}

/** The newest messages, as the service last sent them. */
let newest: ChatMessage[] = [];

async function readNewest() {
  const page = await getChatAPI(1);
  newest = page.messages;
  return page;
}

/** Messages that the service has taken; undefined for one that its answer lacks. */
const arrivals = createNews<ChatMessage | undefined>();

const idOf = ({ date, type }: ChatMessage) => `${date} ${type}`;

/** `key` stays the same for each new try, until the message has arrived. */
export async function sendMessage(text: string, key: string): Promise<void> {
  const isIt = (isNew: (message: { id: string }) => boolean) => (message: ChatMessage) =>
    !isFromExpert(message) && isNew({ id: idOf(message) }) && isSameText(message.message, text);
  const { message } = await sendOnce<{ message?: ChatMessage }>(key, {
    send: async () => ({ message: await sendMessageAPI(text) }),
    find: async (isNew) => {
      const made = (await getChatAPI(1)).messages.find(isIt(isNew));
      return made && { message: made };
    },
    held: () => newest.map(idOf),
    isShown: (isNew) => newest.some(isIt(isNew)),
    // A message can't be changed: a corrected text becomes another message behind the first one.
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

  // Any answer of the service may tell that the experts have written. Reading their message marks it as seen,
  // so that waits until the user looks.
  const isFocused = useIsFocused();
  const hasNews = useAppSelector(hasNewMessage) && isFocused;
  const readNews = useEffectEvent(async () => {
    if (!chat.isKnown) return; // the first load brings the message
    const page = await readNewest();
    change((held) => joinNewest(held, page));
  });
  useEffect(() => {
    if (hasNews) readNews().catch(() => undefined); // the next look tries again
  }, [hasNews]);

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
