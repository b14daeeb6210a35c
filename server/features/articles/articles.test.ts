/*
 * Opens each article through a running service, unpacks its page, gathers the addresses it uses on
 * that service and checks that they all answer with 200.
 */
import { inflateText } from '../../../src/core/inflateText';
import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';
import { allArticles } from './readArticles';

let service: RunningDemoService;
beforeAll(async () => {
  service = await startDemoService({ control: true });
});
afterAll(() => service.close());

test('every article opens, and all its pictures and articles named in it exist', async () => {
  const { token } = await service.control.account();
  const api = apiOf(service.url, token);
  // A set, as pages may share pictures and links, and each address needs one request.
  const addresses = new Set<string>();
  for (const { id } of allArticles()) {
    const { bgz_html } = (await api(`GET /article/${id}?mode=dark`)).body;
    const page = inflateText(bgz_html);
    // Leaving out "#" skips the links of the table of contents.
    for (const [, address] of page.matchAll(/(?:src|href)="([^"#]+)"/g)) {
      if (address!.startsWith(service.url)) addresses.add(address!);
    }
  }
  const statuses = await Promise.all(
    [...addresses].map(async (address) => [address, (await fetch(address)).status]),
  );
  expect(statuses.filter(([, status]) => status !== 200)).toEqual([]);
  // Guards against an empty search, which would pass the check above without testing anything.
  expect(addresses.size).toBeGreaterThan(allArticles().length);
});
