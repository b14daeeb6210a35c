/*
 * A person's day of steps, water and weight is entered and ends in the body mass index, and a
 * progress photo is added, viewed and removed. Both tests sign in with the same `person`, whose
 * weight and height the first one's figures rest on. `window.tervantaPhone` plays the phone: it
 * supplies the walked steps and refuses the camera. The results are checked on the screen and, for
 * water and photos, at the service as well.
 */
import { apiOf } from '../server/testing/apiOf';
import { expect, test } from './support/appTest';

/**
 * The path is relative to the directory the tests are started from.
 */
const PHOTO = 'server/features/gallery/photos/anna-1.jpg';
const person = {
  plan: {},
  services: ['play'] as ['play'],
  user: {
    gender: 'female',
    birthday: '1991-04-17',
    weight: '70',
    height: '175',
    profile: { user_complete: 1 },
  },
};

test('a day: steps, water, weight, and the index of it', async ({ page, service, signedIn }) => {
  await signedIn(person);
  const button = (name: string | RegExp) => page.getByRole('button', { name });

  // The Swedish format gives year-month-day, and asking the page gives the browser's local day.
  const day = await page.evaluate(() => new Date().toLocaleDateString('sv'));
  await page.evaluate(
    (today) => window.tervantaPhone.health.walk({ [today]: { steps: 10_400, distance: 7900 } }),
    day,
  );
  await button('Połącz z Google Fit').click();
  // The dots in the pattern match any character, so it doesn't matter which kind of space or mark
  // separates the thousands.
  await expect(button(/10.400 z 10.000 kroków/)).toBeVisible();
  await expect(page.getByText('7.9 km')).toBeVisible();

  await button(/Nawodnienie, 0 L/).click();
  const glasses = page.getByRole('checkbox');
  await expect(glasses).toHaveCount(12);
  // Pressing the fourth of twelve glasses fills all up to it: four glasses make the 1 L shown
  // below, a quarter of a litre each.
  await glasses.nth(3).click();
  await expect(glasses.nth(4)).toBeEnabled();
  await button('Gotowe').click();
  await expect(button(/Nawodnienie, 1 L/)).toBeVisible();
  // Four glasses, one request.
  expect(await service.control.requests('PUT /irrigation')).toHaveLength(1);

  await page.getByRole('tab', { name: 'Więcej' }).click();
  await button('Pomiary ciała').click();
  await button(/Twoja masa ciała/).click();
  // The filter passes over matches that are in the document but not visible.
  await expect(page.getByText('70 kg').filter({ visible: true }).first()).toBeVisible();
  await button('Dodaj pomiar').first().click();
  await page.getByLabel('Podaj wartość...').fill('700');
  await expect(page.getByText('Maksmylana dopuszczalna wartość to 250.')).toBeVisible();
  await button('Zamknij').click();
  // Two values on the same day: the second corrects the first, which is why the button may bear
  // either caption.
  for (const [typed, shown] of [
    ['69,5', '69.5 kg'],
    ['69,1', '69.1 kg'],
  ]) {
    await page
      .getByRole('button', { name: /^(Dodaj pomiar|Edytuj)$/ })
      .first()
      .click();
    await page.getByLabel('Podaj wartość...').fill(typed!);
    await button('Zapisz pomiar').click();
    await expect(page.getByText(shown!).filter({ visible: true }).first()).toBeVisible();
  }
  await expect(page.getByText('Historia pomiarów')).toBeVisible();
  await expect(button('Edytuj')).toBeVisible();

  await page.getByRole('tab', { name: 'Odżywianie' }).click();
  await button(/Kalkulatory/).click();
  await button(/Kalkulator BMI/).click();
  await expect(page.getByLabel('Aktualna masa ciała')).toHaveValue('69.1');
  // The space must be ignored: 70 kg at 1.75 m is 70 / 3.0625 = 22.857, shown as 22.86. The normal
  // range from 18.5 to 25 gives 56.7 and 76.6 kg, rounded to 57 and 77.
  await page.getByLabel('Aktualna masa ciała').fill('7 0');
  await button('Pokaż wynik').click();
  await expect(page.getByText('22.86')).toBeVisible();
  await expect(page.getByText('prawidłową masę ciała')).toBeVisible();
  await expect(page.getByText(/wynosi od 57 do 77 kg/)).toBeVisible();
});

test('a progress photo is added once, looked at and removed', async ({
  page,
  service,
  signedIn,
}) => {
  const { login, token } = await signedIn({
    ...person,
    state: { gallery: { demoPhotos: 'anna' } },
  });
  const asPerson = apiOf(service.url, token);
  // `exact` keeps "Dodaj" from matching "Dodaj zdjęcie".
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  const photos = page.getByRole('button', { name: /^Zdjęcie, / });

  await page.getByRole('tab', { name: 'Więcej' }).click();
  await button('Moja galeria').click();
  await expect(photos).toHaveCount(6);
  // Whoever refuses the camera can choose one all the same.
  await page.evaluate(() => window.tervantaPhone.permissions.set('camera', 'blocked'));
  await button('Dodaj zdjęcie').click();
  await button('Wybierz zdjęcie').click();
  // The waiting starts before the press and isn't awaited yet; started afterwards it could miss
  // the event, awaited here it would block the press.
  const chooser = page.waitForEvent('filechooser');
  await button('Wybierz z galerii').click();
  await (await chooser).setFiles(PHOTO);
  await expect(button('Zmień zdjęcie')).toBeVisible();
  await page.getByLabel('Opis (opcjonalnie)').fill('Nowy rok');
  // The first attempt gets HTML where JSON is usual. The form must stay filled, and the second
  // press must add one photo: 6 become 7.
  await service.control.refuseNext('PUT /user/gallery/', '<html>Bad gateway</html>', {
    status: 502,
  });
  await button('Dodaj').click();
  await button('OK').click();
  await button('Dodaj').click();
  await expect(photos).toHaveCount(7);

  // The viewer follows arrows, swipes and removals.
  await photos.first().click();
  const viewer = page.getByRole('dialog', { name: 'Zdjęcie sylwetki' });
  await expect(viewer.getByText('Nowy rok')).toBeVisible();
  await viewer.getByRole('button', { name: 'Następne zdjęcie' }).click();
  await expect(viewer.getByText('Prawie dwa lata później')).toBeVisible();
  const { width, height } = page.viewportSize()!;
  // A drag to the right, from a fifth to four fifths of the width, goes back to the photo before;
  // the steps produce moves in between.
  await page.mouse.move(width * 0.2, height / 2);
  await page.mouse.down();
  await page.mouse.move(width * 0.8, height / 2, { steps: 5 });
  await page.mouse.up();
  await expect(viewer.getByText('Nowy rok')).toBeVisible();

  // The question is looked up in the whole page, not inside the viewer.
  const remove = async () => {
    await viewer.getByRole('button', { name: 'Usuń' }).click();
    await button('Tak, usuwam!').click();
  };
  await remove();
  await expect(viewer.getByText('Prawie dwa lata później')).toBeVisible();
  // Six photos are left and the first is shown, so five steps reach the last.
  for (let turn = 0; turn < 5; turn += 1) {
    await viewer.getByRole('button', { name: 'Następne zdjęcie' }).click();
  }
  await expect(viewer.getByText('Pierwszy dzień')).toBeVisible();
  const { body } = await asPerson('GET /user/gallery/list');
  // The address is fetched before the removal, since the list won't hold it afterwards. The 200
  // shows that it is right, so the later 404 means the picture is gone.
  const address = body.images.at(-1).image.url;
  expect((await page.request.get(address)).status()).toBe(200);
  await remove();
  // With no photo after the removed one, the viewer falls back to the one before.
  await expect(viewer.getByText('Po trzech miesiącach')).toBeVisible();
  const { state } = await service.control.state(login);
  // Seven less the two removed.
  expect((state.gallery as { photos: object[] }).photos).toHaveLength(5);
  expect((await page.request.get(address)).status()).toBe(404);
});
