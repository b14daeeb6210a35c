/*
 * Checks that a `Snapshot` holds back its picture until the pictures inside have loaded, then
 * shares the file it got. Taking and sharing are mocked, so only the order and the arguments
 * count.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { createRef } from 'react';
import { Image as PlainImage } from 'react-native';
import { Picture } from '@/components/Picture';
import { viewPictures } from '@/platform/viewPictures';
import { renderInApp } from '@/testing/renderInApp';
import { settle } from '@/testing/settle';
import { Snapshot, type SnapshotHandle } from './Snapshot';

test('the picture of a view is taken when all pictures inside are drawn', async () => {
  const file = { uri: 'file:///card.jpg', name: 'card.jpg' };
  const take = jest.spyOn(viewPictures, 'take').mockResolvedValue(file);
  const share = jest.spyOn(viewPictures, 'share').mockResolvedValue();
  const card = createRef<SnapshotHandle>();
  renderInApp(
    <Snapshot ref={card}>
      <Picture uri="https://a.example/1.jpg" placeholder="meal_placeholder" style={{}} />
      <Picture placeholder="appLogo" style={{}} />
    </Snapshot>,
  );
  // With one of these inside, Android fails to take the picture.
  expect(screen.UNSAFE_queryAllByType(Image)).toEqual([]);
  const [photo, logo] = screen.UNSAFE_getAllByType(PlainImage);
  // Not awaited yet: the promise can't settle before both load events have been fired.
  const shared = card.current!.share();
  fireEvent(photo!, 'load');
  // Longer than two of the 50 ms polls in `take`, so one loaded picture of two would have shown
  // itself as enough.
  await settle(120);
  expect(take).not.toHaveBeenCalled();

  fireEvent(logo!, 'load');
  await act(() => shared);
  expect(take.mock.lastCall![1]).toMatch(/^tervanta-[0-9a-f-]{36}\.jpg$/);
  expect(share).toHaveBeenCalledWith(file);
});
