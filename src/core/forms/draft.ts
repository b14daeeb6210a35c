import { isAnswerLost } from '@/core/api/client';
import { owner } from '@/core/api/owner';
import { isNewRecord, isShown } from '@/core/api/sendOnce';
import { signInNumber } from '@/core/api/signInNumber';
import { isLoginExpired } from '@/core/errors/checkAuthError';
import { manageErrors } from '@/core/errors/manageErrors';
import { uuidv4 } from '@/core/uuidv4';

/** A form that shows a draft, as long as it is open. */
type Form<Values, Answer> = {
  setValues: (values: Values) => void;
  onSaved: (answer: Answer) => unknown;
  onFailure: (failure: unknown) => void;
};

export type Draft<Values extends object, Answer> = ReturnType<typeof beginDraft<Values, Answer>>;

/** What was sent, by the name of its form. */
const sentDrafts = new Map<string, Draft<never, never>>();

/**
 * What somebody types goes with its form: opened anew, the form shows what the store holds. Only what was
 * sent outlives it, so that nothing is made twice. The same form, opened again, goes on with
 * - what is still on its way: it rests, and hears of the end;
 * - something new whose answer got lost, or whose login expired, until its author's list has shown it.
 */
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
  /** The service may have it, but hasn't said so. */
  let isUnsure = false;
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
      const isOthers = owner.current() !== undefined && owner.current() !== mine;
      const isOnItsWay = isSending || (isNewRecord(key, mine) && !isShown(key, mine));
      return isUnsure && isOnItsWay && !isOthers;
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
      };
    },

    /** It is for the next record from now on, and begins with these values. */
    renew: (next: Values) => {
      key = uuidv4();
      sent = undefined;
      isUnsure = false;
      touched.clear();
      forms.forEach((form) => form.setValues(next));
    },

    /** Sends it, once at a time. The outcome is told by the form that shows it by then. */
    send: async (values: Values, work: () => Answer | Promise<Answer>): Promise<void> => {
      if (isSending) return;
      const signIn = signInNumber.current();
      const wasUnsure = isUnsure;
      isUnsure = true;
      sent = values;
      if (name !== undefined && mine) sentDrafts.set(name, draft as never);
      setSending(true);
      try {
        const answer = await work();
        isUnsure = false;
        touched.clear();
        await forms.at(-1)?.onSaved(answer);
      } catch (failure) {
        const isSignedOut = isLoginExpired(failure) || signIn !== signInNumber.current();
        isUnsure = wasUnsure || isSignedOut || isAnswerLost(failure);
        (forms.at(-1)?.onFailure ?? manageErrors)(failure);
      } finally {
        setSending(false);
      }
    },
  };
  return draft;
}
