import { act, fireEvent, screen } from '@testing-library/react-native';
import { CameraView } from 'expo-camera';
import { useState } from 'react';
import { Alert, Text } from 'react-native';
import { DOUBLE_TAP_MS } from '@/platform/doubleTapMs';
import { permissions, type PermissionState } from '@/platform/permissions';
import { renderInApp } from '@/testing/renderInApp';
import { settle } from '@/testing/settle';
import { CodeScanner } from './CodeScanner';

const lookUp = jest.fn<Promise<string | null>, [string]>();
const onFound = jest.fn();

function Owner() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Text onPress={() => setOpen(!isOpen)}>Skanuj</Text>
      <CodeScanner
        isOpen={isOpen}
        onClose={() => setOpen(false)}
        lookUp={lookUp}
        onFound={(product) => {
          onFound(product);
          setOpen(false);
        }}
      />
    </>
  );
}

const alert = jest.spyOn(Alert, 'alert').mockImplementation();
const answerAlert = async (text: string) => {
  await settle(DOUBLE_TAP_MS); // nobody reads faster
  await act(async () =>
    alert.mock.lastCall![2]!.find((button) => button.text === text)!.onPress!(),
  );
};

const pressScan = async () => {
  fireEvent.press(screen.getByText('Skanuj'));
  await settle(20);
};
const camera = () => screen.UNSAFE_queryByType(CameraView);
/** The camera sees the code in three pictures. */
const holdUp = async (data: string) => {
  for (let i = 0; i < 3; i++) {
    await act(async () => void camera()?.props.onBarcodeScanned({ type: 'ean13', data }));
  }
};

test('a code is looked up once, and the product found closes the scanner', async () => {
  lookUp.mockResolvedValue('Kefir');
  renderInApp(<Owner />);
  expect(camera()).toBeNull();
  for (const opening of [1, 2]) {
    await pressScan();
    await holdUp('5901234123457');
    expect(lookUp).toHaveBeenCalledTimes(opening);
    expect(onFound.mock.calls).toEqual(Array(opening).fill(['Kefir']));
    expect(camera()).toBeNull();
  }
});

test('a code that led to nothing is free again once the message is closed', async () => {
  renderInApp(<Owner />);
  await pressScan();
  lookUp.mockResolvedValueOnce(null);
  await holdUp('5901234123457');
  expect(alert.mock.lastCall![1]).toBe('Wybrany produkt nie istnieje w naszej bazie.');
  await answerAlert('Ok');

  lookUp.mockRejectedValueOnce('Błąd połączenia. Prosimy spróbować później.');
  await holdUp('5901234123457');
  expect(alert.mock.lastCall![1]).toBe('Błąd połączenia. Prosimy spróbować później.');
  expect(lookUp).toHaveBeenCalledTimes(2);
  await answerAlert('OK');

  lookUp.mockResolvedValueOnce('Kefir');
  await holdUp('5901234123457');
  expect(onFound).toHaveBeenCalledWith('Kefir');
});

test.each([
  ['closed', 1],
  ['opened anew', 2],
])('an answer from before the scanner was %s counts for nothing', async (_when, presses) => {
  let answerFirst = (_product: string) => {};
  lookUp.mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)));
  renderInApp(<Owner />);
  await pressScan();
  await holdUp('5901234123457');
  for (let press = 0; press < presses; press++) await pressScan();
  lookUp.mockResolvedValueOnce('Kefir');
  await act(async () => answerFirst('Chleb'));
  expect(onFound).not.toHaveBeenCalled();
  if (presses === 1) await pressScan();
  await holdUp('5900000000008');
  expect(onFound.mock.calls).toEqual([['Kefir']]);
});

test.each<[PermissionState, PermissionState | null, 'camera' | 'alert']>([
  ['granted', null, 'camera'],
  ['denied', 'granted', 'camera'],
  ['denied', 'denied', 'alert'],
  ['denied', 'blocked', 'alert'],
  ['blocked', null, 'alert'],
  ['unavailable', null, 'alert'],
])('camera permission %s, answer %s: %s', async (state, answer, outcome) => {
  jest.spyOn(permissions, 'check').mockResolvedValue(state);
  const request = jest.spyOn(permissions, 'request').mockResolvedValue(answer ?? 'blocked');
  renderInApp(<Owner />);
  await pressScan();
  expect(request).toHaveBeenCalledTimes(answer ? 1 : 0);
  expect(camera() !== null).toBe(outcome === 'camera');
  expect(alert).toHaveBeenCalledTimes(outcome === 'alert' ? 1 : 0);
  if (outcome === 'camera') return;
  await answerAlert('Później');
  await settle(400);
  expect(screen.queryByRole('button', { name: 'Zamknij' })).toBeNull();
});
