/*
 * Runs a form with three inputs and a button through `useAppForm`, with `send` in place of the
 * service. The tests type, leave fields and press as a user would, then look at the button, the
 * messages and what `send` was given. They cover when the form counts as valid, when a message
 * appears, and what follows a success or a failure of the sending.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { check, minLength, nonEmpty, object, pipe, string, trim } from 'valibot';
import { FormButton } from '@/components/FormButton';
import { InputBasic } from '@/components/InputBasic';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';
import * as alerts from '@/platform/showAlert';
import { FormInput } from '@/components/forms/FormInput';
import { useAppForm } from './useAppForm';
import { useField } from './useField';

const send = jest.fn<Promise<unknown>, [object, string]>();

type Values = { name: string; password: string; repeat: string; kept: boolean };

/**
 * Connects a plain input by `useField` itself, without `FormInput` in between.
 */
function Repeat({ form }: { form: ReturnType<typeof useAppForm<Values>> }) {
  return <InputBasic label="Repeat" {...useField(form, 'repeat')} />;
}

function Example() {
  const form = useAppForm<Values>({
    defaultValues: { name: '', password: '', repeat: '', kept: true },
    // A function, because `repeat` is compared with the password as it is at that moment. `kept`
    // has no rule, yet it is sent along.
    rules: ({ password }) =>
      object({
        name: pipe(string(), trim(), nonEmpty('No name'), minLength(3, 'Short name')),
        password: pipe(string(), nonEmpty('No password')),
        repeat: pipe(
          string(),
          check((text) => text === password, 'Not the same'),
        ),
      }),
    onSubmit: send,
  });
  return (
    <>
      <FormInput form={form} name="name" label="Name" />
      <FormInput form={form} name="password" label="Password" />
      <Repeat form={form} />
      <FormButton
        label="Send"
        btnAction={form.submit}
        disabled={!form.valid}
        pending={form.submitting}
      />
    </>
  );
}

const type = async (label: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(label), text));
const press = async () => act(async () => fireEvent.press(screen.getByRole('button')));
const leave = async (label: string) =>
  act(async () => fireEvent(screen.getByLabelText(label), 'blur'));

const button = () => screen.getByRole('button');

test('is valid until the first check, then follows every change of every field', async () => {
  render(<Example />, { wrapper: DisplayModeProvider });
  expect(button()).toBeEnabled();

  await type('Name', 'Ola');
  expect(button()).toBeDisabled();
  expect(screen.queryByText('No password')).toBeNull();

  await type('Password', 'secret');
  await type('Repeat', 'secret');
  expect(button()).toBeEnabled();

  // Only the password changes, but "secret" in the other field no longer equals "secret2": each
  // change checks the whole form.
  await type('Password', 'secret2');
  expect(button()).toBeDisabled();
  await leave('Repeat');
  expect(screen.getByText('Not the same')).toBeTruthy();
});

// An empty name breaks both of its rules and shows the first. "Al" has two characters, so it
// passes that one and fails the minimum of three.
test('shows the first failing rule of each field from the first attempt on', async () => {
  render(<Example />, { wrapper: DisplayModeProvider });
  await press();
  expect(screen.getByText('No name')).toBeTruthy();
  expect(screen.queryByText('Short name')).toBeNull();
  expect(screen.getByText('No password')).toBeTruthy();
  expect(send).not.toHaveBeenCalled();

  await type('Name', 'Al');
  expect(screen.getByText('Short name')).toBeTruthy();
});

test('sends all values once, as the rules make them, stays pending meanwhile and shows a failure', async () => {
  const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation();
  let fail = (_failure: string) => {};
  send.mockImplementation(() => new Promise((_, reject) => (fail = reject)));
  render(<Example />, { wrapper: DisplayModeProvider });
  await type('Name', 'Ola ');
  await type('Password', 'secret ');
  await type('Repeat', 'secret ');

  // Both presses come before the check has ended, so both get as far as `draft.send`, which turns
  // the second away.
  await act(async () => {
    fireEvent.press(button());
    fireEvent.press(button());
  });
  // `trim` makes "Ola " into "Ola" for the service alone; the field keeps its blank. The passwords
  // have no such rule and go as typed.
  expect(send.mock.calls).toEqual([
    [{ name: 'Ola', password: 'secret ', repeat: 'secret ', kept: true }, expect.any(String)],
  ]);
  expect(button()).toBeBusy();

  await act(async () => fail('No connection'));
  expect(showAlert).toHaveBeenCalledWith('', 'No connection');
  expect(button()).toBeEnabled();
  expect(screen.getByLabelText('Name').props.value).toBe('Ola ');
});

test('what the service refuses for one field can be sent again as it stands', async () => {
  jest.spyOn(alerts, 'showAlert').mockImplementation();
  const error = { name: ['Konto nie jest jeszcze aktywne'] };
  // Clears the calls counted so far, so that the two expected below are this test's own.
  send.mockClear().mockRejectedValue({ errno: 1, error });
  render(<Example />, { wrapper: DisplayModeProvider });
  for (const label of ['Name', 'Password', 'Repeat']) await type(label, 'secret');
  await press();
  expect(screen.getByText('Konto nie jest jeszcze aktywne')).toBeTruthy();

  // The service's message leaves `valid` as it was, so the button still works, and the check at
  // the next press removes the message.
  send.mockResolvedValue(undefined);
  await press();
  expect(send).toHaveBeenCalledTimes(2);
  expect(screen.queryByText('Konto nie jest jeszcze aktywne')).toBeNull();
});
