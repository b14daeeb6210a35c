/*
 * Opens a small form on a real screen and plays both the store and the service, to check what of a
 * draft outlives its form. `stored` is the record that the form follows, and `change` replaces it
 * and tells the form. Each submit that reaches the service lands in `sent` and stays open until
 * the test calls its `succeed` or `fail`, so that a form can be left, opened anew or opened twice
 * while a request is on its way. `beforeEach` sets all of this back and opens the first form.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect, useSyncExternalStore } from 'react';
import { object, string } from 'valibot';
import { FormInput } from '@/components/forms/FormInput';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { owner } from '@/core/api/owner';
import { sendOnce } from '@/core/api/sendOnce';
import { signInNumber } from '@/core/api/signInNumber';
import { navigate, pop, push } from '@/core/navigation/navigate';
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import * as alerts from '@/platform/showAlert';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { useAppForm } from './useAppForm';

type Values = { name: string; qty: string; unit: string };
type Sent = { values: Values; key: string; succeed: () => void; fail: (why: unknown) => void };

let sent: Sent[];
let stored: Values | undefined;
let tellScreens: () => void;
const said = jest.fn();

/**
 * Merges into the record, or removes it when given undefined. `stored` becomes a new object, by
 * which `useSyncExternalStore` notices the change.
 */
const change = (to: Partial<Values> | undefined) =>
  act(async () => {
    stored = to && { ...stored!, ...to };
    tellScreens?.();
  });

/**
 * Stands outside of the component to keep its identity: a new function at each drawing would
 * subscribe anew each time. Only the last subscriber is told.
 */
const subscribe = (tell: () => void) => {
  tellScreens = tell;
  return () => undefined;
};

let drawings = 0;
/** The form makes something new. */
let isNew: boolean;
let isListed: boolean;

function Example() {
  // Without a list of dependencies the effect runs after each drawing, which makes it a counter.
  useEffect(() => {
    drawings += 1;
  });
  const record = useSyncExternalStore(subscribe, () => stored);
  // While there is no record, the blank values are made anew at each drawing; `follows` keeps them
  // from emptying the fields.
  const form = useAppForm<Values>({
    defaultValues: record ?? { name: '', qty: '', unit: '' },
    follows: record !== undefined,
    together: ['qty', 'unit'],
    rules: object({ name: string(), qty: string(), unit: string() }),
    onSubmit: (values, key) => {
      const request = () =>
        new Promise<true>((resolve, fail) => {
          sent.push({ values, key, fail, succeed: () => resolve(true) });
        });
      // A change goes straight to the service. Something new goes through `sendOnce`, whose
      // `isShown` the tests steer by `isListed`.
      if (!isNew) return request();
      return sendOnce(key, {
        send: request,
        find: async () => undefined,
        isShown: () => isListed,
        change: request,
      });
    },
    onSaved: said,
  });
  return (
    <>
      <FormInput form={form} name="name" label="Nazwa" />
      <FormInput form={form} name="qty" label="Ile" />
      <FormInput form={form} name="unit" label="Jednostka" />
      <SubmitButton form={form} label="Zapisz" />
    </>
  );
}

/**
 * With two screens open the lower one may still be found, so the last match is taken: the form on
 * top.
 */
const field = (label: string) => screen.getAllByLabelText(label).at(-1)!;
const type = (label: string, text: string) =>
  act(async () => fireEvent.changeText(field(label), text));
const send = () =>
  act(async () => void fireEvent.press(screen.getAllByRole('button', { name: 'Zapisz' }).at(-1)!));
/**
 * The route and its parameters are those of the form below, hence the same form name and, while
 * that is being sent, the same draft.
 */
const openAbove = () => act(async () => push('DietLogAddOwnMeal', { id: 1 }));
const open = (id = 1) => act(async () => navigate('DietLogAddOwnMeal', { id }));
const leave = async () => {
  await act(async () => pop(1));
  await settle();
};
const values = () => ['Nazwa', 'Ile', 'Jednostka'].map((label) => field(label).props.value);

const signIn = (userEmail: string) => store.dispatch(setAuthState({ token: 'token', userEmail }));

beforeEach(async () => {
  owner.signOut(); // what the last test has left unsettled
  sent = [];
  isNew = isListed = false;
  stored = { name: 'Ryż', qty: '1', unit: 'g' };
  jest.spyOn(alerts, 'showAlert').mockImplementation();
  signIn('ola@example.com');
  openScreens({ Home: null, DietLogAddOwnMeal: Example });
  await open();
});

// Typing "2" touches `qty`, and `together` holds `unit` back with it. Otherwise the form would
// read "2 szklanka", an amount that nobody entered.
test('fields that nobody has touched follow the store, those that belong together only together', async () => {
  await type('Ile', '2');
  await change({ name: 'Ryż biały', qty: '100', unit: 'szklanka' });
  expect(values()).toEqual(['Ryż biały', '2', 'g']);
  await change(undefined); // removed: what stands there isn't emptied
  expect(values()).toEqual(['Ryż biały', '2', 'g']);
});

test('a record that comes after its form fills it, but for what was typed by then', async () => {
  await leave();
  stored = undefined;
  await open();
  await type('Nazwa', 'Kasza');
  await change({ name: 'Ryż', qty: '1', unit: 'g' });
  expect(values()).toEqual(['Kasza', '1', 'g']);
});

test('typing draws the field, not the screen around it', async () => {
  const before = drawings;
  await type('Nazwa', 'K');
  await type('Nazwa', 'Ka');
  expect(values()[0]).toBe('Ka');
  expect(drawings).toBe(before);
});

// Typing and pressing are both ignored during the request, so "Makaron" is dropped. Success clears
// the touched fields, after which the name follows the store again.
test('it rests while it is sent, and goes on following afterwards', async () => {
  await type('Nazwa', 'Kasza');
  await send();
  await type('Nazwa', 'Makaron');
  await send();
  expect(sent.map((each) => each.values.name)).toEqual(['Kasza']);
  expect(values()[0]).toBe('Kasza');
  await act(async () => sent[0]!.succeed());
  expect(said).toHaveBeenCalledTimes(1);
  await change({ name: 'Kasza gryczana' });
  expect(values()[0]).toBe('Kasza gryczana');
});

const EXPIRED = { errno: 6401, error: 'Sesja wygasła' };
const REFUSED = { errno: 42, error: 'Zajęte' };

const signInAgain = (who: string) => {
  signInNumber.endSignIn();
  store.dispatch(setAuthState({ token: '' }));
  signIn(who);
};

// A row holds what happened, how the request ends and whether the draft goes on. Text that was
// only typed stays at "no", and a refusal puts an open form's draft back there. With no form left
// to show the refusal, or with a lost answer or an expired login, it stays at "perhaps". The ends
// are functions because `sent` is filled only during the test.
test.each([
  ['typed', () => undefined, false],
  ['refused', () => sent[0]!.fail(REFUSED), false],
  ['refused after its author had left', () => leave().then(() => sent[0]!.fail(REFUSED)), true],
  ['without an answer', () => sent[0]!.fail(CONNECTION_MESSAGE), true],
  ['sent with an expired login', () => sent[0]!.fail(EXPIRED), true],
])(
  'opened anew after something new was %s, the form goes on with it: %#',
  async (what, end, goesOn) => {
    isNew = true;
    await type('Nazwa', 'Kasza');
    if (what !== 'typed') await send();
    await act(async () => end());
    await leave();
    signInAgain('ola@example.com');
    await open();
    expect(values()[0]).toBe(goesOn ? 'Kasza' : 'Ryż');
    if (!goesOn) return;

    // The id is part of the form's name, so the form of record 2 starts from the store, and the
    // draft of record 1 waits in the map meanwhile.
    await leave();
    await open(2); // another record
    expect(values()[0]).toBe('Ryż');
    await leave();
    await open();
    await send();
    // The same key tells the service that this is the same record; only `renew` draws another.
    expect(sent[1]!.key).toBe(sent[0]!.key);
    await act(async () => sent[1]!.fail(REFUSED)); // what was sent first may be there all the same
    // The refusal put the draft back to "perhaps", where it stood before the second attempt, so it
    // takes the list showing the record to end it.
    isListed = true;
    await leave();
    await open();
    expect(values()[0]).toBe('Ryż');
  },
);

// A draft remembers the owner it began with. Under another one `goesOn` is false, and the next
// `openDraft` throws it away.
test('what one person has sent is nothing for the next', async () => {
  isNew = true;
  await type('Nazwa', 'Kasza');
  await send();
  await act(async () => sent[0]!.fail(CONNECTION_MESSAGE));
  await leave();
  owner.signOut();
  signInAgain('ala@example.com');
  await open();
  expect(values()[0]).toBe('Ryż');
});

// This goes past `sendOnce`, so once the sending has ended nothing marks the draft as unseen, and
// it isn't taken up again.
test('a change that failed goes with its form, which then shows what the store holds', async () => {
  await type('Nazwa', 'Kasza');
  await send();
  await act(async () => sent[0]!.fail(CONNECTION_MESSAGE));
  expect(values()[0]).toBe('Kasza'); // to be sent again
  await leave();
  await open();
  expect(values()[0]).toBe('Ryż');
});

// The new form gets the draft that is still sending, begins with its sent values and registers
// through `show`, so the outcome reaches it instead of the closed one.
test('left while it is sent, the form that stands there by then rests, and hears of the end', async () => {
  await type('Nazwa', 'Kasza');
  await send();
  await leave();
  await open();
  expect(values()[0]).toBe('Kasza');
  await send();
  expect(sent).toHaveLength(1);
  expect(said).not.toHaveBeenCalled();
  await act(async () => sent[0]!.succeed());
  expect(said).toHaveBeenCalledTimes(1);

  // Closing a form whose draft has arrived renews it. The store was not changed here, hence "Ryż".
  await leave();
  await open();
  expect(values()[0]).toBe('Ryż');
});

// Both forms hold one draft. When the upper one closes after the success, `renew` gives a new key
// and has the lower form begin with the store's values.
test('the same form open twice: what was made above is neither sent again nor changed below', async () => {
  isNew = true;
  await type('Nazwa', 'Kasza');
  await send();
  await openAbove();
  expect(values()[0]).toBe('Kasza');
  await act(async () => sent[0]!.succeed());
  await leave();
  expect(values()[0]).toBe('Ryż');
  await send();
  expect(sent[1]!.key).not.toBe(sent[0]!.key);
});

test('two forms of one screen that nothing tells apart are a mistake', async () => {
  const Both = () => (
    <>
      <Example />
      <Example />
    </>
  );
  // React logs what a component throws, which would clutter the output of a passing test.
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => openScreens({ DietLogAddOwnMeal: Both })).toThrow('give each its own `of`');
});
