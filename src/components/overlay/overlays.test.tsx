/*
 * Runs cards, full-screen modals and sheets through opening and closing on fake timers, and judges
 * them by which Modals are visible and which texts are rendered. Nothing moves until `pass`
 * advances the clock, so a test can look at the moment between a press and the end of an
 * animation. The rules at stake are those of overlayTurns: overlays side by side take turns, one
 * inside another may stay with it, and the inner one goes first.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useEffect, useRef, useState, type ReactNode } from 'react';
import { Modal, Text } from 'react-native';
import { BottomSheet, type BottomSheetHandle } from '@/components/BottomSheet';
import { FullScreenModal } from '@/components/FullScreenModal';
import { ModalCard } from '@/components/ModalCard';
import { DisplayModeProvider } from '@/core/theme/DisplayModeProvider';

const inTheme = { wrapper: DisplayModeProvider };
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const openWindows = () => screen.UNSAFE_getAllByType(Modal).filter(({ props }) => props.visible);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a card opened from another appears once the first has gone', () => {
  // The press only sets `second`; nothing here closes the first card directly. It goes because the
  // waiting card has it asked to close, which arrives as its `onClose`.
  function Cards() {
    const [first, setFirst] = useState(true);
    const [second, setSecond] = useState(false);
    return (
      <>
        <ModalCard label="Posiłek" isOpen={first} onClose={() => setFirst(false)}>
          <Text onPress={() => setSecond(true)}>Wymień</Text>
        </ModalCard>
        <ModalCard label="Zamienniki" isOpen={second} onClose={() => setSecond(false)}>
          <Text>Zupa</Text>
        </ModalCard>
      </>
    );
  }
  render(<Cards />, inTheme);
  pass(1000);
  fireEvent.press(screen.getByText('Wymień'));
  // Small steps, since two windows might overlap only briefly during the change.
  for (let ms = 0; ms < 1000; ms += 20) {
    pass(20);
    expect(openWindows().length).toBeLessThanOrEqual(1);
  }
  expect(screen.getByText('Zupa')).toBeOnTheScreen();
  expect(screen.queryByText('Wymień')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Zamknij' }));
  pass(1000);
  expect(openWindows()).toHaveLength(0);
});

type OverlayProps = { isOpen: boolean; onClose: () => void; label: string; children: ReactNode };

/**
 * Gives a sheet, which is opened through its handle, the same `isOpen` prop as the other two.
 * `void` keeps the promise of `close` from being returned to React as a cleanup function.
 */
function Sheet({ isOpen, label, children }: OverlayProps) {
  const sheet = useRef<BottomSheetHandle>(null);
  useEffect(() => void (isOpen ? sheet.current!.open() : sheet.current!.close()), [isOpen]);
  return (
    <BottomSheet ref={sheet} label={label}>
      {children}
    </BottomSheet>
  );
}

test.each([
  ['card', ModalCard],
  ['full-screen modal', FullScreenModal],
  ['sheet', Sheet],
])('what closes a %s is not done again while that is on its way out', (_, Overlay) => {
  const add = jest.fn();
  function Diary() {
    const [isOpen, setOpen] = useState(true);
    const choose = () => {
      add();
      setOpen(false);
    };
    return (
      <Overlay label="Dziennik" isOpen={isOpen} onClose={() => undefined}>
        <Text onPress={choose}>Obiad</Text>
      </Overlay>
    );
  }
  render(<Diary />, inTheme);
  pass(1000);
  const meal = screen.getByText('Obiad');
  // No time passes between the two presses, so the second one meets the overlay while it is still
  // leaving.
  fireEvent.press(meal);
  fireEvent.press(meal);
  expect(add).toHaveBeenCalledTimes(1);
});

// A sheet inside the card doesn't count the card as in its way. If it did, it would wait for good,
// because this card's `onClose` does nothing, and its text would never appear.
test('a sheet opened from inside a card stands over it', () => {
  const sheet = createRef<BottomSheetHandle>();
  render(
    <ModalCard label="Posiłek" isOpen onClose={() => undefined}>
      <Text>Zupa</Text>
      <BottomSheet ref={sheet} label="Ocena">
        <Text>Pyszne</Text>
      </BottomSheet>
    </ModalCard>,
    inTheme,
  );
  pass(1000);
  act(() => sheet.current!.open());
  pass(1000);
  expect(screen.getByText('Zupa')).toBeOnTheScreen();
  expect(screen.getByText('Pyszne')).toBeOnTheScreen();
});

test('a card closes after what stands inside of it', () => {
  const sheet = createRef<BottomSheetHandle>();
  const card = (isOpen: boolean) => (
    <ModalCard label="Posiłek" isOpen={isOpen} onClose={() => undefined}>
      <BottomSheet ref={sheet} label="Ocena">
        <Text>Pyszne</Text>
      </BottomSheet>
    </ModalCard>
  );
  const { rerender } = render(card(true), inTheme);
  pass(1000);
  act(() => sheet.current!.open());
  pass(1000);

  // The owner closes only the card. `closeFromInside` first asks the guest inside to close, and
  // the card's own way out starts after that guest has left and 50 ms have passed.
  rerender(card(false));
  const windows = [openWindows().length];
  // Only changes in the number are noted, so [2, 1, 0] proves an order; both going at once would
  // give [2, 0]. The query must allow for no Modal at all, as the sheet's may vanish with the
  // card's content.
  for (let ms = 0; ms < 2000; ms += 10) {
    pass(10);
    const open = screen.UNSAFE_queryAllByType(Modal).filter(({ props }) => props.visible).length;
    if (open !== windows.at(-1)) windows.push(open);
  }
  expect(windows).toEqual([2, 1, 0]);
});

// The escape event is fired at the only button and climbs to the nearest ancestor that handles it.
// `void` in the first way keeps a promise from reaching `act`, which would turn asynchronous.
test.each([
  ['its handle', (sheet: BottomSheetHandle) => void sheet.close()],
  ['a press beside it', () => fireEvent.press(screen.getByRole('button', { name: 'Zamknij' }))],
  ["the system's back", () => fireEvent(openWindows()[0]!, 'requestClose')],
  ["VoiceOver's escape", () => fireEvent(screen.getByRole('button'), 'accessibilityEscape')],
])('a sheet is closed by %s, its owner hears of it, and it opens again', (_way, close) => {
  const sheet = createRef<BottomSheetHandle>();
  const heard: string[] = [];
  render(
    <BottomSheet
      ref={sheet}
      label="Menu"
      onOpened={() => heard.push('opened')}
      onClosed={() => heard.push('closed')}
    >
      <Text>Treść</Text>
    </BottomSheet>,
    inTheme,
  );
  expect(screen.queryByText('Treść')).toBeNull();
  // The second round shows that closing leaves nothing behind that would block the next opening.
  for (let round = 0; round < 2; round++) {
    act(() => sheet.current!.open());
    pass(1000);
    expect(screen.getByText('Treść')).toBeOnTheScreen();
    act(() => close(sheet.current!));
    pass(1000);
    expect(screen.queryByText('Treść')).toBeNull();
  }
  expect(heard).toEqual(['opened', 'closed', 'opened', 'closed']);
});

test('what shall come in place of a sheet can wait until it has gone', async () => {
  const sheet = createRef<BottomSheetHandle>();
  render(
    <BottomSheet ref={sheet} label="Menu">
      <Text>Treść</Text>
    </BottomSheet>,
    inTheme,
  );
  act(() => sheet.current!.open());
  pass(1000);
  const openCamera = jest.fn();
  act(() => void sheet.current!.close().then(openCamera));
  // Lets pending promises run without moving the clock: a `close` that resolved too early would
  // call `openCamera` here.
  await act(async () => undefined);
  expect(openCamera).not.toHaveBeenCalled();
  await act(async () => jest.advanceTimersByTime(1000));
  expect(openCamera).toHaveBeenCalledTimes(1);
  await act(async () => sheet.current!.close().then(openCamera)); // it is closed already
  expect(openCamera).toHaveBeenCalledTimes(2);
});
