/*
 * Drives the diet list screen against prepared service answers, from picking a day through the
 * meal step to submitting. The tests check what is sent and where the user lands, that a list is
 * found again after its answer got lost, and how picks react when the plan is reloaded. They share
 * one store, so those that open the screen dispatch `signedOut` before doing so.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { addDays, today } from '@/core/dates/day';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { createListFromDiet } from '../actions';
import { setState } from '../store';
import GenerateFromDietScreen from './GenerateFromDietScreen';
import { signedOut } from '@/core/store/rootReducer';

jest.mock('@/components/alerts/BaseNotify');

const PLAN = '/plan/diet/extended';
const NEW_LIST = 'plan/diet/shopping/extended/list';
/**
 * The id is built from the date, as in `2026-03-20_1`, so meals of different days never share one.
 */
const mealOn = (date: string) => ({ id: `${date}_1`, date, title: 'Owsianka', hours: '07:30' });

/**
 * `getByRole` throws unless exactly one button matches, so each press also checks that the button
 * is there.
 */
const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle(20);
};
test('a new list opens, with the partner’s meals only if they are wanted', async () => {
  // The same meal serves both plans, so its id is expected in both arrays when the partner's meals
  // are wanted.
  const own = mealOn(today());
  answer(PLAN, { diet: [own], diet_partner: [own] });
  for (const [isWanted, partnerMeals] of [
    [true, [own.id]],
    [false, []],
  ] as const) {
    // The store outlives `screen.unmount()`, so each round signs out first and then sets the state
    // it relies on.
    await act(async () => void store.dispatch(signedOut()));
    store.dispatch(setAuthState({ partnership: true }));
    store.dispatch(setState({ shownIds: [] }));
    answer(NEW_LIST, { items: [{ id: 9 }, { id: 4 }] }); // the older ones may follow it
    openScreens({
      ShoppingList24GenerateFromDiet: GenerateFromDietScreen,
      ShoppingList24Preview: null,
    });
    // The switch exists only once the plan is known; until then the screen shows a loader.
    await settle(50);
    fireEvent(screen.getByLabelText('Dieta partnerska'), 'valueChange', isWanted);
    await press(/dzisiaj/);
    await press('Dalej');
    await press('Utwórz listę');
    expect(requestsTo(NEW_LIST).at(-1)!.data).toMatchObject({
      days: [{ meals: [own.id], partnerMeals }],
    });
    expect(navigationRef.getCurrentRoute()).toMatchObject({ params: { id: 9 } });
    screen.unmount();
  }
});

test('a list whose answer got lost is known by its days, however the service writes them', async () => {
  store.dispatch(setState({ shownIds: [] }));
  loseConnection(NEW_LIST);
  // The service's dates carry a time while the form's days do not, so finding list 9 needs a
  // comparison that copes with both.
  const moment = `${today()} 00:00:00`;
  answer('/shopping/lists/simple', { items: [{ id: 9, from_date: moment, to_date: moment }] });
  const days = [{ date: today(), meals: ['1'], partnerMeals: [] }];
  expect(await store.dispatch(createListFromDiet('key', days, true))).toMatchObject({ id: 9 });
});

/**
 * Relies on the `wybrany` label that `markDays` gives to picked days. It throws when there are
 * none, hence the `queryAllByRole` further down.
 */
const picked = () => screen.getAllByRole('button', { name: /wybrany/ });

test('a plan that was loaded anew takes away the picked days that it lacks; a failed load none', async () => {
  await act(async () => void store.dispatch(signedOut()));
  const days = [today(), addDays(today(), 1)];
  answer(PLAN, { diet: days.map(mealOn) });
  openScreens({ ShoppingList24GenerateFromDiet: GenerateFromDietScreen });
  await settle(50);
  await press(/dzisiaj/);
  await press('Dalej');
  await press('Powrót do kalendarza');
  expect(picked()).toHaveLength(1);

  loseConnection(PLAN);
  await press('Odśwież dietę');
  expect(BaseNotify).toHaveBeenCalledWith(
    expect.objectContaining({ title: 'Błąd pobierania diety', duration: 5000 }),
  );
  expect(picked()).toHaveLength(1);

  // The new plan holds only tomorrow, so today falls before the calendar's first day and is
  // filtered out. "Dalej" then shows the hint and sends nothing.
  answer(PLAN, { diet: [mealOn(days[1]!)] });
  await press('Odśwież dietę');
  expect(screen.queryAllByRole('button', { name: /wybrany/ })).toHaveLength(0);
  await press('Dalej');
  expect(BaseNotify).toHaveBeenLastCalledWith(
    expect.objectContaining({ title: expect.stringMatching(/^Wybierz dni/), duration: 1500 }),
  );
  expect(requestsTo(NEW_LIST)).toHaveLength(0);
});
