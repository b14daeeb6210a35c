/*
 * Checks the limits that `photoEditor.edit` gives to its first `manipulate` call, the one that
 * reads the file.
 */
import { ImageManipulator } from 'expo-image-manipulator';
import { photoEditor } from './photoEditor';

const taken = { uri: 'file:///a.jpg', type: 'image/jpeg', width: 16320, height: 12240 };

// The middle needs 1024 / 12240 of the photo, so 16320 shrinks to 1365.3, rounded up to 1366. The
// small part would need a width of 6827, so the longest side of 4096 decides.
test.each([
  ['all of it', { x: 0, y: 0, width: 16320, height: 12240 }, 1024, 768, [1024, 768]],
  ['its middle', { x: 2040, y: 0, width: 12240, height: 12240 }, 1024, 1024, [1366, 1024]],
  ['a small part', { x: 0, y: 0, width: 2448, height: 2448 }, 1024, 1024, [4096, 3072]],
])('a photo of 200 megapixels is never held whole: %s', async (_, part, width, height, read) => {
  await photoEditor.edit(taken, { part, width, height, type: 'image/jpeg', quality: 0.7 });
  const [maxWidth, maxHeight] = read;
  const [reading] = jest.mocked(ImageManipulator.manipulate).mock.calls;
  expect(reading).toEqual([taken.uri, { maxWidth, maxHeight }]);
});
