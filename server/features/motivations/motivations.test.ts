/*
 * Starts the service and requests the picture of each motivator, and the film and poster of each
 * story, to prove that none is missing.
 */
import { clips } from '../../../src/features/motivations/clips/clips';
import { type RunningDemoService, startDemoService } from '../../listen';
import { motivations } from './motivations';

let service: RunningDemoService;
beforeAll(async () => {
  service = await startDemoService();
});
afterAll(() => service.close());

test('every motivator has its picture, every story its film with a poster', async () => {
  const paths = [
    ...motivations.map(({ id }) => `/media/motivations/${id}.webp`),
    ...clips.flatMap(({ video_url }) => {
      // Only the path is kept, so the file is asked of the service under test and not of the host
      // in the clip's address. The poster's name is the film's with .jpg added.
      const { pathname } = new URL(video_url);
      return [pathname, `${pathname}.jpg`];
    }),
  ];
  // Paths that fail are collected, so that one run names all the missing files.
  const missing = await Promise.all(
    paths.map(async (path) => ((await fetch(service.url + path)).ok ? [] : [path])),
  );
  expect(missing.flat()).toEqual([]);
});
