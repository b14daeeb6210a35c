/*
 * Opens a conversation of 45 messages at its newest one and scrolls up to the oldest. The mark for
 * news must vanish from the tab once the conversation is open, and the older messages must arrive
 * without gaps or repeats.
 */
import { expect, test } from './support/appTest';

test('the dot of a new answer goes when it is read, and older messages come while one scrolls', async ({
  page,
  signedIn,
}) => {
  // Index 0 is 45 days old and index 44 one day old. Even indexes come from the expert, so the
  // newest message is an answer.
  const talk = Array.from({ length: 45 }, (_, index) => ({
    daysAgo: 45 - index,
    time: '10:00',
    expert: index % 2 === 0,
    text: `Wiadomość ${index + 1}`,
  }));
  await signedIn({ state: { chat: { talk } } });
  await page.getByRole('tab', { name: 'Więcej, nowe' }).click();
  await page.getByRole('button', { name: 'Kontakt z ekspertem, nowa wiadomość' }).click();
  const first = page.getByText('Wiadomość 1', { exact: true });
  await expect(page.getByText('Wiadomość 45', { exact: true })).toBeInViewport();
  await expect(page.getByRole('tab', { name: 'Więcej', exact: true })).toBeVisible();

  // One turn of the wheel gets no further than what is loaded, so scrolling is repeated until the
  // first message shows.
  await expect(async () => {
    await page.mouse.move(195, 400);
    await page.mouse.wheel(0, -3000);
    await expect(first).toBeInViewport({ timeout: 300 });
  }).toPass();
  await expect(page.getByText(/^Wiadomość \d+$/)).toHaveCount(45);
  await expect(page.getByText('Brak starszych wiadomości...')).toBeVisible();
});
