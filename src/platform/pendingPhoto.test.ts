/*
 * Plays a camera that never answers, as when the app ends behind it, and then one that closes, to
 * see what `savePendingPhoto` finds in the picker's cache folder. Both go through `photos.take`,
 * so `whileCameraIsOpen` sets the mark.
 */
import { Directory, File, Paths } from 'expo-file-system';
import { launchCameraAsync } from 'expo-image-picker';
import { Asset } from 'expo-media-library';
import { savePendingPhoto } from './pendingPhoto';
import { photos } from './photos';

const folder = new Directory(Paths.cache, 'ImagePicker');
const put = (name: string, content: string) => {
  const file = new File(folder, name);
  file.create({ intermediates: true });
  file.writeSync(content);
  return file;
};

test('what was taken while the phone ended the app behind its camera is kept, not what was chosen before', async () => {
  const chosen = put('chosen.jpeg', 'in the library already');
  // The camera's opening time equals this file's time, and only later files count, so
  // `chosen.jpeg` is left out.
  jest.spyOn(Date, 'now').mockReturnValueOnce(chosen.modificationTime!);
  let taken = '';
  const isOpen = new Promise<void>((tell) => {
    jest.mocked(launchCameraAsync).mockImplementationOnce(() => {
      taken = put('taken.jpeg', 'a meal').uri;
      put('second-try.jpeg', '');
      tell();
      return new Promise(() => undefined); // nobody is there any more
    });
  });
  void photos.take();
  await isOpen;
  expect(await savePendingPhoto()).toBe(true);
  expect(jest.mocked(Asset.create).mock.calls).toEqual([[taken]]);
  // The first call removed the mark, so the same photo isn't saved twice.
  expect(await savePendingPhoto()).toBe(false);
});

test('a camera that was closed leaves nothing to look for', async () => {
  await photos.take();
  put('later.jpeg', 'chosen');
  expect(await savePendingPhoto()).toBe(false);
});
