/*
 * Builds a workout plan through the editor, saves it and opens it again after a reload to compare
 * its rows. On the way, saving is refused for a missing name and for an empty circuit, then fails
 * once on a dropped request, and the editor has to keep what was built each time.
 */
import { expect, test } from './support/appTest';
import { openRoute } from './support/openRoute';

test('somebody builds an own plan with a circuit, over a lost save, and finds it in the log', async ({
  page,
  service,
  signedIn,
}) => {
  await signedIn({ plan: {}, user: { gender: 'male' } });
  await page.getByRole('tab').first().waitFor();
  await openRoute(page, 'TrainingLog23');
  await page.getByRole('button', { name: 'Utwórz własny plan' }).click();
  const save = page.getByRole('button', { name: 'Zapisz zmiany' });
  await save.click();
  await expect(page.getByText('Proszę podać nazwę planu.').first()).toBeVisible();
  await page.getByLabel('Nazwa planu').fill('Plan A');

  // Searches and ticks the first hit for each phrase, then confirms. The button's name carries the
  // count, so two phrases need 'Dodaj, wybrane: 2': a tick must outlast the next search. Waiting
  // for the dialog to go keeps later clicks on the editor.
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
  // The circuit is still empty here, which is what this save is refused for.
  await save.click();
  await expect(page.getByText(/muszą zawierać minimum jedno ćwiczenie/)).toBeVisible();
  await page.getByRole('button', { name: 'Dodaj ćwiczenie: Obwód' }).click();
  await pick('POMPKI klas', 'deska na przedr');

  await service.control.dropNext('POST /training/diary/v2/template');
  await save.click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await save.click();

  await expect(page.getByRole('button', { name: 'Plan A', exact: true })).toBeVisible();

  // Another day the service still has it, as it was built.
  await page.reload();
  await page.getByRole('tab').first().waitFor();
  await openRoute(page, 'TrainingLog23');
  await page.getByRole('button', { name: 'Opcje planu Plan A' }).click();
  await page.getByRole('menuitem', { name: 'Edytuj' }).click();
  await expect(page.getByRole('heading', { name: 'Obwód' })).toBeVisible();
  const rows = page.getByRole('button', { name: /^Opcje: / });
  // One squat, the circuit itself and its two exercises make 4. This check retries until the rows
  // are there, while `evaluateAll` below reads at once without waiting.
  await expect(rows).toHaveCount(4);
  const names = await rows.evaluateAll((all) => all.map((row) => row.getAttribute('aria-label')));
  // The order counts too: the circuit comes before its exercises, in the order they were picked.
  expect(names).toEqual([
    'Opcje: Przysiad ze sztangą na plecach',
    'Opcje: Obwód',
    expect.stringMatching(/pompki klas/i),
    expect.stringMatching(/przedr/i),
  ]);
});
