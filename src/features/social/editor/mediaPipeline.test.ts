/*
 * Follows films and photos through the media pipeline: being made smaller, validated, uploaded,
 * removed and discarded. Each test builds its own attachment list, queues the answers of the
 * service or failures of the compressor, and then checks the list, the files left on disk and the
 * requests made. `settle` lets work that was started without being awaited run on before the
 * checks.
 */
import { File } from 'expo-file-system';
import { compress } from 'react-native-video-trim';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { settle } from '@/testing/settle';
import { createAttachments, newItem } from './attachments';
import { addVideo, discardMedia, removeMedia, uploadMedia, validateMedia } from './mediaPipeline';

const compressing = jest.mocked(compress);
const isThere = (uri: string) => new File(uri).exists;

const film = { uri: 'file:///cache/film.mov', type: 'video/quicktime', duration: 20, width: 1080 };
const photo = (name: string) =>
  newItem({ kind: 'image', uri: `file:///${name}`, mime: 'image/jpeg', status: 'done' });
const makeFilm = () => new File(film.uri).create({ intermediates: true, overwrite: true });
// The pipeline deletes the working copy in many of these tests, so each one starts with a new
// file.
beforeEach(makeFilm);

const media = (key: string) => ({ media_public_key: key, media_url: `https://x/${key}` });
const IMAGES = 'social/post/p1/upload/media/image';

test('a film is made smaller at once, no wider than 512; too long or of no length it is refused', async () => {
  const attachments = createAttachments();
  // 61 is just over the limit of 60, and 0 stands for a length that isn't known. Both are refused
  // before an item is made, and the copy is deleted.
  for (const duration of [61, 0]) {
    makeFilm();
    addVideo(attachments, { ...film, duration });
    expect(isThere(film.uri)).toBe(false);
  }
  expect(attachments.all()).toEqual([]);
  makeFilm();

  // Rounded down this is 60, which is not above the limit.
  addVideo(attachments, { ...film, duration: 60.02 }); // stopped by its own limit
  // No waiting is needed here: the compression runs up to its first `await` inside `addVideo`, and
  // the status is changed before that.
  expect(attachments.all()[0]?.status).toBe('processing');
  await expect(validateMedia(attachments)).rejects.toBe('Błąd przetwarzania mediów.');
  await settle();
  expect(attachments.all()[0]).toMatchObject({
    status: 'done',
    uri: 'file:///cache/smaller.mp4',
    mime: 'video/mp4',
  });
  expect(compressing.mock.lastCall).toEqual([
    film.uri,
    { width: 512, bitrate: 1_500_000, outputExt: 'mp4' },
  ]);
  expect(isThere(film.uri)).toBe(false);
});

test('a film that can’t be made smaller may be sent as it is', async () => {
  // One failure for the try that `addVideo` starts, one for the second try in `validateMedia`.
  // Neither is thrown on; the film just goes back to "raw".
  compressing.mockRejectedValueOnce(new Error()).mockRejectedValueOnce(new Error());
  const attachments = createAttachments();
  addVideo(attachments, film);
  await settle();
  await validateMedia(attachments);
  expect(attachments.all()[0]).toMatchObject({ status: 'raw', uri: film.uri });
  answer('social/post/p1/upload/media/video', { media: { media_public_key: 'v' } }); // nothing to show
  await uploadMedia(attachments, 'p1');
  expect(attachments.all()[0]).toMatchObject({ id: 'v', status: 'done', uri: film.uri });
  discardMedia(attachments);
  expect(isThere(film.uri)).toBe(false);
});

test('a post waits for a film that is made smaller at the second try', async () => {
  compressing.mockRejectedValueOnce(new Error());
  const attachments = createAttachments();
  addVideo(attachments, film);
  await settle();
  await validateMedia(attachments);
  expect(attachments.all()[0]).toMatchObject({ status: 'done', mime: 'video/mp4' });
});

test('a film whose editor was left meanwhile leaves no file', async () => {
  const attachments = createAttachments();
  addVideo(attachments, film);
  // The list is emptied while the compression is still running. Its result then finds no item
  // under the key, so the smaller file is deleted as well.
  discardMedia(attachments);
  await settle();
  expect([film.uri, 'file:///cache/smaller.mp4'].filter(isThere)).toEqual([]);
  expect(attachments.all()).toEqual([]);
});

test('of three photos only those that are missing are sent again, whatever is removed meanwhile', async () => {
  const attachments = createAttachments();
  const [one, two, three] = [photo('1'), photo('2'), photo('3')];
  attachments.set([one, two, three]);
  answer(IMAGES, { media: media('a') });
  const release = holdAnswers(IMAGES);
  const sending = uploadMedia(attachments, 'p1');
  await settle();
  // Its status is "uploading", so this call returns without doing anything. The third photo isn't
  // busy and has no `id`: it leaves the list without a request.
  await removeMedia(attachments, one.key); // it is on its way
  await removeMedia(attachments, three.key);
  // Queued before the release, because the second photo is sent as soon as the first has its
  // answer.
  answer(IMAGES, { errno: 403, error: 'Za duży plik.' });
  release();
  await expect(sending).rejects.toBe('Błąd dodawania mediów.');
  expect(attachments.all()).toMatchObject([
    { key: one.key, id: 'a', status: 'done' },
    { key: two.key, status: 'done' },
  ]);

  answer(IMAGES, { media: media('b') });
  await uploadMedia(attachments, 'p1');
  // The first photo once and the second twice; the third was never sent.
  expect(requestsTo(IMAGES)).toHaveLength(3);
  expect(attachments.find(two.key)?.id).toBe('b');
});

test('a photo that arrived without an answer is not sent twice', async () => {
  const attachments = createAttachments();
  attachments.set([photo('1')]);
  loseConnection(IMAGES);
  // After the lost answer the post is read again. It lists `a`, which no attachment holds yet, so
  // that key goes to the photo.
  answer('social/post/p1', { post: { media: [media('a')] } });
  await uploadMedia(attachments, 'p1');
  expect(attachments.all()[0]?.id).toBe('a');
  expect(requestsTo(IMAGES)).toHaveLength(1);
});
