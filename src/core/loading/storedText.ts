import { useEffect, useState } from 'react';
import { keyValueStore } from '@/platform/keyValueStore';

const lastRead = new Map<string, string | null>();

/** Reads a text of the phone's storage. An unreadable one counts as what it was, at first as none. */
export async function readStoredText(key: string): Promise<string | null> {
  const before = lastRead.get(key) ?? null;
  const text = await keyValueStore.getText(key).catch(() => before);
  lastRead.set(key, text);
  return text;
}

/**
 * A text of the phone's storage that decides how something is drawn: null when there is none, undefined
 * until it was read. Have it read before the screen opens (`readStoredText`), and it is there at once.
 */
export function useStoredText(key: string) {
  const [text, setText] = useState(() => lastRead.get(key));
  const read = async () => setText(await readStoredText(key));
  const write = async (changed: string) => {
    await keyValueStore.setText(key, changed);
    await read();
  };
  useEffect(() => {
    void readStoredText(key).then(setText);
  }, [key]);
  return { text, read, write };
}
