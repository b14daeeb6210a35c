/*
 * Checks with files on disk which working copies go and which stay, first through `workingCopies`
 * alone, then through the pictures that `viewPictures` takes and saves.
 */
import { Directory, File, Paths } from 'expo-file-system';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { viewPictures } from './viewPictures';
import { workingCopies } from './workingCopies';

const put = (...path: string[]) => {
  const file = new File(Paths.cache, ...path);
  file.create({ intermediates: true, overwrite: true });
  return file;
};

test('whoever leaves the phone leaves no photo behind but those still to be sent', async () => {
  const lost = [
    put('ImagePicker', 'after-a-crash.jpeg'),
    put('ImageManipulator', 'after-a-crash.jpg'),
    put('trimmedVideo_1.mp4'),
    new File(Paths.document, 'trimmedVideo_2.mp4'),
  ];
  // `put` only creates files beneath the cache, so this one in the documents folder is written
  // directly.
  lost[3]!.writeSync('cut');
  const other = put('settings.json');
  const unsent = put('ImagePicker', 'unsent.jpeg');
  // Notes are kept by file name alone, so the different path still protects unsent.jpeg.
  workingCopies.note(`file:///private${unsent.uri.slice('file://'.length)}`); // as iOS may write it
  workingCopies.discardLost();
  expect([...lost, unsent, other].map(({ exists }) => exists)).toEqual([
    false,
    false,
    false,
    false,
    true,
    true,
  ]);
  // This forgets the notes first, so unsent.jpeg goes too; settings.json is neither a film nor in
  // a listed folder.
  workingCopies.discardAll();
  expect([unsent.exists, other.exists]).toEqual([false, true]);
  // Neither a file already gone nor a web address may make it throw.
  workingCopies.discard(unsent.uri);
  workingCopies.discard('https://a.example/photo.jpg');
});

test('a card to share takes the place of the last one, and goes once it is in the library', async () => {
  // `take` moves the captured file, so each capture has to create one.
  jest.mocked(captureRef).mockImplementation(async () => put('snapshot.jpg').uri);
  const folder = new Directory(Paths.cache, 'Snapshots');
  await viewPictures.take({} as View, 'one.jpg');
  const two = await viewPictures.take({} as View, 'two.jpg');
  expect(folder.list().map(({ name }) => name)).toEqual(['two.jpg']);
  await viewPictures.save(two);
  expect(folder.list()).toEqual([]);
});
