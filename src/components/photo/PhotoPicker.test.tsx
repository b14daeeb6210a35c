/*
 * Runs the whole way from the menu to `onPhoto` by pressing the buttons a user would press. The
 * picker, its menu and its cropper are the real ones; what the platform's modules answer is set by
 * spies where a test depends on it. As each step waits for promises, results are awaited with
 * `waitFor`. The tests look at the photo handed over, the files left behind, and what is told when
 * a permission or a photo is missing.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { File } from 'expo-file-system';
import { launchCameraAsync } from 'expo-image-picker';
import { createRef, type ComponentProps } from 'react';
import { permissions } from '@/platform/permissions';
import { photoEditor } from '@/platform/photoEditor';
import { photos } from '@/platform/photos';
import * as alerts from '@/platform/showAlert';
import { renderInApp } from '@/testing/renderInApp';
import { settle } from '@/testing/settle';
import { PhotoPicker, type PhotoPickerHandle } from './PhotoPicker';

const onPhoto = jest.fn();
/**
 * Both photos are 3000 × 2000, from which the sizes expected below follow.
 */
const png = { uri: 'file:///a.png', type: 'image/png', width: 3000, height: 2000 };
const jpeg = { ...png, uri: 'file:///a.jpg', type: 'image/jpeg' };

async function openMenu(props: Partial<ComponentProps<typeof PhotoPicker>> = {}) {
  const picker = createRef<PhotoPickerHandle>();
  renderInApp(<PhotoPicker ref={picker} onPhoto={onPhoto} {...props} />);
  act(() => picker.current!.open());
  await settle(350);
}
/**
 * Fails when there is no such button or more than one, so each press also checks what the screen
 * offers.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/** Until the menu or the cropper has gone, and what comes next is there. */

test('the user cuts a photo to the wanted size', async () => {
  jest.spyOn(photos, 'take').mockResolvedValue(jpeg);
  const edit = jest.spyOn(photoEditor, 'edit');
  await openMenu({ crop: { width: 512, height: 512 }, camera: 'front' });
  press('Zrób nowe zdjęcie');
  await waitFor(() => expect(screen.getByText('Edytuj zdjęcie')).toBeOnTheScreen());
  expect(photos.take).toHaveBeenCalledWith('front');
  // The menu has to be gone by the time the cropper is there.
  expect(screen.queryByRole('button', { name: 'Wybierz z galerii' })).toBeNull();

  // No layout happens by itself in a test, and without one the cropper has no frame. A width of
  // 400 gives a square frame of 368.
  fireEvent(screen.getByTestId('PhotoCropper__Stage'), 'layout', {
    nativeEvent: { layout: { width: 400, height: 800 } },
  });
  press('Wybierz');
  await waitFor(() => expect(onPhoto).toHaveBeenCalledTimes(1));
  // The photo's 2000 pixels of height fill the square, so 2000 of its 3000 pixels of width are
  // seen. Unmoved, it is cut in the middle: (3000 - 2000) / 2 = 500 from the left.
  expect(edit.mock.lastCall![1]).toMatchObject({
    part: { x: 500, y: 0, width: 2000, height: 2000 },
    width: 512,
    height: 512,
  });
  expect(onPhoto.mock.lastCall![0].dataUri).toBe('data:image/jpeg;base64,AAAA');
  await waitFor(() => expect(screen.queryByText('Edytuj zdjęcie')).not.toBeOnTheScreen());
});

// The type stays PNG just for a PNG without a given quality. The scale is 1024 / 3000 in the third
// case, and 2000 times that rounds to 683; in the fourth it would be above 1 and is held at 1.
test.each([
  ['a PNG stays one', png, {}, 'image/png', 3000, 2000],
  ['a quality makes it a JPEG', png, { quality: 0.7 }, 'image/jpeg', 3000, 2000],
  ['a wide one is scaled down', jpeg, { maxWidth: 1024 }, 'image/jpeg', 1024, 683],
  ['a narrow one stays', jpeg, { maxWidth: 4000 }, 'image/jpeg', 3000, 2000],
])('a whole photo: %s', async (_, photo, props, type, width, height) => {
  jest.spyOn(photos, 'choose').mockResolvedValue(photo);
  await openMenu(props);
  // Fast fingers press twice.
  press('Wybierz z galerii');
  // The first press has set the picker's `isPicking` before it waits for anything, so this one
  // returns at once.
  press('Wybierz z galerii');
  await waitFor(() => expect(onPhoto).toHaveBeenCalled());
  expect(onPhoto.mock.calls).toEqual([[expect.objectContaining({ type, width, height })]]);
  expect(photos.choose).toHaveBeenCalledTimes(1);
});

test.each([
  ['the photo and the copy of it go', {}, false],
  ['the copy is its owner’s, if they need a file', { keepsFile: true }, true],
])('of the files %s', async (_, props, isKept) => {
  const [chosen, edited] = [jpeg.uri, 'file:///edited'].map((uri) => new File(uri));
  // Both files are made beforehand, so that a missing one was deleted and not simply never
  // written.
  for (const file of [chosen!, edited!]) file.create({ intermediates: true, overwrite: true });
  jest.spyOn(photos, 'choose').mockResolvedValue(jpeg);
  await openMenu(props);
  press('Wybierz z galerii');
  await waitFor(() => expect(onPhoto).toHaveBeenCalled());
  expect([chosen!.exists, edited!.exists]).toEqual([false, isKept]);
});

test('without the permission no picker opens, and nothing is told to the owner', async () => {
  const choose = jest.spyOn(photos, 'choose').mockResolvedValue(jpeg);
  jest.spyOn(permissions, 'check').mockResolvedValueOnce('blocked');
  const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);
  await openMenu();
  press('Wybierz z galerii');
  await waitFor(() => expect(showAlert.mock.lastCall?.[0]).toBe('Brak uprawnień'));
  // Gives a late call the time to happen, since the two checks below would pass too early
  // otherwise.
  await settle();
  expect(choose).not.toHaveBeenCalled();
  expect(onPhoto).not.toHaveBeenCalled();
});

test('where the camera needs the phone’s storage, its refusal leads to the settings', async () => {
  // The refusal comes from the camera call itself, after the permission step has passed. That is
  // why `onFetching` has already heard true and must hear false again.
  const refusal = Object.assign(new Error(), { code: 'ERR_USER_REJECTED_PERMISSIONS' });
  jest.spyOn(photos, 'take').mockRejectedValue(refusal);
  const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);
  const onFetching = jest.fn();
  await openMenu({ onFetching });
  press('Zrób nowe zdjęcie');
  await waitFor(() => expect(showAlert.mock.lastCall?.[0]).toBe('Brak uprawnień'));
  expect(onFetching.mock.calls).toEqual([[true], [false]]);
});

test('who refuses the camera is not asked again at once, as Android’s picker would', async () => {
  // The real `take` has to be in place: with a mocked one, an unused `launchCameraAsync` would
  // prove nothing.
  jest.spyOn(photos, 'take').mockRestore();
  const check = jest.spyOn(permissions, 'check').mockResolvedValue('denied');
  const request = jest.spyOn(permissions, 'request').mockResolvedValue('denied');
  const onNone = jest.fn();
  await openMenu({ onNone });
  press('Zrób nowe zdjęcie');
  await waitFor(() => expect(onNone).toHaveBeenCalledTimes(1));
  // One refusal ends the attempt: the error skips the camera, the pick yields no photo, and
  // `onNone` is called.
  expect(request).toHaveBeenCalledTimes(1);
  expect(launchCameraAsync).not.toHaveBeenCalled();
  check.mockRestore();
});

// Each case fails at another point: the missing size is noticed before any editing, the second
// photo fails in the editor, and the third never arrives from `choose`. All three have to end in
// the same message.
test.each([
  ['has no size', async () => ({ ...jpeg, width: 0 })],
  ['is no picture', async () => jpeg],
  ['lies in the cloud, without a connection', () => Promise.reject(new Error('no such file'))],
])('a photo that %s is told as unreadable', async (_, choose) => {
  jest.spyOn(photos, 'choose').mockImplementation(choose);
  jest.spyOn(photoEditor, 'edit').mockRejectedValueOnce(new Error('no picture'));
  const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);
  await openMenu();
  press('Wybierz z galerii');
  await waitFor(() => expect(showAlert.mock.lastCall?.[1]).toMatch(/^Nie udało się odczytać/));
  expect(onPhoto).not.toHaveBeenCalled();
});
