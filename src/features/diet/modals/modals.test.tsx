/*
 * Runs the diary and replacement modals against the real store, with answers to requests set by
 * each test. A small host component opens either modal for either of two meals and closes both
 * through one function. Because of that, a late answer from a closed modal could shut the next
 * one, and several tests provoke just that by holding answers back. Time is faked, so nothing
 * moves on until a test advances the clock.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { store } from '@/core/store/store';
import type { DietLogItem } from '@/features/dietLog/records';
import { loadData } from '@/features/dietLog/store';
import * as alerts from '@/platform/showAlert';
import { storeReview } from '@/platform/storeReview';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { renderInApp } from '@/testing/renderInApp';
import type { PlanMeal } from '../records';
import { dietPlanLoadData } from '../store';
import { AddToDietLogModal } from './AddToDietLogModal';
import { DietMealReplace } from './DietMealReplace';
import { signedOut } from '@/core/store/rootReducer';

const DIARY = '/diet/diary';
const OPTIONS = '/plan/diet/meal/replacement/options';
const SAVE = '/plan/diet/meal/replacement/save';

/**
 * The id is the date and num joined by an underscore, the form by which the default option is
 * recognised. The three amounts test the weight: a number, a numeric string and a word.
 */
const soup = {
  id: '2026-05-04_3',
  date: '2026-05-04',
  num: 3,
  meal_id: 31,
  title: 'Zupa',
  img: 'https://a.pl/zupa.png',
  nutritions: { energy: 420, proteins: 20, fats: 12, carbohydrates: 50 },
  ingredients: [{ amount: 150 }, { amount: '20.5' }, { amount: 'szczypta' }],
} as PlanMeal;
const cake = { id: '2026-05-06_4', date: '2026-05-06', num: 4, title: 'Ciasto' } as PlanMeal;

/**
 * Replaced by a mock that does nothing, so the tests can read the messages.
 */
const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);

/** A day's list of meals: one modal at a time, and one way to close whichever is open. */
function DayList() {
  const [opened, setOpened] = useState<{ modal?: 'diary' | 'swap'; meal: PlanMeal }>({
    meal: soup,
  });
  // The meal stays when the modal closes, so a card on its way out still has its content. This
  // also closes whichever modal is open at the time, which is what makes a late call visible.
  const close = () => setOpened({ meal: opened.meal });
  return (
    <>
      {[soup, cake].map((meal) => (
        <Text key={meal.id}>
          <Text onPress={() => setOpened({ modal: 'diary', meal })}>Zjedz: {meal.title}</Text>
          <Text onPress={() => setOpened({ modal: 'swap', meal })}>Zmień: {meal.title}</Text>
        </Text>
      ))}
      <DietMealReplace isOpen={opened.modal === 'swap'} onClose={close} meal={opened.meal} />
      <AddToDietLogModal isOpen={opened.modal === 'diary'} onClose={close} meal={opened.meal} />
    </>
  );
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Waits for the answers and for all that follows from them. */
async function settle() {
  // The first step lets answers that are already due come in; the second moves the clock on for
  // timers started by them.
  await pass(0);
  await pass(1000);
}

async function press(name: string | RegExp) {
  // Buttons are looked up by their accessible name first and then by text, since the links of
  // DayList have no button role. getByText throws when neither is found, so a misspelt name fails
  // at once.
  fireEvent.press(screen.queryByRole('button', { name }) ?? screen.getByText(name));
  await settle();
}

const diaryIsOpen = () => screen.queryByText(/^Oznacz ten posiłek jako zjedzony/) !== null;
/**
 * Returns the whole label, such as "Obiad, 0.3 kcal", so one comparison covers both name and
 * energy. The comma in the pattern keeps a name from matching a longer one.
 */
const slot = (name: string) =>
  screen.getByRole('button', { name: new RegExp(`^${name}, `) }).props.accessibilityLabel;

beforeEach(async () => {
  // Fake timers go in before the render, so that timers started by it obey pass. The store
  // outlives a single test, hence signedOut before the plan is loaded.
  jest.useFakeTimers();
  store.dispatch(signedOut());
  store.dispatch(dietPlanLoadData({ diet: [soup, cake] }));
  renderInApp(<DayList />);
  await settle();
});

afterEach(() => jest.useRealTimers());

describe('logging a meal', () => {
  const logged = (date: string, meal_lp: number, calories: number) =>
    ({ date, meal_lp, calories }) as DietLogItem;

  test('goes to the chosen day; the next opening begins with the day of the plan', async () => {
    // Two entries in one slot check the sum and its rounding: 0.1 + 0.2 must read 0.3. The 99.5
    // belongs to another day and must not show yet.
    const before = [logged('2026-05-04', 3, 0.1), logged('2026-05-04', 3, 0.2)];
    store.dispatch(loadData({ items: [...before, logged('2026-05-07', 1, 99.5)] }));
    await press('Zjedz: Zupa');
    expect([slot('Obiad'), slot('Śniadanie')]).toEqual(['Obiad, 0.3 kcal', 'Śniadanie, 0 kcal']);

    await press('Wybierz dzień: 2026-05-04');
    expect(
      screen.getByRole('button', { name: /^poniedziałek, 4 maja.*dzień z planu/ }),
    ).toBeTruthy();
    await press(/^czwartek, 7 maja/);
    expect([slot('Obiad'), slot('Śniadanie')]).toEqual(['Obiad, 0 kcal', 'Śniadanie, 99.5 kcal']);

    answer(DIARY, { items: [logged('2026-05-07', 3, 420)] });
    await press(/^Obiad/);
    // The request carries the day chosen in the modal, not the plan's 2026-05-04. Its weight is
    // 170: 150 and "20.5" count, the word adds nothing and the half is not kept.
    expect(requestsTo(DIARY)).toMatchObject([
      {
        method: 'PUT',
        data: {
          date: '2026-05-07',
          meal_lp: 3,
          id: 31,
          image: 'https://a.pl/zupa.png',
          value: 1,
          type: 'user_diet_meal',
          mode: 'add',
          title: 'Zupa',
          weight: 170,
          macro_energy: 420,
          macro_carbohydrates: 50,
          macro_fats: 12,
          macro_proteins: 20,
        },
      },
    ]);
    expect(diaryIsOpen()).toBe(false);

    // Leaves the modal while a day is being chosen, then opens it for another meal: it must start
    // with that meal's own date, 2026-05-06.
    await press('Zjedz: Zupa');
    await press('Wybierz dzień: 2026-05-04');
    await press('Zamknij');
    await press('Zjedz: Ciasto');
    expect(screen.getByRole('button', { name: 'Wybierz dzień: 2026-05-06' })).toBeTruthy();
  });

  test('a failure leaves the modal as it was, and two presses log once', async () => {
    store.dispatch(loadData({}));
    await press('Zjedz: Zupa');
    await press('Wybierz dzień: 2026-05-04');
    await press(/^czwartek, 7 maja/);
    // Set before the press, since the request goes out as soon as the slot is pressed.
    loseConnection(DIARY);
    await press(/^Obiad/);
    expect(showAlert).toHaveBeenCalledWith('', CONNECTION_MESSAGE);
    expect(screen.queryByLabelText('Ładowanie')).toBeNull();

    // The service has logged it all the same, and now the user presses another slot.
    const written = { type: 'user_diet_meal', id: 31, variant_id: 0, value: 1 };
    // From here on the diary reports the soup in slot 3, although the app was told that the
    // request failed.
    answer(DIARY, { items: [{ ...logged('2026-05-07', 3, 420), ...written }] });
    // Holding the answer keeps the save pending, so the press on Podwieczorek falls in the middle
    // of it and must be ignored.
    const release = holdAnswers(DIARY);
    await press(/^Kolacja/);
    expect(screen.getByLabelText('Ładowanie')).toBeTruthy();
    await press(/^Podwieczorek/);
    release();
    await settle();
    expect(diaryIsOpen()).toBe(false);
    // Reads are left out, so only changes are compared. toMatchObject also checks the length of an
    // array: a request from the ignored press would be a fourth item and fail the test. The entry
    // found in slot 3 is dealt with before the meal goes to slot 5.
    const changes = requestsTo(DIARY).filter(({ method }) => method !== 'GET');
    expect(changes).toMatchObject([
      { method: 'PUT', data: { date: '2026-05-07', meal_lp: 3 } },
      { method: 'POST', data: { date: '2026-05-07', meal_lp: 3, mode: 'set', value: -1 } },
      { method: 'PUT', data: { date: '2026-05-07', meal_lp: 5 } },
    ]);
  });

  test('that ends after the modal was closed leaves the next opening alone', async () => {
    await press('Zjedz: Zupa');
    answer(DIARY, { items: [] });
    const release = holdAnswers(DIARY);
    await press(/^Obiad/);
    // At once, while the card is still on its way out.
    fireEvent.press(screen.getByRole('button', { name: 'Zamknij' }));
    // Uses fireEvent because press would settle first and let the closing card finish.
    fireEvent.press(screen.getByText('Zjedz: Ciasto'));
    await settle();
    expect(screen.queryByLabelText('Ładowanie')).toBeNull();
    release();
    await settle();
    // The old save has ended by now; had it still called onClose, this second modal would be shut.
    expect(diaryIsOpen()).toBe(true);
  });
});

describe('replacing a meal', () => {
  // The first option has the id of the planned soup and no ingredients, the second the reverse. So
  // the badge and the ingredients line must each appear exactly once.
  const options = [
    { id: '2026-05-04_3', title: 'Rosół', img: '', ingredients: [] },
    {
      id: '77',
      title: 'Leczo',
      img: '',
      ingredients: [
        { id: 1, label: 'Papryka' },
        { id: 2, label: 'Cukinia' },
      ],
    },
  ];

  test('shows the proposals, puts the chosen one into the plan and asks for a review', async () => {
    const requestReview = jest.spyOn(storeReview, 'request').mockResolvedValue();
    jest.spyOn(storeReview, 'isAvailable').mockResolvedValue(true);
    answer(OPTIONS, { meals: options });
    // Fired directly, because press would run the clock past the loading state that is checked
    // next.
    fireEvent.press(screen.getByText('Zmień: Zupa'));
    await pass(450);
    expect(screen.getByLabelText('Ładowanie')).toBeTruthy();
    expect(screen.queryByText('Możesz wymienić na')).toBeNull();
    await settle();
    expect(screen.queryByLabelText('Ładowanie')).toBeNull();
    expect(requestsTo(OPTIONS)[0]!.data).toEqual({ date: '2026-05-04', num: 3 });
    expect(screen.getAllByText('Posiłek domyślny')).toHaveLength(1);
    expect(screen.getAllByText(/^Składniki w posiłku:/)).toHaveLength(1);
    expect(screen.getByText('Składniki w posiłku: Papryka, Cukinia')).toBeTruthy();

    loseConnection(SAVE);
    await press('Wybierz: Leczo');
    expect(showAlert).toHaveBeenCalledWith('', CONNECTION_MESSAGE);

    // Here the service answers but refuses. Its own message must reach the user, and the stored
    // meal must stay as it was.
    answer(SAVE, { errno: 1, error: 'Ten dzień już minął.' });
    await press('Wybierz: Leczo');
    expect(showAlert).toHaveBeenLastCalledWith('', 'Ten dzień już minął.');
    expect(store.getState().diet.dietPlan.meals[0]!.title).toBe('Zupa');

    answer(SAVE, { meal: { ...soup, title: 'Leczo', replaced: true } });
    await press('Wybierz: Leczo');
    // The two failed attempts were recorded too, so the successful request is the last one.
    expect(requestsTo(SAVE).at(-1)!.data).toEqual({ id: '77', date: '2026-05-04', num: 3 });
    expect(screen.queryByText('Możesz wymienić na')).toBeNull();
    // The new meal takes the place of the old one in the list, and the other day's meal is
    // untouched.
    expect(store.getState().diet.dietPlan.meals.map(({ title }) => title)).toEqual([
      'Leczo',
      'Ciasto',
    ]);
    await pass(2000);
    // Three attempts were made and one succeeded: a single call shows that the failures did not
    // ask for a review.
    expect(requestReview).toHaveBeenCalledTimes(1);
  });

  test('without proposals it shows the meal alone; when they fail to load it closes', async () => {
    // An answer without a meals field counts as having no proposals, and the modal stays open.
    answer(OPTIONS, {});
    await press('Zmień: Zupa');
    expect(screen.getByText('Zupa')).toBeTruthy();
    expect(screen.queryByLabelText('Ładowanie')).toBeNull();
    expect(screen.queryByText('Możesz wymienić na')).toBeNull();
    await press('Zamknij');

    loseConnection(OPTIONS);
    await press('Zmień: Zupa');
    // Matches the whole text, so the "Zjedz: Zupa" link doesn't count: only the modal shows the
    // bare title.
    expect(screen.queryByText('Zupa')).toBeNull();
    expect(showAlert).toHaveBeenCalledWith('', CONNECTION_MESSAGE);
  });

  test.each([
    ['proposals', () => answer(OPTIONS, { meals: options })],
    ['a failure', () => loseConnection(OPTIONS)],
  ])('%s of an earlier opening leave the next one alone', async (_what, tell) => {
    // The table holds functions, so that an answer is set while its test runs and not when the
    // table is built.
    tell();
    const release = holdAnswers(OPTIONS);
    await press('Zmień: Zupa');
    await press('Zamknij');
    answer(OPTIONS, { meals: [{ id: '8', title: 'Budyń', img: '' }] });
    const releaseNext = holdAnswers(OPTIONS);
    await press('Zmień: Ciasto');
    // Releases the first opening's outcome while the second still waits. The loading layer must
    // stay, as the late outcome may neither fill the new modal nor close it.
    release();
    await settle();
    expect(screen.getByText('Ciasto')).toBeTruthy();
    expect(screen.getByLabelText('Ładowanie')).toBeTruthy();
    releaseNext();
    await settle();
    expect(screen.getByText('Budyń')).toBeTruthy();
    expect(screen.queryByText('Leczo')).toBeNull();
    expect(showAlert).not.toHaveBeenCalled();
  });

  // The third column is the complete list of expected alerts. A failed save is reported even
  // though its modal is gone, while a successful one says nothing.
  test.each([
    ['done', () => answer(SAVE, { meal: { ...soup, title: 'Leczo' } }), []],
    ['failed', () => loseConnection(SAVE), [['', CONNECTION_MESSAGE]]],
  ])(
    'a save that is %s after its modal was closed leaves another one open',
    async (_, tell, told) => {
      answer(OPTIONS, { meals: options });
      await press('Zmień: Zupa');
      tell();
      const release = holdAnswers(SAVE);
      await press('Wybierz: Leczo');
      await press('Zamknij');
      await press('Zjedz: Ciasto');
      release();
      await settle();
      expect(diaryIsOpen()).toBe(true);
      // Compares all calls, so a second or unexpected alert would fail the test too.
      expect(showAlert.mock.calls).toEqual(told);
    },
  );
});
