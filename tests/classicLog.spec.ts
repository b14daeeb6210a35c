/*
 * Exercises the training log: a workout that survives a reload, the calendar and the previews, and
 * an own plan made in an empty log. The log is opened by route, since nothing in the app leads
 * there. Lost, refused and held answers are placed just before the step that has to cope with
 * them. The demo trainings given at sign-in decide whether a test finds a long history or an empty
 * log.
 */
import type { Page, Route } from '@playwright/test';
import { subMonths } from 'date-fns';
import { expect, test } from './support/appTest';
import { doubleTap } from './support/doubleTap';
import { openRoute } from './support/openRoute';

/**
 * The calendar test goes some twenty months back and needs trainings there, so the log has to be
 * long.
 */
const threeYears = { plan: {}, state: { classicLog: { demoTrainings: 200 } } };

/** No button of the app leads to it. */
async function openLog(page: Page): Promise<void> {
  await expect(page.getByRole('tab', { name: 'Start' })).toBeVisible();
  await openRoute(page, 'TrainingLogBrowse');
}

/**
 * The service does its work and the app sees a broken connection, so the app cannot tell whether
 * its request arrived.
 */
const loseAnswer = async (route: Route) => {
  await route.fetch();
  await route.abort();
};

test('a workout goes on after a restart, and its lost save leaves it in the log once', async ({
  page,
  signedIn,
}) => {
  await signedIn(threeYears);
  await openLog(page);
  await page.getByRole('button', { name: 'Uzupełnij', exact: true }).last().click();
  await page.getByRole('button', { name: 'Trening w domu 3 ćwiczenia' }).click();
  await page.getByRole('button', { name: 'Uzupełnij serię 1' }).first().click();
  await page.getByLabel('L. powtórzeń').fill('23');
  // The button's name is the current unit and a press moves on to the next. Two presses lead from
  // kg past sec. to the unit after it.
  await page.getByRole('button', { name: 'Jednostka: kg' }).click();
  await page.getByRole('button', { name: 'Jednostka: sec.' }).click();
  await page.getByRole('button', { name: 'Zapisz serię' }).click();
  await page.getByRole('button', { name: 'Następna seria' }).click();
  // The next series must be ready for typing without a tap on the field.
  await expect(page.getByLabel('L. powtórzeń')).toBeFocused();
  await page.getByLabel('L. powtórzeń').fill('21');
  await page.getByRole('button', { name: 'Jednostka: kg' }).click();
  await page.getByRole('button', { name: 'Jednostka: sec.' }).click();
  await page.getByRole('button', { name: 'Zapisz serię' }).click();
  await page.getByRole('button', { name: 'Zakończ wpisywanie' }).click();
  await expect(page.getByRole('button', { name: 'Seria 2: 21 ×' })).toBeVisible();

  // The workout isn't finished yet. The reload empties the page's memory, so the 23 repetitions
  // seen below must come from something that was kept outside it.
  await page.reload();
  await openLog(page);
  await page.getByRole('button', { name: 'Dokończ trening Trening w domu' }).click();
  await expect(page.getByRole('button', { name: 'Seria 1: 23 ×' })).toBeVisible();
  await page.route('**/training/diary/save', loseAnswer, { times: 1 });
  await page.getByRole('button', { name: 'Zakończ trening' }).click();
  await expect(page.getByRole('button', { name: /^Dokończ trening/ })).toBeHidden();
  await expect(page.getByText('1 / 3 ćwiczenia')).toHaveCount(1);

  // Reading the log anew would reveal a duplicate: had the app kept its own copy beside the one
  // the service saved, two cards would show.
  await page.getByRole('button', { name: 'Odśwież' }).last().click();
  await expect(page.getByText('Wczytywanie...')).toBeHidden();
  await expect(page.getByText('1 / 3 ćwiczenia')).toHaveCount(1);
  await page.getByText('1 / 3 ćwiczenia').click();
  await page.getByRole('button', { name: 'Usuń', exact: true }).click();
  await page.getByRole('button', { name: 'Tak, usuwam!' }).click();
  await expect(page.getByText('1 / 3 ćwiczenia')).toBeHidden();
});

test('the calendar leads to any day, and a preview to its neighbours', async ({
  page,
  service,
  signedIn,
}) => {
  await signedIn(threeYears);
  await openLog(page);
  await page.getByRole('button', { name: 'Kalendarz' }).last().click();
  const thisDay = page.getByRole('button', { name: /, dzisiaj/ });
  await expect(thisDay).toBeInViewport(); // the calendar scrolls there a moment after it was drawn
  // Climbs from today's button to the nearest ancestor that scrolls, and moves that one directly.
  // This reaches the distant months in one step, without many turns of the wheel.
  await thisDay.evaluate((day) => {
    let list = day.parentElement!;
    while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement!;
    list.scrollTop -= 6000; // some twenty months
  });
  // Computed from today, so the test holds in any month: in March 2025, twenty months back is July
  // 2023, and the heading sought is one word followed by 2023.
  const year = subMonths(new Date(), 20).getFullYear();
  await expect(
    page.getByRole('heading', { name: new RegExp(`^\\S+ ${year}$`) }).first(),
  ).toBeVisible();
  const day = page.getByRole('button', { name: `${year}, Trening` }).first();
  const label = (await day.getAttribute('aria-label'))!; // more months are drawn before the first
  await page.getByRole('button', { name: label }).click();
  // Drops the weekday and the ending: "środa 5 lipca 2023, Trening" gives "5 lipca 2023". The
  // heading writes the day with two digits, so it becomes "05 lipca 2023", while "15 lipca 2023"
  // stays as it is.
  const date = label.replace(/^\S+ (.+), Trening$/, '$1');
  const heading = page.getByRole('heading', { name: date.replace(/^(\d) /, '0$1 ') });
  await expect(heading).toBeInViewport();

  await page
    .getByRole('button', { name: /Trening [AB]:/ })
    .nth(1)
    .click();
  const ago = page.getByText(/ temu$/);
  // The words that tell how long ago the workout was serve as its mark: when they change, another
  // entry is shown, and when they return, so has the first.
  const shown = await ago.innerText();
  await page.getByRole('button', { name: 'Następny wpis' }).click();
  await expect(ago).not.toHaveText(shown);
  await page.getByRole('button', { name: 'Poprzedni wpis' }).click();
  await expect(ago).toHaveText(shown);

  // A slow removal closes its own card only.
  const { release } = await service.control.holdNext('DELETE /training/diary/entry/*');
  await page.getByRole('button', { name: 'Usuń', exact: true }).click();
  await page.getByRole('button', { name: 'Tak, usuwam!' }).click();
  // Moves on while the answer to the removal is still held, so that the answer arrives when
  // another entry is on the screen.
  await page.getByRole('button', { name: 'Następny wpis' }).click();
  await expect(ago).not.toHaveText(shown);
  // The wait begins before the answer is released; begun afterwards, it could miss a response that
  // had already come.
  const answered = page.waitForResponse('**/training/diary/entry/*');
  await release();
  await answered;
  // Possible only if the neighbour's preview is still open after the removal of the other entry
  // was answered.
  await page.getByRole('button', { name: 'Edytuj' }).click();
  const series = page.getByRole('button', { name: /^Usuń serię/ });
  await expect(series.first()).toBeVisible();
  const count = await series.count();
  // After the first tap the next series may move up under the finger. The second tap must not
  // remove that one as well, so the count falls by exactly one.
  await doubleTap(page, series.first());
  await expect(series).toHaveCount(count - 1);
});

test('an own plan begins as a workout once it is saved; the web diary asks before it is left', async ({
  page,
  signedIn,
}) => {
  await signedIn({ plan: {}, state: { classicLog: { demoTrainings: 0 } } });
  // The first load fails, and the route is then used up, so the retry after the alert reaches the
  // service.
  await page.route('**/training/diary/data', (route) => route.abort(), { times: 1 });
  await openLog(page);
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await expect(page.getByText('jest pusty!')).toBeVisible();
  // It beats, and a test tool waits for what moves.
  await page.getByRole('button', { name: 'Uzupełnij', exact: true }).last().click({ force: true });
  await page.getByRole('button', { name: 'Utwórz własny plan' }).click();
  await page.getByLabel('Nazwa planu').fill('Plan A');
  // Pressed while the plan has a name but no exercises. What comes up is closed with OK, and the
  // plan is still there to be filled.
  await page.getByRole('button', { name: 'Zapisz plan' }).click();
  await page.getByRole('button', { name: 'OK', exact: false }).last().click();
  await page.getByRole('button', { name: 'Dodaj ćwiczenia' }).click({ force: true });
  await page.getByRole('button', { name: 'Plecy', exact: true }).click();
  // The locator looks the buttons up anew at each press, so the same index can hit a different
  // exercise once the list has changed. Three added and one taken off leave the two that are
  // expected below.
  const add = page.getByRole('button', { name: /^Dodaj / });
  await add.nth(1).click();
  await add.nth(1).click();
  await add.nth(2).click();
  await page
    .getByRole('button', { name: /^Usuń / })
    .first()
    .click();
  await expect(page.getByLabel('Wybrane ćwiczenia: 2')).toBeVisible();
  await page.getByRole('button', { name: 'Gotowe' }).click();
  await page.getByRole('button', { name: 'Zapisz plan' }).click();
  // Saving leads straight into the workout, where this text appears once for each of the two
  // exercises.
  await expect(page.getByText('Poprzedni trening')).toHaveCount(2);
  await page.getByRole('button', { name: 'Wstecz' }).last().click();
  // The workout was left without an entry, so the new plan alone must not count as a training in
  // the log.
  await expect(page.getByText('jest pusty!')).toBeVisible();

  await openRoute(page, 'TrainingLogModal');
  await expect(
    page.frameLocator('iframe').getByRole('heading', { name: 'Dziennik treningowy' }),
  ).toBeVisible();
  // Both ways out are tried: the browser's step back is answered with "Nie" and must change
  // nothing, then the page's own button is confirmed and leaves.
  await page.goBack();
  await page.getByRole('button', { name: 'Nie', exact: true }).click();
  await page.getByRole('button', { name: 'Wstecz' }).last().click();
  await page.getByRole('button', { name: 'Tak, wychodzę' }).click();
  await expect(page.getByText('jest pusty!')).toBeVisible();
});
