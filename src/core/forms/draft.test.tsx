import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect, useSyncExternalStore } from 'react';
import { object, string } from 'valibot';
import { FormInput } from '@/components/forms/FormInput';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { owner } from '@/core/api/owner';
import { get } from '@/core/api/requests';
import { sendOnce } from '@/core/api/sendOnce';
import { signInNumber } from '@/core/api/signInNumber';
import { navigate, pop, push } from '@/core/navigation/navigate';
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import * as alerts from '@/platform/showAlert';
import { answer } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { interruptForms } from './draft';
import { useAppForm } from './useAppForm';

type Values = { name: string; qty: string; unit: string };
type Sent = { values: Values; key: string; succeed: () => void; fail: (why: unknown) => void };

let sent: Sent[];
let stored: Values | undefined;
let tellScreens: () => void;
const said = jest.fn();

const change = (to: Partial<Values> | undefined) =>
  act(async () => {
    stored = to && { ...stored!, ...to };
    tellScreens?.();
  });

const subscribe = (tell: () => void) => {
  tellScreens = tell;
  return () => undefined;
};

let drawings = 0;
/** As a field for comments is: it stays open for the next one. */
let isLetter: boolean;

function Example() {
  useEffect(() => {
    drawings += 1;
  });
  const record = useSyncExternalStore(subscribe, () => stored);
  const form = useAppForm<Values>({
    defaultValues: record ?? { name: '', qty: '', unit: '' },
    follows: record !== undefined,
    together: ['qty', 'unit'],
    rules: object({ name: string(), qty: string(), unit: string() }),
    onSubmit: (values, key) =>
      new Promise<void>((succeed, fail) => void sent.push({ values, key, succeed, fail })),
    onSaved: () => {
      said();
      if (isLetter) form.reset();
    },
    keepsTyped: isLetter,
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

const field = (label: string) => screen.getAllByLabelText(label).at(-1)!;
const type = (label: string, text: string) =>
  act(async () => fireEvent.changeText(field(label), text));
const send = () =>
  act(async () => void fireEvent.press(screen.getAllByRole('button', { name: 'Zapisz' }).at(-1)!));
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
  isLetter = false;
  stored = { name: 'Ryż', qty: '1', unit: 'g' };
  jest.spyOn(alerts, 'showAlert').mockImplementation();
  signIn('ola@example.com');
  openScreens({ Home: null, DietLogAddOwnMeal: Example });
  await open();
});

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

test.each([
  ['its answer got lost', CONNECTION_MESSAGE, true],
  ['the login had expired', EXPIRED, true],
  ['the service refused it', REFUSED, false],
])('left after %s, the same form goes on: %#', async (_, failure, goesOn) => {
  await type('Nazwa', 'Kasza');
  await send();
  await act(async () => sent[0]!.fail(failure));
  await type('Nazwa', 'Kasza jaglana');
  await leave();
  if (failure === EXPIRED) {
    signInNumber.endSignIn();
    store.dispatch(setAuthState({ token: '' }));
    signIn('ola@example.com');
  }
  await open();
  expect(values()[0]).toBe(goesOn ? 'Kasza jaglana' : 'Ryż');
  await send();
  expect(sent[1]!.key === sent[0]!.key).toBe(goesOn);
});

test.each([
  ['ola@example.com', 'Kasza'],
  ['ala@example.com', 'Ryż'],
])('what was typed when the login expired is there for its author alone: %s', async (who, name) => {
  await type('Nazwa', 'Kasza');
  signInNumber.endSignIn();
  store.dispatch(setAuthState({ token: '' }));
  await leave();
  await change({ name: '' }); // the store is emptied, and loads again for whoever signs in
  signIn(who);
  await open();
  await change({ name: 'Ryż' });
  expect(values()[0]).toBe(name);
  await leave();
  await open();
  expect(values()[0]).toBe('Ryż');
});

test('a message that leads away from a form takes nothing of it', async () => {
  await type('Nazwa', 'Kasza');
  interruptForms();
  await leave();
  await open();
  expect(values()[0]).toBe('Kasza');
  await leave();
  await open();
  expect(values()[0]).toBe('Ryż');

  // Who comes back from it and leaves has given the form up.
  await type('Nazwa', 'Kasza');
  interruptForms();
  await act(async () => push('DietLogAddOwnMeal', { id: 2 }));
  await leave();
  await leave();
  await open();
  expect(values()[0]).toBe('Ryż');
});

test.each([
  ['another record', () => open(2)],
  [
    'somebody else',
    async () => {
      owner.signOut();
      signIn('ala@example.com');
      await open();
    },
  ],
])('what is unsettled stays away from %s', async (_, openOther) => {
  await type('Nazwa', 'Kasza');
  await send();
  await act(async () => sent[0]!.fail(CONNECTION_MESSAGE));
  await leave();
  await openOther();
  expect(values()[0]).toBe('Ryż');
});

const failWhile = async (isOpen: boolean, ageMs: number) => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() - ageMs);
  await send();
  if (!isOpen) await leave();
  await act(async () => sent.at(-1)!.fail(isOpen ? CONNECTION_MESSAGE : REFUSED));
  if (isOpen) await leave();
  clock.mockRestore();
};
const failAndStay = async () => {
  await send();
  await act(async () => sent.at(-1)!.fail(CONNECTION_MESSAGE));
};
const readService = () => {
  answer('anything', {});
  return act(() => get('anything'));
};

test('a change that failed is given up once its author has left and the service could be read', async () => {
  await type('Nazwa', 'Kasza');
  await failWhile(true, 1000);
  await open();
  expect(values()[0]).toBe('Kasza');
  await failWhile(true, 1000);
  await readService();
  await open();
  expect(values()[0]).toBe('Ryż');

  // The next morning the form may be opened before anything else is read.
  const nextMorning = async (goOn: () => Promise<void>) => {
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10 * 3600_000);
    await goOn();
    clock.mockRestore();
  };
  await type('Nazwa', 'Kasza');
  await failWhile(true, 0);
  await nextMorning(open);
  expect(values()[0]).toBe('Ryż');

  // A message that leads away from it keeps it only for now.
  await type('Nazwa', 'Kasza');
  await failAndStay();
  interruptForms();
  await leave();
  await readService();
  await open();
  expect(values()[0]).toBe('Kasza');
  interruptForms();
  await leave();
  await nextMorning(open);
  expect(values()[0]).toBe('Ryż');

  // The same where the form stays open behind another screen.
  await type('Nazwa', 'Kasza');
  await failAndStay();
  await act(async () => push('DietLogAddOwnMeal', { id: 2 }));
  await leave();
  expect(values()[0]).toBe('Kasza');
  await act(async () => push('DietLogAddOwnMeal', { id: 2 }));
  await nextMorning(leave);
  expect(values()[0]).toBe('Ryż');

  // Whoever had gone before it failed has a while to come back to it, but not until the next morning.
  await type('Nazwa', 'Kasza');
  await failWhile(false, 1000);
  await readService();
  await open();
  expect(values()[0]).toBe('Kasza');
  await failWhile(false, 10 * 3600_000);
  await readService();
  await open();
  expect(values()[0]).toBe('Ryż');
});

test('what was chosen for something new stays, whatever is proposed by then', async () => {
  await type('Nazwa', 'Kasza');
  interruptForms();
  await leave();
  await change({ name: 'Ryż z niedzieli', unit: 'kg' });
  await open();
  expect(values()).toEqual(['Kasza', '1', 'kg']);
});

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

  await leave();
  await open();
  expect(values()[0]).toBe('Ryż');
});

test('a refusal that comes after its author has left loses nothing of what was typed', async () => {
  await type('Nazwa', 'Kasza');
  await send();
  await leave();
  await act(async () => sent[0]!.fail(REFUSED));
  expect(alerts.showAlert).toHaveBeenCalledWith('', 'Zajęte');
  await open();
  expect(values()[0]).toBe('Kasza');
  await leave();
  await open();
  expect(values()[0]).toBe('Ryż');
});

test('who sees the record in the list by now wants another one', async () => {
  let isListed = false;
  await send();
  const { key, fail } = sent[0]!;
  const lost = sendOnce(key, {
    send: () => Promise.reject(CONNECTION_MESSAGE),
    find: async () => undefined,
    isShown: () => isListed,
    change: 'the key names its values',
  });
  await act(async () => lost.catch(fail));
  isListed = true;
  await leave();
  await open();
  await send();
  expect(sent[1]!.key).not.toBe(key);
});

test('the same letter open twice is one: what is sent above, or got lost there, stands so below', async () => {
  isLetter = true;
  await leave();
  await open();
  await type('Nazwa', 'Kasza');
  await send();
  await openAbove();
  await act(async () => sent[0]!.succeed());
  await leave();
  expect(values()[0]).toBe('Ryż'); // to be sent again by nobody

  await openAbove();
  await type('Nazwa', 'Makaron');
  await send();
  await act(async () => sent[1]!.fail(CONNECTION_MESSAGE));
  await change({ unit: 'kg' }); // both follow the store
  expect(values()).toEqual(['Makaron', '1', 'kg']);
  await leave();
  expect(values()).toEqual(['Makaron', '1', 'kg']);
  await send();
  expect(sent[2]!.key).toBe(sent[1]!.key);
  expect(sent[2]!.key).not.toBe(sent[0]!.key);
});
