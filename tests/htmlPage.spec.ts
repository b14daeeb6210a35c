/*
 * HTML that comes from the service is shown in a frame, and these tests check what it can reach
 * and where its links lead. Each test answers the app's request with its own HTML, opens the
 * screen and goes on working inside the frame that `shownPage` finds. Links to outside are looked
 * up in `window.tervantaPhone.opened`, while links to places and to relative addresses must stay
 * inside the frame.
 */
import { expect, test } from './support/appTest';
import { openRoute } from './support/openRoute';
import { shownPage } from './support/shownPage';

const VITAMINS = 'https://sklep.example/witaminy';
const OTHER_SITE = 'https://inna.example/';

/** Plays the part of a page that the app has put into its frame. */
const PRETENDER = `<p>Inna strona</p><script>
  const line = new MessageChannel();
  parent.postMessage('', '*', [line.port2]);
  line.port1.postMessage('pressed link: ${OTHER_SITE}');
</script>`;

test("a page of the service can't reach the app, and only its own links are heard", async ({
  page,
  signedIn,
}) => {
  // The margin of 3000 pixels keeps the last paragraph out of view, so that a jump to it can be
  // told from standing still.
  const html = `<!doctype html>
    <a href="${VITAMINS}">Witaminy</a> <a href="#dol">Na dół</a>
    <p id="dol" style="margin-top: 3000px">Koniec</p>`;
  await page.route('**/plan/supplementation', (route) =>
    route.fulfill({ json: { supplementation: { html } } }),
  );
  // The other site is answered from here too, so the test needs no network for it.
  await page.route(OTHER_SITE, (route) =>
    route.fulfill({ contentType: 'text/html', body: PRETENDER }),
  );
  await signedIn({ plan: {} });
  await page.getByRole('tab', { name: 'Odżywianie' }).click();
  await page.getByRole('button', { name: 'Ogólne zalecenia suplementacyjne' }).click();
  const advice = await shownPage(page);

  await expect(advice.getByText('Koniec')).not.toBeInViewport();
  await advice.getByRole('link', { name: 'Na dół' }).click();
  await expect(advice.getByText('Koniec')).toBeInViewport();

  // This runs inside the frame. An attempt that throws adds nothing, one that succeeds adds its
  // name: were just the cookies readable, the result would be ["cookies"].
  const reached = await advice.locator('body').evaluate(() => {
    const attempts = {
      app: () => parent.document.title,
      token: () => parent.sessionStorage.getItem('authToken'),
      storage: () => sessionStorage.length,
      cookies: () => document.cookie,
    };
    return Object.entries(attempts).flatMap(([name, attempt]) => {
      try {
        // The value doesn't matter, just whether reading it throws.
        attempt();
        return name;
      } catch {
        return [];
      }
    });
  });
  expect(reached).toEqual([]);

  // A frame beside it, and then another page in the frame itself, pretend that links were pressed.
  await page.evaluate((text) => {
    document.body.append(Object.assign(document.createElement('iframe'), { srcdoc: text }));
  }, PRETENDER);
  await expect(page.frameLocator('iframe').last().getByText('Inna strona')).toBeAttached();
  // With a second frame in the document, `first()` picks the one the app itself put there.
  await advice.first().getByRole('link', { name: 'Witaminy' }).click();
  await advice
    .first()
    .locator('body')
    .evaluate((_, address) => location.assign(address), OTHER_SITE);
  await expect(advice.first().getByText('Inna strona')).toBeVisible();
  // Messages arrive some time after the press, hence the poll. The list must hold the one link
  // that was really pressed; a believed pretender would have added the other site's address.
  await expect.poll(() => page.evaluate(() => window.tervantaPhone.opened)).toEqual([VITAMINS]);
});

test('a page with a base address keeps its relative links inside, and its places its own', async ({
  page,
  signedIn,
  service,
}) => {
  // With a base address, "#dol" resolves to the service's root plus the fragment, which is another
  // document than the shown one. It must scroll within the page all the same, while "kontakt"
  // leads to a page of the service.
  const html = `<!doctype html><base href="${service.url}/">
    <a href="kontakt">Kontakt</a> <a href="#dol">Na dół</a>
    <p id="dol" style="margin-top: 3000px">Koniec</p>`;
  await page.route('**/plan/supplementation', (route) =>
    route.fulfill({ json: { supplementation: { html } } }),
  );
  await signedIn({ plan: {} });
  await page.getByRole('tab', { name: 'Odżywianie' }).click();
  await page.getByRole('button', { name: 'Ogólne zalecenia suplementacyjne' }).click();
  const advice = await shownPage(page);

  await advice.getByRole('link', { name: 'Na dół' }).click();
  await expect(advice.getByText('Koniec')).toBeInViewport();
  // The page goes with the press, and its browser may never say that the press has ended.
  const press = advice.getByRole('link', { name: 'Kontakt' }).click();
  // The click isn't awaited, so a rejection without this handler would count as unhandled and fail
  // the test.
  press.catch(() => undefined);
  await expect(advice.getByRole('heading', { name: 'Kontakt' })).toBeVisible();
  expect(await page.evaluate(() => window.tervantaPhone.opened)).toEqual([]);

  // None of this lies in the way back.
  await page.goBack();
  // One step back must be enough, though a place was jumped to and a link followed inside the
  // frame.
  await expect(
    page.getByRole('button', { name: 'Ogólne zalecenia suplementacyjne' }),
  ).toBeVisible();
});

test('a training plan opens at its routine and stays there, and its links lead to their places', async ({
  page,
  signedIn,
}) => {
  const heading = (name: string) =>
    `<p style="height: 1500px">Opis</p><a class="grid-title-collapse" href="#">${name}</a>`;
  // Every press adds " otwarty" to a heading, so its text counts the presses. The margin below the
  // last paragraph leaves room to scroll "Trening B" up to the top edge.
  const html = `<!doctype html><body class="screen-extended"><a href="#dol">Na dół</a>
    ${heading('Trening A')}${heading('Trening B')}
    <p id="dol" style="margin: 1500px 0">Koniec</p>
    <script>
      document.querySelectorAll('.grid-title-collapse').forEach(function (link) {
        link.onclick = function () { link.textContent += ' otwarty'; };
      });
    </script></body>`;
  await page.route('**/plan/training/?**', (route) =>
    route.fulfill({ json: { training: { html } } }),
  );
  await signedIn({ plan: {} });
  await expect(page.getByRole('tab', { name: 'Odżywianie' })).toBeVisible();
  await openRoute(page, 'TrainingPlan', { routineName: 'Trening B' });
  const plan = await shownPage(page);

  // The app has to press this heading by itself; otherwise its name would still be "Trening B"
  // alone.
  const routine = plan.getByRole('link', { name: 'Trening B otwarty' });
  const top = () => routine.evaluate((link) => Math.round(link.getBoundingClientRect().top));
  await expect.poll(top).toBe(0);
  // A link to "#" would by default scroll to the top of the document, 3000 pixels of filler away;
  // the heading must stay in view instead.
  await routine.click();
  await expect(plan.getByText('Trening B otwarty otwarty')).toBeInViewport();
  await plan.getByRole('link', { name: 'Na dół' }).click();
  await expect(plan.getByText('Koniec')).toBeInViewport();
});
