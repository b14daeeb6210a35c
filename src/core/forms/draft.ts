import { isAnswerLost } from '@/core/api/client';
import { owner } from '@/core/api/owner';
import { isUnseen } from '@/core/api/sendOnce';
import { isLoginExpired } from '@/core/errors/checkAuthError';
import { manageErrors } from '@/core/errors/manageErrors';
import { uuidv4 } from '@/core/uuidv4';

/*
 * What somebody types goes with its form: opened anew, the form shows what the store holds. Only what was
 * sent outlives it, so that nothing is made twice. The same form, opened again, goes on with
 * - what is still on its way: it rests, and hears of the end;
 * - something new whose answer got lost, whose login expired, or that was refused once its author had left, until
 *   their list has shown it.
 */

/** A form that shows a draft, as long as it is open. */
type Form<Values, Answer> = {
  /** Without values it begins with what the store holds. */
  beginWith: (values?: Values) => void;
  onSaved: (answer: Answer) => unknown;
  onFailure: (failure: unknown) => void;
};

/** What one form holds and sends, until it is for the next record. */
export type Draft<Values extends object, Answer> = ReturnType<typeof beginDraft<Values, Answer>>;

/** What was sent last, by the name of its form. */
const sentDrafts = new Map<string, Draft<never, never>>();

/** What a form of this name is to go on with, or a new draft. Without a name nothing outlives the form. */
export function openDraft<Values extends object, Answer>(
  name: string | undefined,
): Draft<Values, Answer> {
  sentDrafts.forEach((draft, other) => {
    if (!draft.goesOn()) sentDrafts.delete(other);
  });
  const sent = name === undefined ? undefined : sentDrafts.get(name);
  return (sent as never) ?? beginDraft(name);
}

function beginDraft<Values extends object, Answer>(name: string | undefined) {
  const mine = owner.current();
  const listeners = new Set<() => void>();
  const touched = new Set<string>();
  let key = uuidv4();
  let sent: Values | undefined;
  let isSending = false;
  /** Whether the service has it. */
  let arrived: 'no' | 'perhaps' | 'yes' = 'no';
  /** The same post may be open twice, one screen above the other. The last form is what one sees. */
  let forms: Form<Values, Answer>[] = [];

  const setSending = (isNow: boolean) => {
    isSending = isNow;
    listeners.forEach((tell) => tell());
  };

  const draft = {
    subscribe: (tell: () => void) => {
      listeners.add(tell);
      return () => void listeners.delete(tell);
    },
    isSending: () => isSending,
    /** Whether the same form, opened anew, goes on with it. */
    goesOn: (): boolean => {
      const isTheirs = [mine, undefined].includes(owner.current()); // nobody's, until they sign in again
      return arrived === 'perhaps' && isTheirs && (isSending || isUnseen(key, mine));
    },
    /** That of the new record: see `sendOnce`. */
    key: () => key,
    /** What a form opened anew begins with, if this is to go on. */
    sent: () => sent,

    /** The fields that its author has changed; the others follow the store. */
    touch: (field: string) => void touched.add(field),
    isTouched: (field: string) => touched.has(field),

    /** A form shows it from now on, until the returned function is called. */
    show: (form: Form<Values, Answer>) => {
      forms = [...forms, form];
      return () => {
        forms = forms.filter((other) => other !== form);
        if (arrived === 'yes') draft.renew(); // or the form below would change what was made above
      };
    },

    /** It is for the next record from now on. */
    renew: (next?: Values) => {
      key = uuidv4();
      sent = undefined;
      arrived = 'no';
      touched.clear();
      forms.forEach((form) => form.beginWith(next));
    },

    /** Sends it, once at a time. The outcome is told by the form that shows it by then. */
    send: async (values: Values, work: () => Answer | Promise<Answer>): Promise<void> => {
      if (isSending) return;
      const before = arrived;
      arrived = 'perhaps';
      sent = values;
      if (name !== undefined && mine) sentDrafts.set(name, draft as never);
      setSending(true);
      try {
        const answer = await work();
        arrived = 'yes';
        touched.clear();
        await forms.at(-1)?.onSaved(answer);
      } catch (failure) {
        const isForNobody = failure === '' || isLoginExpired(failure); // the login ended meanwhile
        const isSeen = forms.length > 0; // or its author, who had left, would lose the text
        if (isSeen && !isForNobody && !isAnswerLost(failure)) arrived = before;
        (forms.at(-1)?.onFailure ?? manageErrors)(failure);
      } finally {
        setSending(false);
      }
    },
  };
  return draft;
}
