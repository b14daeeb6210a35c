/*
 * Tests the press handling of `useOnePressAtATime` through real `FormButton`s, alone, in a group,
 * behind a question and under another screen. The actions return promises that a test ends by
 * hand, so it can look at the buttons while an action is still running. `manageErrors` is mocked,
 * which lets a failure be checked by its argument.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { manageErrors } from '@/core/errors/manageErrors';
import { navigate } from '@/core/navigation/navigate';
import { DOUBLE_TAP_MS } from '@/platform/doubleTapMs';
import { openScreens } from '@/testing/openScreens';
import { renderInApp } from '@/testing/renderInApp';
import { settle } from '@/testing/settle';
import { FormButton } from './FormButton';
import { ModalCard } from './ModalCard';
import { OnePressAtATime } from './OnePressAtATime';

jest.mock('@/core/errors/manageErrors');

const button = (name: string) => screen.getByRole('button', { name });
/**
 * Awaited by the tests, so that what the press sets off asynchronously is drawn before they look.
 */
const press = (name: string) => act(() => void fireEvent.press(button(name)));

function action() {
  // One entry per run, in order: `ends[0]` finishes the first. A run whose entry is left alone
  // stays pending.
  const ends: { resolve: () => void; reject: (reason: string) => void }[] = [];
  const run = jest.fn(() => new Promise<void>((resolve, reject) => ends.push({ resolve, reject })));
  return { run, ends };
}

test('a button is busy until its action has ended, tells its failure, and can be pressed again', async () => {
  const { run, ends } = action();
  renderInApp(<FormButton label="Zapisz" btnAction={run} />);
  await press('Zapisz');
  // The first promise is still open, so this press must not reach `run`.
  await press('Zapisz');
  expect(run).toHaveBeenCalledTimes(1);
  expect(button('Zapisz')).toBeBusy();
  // The hook catches the rejection and frees the button afterwards, just as after a success.
  await act(async () => ends[0]!.reject('no connection'));
  expect(manageErrors).toHaveBeenCalledWith('no connection');
  expect(button('Zapisz')).not.toBeBusy();
  await press('Zapisz');
  expect(run).toHaveBeenCalledTimes(2);
});

test('buttons that exclude each other rest together', async () => {
  const accept = action();
  const reject = action();
  renderInApp(
    <OnePressAtATime>
      <FormButton label="Przyjmij" btnAction={accept.run} />
      <FormButton label="Odrzuć" btnAction={reject.run} />
    </OnePressAtATime>,
  );
  await press('Przyjmij');
  // It rests because the guard is shared, although its own action never ran.
  expect(button('Odrzuć')).toBeDisabled();
  await act(async () => accept.ends[0]!.resolve());
  await press('Odrzuć');
  expect(reject.run).toHaveBeenCalledTimes(1);
});

test('a question comes before the action', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
  const { run } = action();
  renderInApp(<FormButton label="Usuń" btnAction={run} question="Czy na pewno?" />);
  // Answers the latest alert by pressing the choice with this text; `Alert.alert` takes its
  // choices as the third argument.
  const choose = async (text: string) => {
    await settle(DOUBLE_TAP_MS); // nobody reads faster
    await act(async () =>
      alert.mock.lastCall![2]!.find((choice) => choice.text === text)!.onPress!(),
    );
  };
  await press('Usuń');
  // An open question holds the guard, but `pending` is set only once the action has returned a
  // promise.
  expect(button('Usuń')).not.toBeBusy();
  await choose('Nie');
  expect(run).not.toHaveBeenCalled();
  await press('Usuń');
  await choose('Tak, usuwam!');
  expect(run).toHaveBeenCalledTimes(1);
  // Nothing resolves this run, so the button remains busy.
  expect(button('Usuń')).toBeBusy();
});

test('under another screen a button does nothing, unless it stands on a card over them all', async () => {
  const onScreen = jest.fn();
  const onCard = jest.fn();
  const Chat = () => (
    <>
      <FormButton label="Na ekranie" btnAction={onScreen} />
      <ModalCard label="Karta" isOpen onClose={() => undefined}>
        <FormButton label="Na karcie" btnAction={onCard} />
      </ModalCard>
    </>
  );
  openScreens({ Chat, DietPlan: null });
  await settle(500);
  // 'Chat' stays mounted beneath but loses the focus, which `press` asks for unless the button
  // lies in an overlay.
  await act(async () => navigate('DietPlan'));
  // Finds buttons by text, including hidden ones, as the covered screen may be hidden from
  // ordinary queries. The press climbs from the text to the button's handler.
  const pressText = (text: string) =>
    act(() => void fireEvent.press(screen.getByText(text, { includeHiddenElements: true })));
  await pressText('Na ekranie');
  await pressText('Na karcie');
  expect(onScreen).not.toHaveBeenCalled();
  expect(onCard).toHaveBeenCalledTimes(1);
});
