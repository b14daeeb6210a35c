/*
 * Opens a real sheet twice and presses a row each time: one that acts at once, and one that asks
 * first and then fails. The alert is mocked, so the test answers the question by calling the
 * button's handler itself.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { showAlert } from '@/platform/showAlert';
import { renderInApp } from '@/testing/renderInApp';
import { settle } from '@/testing/settle';
import type { BottomSheetHandle } from './BottomSheet';
import { MenuSheet } from './MenuSheet';

jest.mock('@/platform/showAlert');

test('a row acts once the sheet has gone, asks first where it must, and tells what failed', async () => {
  const menu = createRef<BottomSheetHandle>();
  const isOpen = () => screen.queryByText('Edytuj') !== null;
  // The check sits inside the action, because what matters is that the sheet is gone at the moment
  // it runs.
  const edit = jest.fn(() => expect(isOpen()).toBe(false));
  const remove = jest.fn(() => Promise.reject('Nie wyszło'));
  renderInApp(
    <MenuSheet
      ref={menu}
      label="Opcje"
      items={[
        { label: 'Edytuj', onPress: edit },
        { label: 'Usuń', onPress: remove, question: 'Na pewno?', removes: true },
      ]}
    />,
  );
  // Each wait lets the sheet finish moving, first open and then closed.
  const press = async (name: string) => {
    act(() => menu.current!.open());
    await settle(350);
    fireEvent.press(screen.getByRole('button', { name }));
    await settle(350);
  };
  await press('Edytuj');
  expect(edit).toHaveBeenCalledTimes(1);

  await press('Usuń');
  expect(remove).not.toHaveBeenCalled();
  const [, question, buttons] = jest.mocked(showAlert).mock.lastCall!;
  expect(question).toBe('Na pewno?');
  // The second button is the one that confirms.
  buttons![1]!.onPress!();
  await settle();
  expect(remove).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenLastCalledWith('', 'Nie wyszło');
});
