/*
 * Checks favourites, ratings and partial video delivery against a running service, and looks on
 * disk for the atlas media. The first two tests share one service started for the file; the last
 * needs only the snapshot and the media folder.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { makeSnapshot } from '../../../drawing/atlas/makeSnapshot';
import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';

let service: RunningDemoService;
beforeAll(async () => {
  service = await startDemoService({ control: true });
});
afterAll(() => service.close());

test('flips favourites and keeps the last rating', async () => {
  const api = apiOf(service.url, (await service.control.account()).token);
  const flip = async (...items: unknown[]) =>
    (await api('POST /user/favorite/exercises', { items })).body.User.profile.favoriteExercises;
  // Ids may come as text but are kept as numbers. Sending 5592 again takes it off.
  expect(await flip(5592, '1893')).toEqual([5592, 1893]);
  expect(await flip(5592)).toEqual([1893]);
  await api('POST /user/exercise/rate', { article_id: 1893, rate: 2 });
  await api('POST /user/exercise/rate', { article_id: '1893', rate: 4 });
  // A rating of 6 is refused, so 5592 is missing from the rates below.
  expect(
    (await api('POST /user/exercise/rate', { article_id: 5592, rate: 6 })).body.errno,
  ).toBeTruthy();
  expect((await api('GET /user/data')).body.exercise_rates).toEqual({ 1893: 4 });
});

test('sends parts of a clip, as players ask for them', async () => {
  const address = `${service.url}/media/atlas/male/deadlift.mp4`;
  // Both ends of a range count, so this asks for four bytes: the type of an MP4 file's first box.
  const part = await fetch(address, { headers: { Range: 'bytes=4-7' } });
  expect(part.status).toBe(206);
  expect(part.headers.get('content-type')).toBe('video/mp4');
  expect(await part.text()).toBe('ftyp');
});

test('every exercise has its picture and its clip (else run drawing/atlas/film.ts)', () => {
  const atlas = makeSnapshot();
  const pictures = [...atlas.male.categories, ...atlas.female.categories].flatMap((category) => [
    category.image,
    ...category.articles.map(({ image }) => image),
  ]);
  // Maps each picture's address to the media folder beside this test and expects a clip of the
  // same name next to it, for categories as well as exercises.
  const missing = pictures
    .map((address) => join(__dirname, new URL(address).pathname.replace('/media/atlas', 'media')))
    .flatMap((picture) => [picture, picture.replace('.jpg', '.mp4')])
    .filter((file) => !existsSync(file));
  expect(missing).toEqual([]);
});
