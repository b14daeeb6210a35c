/*
 * Tests the gallery's screens, actions and store together, with the service's answers set by
 * helpers. Much of it is about lost answers: a photo may have been kept although the phone never
 * heard so, and must be neither sent twice nor mistaken for somebody else's. The rest covers
 * incomplete records, removal, and the viewer's place while the list changes. An answer set later
 * replaces the earlier one for its address, so the order of these calls within a test tells the
 * story.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { File, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import type { PhotoPicker } from '@/components/photo/PhotoPicker';
import { goBack, navigate } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { signedOut } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';
import { showAlert } from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { lookAgainOn, stayOn } from '@/testing/lookAgainOn';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { addPhoto, getGallery } from './actions';
import GalleryAddScreen from './GalleryAddScreen';
import GalleryScreen from './GalleryScreen';
import { removePhoto } from './store';

jest.mock('@/platform/showAlert');

/**
 * Holds the onPhoto of the picker last rendered, so a test can hand over a photo without a camera
 * or library.
 */
let choosePhoto: React.ComponentProps<typeof PhotoPicker>['onPhoto'];
jest.mock('@/components/photo/PhotoPicker', () => ({
  // Draws nothing and passes the callback out on each render, so that `choosePhoto` doesn't go
  // stale.
  PhotoPicker: ({ onPhoto }: React.ComponentProps<typeof PhotoPicker>) => {
    choosePhoto = onPhoto;
    return null;
  },
}));

const LIST = 'user/gallery/list/';
const NEW = 'user/gallery/';
const url = 'https://x.pl/1.jpg';

const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
};
beforeEach(() => {
  store.dispatch(signedOut());
  // The mock outlives a test, and some tests count its calls.
  jest.mocked(showAlert).mockClear();
});

const open = async () => {
  openScreens({ GalleryBrowse: GalleryScreen, GalleryAdd: GalleryAddScreen });
  await settle();
};

test('a photo that lacks one of its pictures shows the other; one without any is left out', async () => {
  const photo = { id: 1, title: 'Start', date: '2026-05-04 10:00:00', image: { url } };
  // Photo 1 has no thumb and photo 2 an empty list for its image; each is shown by the picture it
  // does have. The null entry and photo 3, which has neither picture, don't reach the grid. The
  // null title of photo 2 leaves no trace in its label.
  const images = [null, photo, { ...photo, id: 2, title: null, image: [], thumb: { url } }];
  answer(LIST, { images: [...images, { ...photo, id: 3, image: null }] });
  await open();
  const shown = screen.getAllByRole('button', { name: /^Zdjęcie/ });
  expect(shown.map(({ props }) => props.accessibilityLabel)).toEqual([
    'Zdjęcie, 04-05-2026, Start',
    'Zdjęcie, 04-05-2026',
  ]);
  // The answer said nothing of can_upload, which counts as not allowed.
  expect(screen.queryByRole('button', { name: 'Dodaj zdjęcie' })).toBeNull();
});

const date = '2026-05-04 10:00:00';
const listed = (...images: object[]) => answer(LIST, { can_upload: true, images });
const openNew = async () => {
  await act(async () => navigate('GalleryAdd'));
  await settle();
};
/**
 * Wrapped in act because the choice changes the form's state from outside the screen.
 */
const choose = (data: string) =>
  act(async () => choosePhoto({ dataUri: `data:image/jpeg;base64,${data}` } as never));

test('a photo of which neither answer nor list tells is not taken for added, nor sent twice', async () => {
  // An empty gallery may come as an object instead of a list, and has to open all the same.
  answer(LIST, { can_upload: true, images: {} });
  await open();
  await openNew();
  await choose('AA');
  loseConnection(NEW);
  // With the list cut off too, the app can't look up whether the photo arrived, so it must report
  // a failure and keep the form open.
  loseConnection(LIST);
  await press('Dodaj');
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(navigationRef.getCurrentRoute()?.name).toBe('GalleryAdd');
  expect(store.getState().gallery.loaded).toBe(false); // whoever opens the gallery next has it read anew

  // Now the list shows a new photo with the same, empty title. The second press finds it there and
  // closes the form; the count of one request shows that nothing was uploaded again.
  listed({ id: 1, date, image: { url } });
  await press('Dodaj');
  expect(navigationRef.getCurrentRoute()?.name).toBe('GalleryBrowse');
  expect(requestsTo(NEW)).toHaveLength(1);
});

test('a photo from another phone isn’t taken for the one that got lost, and so isn’t replaced', async () => {
  listed();
  // Both attempts share the key 'lost', so the second is treated as a changed repeat of the first,
  // which may take back what the first left behind.
  const add = (image: string) => store.dispatch(addPhoto({ title: 'Przód', image }, 'lost'));
  loseConnection(NEW);
  await expect(add('AA')).rejects.toBeTruthy();
  // New since the first attempt, but titled 'Bok' and not 'Przód'. Taking it for the lost one
  // would delete another phone's photo.
  listed({ id: 2, title: 'Bok', date, image: { url } });
  answer(NEW, {});
  await add('BB');
  expect(requestsTo().filter(({ method }) => method === 'DELETE')).toEqual([]);
});

test('a photo goes once the service has removed it, from the phone’s store of pictures too', async () => {
  // Real files stand in for the picture cache, so the test can see whether they are deleted.
  const stored = (name: string) => new File(Paths.cache, 'pictures', name);
  jest
    .spyOn(Image, 'getCachePathAsync')
    .mockImplementation(async (address) => stored(address.slice(13)).uri.replace('file://', ''));
  const photos = [1, 2].map((id) => {
    stored(`${id}.jpg`).create({ intermediates: true, overwrite: true });
    return { id, date: `2026-05-0${id} 10:00:00`, image: { url: `https://x.pl/${id}.jpg` } };
  });
  listed(...photos);
  await open();
  await press('Zdjęcie, 01-05-2026');
  const remove = async () => {
    await press('Usuń');
    // The press only asks the question; the removal starts with the confirming button, found among
    // the alert's third argument.
    const [, , answers] = jest.mocked(showAlert).mock.lastCall!;
    await act(async () => answers!.find(({ text }) => text === 'Tak, usuwam!')!.onPress!());
    await settle();
  };
  // A refusal from the service must leave both the photo in the store and its file on the phone.
  answer('user/gallery/1', { errno: 403, error: 'Nie teraz.' });
  await remove();
  expect(store.getState().gallery.images).toHaveLength(2);
  expect(stored('1.jpg').exists).toBe(true);
  answer('user/gallery/1', {});
  await remove();
  // Photo 2 was never removed, so its file has to survive the clearing.
  expect(['1.jpg', '2.jpg'].filter((name) => stored(name).exists)).toEqual(['2.jpg']);
  expect(screen.queryByRole('button', { name: 'Zdjęcie, 01-05-2026' })).toBeNull();
});

test('a photo on view stays there when another phone adds one, and gives way to the next', async () => {
  const photo = (id: number) => ({
    id,
    title: `Zdjęcie ${id}`,
    date,
    image: { url: `${url}${id}` },
  });
  // Fixes the day, so that looking again on the next one makes the gallery load anew.
  stayOn('2026-05-05');
  listed(photo(3), photo(2), photo(1));
  await open();
  await press('Zdjęcie, 04-05-2026, Zdjęcie 2');
  // A reload that fails behind an open gallery stays silent and keeps what is shown.
  loseConnection(LIST);
  await lookAgainOn('2026-05-06');
  expect(showAlert).not.toHaveBeenCalled();
  // Photo 4 comes in front, which moves photo 2 from place 1 to place 2; the viewer has to follow
  // it.
  listed(photo(4), photo(3), photo(2), photo(1));
  await lookAgainOn('2026-05-06');
  expect(store.getState().gallery.images).toHaveLength(4);
  expect(screen.getByText('Zdjęcie 2')).toBeOnTheScreen();
  // Leaves [4, 3, 1]. Place 2 now belongs to photo 1, which is shown next.
  act(() => void store.dispatch(removePhoto(2)));
  expect(screen.getByText('Zdjęcie 1')).toBeOnTheScreen();
  // Another shift, from place 2 to 3, shows that the viewer now holds on to photo 1 by its id.
  listed(photo(5), photo(4), photo(3), photo(1));
  await act(async () => store.dispatch(getGallery(true)));
  expect(screen.getByText('Zdjęcie 1')).toBeOnTheScreen();
});

// Taking back the first photo has to work out the same whether the service removes it now or says
// that it is already gone.
test.each([
  ['is there', {}],
  ['is gone by then', { errno: 404, error: 'Nie ma już tego zdjęcia.' }],
])(
  'another photo chosen after a lost answer takes the place of the first, which %s',
  async (_, removal) => {
    listed();
    await open();
    await openNew();
    await choose('AA');
    loseConnection(NEW);
    await press('Dodaj');
    // Another picture under the same form, so the next press sends a change and not a mere repeat.
    await choose('BBBB');
    // The lost upload did arrive, as photo 1, and is found by being new and equally untitled.
    listed({ id: 1, date, image: { url } });
    answer(`${NEW}1`, removal);
    answer(NEW, {});
    // Holds the removal, so that the list can be emptied before it is answered; from then on the
    // service no longer lists photo 1.
    const release = holdAnswers(`${NEW}1`);
    await press('Dodaj');
    listed();
    release();
    await settle();
    expect(requestsTo(`${NEW}1`)).toMatchObject([{ method: 'DELETE' }]);
    // One upload for each picture: the lost first one and its replacement.
    expect(requestsTo(NEW)).toHaveLength(2);
  },
);

test('the gallery hears of a photo whose author went back while it was sent', async () => {
  listed();
  await open();
  await openNew();
  await choose('AA');
  answer(NEW, {});
  // The upload is still on its way when the user goes back, so the gallery at first shows no
  // photo.
  const release = holdAnswers(NEW);
  await press('Dodaj');
  await act(async () => goBack());
  await settle();
  expect(screen.queryByRole('button', { name: /^Zdjęcie/ })).toBeNull();
  // Set before the upload is let go, because addPhoto reads the list again as soon as it succeeds.
  // That reload, and not the closed form, brings the photo into the gallery.
  listed({ id: 1, date, image: { url } });
  release();
  await settle();
  expect(screen.getByRole('button', { name: /^Zdjęcie/ })).toBeOnTheScreen();
});
