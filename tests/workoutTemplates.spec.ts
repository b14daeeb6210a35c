import { expect, test } from './support/appTest';
import { openRoute } from './support/openRoute';

test('somebody builds an own plan with a circuit, over a refused save', async ({
  page,
  service,
  signedIn,
}) => {
  const { login } = await signedIn({ plan: {}, user: { gender: 'male' } });
  await page.getByRole('tab').first().waitFor();
  await openRoute(page, 'TrainingLog23');
  await openRoute(page, 'TrainingLog23Template');
  const save = page.getByRole('button', { name: 'Zapisz zmiany' });
  await save.click();
  await expect(page.getByText('Proszę podać nazwę planu.').first()).toBeVisible();
  await page.getByLabel('Nazwa planu').fill('Plan A');

  const pick = async (...words: string[]) => {
    const picker = page.getByRole('dialog', { name: 'Wybór ćwiczeń' });
    for (const word of words) {
      await picker.getByPlaceholder('Nazwa ćwiczenia...').fill(word);
      await picker.getByRole('checkbox').first().click();
    }
    await picker.getByRole('button', { name: `Dodaj, wybrane: ${words.length}` }).click();
    await expect(picker).toHaveCount(0);
  };
  await page.getByRole('button', { name: 'Dodaj ćwiczenie', exact: true }).click();
  await pick('plecach sztang'); // words in any order
  await page.getByRole('button', { name: 'Utwórz grupę ćwiczeń' }).click();
  await page.getByRole('button', { name: 'Ćwiczenia obwodowe' }).click();
  await save.click();
  await expect(page.getByText(/muszą zawierać minimum jedno ćwiczenie/)).toBeVisible();
  await page.getByRole('button', { name: 'Dodaj ćwiczenie: Obwód' }).click();
  await pick('POMPKI klas', 'deska na przedr');

  await service.control.dropNext('POST /training/diary/v2/template');
  await save.click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await save.click();
  await expect(save).toHaveCount(0);
  const { state } = (await service.control.state(login)) as any;
  expect(state.workoutLog.templates).toMatchObject([
    {
      title: 'Plan A',
      type: 'custom',
      items: [{ exerciseId: 1941 }, { type: 'circuit', items: [{ exerciseId: 1832 }, {}] }],
    },
  ]);
});
