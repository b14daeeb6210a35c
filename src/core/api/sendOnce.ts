import type { RecordId } from '@/core/RecordId';
import { isAnswerLost } from './client';
import { signInNumber } from './signInNumber';

type IsNew = (record: { id: RecordId }) => boolean;

/** An answer of nothing couldn't be told from a record that isn't there. */
type Something = NonNullable<unknown>;

type NewRecord<Answer> = {
  /** Makes the record on the service. */
  send: () => Promise<Answer>;
  /**
   * Reads the service anew for the record that `send` may have made, and gives what stands for its
   * answer. Compare all that the service shows of what was sent, and ask `isNew`.
   */
  find: (isNew: IsNew) => Promise<Answer | undefined>;
  /**
   * The ids that the app knew before the first try: another phone's note or the day's second walk may
   * read just the same. It may have to load them first. Without it every record counts as new.
   */
  held?: () => RecordId[] | Promise<RecordId[]>;
  /**
   * Sends what the form holds now to the record that is there already. Without it that record is the
   * answer as it stands.
   */
  change?: (made: Answer) => Promise<Answer>;
  /** The button stays for the next record: once one is accepted, its key stands for another. */
  repeats?: boolean;
  /** An earlier run of the app may have sent it: looks before the first try too. */
  mayBeThere?: boolean;
};

type Sending = {
  held?: Set<string>;
  /** Each looks for what one try without an answer may have made. */
  lost: ((isNew: IsNew) => Promise<unknown>)[];
  made?: { answer: unknown };
  running?: Promise<unknown>;
};

const sendings = new Map<string, Sending>();

/**
 * Makes a new record on the service, and never a second one, whatever becomes of the answers:
 *
 *     const [key] = useState(uuidv4);
 *     const book = () =>
 *       sendOnce(key, {
 *         send: () => bookAPI(term),
 *         find: async () => (await getVisitsAPI()).find((visit) => visit.term === term),
 *       });
 *
 * The key is the record's: the empty form makes it, and a form that stays open for the next record
 * takes a new one. Sent again with the same key, an accepted record is changed (`change`) or simply
 * answered again.
 *
 * When an answer gets lost, the service may have made the record all the same. So this looks there, at
 * once and before the next try, and sends only what it doesn't find.
 */
export async function sendOnce<Answer extends Something>(
  key: string,
  record: NewRecord<Answer>,
): Promise<Answer> {
  const name = `${signInNumber.current()} ${key}`;
  const sending: Sending = sendings.get(name) ?? { lost: record.mayBeThere ? [record.find] : [] };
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

async function run<Answer>(sending: Sending, record: NewRecord<Answer>): Promise<Answer> {
  const held = (sending.held ??= new Set(((await record.held?.()) ?? []).map(String)));
  const isNew: IsNew = ({ id }) => !held.has(String(id));
  const accept = (answer: Answer) => {
    sending.made = { answer };
    sending.lost = [];
    return answer;
  };

  if (!sending.made) {
    for (const find of sending.lost) {
      const found = (await find(isNew)) as Answer | undefined;
      if (found !== undefined) {
        accept(found);
        break;
      }
    }
  }
  if (sending.made) {
    const made = sending.made.answer as Answer;
    return record.change ? accept(await record.change(made)) : made;
  }

  try {
    return accept(await record.send());
  } catch (failure) {
    if (!isAnswerLost(failure)) throw failure;
    sending.lost.push(record.find);
    const found = await record.find(isNew).catch(() => undefined);
    if (found === undefined) throw failure;
    return accept(found);
  }
}
