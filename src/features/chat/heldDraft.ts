import { signInNumber } from '@/core/api/signInNumber';
import { uuidv4 } from '@/core/uuidv4';

/** A message being written. The key names it until it has arrived, whatever becomes of the answers. */
type Draft = { key: string; text: string; signIn: number };

const begin = (): Draft => ({ key: uuidv4(), text: '', signIn: signInNumber.current() });
let draft = begin();

/** Keeps what was typed for whoever leaves the chat and comes back. The next user finds nothing. */
export const heldDraft = {
  read: (): Readonly<Draft> => {
    if (draft.signIn !== signInNumber.current()) draft = begin();
    return draft;
  },
  write: (text: string): void => {
    draft = { ...heldDraft.read(), text };
  },
  /** It has arrived. What was typed since then stays. */
  end: (text: string): void => {
    if (heldDraft.read().text === text) draft = begin();
  },
};
