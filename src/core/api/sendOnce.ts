import type { RecordId } from '@/core/RecordId';
import { API, isAnswerLost } from './client';
import { owner } from './owner';
import { signInNumber } from './signInNumber';

type IsNew = (record: { id: RecordId }) => boolean;

/** No answer may be undefined: with that `find` says that there is no such record. */
type Something = NonNullable<unknown>;

type Correction<Answer> =
  /** Sends what the form holds now to the record that is there already. */
  | ((made: Answer) => Promise<Answer>)
  /**
   * For a record that can't be changed. If the `values` are others by now, `takeBack` removes it, and a new
   * one is made.
   */
  | { values: unknown; takeBack: (made: Answer) => Promise<unknown> }
  /**
   * For a record that can't be removed either. If the `values` are others by now, `tell` gives the failure by
   * which the user learns what exists. The next press then makes another record.
   */
  | { values: unknown; tell: (made: Answer) => unknown }
  /** Other values have another key, and so make another record. Never true of a form's key. */
  | 'the key names its values';

type NewRecord<Answer> = {
  /** Makes the record on the service. */
  send: () => Promise<Answer>;
  /**
   * Reads the service anew for the record that `send` may have made, and gives what stands for its
   * answer. With `isNew` few records are left: compare only what tells these apart, such as a day, a number or
   * the id of a thing. The service may write a text its own way; where nothing else will do, `isSameText`.
   */
  find: (isNew: IsNew) => Promise<Answer | undefined>;
  /**
   * The ids that the app knew before the first try: another phone's note or the day's second walk may
   * read just the same. It may have to load them first. Without it every record counts as new, and an
   * older one that reads the same is taken for this one: leave it out only where there can be none.
   */
  held?: () => RecordId[] | Promise<RecordId[]>;
  /**
   * Whether the user's own list shows the record by now: who sees it there and opens the form again
   * wants another one, whatever becomes of it in the list. Compare as `find` does, with what the app holds.
   */
  isShown?: (isNew: IsNew) => boolean;
  /** What becomes of values that were corrected after a lost answer, once the record was found. */
  change: Correction<Answer>;
  /** For a button that makes one record after another: once one is accepted, the same key makes the next. */
  repeats?: boolean;
  /** An earlier run of the app may have sent it: looks before the first try too. */
  mayBeThere?: boolean;
};

type Try = { find: (isNew: IsNew) => Promise<unknown>; values: string };

type Sending = {
  held?: Set<string>;
  /** What the last try, without an answer, may have made. Those before it weren't there when it was sent. */
  lost?: Try;
  isShown?: () => boolean;
  wasShown?: boolean;
  made?: { answer: unknown; values: string };
  running?: Promise<unknown>;
};

const sendings = new Map<string, Sending>();
const nameOf = (key: string, whose = owner.current()) => `${whose} ${key}`;

const look = (sending: Sending): boolean => (sending.wasShown ||= sending.isShown?.() ?? false);

/** Whether this key was sent to make something new that its author's list hasn't shown yet. */
export const isUnseen = (key: string, whose?: string): boolean => {
  const sending = sendings.get(nameOf(key, whose));
  return sending !== undefined && !look(sending);
};

// A record can be changed or removed in its list. Before that is sent the list still shows it as it was made.
API.interceptors.request.use((request) => {
  sendings.forEach(look);
  return request;
});

/**
 * Makes a new record on the service, and never a second one, whatever becomes of the answers:
 *
 *     const isSent = (note: Note) => isSameText(note.text, text);
 *     const readNotes = async () => (await getNotesAPI()).items;
 *     return sendOnce(key, {
 *       send: () => addNoteAPI(text),
 *       held: async () => (await readNotes()).map(({ id }) => id),
 *       find: async (isNew) => (await readNotes()).find((note) => isNew(note) && isSent(note)),
 *       isShown: (isNew) => getNotes(getState()).some((note) => isNew(note) && isSent(note)),
 *       change: ({ id }) => changeNoteAPI(id, text),
 *     });
 *
 * The key is the record's, and comes from its form (`useAppForm`). Sent again with the same key, an
 * accepted record is changed (`change`) or simply answered again.
 *
 * When an answer gets lost, the service may have made the record all the same. So this looks there, at
 * once and before the next try, and sends only what it doesn't find. Nothing is sent any more once its user
 * has left.
 */
export async function sendOnce<Answer extends Something>(
  key: string,
  record: NewRecord<Answer>,
): Promise<Answer> {
  const name = nameOf(key);
  const sending: Sending = sendings.get(name) ?? {
    lost: record.mayBeThere ? tryOf(record) : undefined,
  };
  sendings.set(name, sending);
  // The button keeps a second press away; whatever else calls twice gets the first one's answer.
  sending.running ??= run(sending, record)
    .then((answer) => {
      // After a failure the key still stands for the same record, also when that is there already.
      if (record.repeats) sendings.delete(name);
      return answer;
    })
    .finally(() => {
      sending.running = undefined;
    });
  return sending.running as Promise<Answer>;
}

const tryOf = <Answer>({ find, change }: NewRecord<Answer>): Try => ({
  find,
  values: typeof change === 'object' ? JSON.stringify(change.values) : '',
});

async function run<Answer>(
  sending: Sending,
  record: NewRecord<Answer>,
  stopIfLeft = signInNumber.watch(),
): Promise<Answer> {
  const held = sending.held ?? new Set(((await record.held?.()) ?? []).map(String));
  stopIfLeft(); // `held` may take a failed reading for an empty list
  sending.held = held;
  const isNew: IsNew = ({ id }) => !held.has(String(id));
  sending.isShown = record.isShown && (() => record.isShown!(isNew));
  sending.wasShown = false; // it may be another one by now
  const current = tryOf(record);
  const accept = (answer: Answer, { values }: Try = current) => {
    sending.made = { answer, values };
    sending.lost = undefined;
    return answer;
  };

  const findLost = async () => {
    const { lost } = sending;
    const found = (await lost?.find(isNew)) as Answer | undefined;
    if (found !== undefined) return accept(found, lost);
  };

  if (!sending.made) await findLost();
  stopIfLeft();
  if (sending.made) {
    const made = sending.made.answer as Answer;
    const { change } = record;
    if (typeof change === 'function') return accept(await change(made));
    if (typeof change === 'string' || sending.made.values === current.values) return made;
    if ('tell' in change) {
      Object.assign(sending, { made: undefined, held: undefined, wasShown: true });
      throw change.tell(made);
    }
    await change.takeBack(made);
    sending.made = undefined;
  }

  try {
    return accept(await record.send());
  } catch (failure) {
    const isForNobody = failure === ''; // the login ended meanwhile
    if (!isForNobody && !isAnswerLost(failure)) {
      // An earlier try may have been so slow that it is there only now, and in the way of this one.
      const late = await findLost().catch(() => undefined);
      if (late === undefined) throw failure;
      return run(sending, record, stopIfLeft);
    }
    sending.lost = current;
    if (isForNobody) throw failure;
    const found = await record.find(isNew).catch(() => undefined);
    if (found === undefined) throw failure;
    return accept(found);
  }
}
