import { isAnswerLost, lastReadAt } from '@/core/api/client';
import { owner } from '@/core/api/owner';
import { isNewRecord, isShown } from '@/core/api/sendOnce';
import { signInNumber } from '@/core/api/signInNumber';
import { isLoginExpired } from '@/core/errors/checkAuthError';
import { manageErrors } from '@/core/errors/manageErrors';
import { uuidv4 } from '@/core/uuidv4';

/** A form that shows a draft, as long as it is open. */
type Form<Values, Answer> = {
  getValues: () => Values;
  setValues: (values: Values) => void;
  onSaved: (answer: Answer) => unknown;
  onFailure: (failure: unknown) => void;
};

export type Draft<Values extends object, Answer> = ReturnType<typeof beginDraft<Values, Answer>>;

/** Drafts that outlive their forms, by owner and form. */
const kept = new Map<string, { owner: string; draft: Draft<never, never> }>();

/** What is drawn now. */
const shown = new Set<{ interrupt: () => void }>();

/**
 * Somebody follows a message away from what they fill in. The forms that this closes are found again as
 * they stood.
 */
export const interruptForms = (): void => shown.forEach((draft) => draft.interrupt());

const isSame = (one: unknown, other: unknown): boolean =>
  Object.is(one, other) ||
  (typeof one === 'object' &&
    typeof other === 'object' &&
    JSON.stringify(one) === JSON.stringify(other));

/** Nobody knows what becomes of it, or its owner couldn't even wait for the answer. */
const isUnsettled = (failure: unknown, signIn: number) =>
  isAnswerLost(failure) || isLoginExpired(failure) || signIn !== signInNumber.current();

/** After so long out of sight nobody goes on with a change that failed: its form is to show what is true. */
const TIME_TO_RETURN = 4 * 3600_000;

/**
 * What stands in a form, from its first key until the service has it. It goes with its form, but the same
 * form opened again shows it and goes on with it
 * - while it is sent;
 * - when a message has led its author away, or their login has expired;
 * - when it was sent and nobody knows with what outcome: something new until its author has seen it in
 *   their list, a change until the service could be read again, or some hours have passed. From then on
 *   what the service holds is true, also in a form that was open behind another screen;
 * - always, where `keepsTyped` says so.
 */
function beginDraft<Values extends object, Answer>(
  name: string | undefined,
  keepsTyped: (values: Values) => boolean,
) {
  const mine = owner.current();
  const listeners = new Set<() => void>();
  const touched = new Set<string>();
  let key = uuidv4();
  let values: Values | undefined;
  /** What the store held when a form last looked. */
  let lastKnown: Values | undefined;
  let isSending = false;
  /** What became of it when it was last sent, if it was; `unknown`: its answer got lost. */
  let outcome: 'saved' | 'refused' | 'unknown' | undefined;
  /** Its form has closed, or another tab or screen is in front of it. */
  let unseenSince = Infinity;
  /** Its author has left by themselves, and not before the answer. */
  let isGivenUp = false;
  /** A post may be open twice, one screen above the other. The last one is what its author sees. */
  let forms: Form<Values, Answer>[] = [];

  let isLedAway = false;
  /** The form closes, but its author hasn't given it up: a message leads away, or the login has expired. */
  const isInterrupted = () => isLedAway || owner.isLockedOut(mine);

  const setSending = (isNow: boolean) => {
    isSending = isNow;
    listeners.forEach((tell) => tell());
  };
  /** Who leaves after a refusal begins anew. */
  const keepIfNeeded = (current: Values) => {
    if (name === undefined || !mine) return;
    const isNeeded = isSending || outcome === 'unknown' || isInterrupted() || keepsTyped(current);
    if (isNeeded && outcome !== 'saved') kept.set(name, { owner: mine, draft: draft as never });
    else if (kept.get(name)?.draft === (draft as never)) kept.delete(name);
  };

  const valuesNow = () => forms.at(-1)?.getValues() ?? values;
  /** What the service holds is newer than a change that failed. */
  const isOutdated = () =>
    (outcome === 'refused' || outcome === 'unknown') &&
    !keepsTyped(valuesNow()!) &&
    ((isGivenUp && lastReadAt() > unseenSince) || Date.now() > unseenSince + TIME_TO_RETURN);

  const newsIn = (defaults: Values, known: Values) =>
    Object.entries(defaults)
      .filter(([field, value]) => !isSame(known[field as keyof Values], value))
      .map(([field]) => field);

  const draft = {
    subscribe: (tell: () => void) => {
      listeners.add(tell);
      return () => void listeners.delete(tell);
    },
    isSending: () => isSending,
    /** On its way, sent with an outcome that nobody knows, or interrupted. */
    isUnsettled: () => isSending || outcome === 'unknown' || isInterrupted(),
    /** That of the new record: see `sendOnce`. */
    key: () => key,

    /** The fields that its author has changed; the others follow the store. */
    touch: (field: string) => {
      touched.add(field);
      if (outcome === 'saved') outcome = undefined;
      isLedAway = false;
    },
    isTouched: (field: string) => touched.has(field),
    interrupt: () => {
      isLedAway = true;
    },
    hide: () => {
      unseenSince = Date.now();
    },
    /** Its author has come back to a form that was open all the while. False: it is to begin anew. */
    resume: (): boolean => {
      const goesOn = isSending || isNewRecord(key) || !isOutdated();
      unseenSince = Infinity;
      isLedAway = false;
      return goesOn;
    },

    /** What a form begins with. */
    begin: (defaults: Values) => {
      let known = (lastKnown ??= defaults); // a record that comes after its form is news
      return {
        values: { ...defaults, ...valuesNow() },
        /** The fields whose value in the store is another one than when this form last asked. */
        takeNews: (current: Values): string[] => {
          const news = newsIn(current, known);
          known = lastKnown = current;
          return news;
        },
      };
    },

    /** Who opens its form again finds the truth elsewhere, and begins anew. */
    isDone: () => !isSending && (isNewRecord(key) ? isShown(key) : isOutdated()),

    /** A form shows it from now on, until the returned function is called. */
    show: (form: Form<Values, Answer>) => {
      forms = [...forms, form];
      shown.add(draft);
      isLedAway = false;
      isGivenUp = false;
      unseenSince = Infinity;
      keepIfNeeded(form.getValues());
      return () => {
        const wasSeen = form === forms.at(-1);
        forms = forms.filter((other) => other !== form);
        if (!wasSeen) return;
        // What was typed, sent or saved above isn't sent again from below.
        if (forms.length > 0) return forms.at(-1)!.setValues(form.getValues());
        shown.delete(draft);
        values = form.getValues();
        keepIfNeeded(values);
        unseenSince = Date.now();
        isGivenUp = !isSending && !isInterrupted();
      };
    },

    /** The form is for the next record, and begins with these values. */
    renew: (next: Values) => {
      key = uuidv4();
      values = undefined;
      touched.clear();
      outcome = undefined;
      keepIfNeeded(next);
    },

    /** Sends it, once at a time. The outcome is told by the form that shows it by then. */
    send: async (sent: Values, work: () => Answer | Promise<Answer>): Promise<void> => {
      if (isSending) return;
      const signIn = signInNumber.current();
      values = sent;
      outcome = undefined;
      setSending(true);
      keepIfNeeded(sent);
      try {
        const answer = await work();
        outcome = 'saved';
        touched.clear();
        keepIfNeeded(sent);
        await forms.at(-1)?.onSaved(answer);
      } catch (failure) {
        outcome = isUnsettled(failure, signIn) ? 'unknown' : 'refused';
        (forms.at(-1)?.onFailure ?? manageErrors)(failure);
      } finally {
        setSending(false);
      }
    },
  };
  return draft;
}

/** The draft that an earlier form of this name has left behind, or a new one. */
export function openDraft<Values extends object, Answer>(
  name: string | undefined,
  keepsTyped: (values: Values) => boolean,
): Draft<Values, Answer> {
  const mine = owner.current();
  for (const [other, { owner: whose, draft }] of kept) {
    if ((mine && whose !== mine) || (other === name && draft.isDone())) kept.delete(other);
  }
  const left = name === undefined ? undefined : kept.get(name)?.draft;
  return (left as never) ?? beginDraft(name, keepsTyped);
}
