/*
 * Runs the real service and checks who may see the courses, then compares each film's length with
 * the duration in the list. The length is read from the first bytes of the MP4, so no film is
 * downloaded whole.
 */
import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';

let service: RunningDemoService;
beforeAll(async () => {
  service = await startDemoService({ control: true });
});
afterAll(() => service.close());

test('a course is described to everybody who has the service, and its film is as long as it says', async () => {
  // An account made without services must be refused both the list and a film.
  const outsider = apiOf(service.url, (await service.control.account()).token);
  expect((await outsider('GET /content/movara/list')).body.errno).toBeTruthy();
  expect((await outsider('POST /content/movara/access', { id: 213 })).body.errno).toBeTruthy();

  const { token } = await service.control.account({ services: ['movara'] });
  const api = apiOf(service.url, token);
  const { courses, recommended } = (await api('GET /content/movara/list')).body;
  expect(courses.map(({ id }: { id: number }) => id)).toEqual(expect.arrayContaining(recommended));
  for (const { id, duration } of courses) {
    const { source_uri } = (await api('POST /content/movara/access', { id })).body;
    const start = await fetch(source_uri, { headers: { Range: 'bytes=0-199' } });
    expect(start.status).toBe(206);
    const film = Buffer.from(await start.arrayBuffer());
    // The time scale lies 16 bytes after the start of the name "mvhd", and the length in the four
    // bytes after it.
    const facts = film.indexOf('mvhd') + 16; // the film's time scale and length
    const minutes = film.readUInt32BE(facts + 4) / film.readUInt32BE(facts) / 60;
    // A course that hides its duration sends an empty string and is skipped. The others must last
    // 10 to 59 whole minutes to match this pattern.
    if (duration) expect(duration).toBe(`0:${minutes}`);
  }
});
